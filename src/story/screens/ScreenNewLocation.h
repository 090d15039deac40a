#pragma once

#include "ui/GUIScreen.h"

namespace Quillmere {

// The story has come to a new place.
class ScreenNewLocation : public GUIScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<GUIScreen>(); }
};

} // namespace Quillmere
