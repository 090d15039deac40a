#pragma once

#include "economy/rewards/BaseRewardScreen.h"

namespace Quillmere {

// Pays a box of a progress bar: of a chapter, a renovation, a score or a live event.
//     auto screen = GUIController::Instance()->FoundScreen<ScreenAdditionalReward>();
//     screen->Init(box->Reward(), &box->Host(), RewardBoxType::Red, {}, "max_score", entryPoint, "");
//     GUIController::Instance()->ShowScreen<ScreenAdditionalReward>(false, {}, false, false);
class ScreenAdditionalReward : public BaseRewardScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<BaseRewardScreen>(); }
    void Init(const Shared<RewardBox>& rewardBox, Ref<Object> startFlyPos, RewardBoxType rewardBoxType,
              Action additionalExitAction, const std::string& source, RewardVideoEntryPoint entryPoint,
              const std::string& descriptionKey);
    // After Init: it only shows what was paid elsewhere, or now, together with the mark that it was given.
    void SetGranted() { _rewardBoxContainer->SetGranted(); }
    void GrantNow() { _rewardBoxContainer->GrantNow(); }

protected:
    void OnShow() override;
    void OnExitFromRewardContainerDelayEnd() override;

private:
    Ref<Object> _startFlyPos;
    Action _additionalExitAction;
    RewardBoxType _rewardBoxType{};
};

} // namespace Quillmere
