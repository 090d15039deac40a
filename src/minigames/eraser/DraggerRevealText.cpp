/*
 * Stores the two actions without calling InitPointer as the base does, so the pointer methods run
 * only when other code calls them.
 */
#include "minigames/eraser/DraggerRevealText.h"

namespace Quillmere {

void DraggerRevealText::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Dragger>(), DraggerRevealText, _customCleanElement);
}

void DraggerRevealText::Init(PointerAction additionalDownAction, PointerAction additionalDragAction) {
    _additionalDownAction = std::move(additionalDownAction);
    _additionalDragAction = std::move(additionalDragAction);
}

} // namespace Quillmere
