#pragma once

#include "story/configs/StoryLevelInfo.h"

namespace Quillmere {

// The picture of a task: its own one, the thing it is about, or that of its kind.
Shared<Sprite> IconOf(const StoryLevelInfo& task);

} // namespace Quillmere
