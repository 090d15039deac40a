#pragma once

#include "story/StoryLevelInfo.h"

namespace Quillmere {

// The picture of a task: the thing it is about, its own one, or that of its kind.
Shared<Sprite> IconOf(const StoryLevelInfo& task);

} // namespace Quillmere
