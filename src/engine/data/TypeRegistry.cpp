#include "engine/data/TypeRegistry.h"

#include <cxxabi.h>

#include <cstdlib>
#include <unordered_map>

namespace Engine {

namespace {

std::unordered_map<std::type_index, TypeInfo*> types;
std::unordered_map<std::string_view, const TypeInfo*> names; // made anew when types were added

std::string_view LastPart(std::string_view name, std::string_view separators) {
    auto place = name.find_last_of(separators);
    return place == name.npos ? name : name.substr(place + 1);
}

} // namespace

std::string ReadableName(const std::type_info& type) {
    int status = 0;
    std::unique_ptr<char, decltype(&std::free)> name(
        abi::__cxa_demangle(type.name(), nullptr, nullptr, &status), &std::free);
    return std::string(LastPart(name ? name.get() : type.name(), ":"));
}

TypeRegistry& TypeRegistry::Instance() {
    static TypeRegistry registry;
    return registry;
}

void TypeRegistry::Enter(TypeInfo& type, const std::type_info& cppType) {
    type.name = ReadableName(cppType);
    type.cppType = cppType;
    types[cppType] = &type;
    names.clear();
}

const TypeInfo* TypeRegistry::Find(std::string_view storedName) const {
    if (names.empty())
        for (const auto& [cppType, type] : types) {
            names.emplace(type->name, type);
            names.emplace(LastPart(type->name, ".+"), type);
        }
    auto found = names.find(storedName);
    return found == names.end() ? nullptr : found->second;
}

const TypeInfo* TypeRegistry::Find(const std::type_info& cppType) const {
    auto found = types.find(cppType);
    return found == types.end() ? nullptr : found->second;
}

const TypeInfo& TypeRegistry::Get(const std::type_info& cppType) const {
    if (auto* type = Find(cppType)) return *type;
    throw std::logic_error("Type " + ReadableName(cppType) + " is not registered");
}

} // namespace Engine
