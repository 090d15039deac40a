/*
 * Picks the tutorial step that the hub can show now and hands it to TutorialManager with the parts
 * of the screen it is about. TryShowTutorials asks the story first, then tries the container's
 * steps in order until one is shown. A step that does not fit the moment answers false, which lets
 * the next one have its try. The steps for the chest and the city have methods of their own, as
 * their targets change with the step index.
 */
#include "ui/hub/HubTutorials.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "daily/calendar/CalendarPanel.h"
#include "economy/chests/ChestDataHandler.h"
#include "economy/energy/EnergyManager.h"
#include "economy/energy/EnergyPanel.h"
#include "renovation/map/HousesMap.h"
#include "story/hub/StoryContainer.h"
#include "story/locations/LocationSpawner.h"
#include "ui/TopBar.h"
#include "ui/screens/MainScreen.h"
#include "ui/tutorial/GameTutorialStep.h"

#include <algorithm>

namespace Quillmere {

void HubTutorials::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), HubTutorials, _hub, _tutorialContainer, _calendarPanel, _openMapButton);
}

static bool IsOldUser() { return DataController::Instance()->getUserData()->oldUser; }

bool HubTutorials::TryShowTutorials() {
    // A step that was broken off had stopped it.
    if (auto map = LocationSpawner::Instance()->HousesMap()) map->SetInteractable(true);
    auto story = _hub->StoryContainer();
    // The container is asked only while it is active, so a player who sees the map instead goes
    // straight on to the steps below.
    if (story->Host().IsActiveInScene() && story->TryShowTapStoryTutorial()) return true;
    // any_of stops at the first true, so at most one step is shown and the order of the list
    // decides which.
    return std::ranges::any_of(_tutorialContainer->CheckTutorialsForShow(),
                               [this](const auto& step) { return TryShow(step); });
}

bool HubTutorials::TryShow(const Ref<GameTutorialStep>& step) {
    bool isAboutEnergy =
        step->stepType == TutorialType::Low_Energy || step->stepType == TutorialType::InfinityEnergy;
    // While energy is not active, both steps about it are passed over and stay free for a later
    // visit.
    if (isAboutEnergy && !EnergyManager::Instance().IsEnergyActive()) return false;
    Targets targets;
    Action followUp;
    switch (step->stepType) {
    case TutorialType::Start_Game_Level_Tap: targets.buttons = {_hub->PlayButton()}; break;
    case TutorialType::Low_Energy: {
        auto energy = _hub->GetTopBar()->GetEnergyPanel();
        // Both parts are given here: the panel is lifted, and its button is the one to tap.
        targets = {{&energy->Host()}, {energy->Button()}};
        break;
    }
    case TutorialType::Open_City: ShowCity(step); return true;
    case TutorialType::SpecialForOldPlayers:
        if (!IsOldUser()) return false;
        // Old players get the same target as for Open_Tasks, the tasks button; others have left
        // with false.
        [[fallthrough]];
    case TutorialType::Open_Tasks:
    case TutorialType::Journal: targets.lifted = {&_hub->TasksButton()->Host()}; break;
    case TutorialType::InfinityEnergy:
        targets.lifted = {&_hub->GetTopBar()->GetEnergyPanel()->Host()};
        // Goes along as the follow-up, so that the hub can get on with its other screens, which
        // this step had held up.
        followUp = {this, [this] { _hub->TryShowAdditionalScreens(false); }};
        break;
    case TutorialType::AutoTutorial: targets.buttons = {_openMapButton}; break;
    case TutorialType::Chest: return TryShowChest(step);
    case TutorialType::Calendar: targets.buttons = {_calendarPanel->OpenButton()}; break;
    default: return false;
    }
    TutorialManager::Instance()->ShowLiftedTutorial(step, targets, {}, std::move(followUp));
    return true;
}

bool HubTutorials::TryShowChest(const Ref<GameTutorialStep>& step) {
    Targets targets;
    // Only the first step needs a chest and points at its button. Later steps are shown without a
    // target, even if no chest is left.
    if (step->stepIndex == 0) {
        if (DataController::Instance()->ChestDataHandler().GetAmountPlayerChest() == 0) return false;
        targets.buttons = {_hub->ChestButton()};
    }
    TutorialManager::Instance()->ShowLiftedTutorial(step, targets);
    return true;
}

// The last step marks a house of the map, which stays in its place until that house was tapped.
void HubTutorials::ShowCity(const Ref<GameTutorialStep>& step) {
    constexpr int lastStep = 3;
    if (step->stepIndex != lastStep) return TutorialManager::Instance()->ShowLiftedTutorial(step, {});
    auto map = LocationSpawner::Instance()->HousesMap();
    map->SetInteractable(false);
    Action start(this, [map] { map->SetTutorialVisible(true); });
    Action end(this, [map] { map->SetTutorialVisible(false); });
    // Only completing the step makes the map react again. The end action just hides the mark,
    // which is why TryShowTutorials switches the map on before it looks for a step.
    Action complete(this, [map, end] {
        map->SetInteractable(true);
        end();
    });
    TutorialManager::Instance()->ShowTutorial(step, start, complete, end);
}

} // namespace Quillmere
