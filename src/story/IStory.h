#pragma once

#include "engine/base/Ref.h"

namespace Quillmere {

class StoryContainer;

// A screen with the story's tasks on it.
struct IStory {
    virtual ~IStory() = default;
    virtual Engine::Ref<Quillmere::StoryContainer> StoryContainer() { return {}; }
};

} // namespace Quillmere
