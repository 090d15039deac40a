#pragma once

#include "ui/GUIScreen.h"

namespace Quillmere {

// The player has found something.
class ScreenNewArtifact : public GUIScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<GUIScreen>(); }
};

} // namespace Quillmere
