#include "renovation/screens/room/RoomChests.h"

#include "economy/chests/NewChestScreen.h"
#include "ui/GUIController.h"

namespace Quillmere {

void RoomChests::Add(ChestType type, const char* source) {
    auto screen = GUIController::Instance()->FoundScreen<NewChestScreen>();
    screen->Init(type, {}, source, 1);
    screen->AddReward();
    _isChestNew = true;
}

void RoomChests::ShowNewThen(Action next) {
    if (!std::exchange(_isChestNew, false)) return next();
    GUIController::Instance()->FoundScreen<NewChestScreen>()->SetCloseAction(std::move(next));
    GUIController::Instance()->ShowScreen<NewChestScreen>(false);
}

} // namespace Quillmere
