/*
 * Chooses which chest lesson to show and lifts the controls it needs. TryShow marks steps that no
 * longer apply as complete, takes the first remaining step from the screen's container, and passes
 * it to ShowOpening or ShowBuying. When the buying lesson ends it asks the viewer to try again, so
 * lessons can follow one another.
 */
#include "economy/chests/ChestTutorials.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "economy/chests/ChestDataHandler.h"
#include "economy/chests/ChestsScreen.h"
#include "engine/data/Log.h"
#include "ui/TopBar.h"
#include "ui/tutorial/GameTutorialStep.h"
#include "ui/tutorial/TutorialManager.h"

#include <algorithm>

namespace Quillmere {

void ChestTutorials::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ChestTutorials, _chestsScreen, _chestViewer);
}

bool ChestTutorials::TryShow(const Slots& slots) {
    Log::Info("TryShowTutorials");
    auto tutorials = TutorialManager::Instance();
    auto& chests = DataController::Instance()->ChestDataHandler();
    tutorials->SetComplete(TutorialType::Chest, 0); // it leads here
    // An active chest with no time left has already been started and waited for, so both of those
    // steps are behind the player.
    if (chests.IsActiveChest() && chests.CheckChestTime() <= 0)
        for (int step : {1, 2}) tutorials->SetComplete(TutorialType::Chest, step);
    auto steps = _chestsScreen->GetTutorialContainer()->CheckTutorialsForShow();
    if (steps.empty()) return false;
    Log::Info("Show Step {}", steps.front()->stepIndex);
    // Step 1 is about opening; whatever other step comes first is treated as the one about buying.
    if (steps.front()->stepIndex == 1)
        ShowOpening(steps.front(), slots);
    else
        ShowBuying(steps.front(), slots);
    return true;
}

void ChestTutorials::ShowOpening(const Ref<GameTutorialStep>& step, const Slots& slots) {
    const auto& chests = DataController::Instance()->ChestDataHandler();
    auto held = std::ranges::find_if(
        slots, [&](auto& one) { return chests.GetCountPlayerChest(one->GetChestType()) > 0; });
    // Falls back to the first slot when no chest is held, so the list must not be empty.
    auto slot = held == slots.end() ? slots.front() : *held;
    for (const auto& one : slots) one->HideChestInfoForTutorial();
    TutorialManager::Instance()->ShowLiftedTutorial(
        step, {{slot->GetUnpackingChestPanel()}, {slot->GetTutorialOpenButton()}}, {},
        {_chestViewer.Find(), &ChestViewer::UpdateViewer}); // the badges come back
}

void ChestTutorials::ShowBuying(const Ref<GameTutorialStep>& step, const Slots& slots) {
    auto bar = _chestsScreen->GetTopBar();
    // The bar is lifted only to be looked at: its buttons stay off until the callback below turns
    // them on again.
    bar->_interactable = false;
    TutorialManager::Instance()->ShowLiftedTutorial(
        step, {{bar->GetMoneyPanel()}, {slots.front()->GetTutorialBuyButton()}}, {},
        {this, [this, bar] {
             bar->_interactable = true;
             // Comes after the bar is released, since a following buying step would lock it again.
             _chestViewer->TryShowTutorials();
         }});
}

} // namespace Quillmere
