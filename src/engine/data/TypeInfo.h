#pragma once

#include "engine/data/ValueType.h"

#include <functional>
#include <string>
#include <string_view>
#include <typeindex>
#include <vector>

namespace Engine {

class Component;

struct FieldInfo {
    std::string name; // as stored
    std::size_t offset;
    const ValueType* type;

    void* In(void* object) const { return static_cast<char*>(object) + offset; }
    const void* In(const void* object) const { return static_cast<const char*>(object) + offset; }
};

// A method without parameters that clips may call by name.
struct MethodInfo {
    std::string name;
    std::function<void(Component&)> call;
};

// A clip event that the type's flow waits for: the state must call the method, or the flow would hang.
struct AwaitedEvent {
    std::string state;
    std::string method;
};

// What a record, configuration object, component or plain structure tells of itself, once.
// Every reader and writer (JSON, save, templates, copies, clips) walks this table.
class TypeInfo {
public:
    std::string name;                 // as stored
    const TypeInfo* base = nullptr;   // its fields come first
    std::vector<FieldInfo> fields;    // own ones, in order
    std::vector<MethodInfo> methods;  // own ones
    std::vector<AwaitedEvent> awaits; // own ones
    std::type_index cppType = typeid(void);

    // Exactly one of them is set: a record, a component or a plain structure.
    Record* (*newRecord)() = nullptr;
    Component* (*newComponent)() = nullptr;
    bool isStruct = false;

    std::vector<const FieldInfo*> AllFields() const; // the base's first
    const FieldInfo* FindField(std::string_view fieldName) const;
    const MethodInfo* FindMethod(std::string_view methodName) const;
    bool Is(const TypeInfo& other) const; // the same or derived
};

} // namespace Engine
