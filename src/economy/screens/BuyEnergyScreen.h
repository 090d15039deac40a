/*
 * Adds no fields or behaviour to GUIScreen, only its type description.
 */
#pragma once

#include "ui/GUIScreen.h"

namespace Quillmere {

// Sells energy.
class BuyEnergyScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<GUIScreen>(); }
};

} // namespace Quillmere
