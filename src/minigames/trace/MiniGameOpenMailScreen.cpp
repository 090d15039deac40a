/*
 * Logs each measured progress, and ends the trace with a page sound and the opening of the
 * envelope in place of the plain win.
 */
#include "minigames/trace/MiniGameOpenMailScreen.h"

#include "core/sound/SoundManager.h"
#include "engine/data/Log.h"

namespace Quillmere {

float MiniGameOpenMailScreen::ProgressAt(float finger, float origin, float length) const {
    float progress = MiniGameCuttingLineScreen::ProgressAt(finger, origin, length);
    Log::Info("Temp progress = {}", progress);
    return progress;
}

void MiniGameOpenMailScreen::Finish() {
    SetWon();
    // Once the game is won, OnBodyUp returns early, so the stroke is ended here.
    EndStroke();
    SoundManager::PlayEffect(ClipType::TurnPage);
    if (_hintText) _hintText->SetActive(false);
    PlayAfter(0, "Open");
}

} // namespace Quillmere
