/*
 * Turns a touch on one of several things into a call with its number, acting on the press and not
 * on the release.
 */
#include "minigames/NumberedPointer.h"

namespace Quillmere {

void NumberedPointer::Init(int index, Callback<int> clickAction) {
    _index = index;
    _clickAction = std::move(clickAction);
    PointerAction down(this, [this](PointerEvent) {
        // CanClick is asked at the moment of the touch, so a subclass can stop answering later
        // without a new Init, as ChessFigure does once it is complete.
        if (CanClick()) _clickAction(_index);
    });
    InitPointer(std::move(down), {}, {});
}

} // namespace Quillmere
