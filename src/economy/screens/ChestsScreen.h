#pragma once

#include "ui/GUIScreen.h"

namespace Quillmere {

// The player's chests.
class ChestsScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<GUIScreen>(); }
};

} // namespace Quillmere
