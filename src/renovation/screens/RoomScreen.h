#pragma once

#include "ui/GUIScreen.h"

namespace Quillmere {

// A room of a home, to be decorated.
class RoomScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<GUIScreen>(); }
    bool IsTutorialTask() const { return _isTutorialTask; } // currencies rest while it is taught

private:
    bool _isTutorialTask = false;
};

} // namespace Quillmere
