#pragma once

#include "ui/GUIScreen.h"

namespace Quillmere {

// A letter has come.
class ScreenNewLetter : public GUIScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<GUIScreen>(); }
};

} // namespace Quillmere
