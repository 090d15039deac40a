/*
 * Grants and shows the reward for a finished house, then leads the player on. GrantReward must run
 * before the screen is shown, because it fills the container that OnShow opens. Closing the
 * container saves and goes to the next step of the new user flow or to the main screen. Players of
 * the old balance get a chest, others the new house reward.
 */
#include "renovation/screens/ScreenHomeComplete.h"

#include "core/data/Data.h"
#include "core/data/RewardItemInfo.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/sound/SoundManager.h"
#include "economy/chests/NewChestScreen.h"
#include "economy/rewards/RewardBoxContainer.h"
#include "renovation/HouseBalance.h"
#include "renovation/Renovation.h"
#include "ui/GUIController.h"
#include "ui/screens/MainScreen.h"
#include "ui/tutorial/NewUserFlowConfig.h"

namespace Quillmere {

static bool IsOldUser() { return DataController::Instance()->getUserData()->oldUser; }

void ScreenHomeComplete::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), ScreenHomeComplete, _rewardBoxContainer);
}

// Picks the reward for the selected home, so the selection must not change before this call. It
// also moves the home's reward index on, so call it once per finished house.
void ScreenHomeComplete::GrantReward() {
    auto renovation = Renovation::Instance();
    auto house = renovation->GetHouseBalance(renovation->SelectHomeIndex);
    auto reward = IsOldUser() ? MakeShared<RewardBox>(house->CompleteHouseChest()) : house->NewHouseReward();
    _rewardBoxContainer->Init(reward, ScreenName, "");
    ++renovation->SelectedHome()->RewardIndex;
    _rewardBoxContainer->GrantNow();
}

// Box type and opening style follow the same old user test as GrantReward, so what is shown
// matches what was granted.
void ScreenHomeComplete::OnShow() {
    SoundManager::PlayEffect(ClipType::GameLevelComplete);
    _rewardBoxContainer->Show(IsOldUser() ? RewardBoxType::Chest : RewardBoxType::Red,
                              {this, &ScreenHomeComplete::OnExitFromRewardContainer},
                              IsOldUser() ? TypeOpenBox::TapOpenBox : TypeOpenBox::TapOpenBox_TapFly);
    // The last item may have brought the same chest a moment ago.
    if (IsOldUser())
        GUIController::Instance()->FoundScreen<NewChestScreen>()->SetTitle("renovation.complete");
}

void ScreenHomeComplete::OnExitFromRewardContainer() {
    DataController::Instance()->Save(true);
    auto flow = RepositoryBase::ConfigRepository().NewUserFlow;
    // The new user flow takes precedence: the main screen opens only when no renovation step of it
    // is available.
    if (flow->IsAvailableUserFlow(GameFlowPositionType::Renovation))
        flow->NextFlow(GameFlowPositionType::Renovation);
    else
        GUIController::Instance()->ShowScreen<MainScreen>(true, {}, false, true);
}

} // namespace Quillmere
