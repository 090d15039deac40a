#pragma once

#include "core/services/BaseService.h"

namespace Quillmere {

// Computes the score of a won level.
class ScoreService : public BaseService {};

} // namespace Quillmere
