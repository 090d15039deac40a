#pragma once

#include "engine/ui/Button.h"
#include "ui/RewardItemView.h"
#include "ui/ScreenInterfaces.h"

namespace Quillmere {

// The bubble that shows what a gift holds. It goes after a while, or at a tap anywhere.
class InfoPanel : public Component {
public:
    static void Describe(TypeBuilder& type);

    void Init(Ref<IInfoPanelCreator> creator, const Shared<RewardBox>& rewardBox);
    void InitRewards(const Shared<RewardBox>& rewardBox);
    void RewardsActive(bool isActive);
    void SetFieldOffset(float offset); // moves the rewards sideways
    void Hide(bool isFast);
    void EndAnimationHide();

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnFrame() override;
    void OnDisable() override;

private:
    Routine WaitForHide();
    Routine Disappear();

    Ref<Button> hideButton;
    Ref<Animator> anim;
    Ref<Object> _rewardFieldTran, _rewardGroup;
    std::vector<Ref<RewardItemView>> _rewardItems;
    float _waitDestroyTime = 0.15f, timeWaitForHide = 3;
    Ref<IInfoPanelCreator> creator;
    bool _isHiding = false, _isGone = false;
};

} // namespace Quillmere
