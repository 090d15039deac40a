/*
 * Wraps the screen's callbacks as pointer actions: a press passes on the index of the place, a
 * drag keeps its event, and a release passes on nothing.
 */
#include "minigames/trace/CuttingLineBodyPolice.h"

namespace Quillmere {

void CuttingLineBodyPolice::Init(int index, Callback<int> downAction, PointerAction dragAction,
                                 Action upAction, Callback<int> changeAction) {
    _index = index;
    InitPointer({this, [index, downAction](PointerEvent) { downAction(index); }}, std::move(dragAction),
                {this, [upAction](PointerEvent) { upAction(); }},
                {this, [changeAction](PointerEvent) { changeAction(1); }},
                {this, [changeAction](PointerEvent) { changeAction(-1); }});
}

} // namespace Quillmere
