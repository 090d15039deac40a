/*
 * Grants a chest as soon as it is earned but keeps its type in _new, so that the reveal can wait
 * for the end of the task. With nothing waiting, ShowNewThen runs the next action at once.
 */
#include "renovation/screens/room/RoomChests.h"

#include "economy/chests/NewChestScreen.h"
#include "economy/chests/ReceiveChests.h"
#include "ui/GUIController.h"

namespace Quillmere {

void RoomChests::Add(ChestType type, const char* source) {
    ReceiveChests(type, 1, source);
    _new = type;
}

void RoomChests::ShowNewThen(Action next) {
    if (!_new) return next();
    auto type = *std::exchange(_new, {});
    auto screen = GUIController::Instance()->FoundScreen<NewChestScreen>();
    screen->InitReceived(type, std::move(next));
    screen->FlyTo(_place);
    GUIController::Instance()->ShowScreen<NewChestScreen>(false);
}

} // namespace Quillmere
