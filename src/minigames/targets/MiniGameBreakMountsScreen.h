#pragma once

#include "minigames/MiniGameTutorialScreen.h"
#include "minigames/targets/BreakMountPointer.h"

namespace Quillmere {

// Something comes off when its third mount breaks.
class MiniGameBreakMountsScreen : public MiniGameTutorialScreen {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<MiniGameTutorialScreen>(), MiniGameBreakMountsScreen, _mounts);
    }

protected:
    void OnCreate() override;

private:
    void OnMountClick();

    std::vector<Ref<BreakMountPointer>> _mounts;
    int _clicksCount = 0;
};

} // namespace Quillmere
