#pragma once

#include "core/Quillmere.h"
#include "core/services/ServiceInterfaces.h"

namespace Quillmere {

// A rule that changes the board while it is registered.
struct ICoreModifier : Entity, IInitializable, IDisposable {};

} // namespace Quillmere
