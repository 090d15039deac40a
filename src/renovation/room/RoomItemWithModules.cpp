/*
 * Makes an item of several parts act as one: each override does the base class's work on the item
 * itself and then repeats the call, with the same arguments, on the parts that are present.
 * Enabling or disabling the item switches its parts on or off as well.
 */
#include "renovation/room/RoomItemWithModules.h"

#include <algorithm>
#include <iterator>

namespace Quillmere {

void RoomItemWithModules::Describe(TypeBuilder& type) {
    FIELDS(type.Base<VisualRoomItem>(), RoomItemWithModules, modules);
}

std::vector<Ref<VisualRoomItem>> RoomItemWithModules::Modules() const {
    std::vector<Ref<VisualRoomItem>> there;
    // Empty slots are dropped here, so callers need no check, but a part's place in the result can
    // differ from its place in modules.
    std::ranges::copy_if(modules, std::back_inserter(there), [](auto& module) { return module.Present(); });
    return there;
}

void RoomItemWithModules::ShowModules(bool isShown) const {
    for (const auto& module : Modules()) module->Host().SetActive(isShown);
}

void RoomItemWithModules::Init(int newRoomIndex, int newIndex, bool isNowBuilded, int variant) {
    VisualRoomItem::Init(newRoomIndex, newIndex, isNowBuilded, variant);
    // The parts get the item's own indices, not indices of their own.
    for (const auto& module : Modules()) module->Init(newRoomIndex, newIndex, isNowBuilded, variant);
}

void RoomItemWithModules::Place(int variant) {
    VisualRoomItem::Place(variant);
    for (const auto& module : Modules()) module->Place(variant);
}

void RoomItemWithModules::ActivateAndHideImage() {
    VisualRoomItem::ActivateAndHideImage();
    for (const auto& module : Modules()) module->ActivateAndHideImage();
}

void RoomItemWithModules::SetVisualForConstuctor(bool isCurrent, Color invisibleColor, Color visibleColor) {
    VisualRoomItem::SetVisualForConstuctor(isCurrent, invisibleColor, visibleColor);
    for (const auto& module : Modules())
        module->SetVisualForConstuctor(isCurrent, invisibleColor, visibleColor);
}

} // namespace Quillmere
