#pragma once

#include "economy/RewardBox.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

// The gift of a full jar: tapped, it flies into the currency bar.
class ScreenExtraWordReward : public GUIScreen {
public:
    static void Describe(TypeBuilder& type);
    void Init(const Shared<RewardBox>& reward) { _reward = reward; }

protected:
    void OnScreenCreated() override;
    void OnShow() override;
    void AnimateHide() override;

private:
    void Open();

    Ref<Animator> _anim;
    Ref<Button> _openButton;
    Ref<Image> _rewardIcon;
    Ref<Text> _rewardCount;
    Shared<RewardBox> _reward;
    bool _opened = false;
};

} // namespace Quillmere
