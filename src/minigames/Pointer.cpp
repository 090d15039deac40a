/*
 * Stores the five actions that the handlers in Pointer later call. Each call replaces the whole
 * set, so an action left out is emptied, not kept.
 */
#include "minigames/Pointer.h"

namespace Quillmere {

void Pointer::InitPointer(PointerAction downAction, PointerAction dragAction, PointerAction upAction,
                          PointerAction enterAction, PointerAction exitAction) {
    _downAction = std::move(downAction);
    _dragAction = std::move(dragAction);
    _upAction = std::move(upAction);
    _enterAction = std::move(enterAction);
    _exitAction = std::move(exitAction);
}

} // namespace Quillmere
