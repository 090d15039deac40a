/*
 * Counts down the bugs still about: a click hides one and plays a sound, and the last one wins and
 * closes the screen.
 */
#include "minigames/targets/MiniGameHotelBugsScreen.h"

#include "core/sound/SoundManager.h"

namespace Quillmere {

void MiniGameHotelBugsScreen::OnCreate() {
    MiniGameTutorialScreen::OnCreate();
    BugPointer::InitAll(_bugPointers, {this, &MiniGameHotelBugsScreen::OnBugClick});
    activeBugsCount = static_cast<int>(_bugPointers.size());
}

void MiniGameHotelBugsScreen::OnShow() {
    MiniGameTutorialScreen::OnShow();
    SoundManager::PlayEffect(ClipType::ShowUI);
}

void MiniGameHotelBugsScreen::OnBugClick(int index) {
    // After a win or a skip, a click neither hides a bug nor changes the count.
    if (_isWin || _isSkip) return;
    _bugPointers[static_cast<std::size_t>(index)]->Hide();
    SoundManager::PlayEffect(ClipType::ShowTutorial);
    // With three bugs the count goes 2, 1, 0, and the third click wins.
    if (--activeBugsCount <= 0) Win();
    StopTutorial();
}

void MiniGameHotelBugsScreen::Win() {
    SetWon();
    _anim->Play("Hide");
    SoundManager::PlayEffect(ClipType::HideUI);
}

} // namespace Quillmere
