/*
 * Holds the bodies of the singleton base. Instance() answers from a remembered reference and
 * searches the world only when that is empty: it takes the one component there is, or else gets or
 * adds it on an object named after the type. Each T has its own memory, which also keeps the
 * events raised when the component is switched on or off.
 */
#pragma once

#include "core/PrefabAttribute.h"
#include "core/Singleton.h"
#include "engine/objects/Templates.h"
#include "engine/objects/World.h"

#include <fmt/format.h>

#include <stdexcept>

// For the source of a singleton, which makes its body with: template class Singleton<GUIController>;
namespace Quillmere {

template <class T> struct Singleton<T>::Memory {
    Ref<T> instance;
    Event<bool, std::type_index> activatedType;
    Event<bool> activated;
};
template <class T> typename Singleton<T>::Memory& Singleton<T>::Remembered() { return Part<Memory>(); }

template <class T> Ref<T> Singleton<T>::Instance() {
    auto& cached = Remembered().instance;
    if (!cached) cached = FindInstance();
    return cached;
}
template <class T> void Singleton<T>::SetInstance(Ref<T> instance) {
    Remembered().instance = std::move(instance);
}
// Reads the remembered reference alone, so a component that stands in the scene but was never
// asked for or set does not count.
template <class T> bool Singleton<T>::IsAwake() { return Remembered().instance.Present(); }

template <class T> Ref<T> Singleton<T>::FindInstance() {
    auto all = World::FindAll<T>();
    std::string name = ReadableName(typeid(T));
    // Several candidates are an error rather than a choice, but they are noticed only when nothing
    // is remembered yet.
    if (all.size() > 1)
        throw std::logic_error(fmt::format("Too many ({}) prefab singletons of type: {}", all.size(), name));
    if (!all.empty()) return all.front();
    auto object = World::FindObject(name);
    // Decided at compile time, so a T without a Prefab member still compiles and goes straight on
    // to a new object.
    if constexpr (requires { T::Prefab; })
        if (!object) object = Templates::Create(T::Prefab.Name.empty() ? name : T::Prefab.Name);
    return (object ? object : Object::New(name))->template GetOrAdd<T>();
}

template <class T> Ref<T> Singleton<T>::Activate(Ref<Object> parent) {
    auto instance = Instance();
    instance->Host().SetActive(true);
    if (parent) instance->Host().SetParent(parent);
    return instance;
}

template <class T> Event<bool, std::type_index>& Singleton<T>::onActivated() {
    return Remembered().activatedType;
}
template <class T> Event<bool>& Singleton<T>::OnActivated() { return Remembered().activated; }

template <class T> void Singleton<T>::SetParent(const std::string& parentName) {
    if (parentName.empty()) return;
    auto parent = World::FindObject(parentName);
    Host().SetParent(parent ? parent : Object::New(parentName), false);
}
template <class T> void Singleton<T>::CloseWindowAndDestroy() { Host().Destroy(); }

// A singleton that overrides OnEnable or OnDisable must call these too, or its listeners hear
// nothing.
template <class T> void Singleton<T>::OnEnable() { RaiseActivated(true); }
template <class T> void Singleton<T>::OnDisable() { RaiseActivated(false); }
// Only the reference is dropped; the listeners of both events stay.
template <class T> void Singleton<T>::OnQuit() { Remembered().instance = {}; }

template <class T> void Singleton<T>::RaiseActivated(bool enable) {
    onActivated().Raise(enable, typeid(T));
    OnActivated().Raise(enable);
}

} // namespace Quillmere
