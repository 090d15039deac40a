/*
 * Ties one PuzzleLogic to the opening and the win of a screen; the other puzzle screens inherit
 * this wiring.
 */
#pragma once

#include "minigames/MiniGameScreen.h"
#include "minigames/puzzle/PuzzleLogic.h"

namespace Quillmere {

// Hosts a torn picture.
class MiniGamePuzzleLetterScreen : public MiniGameScreen {
public:
    static void Describe(TypeBuilder& type);
    void EndAnimateShow() override;

protected:
    void OnCreate() override;

private:
    void Win();

    Ref<PuzzleLogic> _puzzleLogic;
    Ref<Object> _hintText;
};

} // namespace Quillmere
