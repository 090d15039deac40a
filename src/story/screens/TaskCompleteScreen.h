#pragma once

#include "ui/GUIScreen.h"

namespace Quillmere {

// A story task is done.
class TaskCompleteScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<GUIScreen>(); }
};

} // namespace Quillmere
