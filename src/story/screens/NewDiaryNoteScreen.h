#pragma once

#include "ui/GUIScreen.h"

namespace Quillmere {

// A goal of the chapter is reached.
class NewDiaryNoteScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<GUIScreen>(); }
};

} // namespace Quillmere
