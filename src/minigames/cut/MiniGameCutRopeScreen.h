#pragma once

#include "core/sound/ClipType.h"
#include "minigames/MiniGameTutorialScreen.h"
#include "minigames/cut/CutRope.h"
#include "ui/tutorial/GameTutorialStep.h"

namespace Quillmere {

// The player cuts a rope with a swipe. The first such game in a player's life shows how.
class MiniGameCutRopeScreen : public MiniGameTutorialScreen {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<MiniGameTutorialScreen>(), MiniGameCutRopeScreen, _cutRope, _cutStep);
    }

protected:
    void OnCreate() override;
    void OnEnable() override;
    void Cut();
    void Win(ClipType sound);

private:
    Ref<CutRope> _cutRope;
    Ref<GameTutorialStep> _cutStep;
    bool _isTutorial = false;
};

} // namespace Quillmere
