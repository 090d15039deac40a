#pragma once

#include "core/services/BaseService.h"
#include "engine/async/Event.h"
#include "engine/data/TypeRegistry.h"

#include <algorithm>
#include <stdexcept>

namespace Quillmere {

// A rule that changes the board while it is registered.
struct ICoreModifier : Entity {
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
};

// Board modifiers, looked up by their exact class.
class CoreModifierService : public BaseService {
public:
    Event<> ModifiersChanged;

    template <class T> void RegisterModifier(Owned<T> modifier) {
        modifier->Initialize();
        _modifiers.push_back(std::move(modifier));
        ModifiersChanged.Raise();
    }
    template <class T> bool IsModifierAlreadyRegistered() const { return GetModifier<T>().Present(); }
    template <class T> Ref<T> GetModifier() const {
        for (const auto& one : _modifiers)
            if (typeid(*one) == typeid(T)) return static_cast<T*>(one.get());
        return {};
    }
    template <class T> void UnregisterModifier() {
        auto found = std::ranges::find_if(_modifiers, [](auto& one) { return typeid(*one) == typeid(T); });
        if (found == _modifiers.end()) return;
        (*found)->Dispose();
        _modifiers.erase(found);
        ModifiersChanged.Raise();
    }
    void Dispose() override {
        for (auto& one : _modifiers) one->Dispose();
        _modifiers.clear();
    }

private:
    std::vector<Owned<ICoreModifier>> _modifiers;
};

} // namespace Quillmere
