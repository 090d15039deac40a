#pragma once

#include <string>
#include <typeinfo>

namespace Engine {

std::string ReadableName(const std::type_info& type); // without its namespaces

} // namespace Engine
