/*
 * Describes a reward box that is set up in two steps: one Init gives it the maker of info panels,
 * the other the state to show. That state is copied out of the info into fields, and the owner of
 * the bar reads it back from there.
 */
#pragma once

#include "core/data/RewardBoxType.h"
#include "engine/animation/Animator.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "ui/ScreenInterfaces.h"

namespace Quillmere {

class MiniBoxInfo;

// A reward on a progress bar: closed, when a tap shows what is in it, or complete.
class ProgressbarMiniBox : public Component {
public:
    static void Describe(TypeBuilder& type);

    void Init(Ref<IInfoPanelCreator> giftCreator) { _giftCreator = std::move(giftCreator); }
    Task<> Init(Shared<MiniBoxInfo> info, bool isUseAnimationComplete, bool isShowParticle);
    // Replaces the reward alone; the next Init with an info overwrites it.
    void SetRewardBox(const Shared<RewardBox>& reward) { _reward = reward; }
    void OnRewardButtonClick();
    // The jump with which it hands its reward out.
    void StartFlyJump(Action endJumpAction);
    Task<> JumpAnimationAsync();
    void OnEndJump();

    Shared<RewardBox> Reward() const { return _reward; }
    RewardBoxType BoxType() const { return _boxType; }
    float PositionInProgressbar() const { return _positionInProgressbar; }
    int LevelToOpen() const { return _levelToOpen; }
    bool IsComplete() const { return _isComplete; }

protected:
    void OnCreate() override;

private:
    static constexpr const char* _JUMP_ANIMATION_KEY = "Jump";

    void ShowComplete(bool isComplete);

    Ref<Animator> _anim;
    Ref<Button> _rewardButton;
    Ref<Object> _completeContainer, _particle;
    Ref<Text> _needPassLevelsToOpenText;
    RewardBoxType _boxType{};
    Shared<RewardBox> _reward;
    // Held from StartFlyJump until OnEndJump takes it.
    Action _onEndJumpAction;
    // Until it is set, a tap on the button does nothing.
    Ref<IInfoPanelCreator> _giftCreator;
    // A share of the bar's length: 0.5 puts the box in the middle.
    float _positionInProgressbar = 0;
    int _levelToOpen = 0;
    bool _isComplete = false;
};

} // namespace Quillmere
