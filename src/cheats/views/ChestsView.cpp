/*
 * Changes the player's chests through the chest data handler of DataController while the chests
 * screen shows. The base class asks IsDue on its frames and shows or hides the view by the answer.
 * Subscribe and Unsubscribe must name the same buttons and handlers. The add button goes through
 * the chest items that the config lists for the UI and gives _addCount of each one's type.
 */
#include "cheats/views/ChestsView.h"

#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "economy/chests/ChestDataHandler.h"
#include "economy/chests/ChestsConfig.h"
#include "economy/chests/ChestsScreen.h"
#include "ui/GUIController.h"

#include <fmt/format.h>

namespace Quillmere {

void ChestsView::Subscribe() {
    _addChestsButton->clicked.Add(this, &ChestsView::OnAddCheastsButtonClicked);
    _wipeChestsButton->clicked.Add(this, &ChestsView::OnWipeChestsButtonClicked);
}

void ChestsView::Unsubscribe() {
    _addChestsButton->clicked.Remove(this, &ChestsView::OnAddCheastsButtonClicked);
    _wipeChestsButton->clicked.Remove(this, &ChestsView::OnWipeChestsButtonClicked);
}

bool ChestsView::IsDue() const {
    auto screen = GUIController::Instance()->CurrentScreen().As<ChestsScreen>();
    // The view also gives way while the info of a chest is showed on that screen.
    return screen && !screen->ChestInfoShowed();
}

void ChestsView::Show() {
    _addedCountLabel->text = fmt::format("Добавить +{}", _addCount);
    BaseCheatsView::Show();
}

void ChestsView::OnAddCheastsButtonClicked() {
    auto& chests = DataController::Instance()->ChestDataHandler();
    for (const auto& item : RepositoryBase::ConfigRepository().Chests->GetChestsUI()->ChestUIItems())
        chests.AddPlayerChest(item->ChestType(), true, _addCount);
}

void ChestsView::OnWipeChestsButtonClicked() {
    DataController::Instance()->ChestDataHandler().RemoveAllChests();
}

} // namespace Quillmere
