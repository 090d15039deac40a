/*
 * Connects a torn picture with its screen. PuzzleLogic gets Win as its callback on creation and
 * lets the pieces into their frame only when the "Show" animation is over, since until then they
 * take no touches.
 */
#include "minigames/puzzle/MiniGamePuzzleLetterScreen.h"

#include "core/sound/SoundManager.h"

namespace Quillmere {

void MiniGamePuzzleLetterScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<MiniGameScreen>(), MiniGamePuzzleLetterScreen, _puzzleLogic, _hintText)
        .Awaits("Show", "EndAnimateShow");
}

void MiniGamePuzzleLetterScreen::OnCreate() {
    MiniGameScreen::OnCreate();
    _puzzleLogic->Init({this, &MiniGamePuzzleLetterScreen::Win});
}

void MiniGamePuzzleLetterScreen::EndAnimateShow() {
    MiniGameScreen::EndAnimateShow();
    _puzzleLogic->EndShow();
}

void MiniGamePuzzleLetterScreen::Win() {
    SoundManager::PlayEffect(ClipType::Whoosh);
    if (_hintText) _hintText->SetActive(false);
    PlayAfter(0, "Win");
}

} // namespace Quillmere
