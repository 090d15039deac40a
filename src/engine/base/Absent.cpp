/*
 * Turns the use of an absent reference into an exception that names the type.
 */
#include "engine/base/Absent.h"

#include "engine/base/ReadableName.h"

namespace Engine {

void ThrowAbsent(const std::type_info& type) {
    throw AbsentReference("Use of an absent reference to " + ReadableName(type));
}

} // namespace Engine
