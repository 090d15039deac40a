/*
 * Picks the tutorial step that the level-completed screen shows and hands it to TutorialManager
 * together with the buttons and objects the step points at. Candidates come from the tutorial
 * container, and the first one that can be shown wins. The general entry passes each candidate
 * through TryShow, while the low-energy step has an entry of its own that needs the top bar.
 * EndStep closes whichever step is current when the player leaves.
 */
#include "level/screens/LevelCompletedTutorials.h"

#include "economy/energy/EnergyPanel.h"
#include "engine/data/Log.h"
#include "ui/TopBar.h"
#include "ui/tutorial/GameTutorialStep.h"
#include "ui/tutorial/TutorialManager.h"

#include <algorithm>

namespace Quillmere {

void LevelCompletedTutorials::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), LevelCompletedTutorials, _tutorialContainer, goToMainButton,
           openNextLevelButton, _rewardVideo, _taskView);
}

// A tutorial that is already showing counts as success and no candidate is checked. Otherwise
// any_of stops at the first step TryShow accepts, so at most one is started per call.
bool LevelCompletedTutorials::TryShowTutorials() {
    Log::Info("TryShowTutorials in ScreenLevelComplete");
    return TutorialManager::Instance()->IsShowTutorial() ||
           std::ranges::any_of(_tutorialContainer->CheckTutorialsForShow(),
                               [this](auto& step) { return TryShow(step); });
}

// Returns false for a type without a case here, Low_Energy among them, and the search goes on with
// the next candidate. A handled type whose index matches no condition still shows, just with empty
// targets.
bool LevelCompletedTutorials::TryShow(const Ref<GameTutorialStep>& step) {
    Log::Info("Check step {}_{}", NameOf(step->stepType), step->stepIndex);
    TutorialManager::Targets targets;
    Ref<Object> hidden;
    int index = step->stepIndex;
    switch (step->stepType) {
    case TutorialType::Dont_Forget_Go_To_Main:
        targets.buttons = {goToMainButton};
        if (index == 0) hidden = &openNextLevelButton->Host();
        if (index >= 2 && index <= 4) hidden = &_rewardVideo->Host();
        break;
    case TutorialType::TaskInScreenTasks:
        if (index == 1 || index == 2) targets.buttons = {_taskView->FastBuyTaskButton()};
        break;
    case TutorialType::Go_To_Hub:
        targets.buttons = {goToMainButton};
        if (index == 1) hidden = &openNextLevelButton->Host();
        break;
    case TutorialType::Next_Game_Level: targets.buttons = {openNextLevelButton->GetButton()}; break;
    case TutorialType::AutoTutorial: targets.buttons = {goToMainButton}; break;
    case TutorialType::FastTaskInLevelComplete:
        // Without the panel there is nothing to point at, so the step is refused before anything
        // on the screen has changed.
        if (!_taskView->IsFastTaskPanelShowed()) return false;
        targets = {{&_taskView->Host()}, {_taskView->FastBuyTaskButton()}};
        break;
    case TutorialType::Calendar:
        if (index == 0) targets.buttons = {goToMainButton};
        // The or keeps a true left by an earlier step; a later Calendar index cannot clear it.
        IsSkipInterstitial = IsSkipInterstitial || index == 0;
        break;
    default: return false;
    }
    if (hidden) hidden->SetActive(false);
    TutorialManager::Instance()->ShowLiftedTutorial(step, targets);
    return true;
}

bool LevelCompletedTutorials::TryShowTutorialBuyEnergy(const TopBar& topBar) {
    for (const auto& step : _tutorialContainer->CheckTutorialsForShow()) {
        Log::Info("Check step {}_{}", NameOf(step->stepType), step->stepIndex);
        if (step->stepType != TutorialType::Low_Energy) continue;
        TutorialManager::Targets targets;
        // Only index 0 points at the energy panel; later indexes show without targets.
        if (step->stepIndex == 0) {
            _taskView->HideFastTaskPanel();
            auto energy = topBar.GetEnergyPanel();
            targets = {{&energy->Host()}, {energy->Button()}};
        }
        TutorialManager::Instance()->ShowLiftedTutorial(step, targets);
        return true;
    }
    return false;
}

// A task step that was not followed may come again.
void LevelCompletedTutorials::EndStep() {
    auto tutorials = TutorialManager::Instance();
    if (!tutorials->IsShowTutorial()) return;
    Log::Info("Current tutorial type: {}", NameOf(tutorials->CurrentStepType()));
    if (tutorials->CurrentStepType() == TutorialType::TaskInScreenTasks)
        tutorials->BreakCurrentStep();
    else
        tutorials->CompleteCurrentStep();
}

} // namespace Quillmere
