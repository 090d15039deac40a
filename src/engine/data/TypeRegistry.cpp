/*
 * Keeps described types findable by C++ type and by stored name. Enter files a type before its
 * description has run, so the index of names is dropped there and built only at the next search by
 * name. That index holds views into the names of the types, so a name must not change once it is
 * listed.
 */
#include "engine/data/TypeRegistry.h"

#include "engine/data/DataError.h"

#include <fmt/format.h>

namespace Engine {

namespace {

std::string_view LastPart(std::string_view name, std::string_view separators) {
    auto place = name.find_last_of(separators);
    return place == name.npos ? name : name.substr(place + 1);
}

} // namespace

// An offset counts from the class that has the member, so that only described bases, which lie at the
// beginning of the whole, can be counted from.
TypeBuilder& TypeBuilder::AddField(std::string_view name, std::size_t offset, const ValueType& type,
                                   const std::type_info& owner) {
    // Only bases linked so far are searched, so Base has to be called before Field for an
    // inherited member.
    const TypeInfo* part = &_type;
    while (part && part->cppType != owner) part = part->base;
    if (!part)
        throw std::logic_error(
            fmt::format("{} cannot tell of {}, which {} has", _type.name, name, ReadableName(owner)));
    _type.fields.push_back({std::string(name), offset, &type});
    return *this;
}

TypeRegistry& TypeRegistry::Instance() {
    static TypeRegistry registry;
    return registry;
}

void TypeRegistry::Enter(TypeInfo& type, const std::type_info& cppType) {
    type.name = ReadableName(cppType);
    type.cppType = cppType;
    _types[cppType] = &type;
    _names.clear();
}

void TypeRegistry::ListNames() const {
    auto add = [this](std::string_view name, const TypeInfo* type) {
        // The first type keeps the entry; a second one under the same name turns it into null,
        // which Find reports as ambiguous.
        auto [known, added] = _names.emplace(name, type);
        if (!added && known->second != type) known->second = nullptr;
    };
    for (const auto& [cppType, type] : _types) add(type->name, type);
    // Full names win over short ones: with A.Lock and B.Lock the name Lock becomes null, but a
    // type stored as plain Lock keeps it.
    const auto whole = _names;
    for (const auto& [cppType, type] : _types)
        if (auto last = LastPart(type->name, ".+"); !whole.contains(last)) add(last, type);
}

const TypeInfo* TypeRegistry::Find(std::string_view storedName) const {
    if (_names.empty()) ListNames();
    auto found = _names.find(storedName);
    if (found == _names.end()) return nullptr;
    if (!found->second) throw DataError("Several types are called " + std::string(storedName));
    return found->second;
}

const TypeInfo* TypeRegistry::Find(const std::type_info& cppType) const {
    auto found = _types.find(cppType);
    return found == _types.end() ? nullptr : found->second;
}

const TypeInfo& TypeRegistry::Get(const std::type_info& cppType) const {
    if (auto* type = Find(cppType)) return *type;
    throw std::logic_error("Type " + ReadableName(cppType) + " is not registered");
}

} // namespace Engine
