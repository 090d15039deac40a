#pragma once

#include "core/Quillmere.h"
#include "engine/data/Enum.h"

namespace Quillmere {

// Scenes are loaded by these names.
ENUM(SceneName, FirstScene, StartScene, MainGame, LetterConstructor, StoryConstructor, FindWordsConstructor)

} // namespace Quillmere
