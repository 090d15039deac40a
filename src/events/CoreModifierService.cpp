/*
 * Owns the registered board modifiers, initializing them on entry and disposing them on removal,
 * and raises an event once the list has changed.
 */
#include "events/CoreModifierService.h"

#include <algorithm>
#include <stdexcept>

namespace Quillmere {

void CoreModifierService::Dispose() {
    for (const auto& one : _modifiers) one->Dispose();
}

void CoreModifierService::Register(Owned<ICoreModifier> modifier, std::type_index type) {
    if (std::ranges::find(_modifiers, modifier) != _modifiers.end()) {
        modifier.release(); // it has its owner already
        throw std::invalid_argument("Core modifier already registered");
    }
    // Initialized before it joins the list, so listeners of ModifierRegistered can look up a
    // modifier that is ready; a throw here leaves the list as it was.
    modifier->Initialize();
    _modifiers.push_back(std::move(modifier));
    ModifierRegistered.Raise(type);
}

void CoreModifierService::Unregister(std::type_index type) {
    auto found = std::ranges::find(_modifiers, Find(type).Find(), &Owned<ICoreModifier>::get);
    if (found == _modifiers.end()) return;
    auto removed = std::move(*found);
    removed->Dispose();
    _modifiers.erase(found);
    ModifierUnregistered.Raise(type);
}

Ref<ICoreModifier> CoreModifierService::Find(std::type_index type) const {
    for (const auto& one : _modifiers)
        if (type == typeid(*one)) return one.get();
    return {};
}

} // namespace Quillmere
