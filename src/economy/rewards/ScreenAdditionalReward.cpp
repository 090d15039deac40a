/*
 * Shows a reward box, optionally flying in from a given object, and on exit records the chapter
 * progress, hides and runs the caller's follow-up. Init must come before the screen is shown,
 * because OnShow reads the box type, start position and ad entry point stored there.
 */
#include "economy/rewards/ScreenAdditionalReward.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "engine/data/Log.h"
#include "services/ads/RewardVideoSettings.h"
#include "story/MainStory.h"

namespace Quillmere {

void ScreenAdditionalReward::Init(const Shared<RewardBox>& rewardBox, Ref<Object> startFlyPos,
                                  RewardBoxType rewardBoxType, Action additionalExitAction,
                                  const std::string& source, RewardVideoEntryPoint entryPoint,
                                  const std::string& descriptionKey) {
    _startFlyPos = std::move(startFlyPos);
    _rewardBoxType = rewardBoxType;
    _additionalExitAction = std::move(additionalExitAction);
    SetupAdsData(entryPoint, rewardBox);
    _rewardBoxContainer->Init(rewardBox, source, descriptionKey);
    if (_titleText) _titleText->Host().SetActive(!rewardBox->IsUseChestReward());
}

void ScreenAdditionalReward::OnShow() {
    BaseRewardScreen::OnShow();
    // With a start object the box begins there at a fifth of its size; without one it keeps full
    // scale.
    _rewardBoxContainer->Show(_rewardBoxType, {this, &BaseRewardScreen::OnExitFromRewardContainer},
                              _startFlyPos, _startFlyPos ? Vector2{0.2f, 0.2f} : Vector2{1, 1},
                              TypeOpenBox::TapOpenBox, false, true);
}

// The story's gifts were marked when they were paid; once more does no harm.
void ScreenAdditionalReward::OnExitFromRewardContainerDelayEnd() {
    Log::Info("OnExitFromRewardContainerDelayEnd");
    int current = 0, max = 0;
    MainStory::Instance()->GetProgressInChapter(current, max);
    DataController::Instance()->GetGameData()->GivedStoryAdditionalRewardList.push_back(current);
    Hide();
    // The action is moved out before it runs, so a follow-up that calls Init on this screen keeps
    // the new action it sets.
    std::exchange(_additionalExitAction, {})();
}

} // namespace Quillmere
