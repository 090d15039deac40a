/*
 * Ties the sound and the hint of a mini-game to the player's strokes. BeginStroke starts the loop
 * and removes the hint; EndStroke stops the loop and starts the wait for the hint anew. Win closes
 * the last stroke itself, so a subclass need not call EndStroke as well.
 */
#include "minigames/MiniGameStrokeScreen.h"

#include "core/sound/SoundManager.h"

namespace Quillmere {

void MiniGameStrokeScreen::BeginStroke() {
    StopTutorial();
    SoundManager::SetLoop(ClipType::FillProgressbar, true);
}

void MiniGameStrokeScreen::EndStroke() {
    SoundManager::SetLoop(ClipType::FillProgressbar, false);
    RestartTutorial();
}

void MiniGameStrokeScreen::Win() {
    SetWon();
    // This starts the wait for the hint once more, but ShowLater finds _isWin set when it wakes
    // and shows nothing.
    EndStroke();
    SoundManager::PlayEffect(ClipType::ShowTutorial);
    PlayAfter(0, "Win");
}

// A stroke that was cut off leaves no sound behind.
void MiniGameStrokeScreen::OnDisable() {
    SoundManager::SetLoop(ClipType::FillProgressbar, false);
    MiniGameTutorialScreen::OnDisable();
}

} // namespace Quillmere
