/*
 * Reports the world position of a touch when the button is clicked.
 */
#include "constructor/rooms/PlaceField.h"

#include "engine/render/View.h"
#include "engine/ui/Pointer.h"

namespace Quillmere {

void PlaceField::Describe(TypeBuilder& type) { FIELDS(type.Base<Component>(), PlaceField, _button); }

void PlaceField::OnStart() {
    if (!_button) return;
    _button->clicked.Add(this, [this] {
        // The click brings no position, so the first touch that has ended supplies it; without
        // one, nothing is reported.
        for (const auto& touch : Pointer::Touches())
            if (touch.phase == Pointer::TouchPhase::Ended) return _onClickAction(View::ToWorld(touch.screen));
    });
}

} // namespace Quillmere
