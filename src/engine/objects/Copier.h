#pragma once

#include "engine/objects/Object.h"

#include <unordered_map>
#include <vector>

namespace Engine {

struct ValueType;

// Copies a subtree: places, components and their described fields. References that point inside
// the original lead to the copies; records and assets are shared.
class Copier {
public:
    // A component of the original itself, not of what lies below, becomes one of these heirs of its class.
    std::unique_ptr<Object> Copy(const Object& original, std::vector<const TypeInfo*> heirs = {});

    // For objects that are built outside the scene.
    static std::unique_ptr<Object> New(std::string name);
    static void Attach(Object& parent, std::unique_ptr<Object> child);

private:
    std::unique_ptr<Object> CopyObject(const Object& original);
    const TypeInfo& HeirOf(const TypeInfo& type);
    void Remap(const TypeInfo& type, void* owner);
    void RemapValue(const ValueType& type, void* value);

    std::unordered_map<const Entity*, Entity*> _copies;
    std::vector<Component*> _components;
    std::vector<const TypeInfo*> _heirs;
};

} // namespace Engine
