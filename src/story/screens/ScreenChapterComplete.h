#pragma once

#include "ui/GUIScreen.h"

namespace Quillmere {

// A chapter of the story is done.
class ScreenChapterComplete : public GUIScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<GUIScreen>(); }
};

} // namespace Quillmere
