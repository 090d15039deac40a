#pragma once

#include "ui/GUIScreen.h"

namespace Quillmere {

// Energy is short, and a chest may hold some.
class EnergyHintScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<GUIScreen>(); }
};

} // namespace Quillmere
