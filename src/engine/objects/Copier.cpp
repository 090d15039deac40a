/*
 * Copies a tree of objects in two passes. CopyObject builds the twins, copies their described
 * fields as they are and notes which original became which copy. References are redirected only
 * after that, because a field may point at something that is copied later.
 */
#include "engine/objects/Copier.h"

#include <utility>

namespace Engine {

std::unique_ptr<Object> Copier::Copy(const Object& original, std::vector<const TypeInfo*> heirs) {
    _heirs = std::move(heirs);
    auto copy = CopyObject(original);
    for (Component* component : _components) {
        Remap(TypeRegistry::Instance().Of(*component), component);
        component->OnFieldsSet();
    }
    return copy;
}

std::unique_ptr<Object> Copier::New(std::string name) {
    return std::unique_ptr<Object>(new Object(std::move(name)));
}

void Copier::Attach(Object& parent, std::unique_ptr<Object> child) { parent.Attach(std::move(child)); }

const TypeInfo& Copier::HeirOf(const TypeInfo& type) {
    // An heir serves once and is nulled when taken, so two components of one class take two heirs
    // in the order of the list.
    for (const TypeInfo*& heir : _heirs)
        if (heir && heir->Is(type)) return *std::exchange(heir, nullptr);
    return type;
}

std::unique_ptr<Object> Copier::CopyObject(const Object& original) {
    auto copy = New(original._name);
    copy->_activeSelf = original._activeSelf;
    copy->CopyPlace(original);
    _copies[&original] = copy.get();

    for (const auto& component : original._components) {
        const TypeInfo& type = TypeRegistry::Instance().Of(*component);
        Component* twin = copy->AddComponent(HeirOf(type));
        twin->_enabled = component->_enabled;
        // Walks the fields of the original's type, not the heir's: what the heir adds keeps the
        // values of its construction.
        for (const TypeInfo* part = &type; part; part = part->base)
            for (const FieldInfo& field : part->fields)
                field.type->copy(field.In(twin), field.In(component.get()));
        _copies[component.get()] = twin;
        _components.push_back(twin);
    }
    // Children pass through the same code and must find no heirs left.
    _heirs.clear();
    for (const auto& child : original._children) copy->Attach(CopyObject(*child));
    return copy;
}

void Copier::Remap(const TypeInfo& type, void* owner) {
    for (const TypeInfo* part = &type; part; part = part->base)
        for (const FieldInfo& field : part->fields) RemapValue(*field.type, field.In(owner));
}

void Copier::RemapValue(const ValueType& type, void* value) {
    if (type.kind == ValueKind::Reference) {
        // A target outside the copied tree is not in the map, so the reference keeps leading to
        // it.
        auto copy = _copies.find(static_cast<AnyRef*>(value)->Target());
        if (copy != _copies.end()) type.assign(value, copy->second);
    } else if (type.kind == ValueKind::Struct) {
        Remap(type.type(), value);
    } else if (type.element) {
        for (std::size_t i = 0; i < type.count(value); ++i) RemapValue(*type.element, type.at(value, i));
    }
}

} // namespace Engine
