#include "core/GameTypes.h"

#include "events/CoreEventsConfig.h"

namespace Quillmere {

void RegisterEventsTypes(TypeRegistry& types) { types.Add<CoreEventsConfig>(); }

} // namespace Quillmere
