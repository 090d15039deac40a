#pragma once

#include "engine/data/TypeRegistry.h"

#include <string>

namespace Engine {

// Compact JSON of a described object: stored field names, base first, enumerations as numbers.
std::string WriteJson(const TypeInfo& type, const void* object);
template <class T> std::string WriteJson(const T& object) {
    return WriteJson(TypeRegistry::Instance().Of(object), &object);
}

// Appends the text between quotes, escaped.
void AppendJsonText(std::string& out, std::string_view text);

} // namespace Engine
