#pragma once

#include "engine/base/ReadableName.h"
#include "engine/data/TypeInfo.h"

#include <bit>
#include <stdexcept>
#include <unordered_map>

namespace Engine {

// Fills the table of one type; given to its static Describe, which lists stored names and members:
//     void GameScreen::Describe(TypeBuilder& type) {
//         type.Base<GUIScreen>().Field("_levelText", &GameScreen::_levelText);
//     }
class TypeBuilder {
public:
    explicit TypeBuilder(TypeInfo& type) : _type(type) {}

    // The stored name where it differs from the C++ one.
    TypeBuilder& Name(std::string_view name) {
        _type.name = name;
        return *this;
    }
    template <class B> TypeBuilder& Base() {
        _type.base = &TypeOf<B>();
        return *this;
    }
    template <class C, class M> TypeBuilder& Field(std::string_view name, M C::* member) {
        // A pointer to a data member is its offset in the binary interface of every system we build for.
        static_assert(sizeof(member) == sizeof(std::ptrdiff_t));
        auto offset = static_cast<std::size_t>(std::bit_cast<std::ptrdiff_t>(member));
        return AddField(name, offset, ValueTypeOf<M>(), typeid(C));
    }
    template <class C> TypeBuilder& Method(std::string_view name, void (C::*method)()) {
        _type.methods.push_back(
            {std::string(name), [method](Component& component) { (dynamic_cast<C&>(component).*method)(); }});
        return *this;
    }
    // The flow of this type hangs unless the clip of that state calls that method.
    TypeBuilder& Awaits(std::string_view state, std::string_view method) {
        _type.awaits.push_back({std::string(state), std::string(method)});
        return *this;
    }

private:
    TypeBuilder& AddField(std::string_view name, std::size_t offset, const ValueType& type,
                          const std::type_info& owner);

    TypeInfo& _type;
};

// All described types, by stored name and by C++ type. Filled by explicit lists at start:
//     void RegisterLevelTypes(TypeRegistry& types) { types.Add<LetterWheel>().Add<LetterUI>(); }
class TypeRegistry {
public:
    static TypeRegistry& Instance();

    // Idempotent; a base and the types of fields are added on first use.
    template <class T> TypeRegistry& Add() {
        TypeOf<T>();
        return *this;
    }

    // "Quillmere.Data.LockTime" or "LockTime"; throws DataError when several types share the name.
    const TypeInfo* Find(std::string_view storedName) const;
    const TypeInfo* Find(const std::type_info& cppType) const;
    template <class T> const TypeInfo& Of(const T& object) const {
        TypeOf<T>(); // a class that is used as itself needs no place in the lists
        return Get(typeid(object));
    }
    // Of what a field of the declared class holds: nearly always that class itself.
    const TypeInfo& Of(const Record& record, const TypeInfo& declared) const {
        return declared.cppType == typeid(record) ? declared : Get(typeid(record));
    }
    const TypeInfo& Get(const std::type_info& cppType) const; // throws when not described

    void Enter(TypeInfo& type, const std::type_info& cppType);

private:
    void ListNames() const;

    std::unordered_map<std::type_index, TypeInfo*> _types;
    // Made anew when types were added; a name that several share has no type.
    mutable std::unordered_map<std::string_view, const TypeInfo*> _names;
};

template <class T> const TypeInfo& TypeOf() {
    static TypeInfo info;
    static const bool described = [] {
        TypeRegistry::Instance().Enter(info, typeid(T));
        if constexpr (std::is_base_of_v<Record, T>) {
            if constexpr (std::is_default_constructible_v<T>)
                info.newRecord = []() -> Record* { return new T; };
        } else if constexpr (std::is_base_of_v<Entity, T>) {
            if constexpr (std::is_default_constructible_v<T>)
                info.newComponent = []() -> Component* { return new T; };
        } else {
            info.isStruct = true;
        }
        TypeBuilder builder(info);
        T::Describe(builder);
        if constexpr (std::is_base_of_v<Record, T> && !std::is_same_v<Record, T>)
            if (!info.base) info.base = &TypeOf<Record>();
        return true;
    }();
    (void)described;
    return info;
}

} // namespace Engine
