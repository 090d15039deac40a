#pragma once

#include "core/Quillmere.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

class RewardBoxContainer;

// A house is finished: pays its reward and leads to the hub.
class ScreenHomeComplete : public GUIScreen {
public:
    static void Describe(TypeBuilder& type);
    virtual void OnExitFromRewardContainer();

protected:
    void OnScreenCreated() override { InitTopBar(); }
    void OnShow() override;

private:
    Ref<RewardBoxContainer> _rewardBoxContainer;
};

} // namespace Quillmere
