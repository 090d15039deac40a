#pragma once

#include "core/services/BaseService.h"

namespace Quillmere {

// Goals of the story's chapters.
class GoalService : public BaseService {};

} // namespace Quillmere
