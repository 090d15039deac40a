#pragma once

#include "minigames/MiniGameTutorialScreen.h"
#include "minigames/targets/PlateCrackPointer.h"

namespace Quillmere {

// A plate breaks open at the third crack.
class MiniGameOpenPlateScreen : public MiniGameTutorialScreen {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<MiniGameTutorialScreen>(), MiniGameOpenPlateScreen, _plateAnim, _cracks);
    }

protected:
    void OnCreate() override;

private:
    void OnMountClick();

    Ref<Animator> _plateAnim;
    std::vector<Ref<PlateCrackPointer>> _cracks;
    int _clicksCount = 0;
};

} // namespace Quillmere
