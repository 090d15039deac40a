#pragma once

#include "ui/GUIScreen.h"

namespace Quillmere {

// Energy is short, but the story can go on.
class StoryHintScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<GUIScreen>(); }
};

} // namespace Quillmere
