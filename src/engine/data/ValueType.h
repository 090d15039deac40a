#pragma once

#include "engine/base/Ref.h"
#include "engine/data/Enum.h"
#include "engine/data/Geometry.h"
#include "engine/data/Record.h"

#include <cstddef>
#include <cstdint>
#include <string>
#include <type_traits>
#include <vector>

namespace Engine {

class TypeInfo;
struct DateTime;
template <class... Args> class Event;
template <class T> const TypeInfo& TypeOf(); // TypeRegistry.h

// Stored as an array, where a std::vector is stored as a list.
template <class T> struct Array : std::vector<T> {
    using std::vector<T>::vector;
};

// A truth value in a list: std::vector<bool> has no elements to point at.
struct Flag {
    bool value = false;
    Flag() = default;
    Flag(bool flag) : value(flag) {}
    operator bool() const { return value; }
};

enum class ValueKind {
    Bool,
    Int,
    Long,
    Float,
    Double,
    Char,      // char16_t
    Text,      // std::string, UTF-8
    Date,      // DateTime
    Event,     // Event<>: no state, named in binary saves only
    Enum,      // any ENUM
    Vector,    // Vector2: [x, y]
    Colour,    // Color: "#RRGGBB" or "#RRGGBBAA"
    Struct,    // a described class held by value
    Shared,    // Shared<T>: a record, or an asset named by its resource path
    Reference, // Ref<T>: a component, an object or an interface
    List,      // std::vector<T>
    Array,     // Array<T>
};

// How the value of a field is reached without knowing its C++ type.
struct ValueType {
    ValueKind kind;
    std::size_t size;
    const TypeInfo& (*type)() = nullptr; // Struct, Shared
    const EnumInfo& (*enumeration)() = nullptr;
    const ValueType* element = nullptr; // List, Array

    std::size_t (*count)(const void* list) = nullptr;
    void* (*at)(void* list, std::size_t index) = nullptr;
    void (*resize)(void* list, std::size_t count) = nullptr;
    void (*copy)(void* to, const void* from) = nullptr;
    bool (*assign)(void* reference, Entity* target) = nullptr; // Reference; false when of another class
    const std::type_info& (*target)() = nullptr;               // Reference: what it may point at
};

namespace Detail {

template <class T> struct IsShared : std::false_type {};
template <class T> struct IsShared<Shared<T>> : std::true_type {
    using Target = T;
};
template <class T> struct IsRef : std::false_type {};
template <class T> struct IsRef<Ref<T>> : std::true_type {
    using Target = T;
};
template <class T> struct IsList : std::false_type {};
template <class T> struct IsList<std::vector<T>> : std::true_type {
    using Element = T;
};
template <class T> struct IsList<Array<T>> : std::true_type {
    using Element = T;
};
template <class T> struct IsArray : std::false_type {};
template <class T> struct IsArray<Array<T>> : std::true_type {};

template <class T> constexpr ValueKind KindOf() {
    if constexpr (std::is_same_v<T, bool> || std::is_same_v<T, Flag>)
        return ValueKind::Bool;
    else if constexpr (std::is_same_v<T, std::int32_t>)
        return ValueKind::Int;
    else if constexpr (std::is_same_v<T, std::int64_t>)
        return ValueKind::Long;
    else if constexpr (std::is_same_v<T, float>)
        return ValueKind::Float;
    else if constexpr (std::is_same_v<T, double>)
        return ValueKind::Double;
    else if constexpr (std::is_same_v<T, char16_t>)
        return ValueKind::Char;
    else if constexpr (std::is_same_v<T, std::string>)
        return ValueKind::Text;
    else if constexpr (std::is_same_v<T, DateTime>)
        return ValueKind::Date;
    else if constexpr (std::is_same_v<T, Event<>>)
        return ValueKind::Event;
    else if constexpr (std::is_same_v<T, Vector2>)
        return ValueKind::Vector;
    else if constexpr (std::is_same_v<T, Color>)
        return ValueKind::Colour;
    else if constexpr (std::is_enum_v<T>)
        return ValueKind::Enum;
    else if constexpr (IsShared<T>::value)
        return ValueKind::Shared;
    else if constexpr (IsRef<T>::value)
        return ValueKind::Reference;
    else if constexpr (IsArray<T>::value)
        return ValueKind::Array;
    else if constexpr (IsList<T>::value)
        return ValueKind::List;
    else
        return ValueKind::Struct;
}

template <class T> ValueType Describe() {
    ValueType type{.kind = KindOf<T>(), .size = sizeof(T)};
    type.copy = [](void* to, const void* from) {
        if constexpr (!std::is_same_v<T, Event<>>) *static_cast<T*>(to) = *static_cast<const T*>(from);
    };
    if constexpr (std::is_enum_v<T>) {
        type.enumeration = []() -> const EnumInfo& { return EnumOf<T>(); };
    } else if constexpr (IsShared<T>::value) {
        type.type = &TypeOf<typename IsShared<T>::Target>;
    } else if constexpr (KindOf<T>() == ValueKind::Struct) {
        type.type = &TypeOf<T>;
    } else if constexpr (IsRef<T>::value) {
        using Target = typename IsRef<T>::Target;
        type.assign = [](void* reference, Entity* entity) {
            auto* target = dynamic_cast<Target*>(entity);
            *static_cast<T*>(reference) = target;
            return target || !entity;
        };
        type.target = []() -> const std::type_info& { return typeid(Target); };
    } else if constexpr (IsList<T>::value) {
        using Element = typename IsList<T>::Element;
        static_assert(!std::is_same_v<Element, bool>, "std::vector<bool> has no elements to point at");
        static const ValueType element = Describe<Element>();
        type.element = &element;
        type.count = [](const void* list) { return static_cast<const T*>(list)->size(); };
        type.at = [](void* list, std::size_t index) -> void* { return &(*static_cast<T*>(list))[index]; };
        type.resize = [](void* list, std::size_t count) { static_cast<T*>(list)->resize(count); };
    }
    return type;
}

} // namespace Detail

template <class T> const ValueType& ValueTypeOf() {
    static const ValueType type = Detail::Describe<T>();
    return type;
}

} // namespace Engine
