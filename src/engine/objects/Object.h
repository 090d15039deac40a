#pragma once

#include "engine/data/TypeRegistry.h"
#include "engine/objects/Component.h"
#include "engine/objects/Transform.h"

#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace Engine {

// A thing in the scene: a place, a list of components and its children, drawn in their order.
class Object final : public Transform {
public:
    // Under the given parent, or at the root of the current scene.
    static Ref<Object> New(std::string name, Ref<Object> parent = {}, bool active = true);
    // A copy of a live subtree or of a template, references inside it led to the copies.
    static Ref<Object> Copy(Ref<Object> original, Ref<Object> parent = {});
    template <class T> static Ref<T> Copy(Ref<T> original, Ref<Object> parent = {}) {
        return Copy(Ref<Object>(&original->Host()), std::move(parent))->template Get<T>();
    }
    ~Object() override;

    const std::string& Name() const { return _name; }
    void SetName(std::string name) { _name = std::move(name); }
    std::string Path() const; // for messages: "Hub/Bottom/Play"

    bool IsSwitchedOn() const { return _activeSelf; }       // itself, whatever is above it
    bool IsActiveInScene() const { return _activeInScene; } // with all above it
    // Hooks run inside the call.
    void SetActive(bool active);

    // Present and findable until the frame ends.
    void Destroy();
    bool IsDestroyed() const; // or what it lies in
    void KeepOnSceneChange(); // moves it to the root, out of its scene

    Ref<Object> Parent() const { return _parent; }
    void SetParent(Ref<Object> parent, bool keepWorldPlace = true);
    bool IsWithin(const Object& ancestor) const; // or is it
    int ChildCount() const { return static_cast<int>(_children.size()); }
    // For a moment only.
    const Object& ChildAt(int index) const { return *_children[static_cast<std::size_t>(index)]; }
    Ref<Object> Child(int index) const { return _children.at(static_cast<std::size_t>(index)).get(); }
    Ref<Object> Find(std::string_view path) const;      // "Panel/Title"; absent when there is none
    Ref<Object> FindBelow(std::string_view path) const; // the same from any depth on
    int SiblingIndex() const;
    void SetSiblingIndex(int index); // beyond the last is last
    void SetAsLastSibling();

    template <class T> Ref<T> Add() { return static_cast<T*>(AddComponent(TypeOf<T>())); }
    Component* AddComponent(const TypeInfo& type);
    static void DestroyComponent(Ref<Component> component);
    const std::vector<std::unique_ptr<Component>>& Components() const { return _components; }

    // T is a component class, a base of it or an interface. Destroyed ones count until the frame ends.
    template <class T> Ref<T> Get() const {
        for (const auto& component : _components)
            if (auto* found = dynamic_cast<T*>(component.get())) return found;
        return {};
    }
    template <class T> Ref<T> GetOrAdd() {
        auto found = Get<T>();
        return found ? found : Add<T>();
    }
    template <class T> Ref<T> GetUp() const {
        for (const Object* object = this; object; object = object->_parent)
            if (auto found = object->Get<T>()) return found;
        return {};
    }
    template <class T> Ref<T> GetDown() const {
        if (auto found = Get<T>()) return found;
        for (const auto& child : _children)
            if (auto found = child->GetDown<T>()) return found;
        return {};
    }
    template <class T> void CollectDown(std::vector<Ref<T>>& found, bool inactiveToo = true) const {
        if (!inactiveToo && !_activeInScene) return;
        for (const auto& component : _components)
            if (auto* one = dynamic_cast<T*>(component.get())) found.push_back(one);
        for (const auto& child : _children) child->CollectDown<T>(found, inactiveToo);
    }
    template <class T> std::vector<Ref<T>> GetAllDown(bool inactiveToo = true) const {
        std::vector<Ref<T>> found;
        CollectDown<T>(found, inactiveToo);
        return found;
    }

private:
    friend class World;
    friend class Component;
    friend class Copier;
    explicit Object(std::string name) : _name(std::move(name)) {}

    void UpdateActive();
    void CreateDown();
    void EnableDown();
    void DisableDown();
    void DestroyDown();
    void EndTasksDown();
    void EndLivesDown();
    std::vector<std::unique_ptr<Object>>& Siblings();
    void Attach(std::unique_ptr<Object> child);

    std::string _name;
    Object* _parent = nullptr;
    std::vector<std::unique_ptr<Object>> _children;
    std::vector<std::unique_ptr<Component>> _components;
    bool _activeSelf = true, _activeInScene = false;
    bool _destroyed = false; // it goes when the frame ends, and nothing wakes it again
};

template <class T> Ref<T> Component::Get() const { return _host->Get<T>(); }
template <class T> Ref<T> Component::GetUp() const { return _host->GetUp<T>(); }
template <class T> Ref<T> Component::GetDown() const { return _host->GetDown<T>(); }

} // namespace Engine
