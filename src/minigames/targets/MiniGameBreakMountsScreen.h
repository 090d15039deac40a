/*
 * Passes its mounts to the base, which counts the breaks and closes the screen.
 */
#pragma once

#include "minigames/targets/BreakMountPointer.h"
#include "minigames/targets/ThreeBreaksScreen.h"

namespace Quillmere {

// Something comes off when its third mount breaks.
class MiniGameBreakMountsScreen : public ThreeBreaksScreen {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<ThreeBreaksScreen>(), MiniGameBreakMountsScreen, _mounts);
    }

protected:
    void OnCreate() override {
        ThreeBreaksScreen::OnCreate();
        InitAll(_mounts);
    }

private:
    // Needs at least three, since each breaks only once and the base waits for three breaks.
    std::vector<Ref<BreakMountPointer>> _mounts;
};

} // namespace Quillmere
