/*
 * Owns a tree of objects with their components and carries activity, destruction and moves down
 * through it. An object is active in the scene when its own switch is on and its parent is active
 * or, without a parent, when the world counts it as a root. Switching and attaching both end in
 * UpdateActive, which runs a creation pass over the branch before the enabling pass. Hooks may
 * change the tree during these passes, so flags are read again at each step.
 */
#include "engine/objects/Object.h"

#include "engine/objects/Copier.h"
#include "engine/objects/World.h"

#include <algorithm>
#include <stdexcept>

namespace Engine {

// None at all leads to the scene; one that is gone would leave the object where nobody removes it.
static Object* ParentOf(const Ref<Object>& parent) { return parent.Lifetime().Known() ? &*parent : nullptr; }

Ref<Object> Object::New(std::string name, Ref<Object> parent, bool active) {
    auto object = std::unique_ptr<Object>(new Object(std::move(name)));
    Object* created = object.get();
    created->_activeSelf = active;
    Part<World>().Adopt(std::move(object), ParentOf(parent));
    return created;
}

Ref<Object> Object::Copy(Ref<Object> original, Ref<Object> parent) {
    auto copy = Copier().Copy(*original);
    Object* created = copy.get();
    Part<World>().Adopt(std::move(copy), ParentOf(parent));
    return created;
}

// Ends every life in the branch while all of it still exists, so that references to its parts read
// absent during the teardown.
Object::~Object() { EndLivesDown(); }

std::string Object::Path() const { return _parent ? _parent->Path() + "/" + _name : _name; }

bool Object::IsWithin(const Object& ancestor) const {
    return this == &ancestor || (_parent && _parent->IsWithin(ancestor));
}

void Object::SetActive(bool active) {
    if (_activeSelf == active) return;
    _activeSelf = active;
    UpdateActive();
}

void Object::UpdateActive() {
    // A tree that is still being built outside the world has no active root, so its hooks wait.
    bool active = _activeSelf && (_parent ? _parent->_activeInScene : Part<World>().IsRoot(*this));
    // A destroyed object can still be switched off, but not on again.
    if (active == _activeInScene || (active && _destroyed)) return;
    if (!active) return DisableDown();
    CreateDown();
    EnableDown();
}

// Hooks may add, move and switch off objects; so each pass walks what was there at its start.
template <class Call> static void ForEach(const std::vector<std::unique_ptr<Object>>& objects, Call call) {
    // References instead of iterators: the vector may change under the hooks, and an object that
    // has died before its turn is skipped.
    std::vector<Ref<Object>> present(objects.size());
    std::ranges::transform(objects, present.begin(), [](const auto& one) { return one.get(); });
    for (auto& object : present)
        if (object) call(*object);
}

void Object::CreateDown() {
    _activeInScene = true;
    // Goes by index because a hook may add a component and reallocate the vector. AddComponent has
    // then created it already, and Create does nothing when the loop reaches it.
    for (std::size_t i = 0; i < _components.size() && _activeInScene; ++i) _components[i]->Create();
    ForEach(_children, [this](Object& child) {
        // A sibling's hook may have switched off this object, or moved or switched off the child.
        if (!_activeInScene || child._parent != this || !child._activeSelf) return;
        child.CreateDown();
        // One that moved away while it was created would be passed over when its siblings are enabled.
        if (child._parent != this && child._activeInScene) child.EnableDown();
    });
}

void Object::EnableDown() {
    for (std::size_t i = 0; i < _components.size() && _activeInScene; ++i) _components[i]->Enable();
    // A child that the creation pass left inactive is passed over; one that is running already is
    // not enabled twice.
    ForEach(_children, [](Object& child) {
        if (child._activeInScene) child.EnableDown();
    });
}

void Object::DisableDown() {
    _activeInScene = false;
    // Stops when a hook has switched the object on again, or it would disable what was just
    // enabled.
    for (std::size_t i = 0; i < _components.size() && !_activeInScene; ++i) _components[i]->Disable();
    ForEach(_children, [this](Object& child) {
        if (!_activeInScene && child._activeInScene) child.DisableDown();
    });
}

void Object::Destroy() {
    // Only this object is marked; its descendants count as destroyed because IsDestroyed asks
    // upwards.
    _destroyed = true;
    Part<World>().Destroy(this);
}

bool Object::IsDestroyed() const { return _destroyed || (_parent && _parent->IsDestroyed()); }

void Object::DestroyComponent(Ref<Component> component) { Part<World>().Destroy(component); }

void Object::DestroyDown() {
    // A component that was never created gets no OnDestroy.
    for (std::size_t i = 0; i < _components.size(); ++i)
        if (_components[i]->_created) _components[i]->Call(&Component::OnDestroy);
    for (std::size_t i = 0; i < _children.size(); ++i) _children[i]->DestroyDown();
}

void Object::EndTasksDown() {
    for (const auto& component : _components) component->Lifetime().EndLinks();
    Lifetime().EndLinks();
    for (const auto& child : _children) child->EndTasksDown();
}

// Runs again from the destructor of each child, which is harmless: ending a life that is over does
// nothing.
void Object::EndLivesDown() {
    for (const auto& component : _components) component->EndLife();
    EndLife();
    for (const auto& child : _children) child->EndLivesDown();
}

void Object::KeepOnSceneChange() { Part<World>().Keep(*this); }

std::vector<std::unique_ptr<Object>>& Object::Siblings() {
    return _parent ? _parent->_children : Part<World>().RootsWith(*this);
}

void Object::Attach(std::unique_ptr<Object> child) {
    child->_parent = this;
    child->_parentTransform = this;
    Object& attached = *child;
    _children.push_back(std::move(child));
    // Comes last, when parent and list are in place, since it may run hooks.
    attached.UpdateActive();
}

static std::unique_ptr<Object> TakeOut(std::vector<std::unique_ptr<Object>>& siblings, int index) {
    auto place = siblings.begin() + index;
    auto object = std::move(*place);
    siblings.erase(place);
    return object;
}

void Object::SetParent(Ref<Object> parent, bool keepWorldPlace) {
    Object* wanted = ParentOf(parent);
    // A root that is to become a root is not passed over, but taken out and adopted anew.
    if (wanted == _parent && _parent) return;
    for (const Object* above = wanted; above; above = above->_parent)
        if (above == this) throw std::logic_error("Object " + Path() + " cannot move below itself");

    // Read while the old parent still counts.
    Matrix world = WorldMatrix();
    Vector2 size = Size();
    // Siblings and SiblingIndex both depend on _parent, so it is cleared only afterwards. Until
    // Adopt takes it, this local pointer alone owns the object.
    auto self = TakeOut(Siblings(), SiblingIndex());
    _parent = nullptr;
    _parentTransform = nullptr;
    // The place is worked out in a callback because it needs the new _parentTransform, which is
    // not set yet.
    Part<World>().Adopt(std::move(self), wanted, [&] {
        if (!keepWorldPlace) return;
        // Takes the new parent's matrix out of the old world place: below a parent that is only
        // shifted by (10, 0), an object at (15, 0) gets the local position (5, 0). A parent
        // without an inverse, such as one scaled to zero, cannot be taken out, so the world place
        // serves as the local one.
        Matrix place = _parentTransform && _parentTransform->WorldMatrix().Invertible()
                           ? _parentTransform->WorldMatrix().Inverse() * world
                           : world;
        SetSize(size);
        SetLocalPosition({place.tx, place.ty});
        SetScale(place.Scale());
        SetRotation(place.Degrees());
    });
}

Ref<Object> Object::Find(std::string_view path) const {
    auto slash = path.find('/');
    auto name = path.substr(0, slash);
    for (const auto& child : _children) {
        if (child->_name != name) continue;
        if (slash == path.npos) return child.get();
        // Siblings may share a name, so a failed branch does not end the search: of two children
        // called Panel, the second is found for Panel/Title if only it has a Title.
        if (auto found = child->Find(path.substr(slash + 1))) return found;
    }
    return {};
}

Ref<Object> Object::FindBelow(std::string_view path) const {
    // The whole path is tried from here before any child's branch is entered, so a direct match
    // wins over a deeper one.
    if (auto found = Find(path)) return found;
    for (const auto& child : _children)
        if (auto found = child->FindBelow(path)) return found;
    return {};
}

int Object::SiblingIndex() const {
    const auto& siblings = const_cast<Object*>(this)->Siblings();
    auto place = std::ranges::find(siblings, this, [](const auto& one) { return one.get(); });
    return static_cast<int>(place - siblings.begin());
}

void Object::SetSiblingIndex(int index) {
    auto& siblings = Siblings();
    auto from = siblings.begin() + SiblingIndex();
    // An index out of range leads to the nearest end.
    auto to = siblings.begin() + std::clamp(index, 0, static_cast<int>(siblings.size()) - 1);
    // Those in between shift by one and keep their order: in A B C D, moving A to 2 gives B C A D,
    // and moving D to 1 gives A D B C.
    if (from < to)
        std::rotate(from, from + 1, to + 1);
    else
        std::rotate(to, from, from + 1);
}

void Object::SetAsLastSibling() { SetSiblingIndex(static_cast<int>(Siblings().size()) - 1); }

Component* Object::AddComponent(const TypeInfo& type) {
    if (!type.newComponent) throw std::logic_error("Type " + type.name + " is no component");
    _components.emplace_back(type.newComponent());
    Component* component = _components.back().get();
    // Set before the hooks run, since they may ask for the host. On an inactive object both steps
    // are left to CreateDown and EnableDown.
    component->_host = this;
    if (_activeInScene) {
        component->Create();
        component->Enable();
    }
    return component;
}

} // namespace Engine
