#pragma once

#include "minigames/MiniGameTutorialScreen.h"

namespace Quillmere {

// A mini-game that is played in strokes: while the finger draws there is a sound, and no hint.
class MiniGameStrokeScreen : public MiniGameTutorialScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<MiniGameTutorialScreen>(); }

protected:
    void OnDisable() override;
    void BeginStroke();
    void EndStroke();
    void Win();
};

} // namespace Quillmere
