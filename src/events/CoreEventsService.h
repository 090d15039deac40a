#pragma once

#include "core/services/BaseService.h"

namespace Quillmere {

// Schedules live events.
class CoreEventsService : public BaseService {};

} // namespace Quillmere
