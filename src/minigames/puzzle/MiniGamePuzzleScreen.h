#pragma once

#include "minigames/puzzle/MiniGamePuzzleLetterScreen.h"

namespace Quillmere {

// A torn photo whose pieces the player has collected: they are gone once it is whole.
class MiniGamePuzzleScreen : public MiniGamePuzzleLetterScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<MiniGamePuzzleLetterScreen>(); }
    void EndWin() override;
};

} // namespace Quillmere
