/*
 * Joins the caller's actions to the SetOn and SetOff hooks of a subclass. On press and on release
 * the caller's action runs first and the hook second, while the drag action is passed on
 * unchanged.
 */
#include "minigames/eraser/CustomEraser.h"

namespace Quillmere {

void CustomEraser::Init(PointerAction additionalDownAction, PointerAction additionalDragAction,
                        PointerAction additionalUpAction) {
    _additionalDownAction = std::move(additionalDownAction);
    _additionalUpAction = std::move(additionalUpAction);
    PointerAction down(this, [this](PointerEvent event) {
        _additionalDownAction(event);
        SetOn();
    });
    PointerAction up(this, [this](PointerEvent event) {
        _additionalUpAction(event);
        SetOff();
    });
    InitPointer(std::move(down), std::move(additionalDragAction), std::move(up));
}

} // namespace Quillmere
