/*
 * Offers typed access to the board modifiers: the templates turn a class into its type_index and
 * leave the work to the private methods.
 */
#pragma once

#include "core/services/BaseService.h"
#include "events/ICoreModifier.h"

#include <typeindex>
#include <vector>

namespace Quillmere {

// Board modifiers, known by their exact class.
class CoreModifierService : public BaseService {
public:
    Event<std::type_index> ModifierRegistered, ModifierUnregistered;

    void Initialize() override { _modifiers.clear(); }
    void Dispose() override;

    template <class T> void RegisterModifier(Owned<T> modifier) { Register(std::move(modifier), typeid(T)); }
    template <class T> void UnregisterModifier() { Unregister(typeid(T)); }
    // The lookup compares the object's own class with T, so asking for a base class finds nothing,
    // even when a derived modifier is registered.
    template <class T> Ref<T> GetModifier() const { return Find(typeid(T)).template As<T>(); }
    bool IsModifierAlreadyRegistered(std::type_index type) const { return Find(type).Present(); }

private:
    void Register(Owned<ICoreModifier> modifier, std::type_index type);
    void Unregister(std::type_index type);
    Ref<ICoreModifier> Find(std::type_index type) const;

    std::vector<Owned<ICoreModifier>> _modifiers;
};

} // namespace Quillmere
