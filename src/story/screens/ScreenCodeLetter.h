#pragma once

#include "ui/GUIScreen.h"

namespace Quillmere {

// A letter of a code is found.
class ScreenCodeLetter : public GUIScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<GUIScreen>(); }
};

} // namespace Quillmere
