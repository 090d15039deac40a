#pragma once

#include <stdexcept>
#include <typeinfo>

namespace Engine {

// Thrown by the use of a reference whose target was never set or is gone.
class AbsentReference : public std::logic_error {
public:
    using std::logic_error::logic_error;
};

[[noreturn]] void ThrowAbsent(const std::type_info& type);

} // namespace Engine
