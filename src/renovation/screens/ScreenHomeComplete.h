#pragma once

#include "core/Quillmere.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

class RewardBoxContainer;

// A house is finished: shows its reward and leads to the hub. Who marks it as complete calls GrantReward.
class ScreenHomeComplete : public GUIScreen {
public:
    static void Describe(TypeBuilder& type);
    void GrantReward();
    virtual void OnExitFromRewardContainer();

protected:
    void OnScreenCreated() override { InitTopBar(); }
    void OnShow() override;

private:
    Ref<RewardBoxContainer> _rewardBoxContainer;
};

} // namespace Quillmere
