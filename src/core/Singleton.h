#pragma once

#include "core/Quillmere.h"
#include "engine/async/Event.h"
#include "engine/objects/World.h"

#include <fmt/format.h>

#include <stdexcept>
#include <typeindex>

namespace Quillmere {

// Base of the components of which one serves the whole run. The first use finds or makes it.
template <class T> class Singleton : public Component {
public:
    static Ref<T> Instance() {
        auto& cached = Cached();
        if (!cached) cached = FindInstance();
        return cached;
    }
    static void SetInstance(Ref<T> instance) { Cached() = std::move(instance); }
    static bool IsAwake() { return Cached().Present(); } // without looking for one

    static Ref<T> Activate(Ref<Object> parent = {}) {
        auto instance = Instance();
        instance->Host().SetActive(true);
        if (parent) instance->Host().SetParent(parent);
        return instance;
    }

    // When any T is switched on or off; the first also tells what T is.
    static Event<bool, std::type_index>& onActivated() { return Part<Memory>().activatedType; }
    static Event<bool>& OnActivated() { return Part<Memory>().activated; }

    // Under the object of that name, made when there is none; an empty name changes nothing.
    void SetParent(const std::string& parentName) {
        if (parentName.empty()) return;
        auto parent = World::FindObject(parentName);
        Host().SetParent(parent ? parent : Object::New(parentName), false);
    }
    void CloseWindowAndDestroy() { Host().Destroy(); }

protected:
    void OnEnable() override { RaiseActivated(true); }
    void OnDisable() override { RaiseActivated(false); }
    void OnQuit() override { Cached() = {}; }

private:
    struct Memory {
        Ref<T> instance;
        Event<bool, std::type_index> activatedType;
        Event<bool> activated;
    };
    static void RaiseActivated(bool enable) {
        onActivated().Raise(enable, typeid(T));
        OnActivated().Raise(enable);
    }
    static Ref<T>& Cached() { return Part<Memory>().instance; }

    static Ref<T> FindInstance() {
        auto all = World::FindAll<T>();
        std::string name = ReadableName(typeid(T));
        if (all.size() > 1)
            throw std::logic_error(
                fmt::format("Too many ({}) prefab singletons of type: {}", all.size(), name));
        if (!all.empty()) return all.front();
        auto object = World::FindObject(name);
        return (object ? object : Object::New(name))->template GetOrAdd<T>();
    }
};

} // namespace Quillmere
