#include "core/GameTypes.h"

namespace Quillmere {

void RegisterGameTypes(TypeRegistry&) {}

} // namespace Quillmere
