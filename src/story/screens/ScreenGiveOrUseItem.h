#pragma once

#include "ui/GUIScreen.h"

namespace Quillmere {

// A thing is given away or used.
class ScreenGiveOrUseItem : public GUIScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<GUIScreen>(); }
};

} // namespace Quillmere
