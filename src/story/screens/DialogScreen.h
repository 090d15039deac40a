#pragma once

#include "ui/GUIScreen.h"

namespace Quillmere {

// People of the story talk.
class DialogScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<GUIScreen>(); }
};

} // namespace Quillmere
