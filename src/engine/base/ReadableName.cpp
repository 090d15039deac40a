/*
 * Demangles a type's name and keeps what follows the last colon; without a colon, npos + 1 is 0
 * and the whole name stays.
 */
#include "engine/base/ReadableName.h"

#include <cxxabi.h>

#include <cstdlib>
#include <memory>

namespace Engine {

std::string ReadableName(const std::type_info& type) {
    int status = 0;
    std::unique_ptr<char, decltype(&std::free)> name(
        abi::__cxa_demangle(type.name(), nullptr, nullptr, &status), &std::free);
    std::string whole = name ? name.get() : type.name();
    return whole.substr(whole.find_last_of(':') + 1);
}

} // namespace Engine
