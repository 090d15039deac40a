#include "engine/data/TypeRegistry.h"

#include <cxxabi.h>

#include <cstdlib>

namespace Engine {

namespace {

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
    _types[cppType] = &type;
    _names.clear();
}

const TypeInfo* TypeRegistry::Find(std::string_view storedName) const {
    if (_names.empty())
        for (const auto& [cppType, type] : _types) {
            _names.emplace(type->name, type);
            _names.emplace(LastPart(type->name, ".+"), type);
        }
    auto found = _names.find(storedName);
    return found == _names.end() ? nullptr : found->second;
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
