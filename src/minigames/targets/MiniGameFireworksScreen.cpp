/*
 * Counts down the rockets that are not yet lit: a click lights one and plays a sound, and the last
 * one starts the win.
 */
#include "minigames/targets/MiniGameFireworksScreen.h"

#include "core/sound/SoundManager.h"

namespace Quillmere {

void MiniGameFireworksScreen::OnCreate() {
    MiniGameTutorialScreen::OnCreate();
    FireworksPointer::InitAll(_fireworkPointers, {this, &MiniGameFireworksScreen::OnFireworkClick});
    idleFireworksCount = static_cast<int>(_fireworkPointers.size());
}

void MiniGameFireworksScreen::OnShow() {
    MiniGameTutorialScreen::OnShow();
    SoundManager::PlayEffect(ClipType::ShowUI);
}

void MiniGameFireworksScreen::OnFireworkClick(int index) {
    // Not awaited, so the sound and the count do not wait for the rocket to fire.
    _fireworkPointers[static_cast<std::size_t>(index)]->Flash();
    SoundManager::PlayEffect(ClipType::ShowTutorial);
    if (--idleFireworksCount <= 0) Win();
    StopTutorial();
}

Task<> MiniGameFireworksScreen::Win() {
    // The closing sound waits until this has finished.
    co_await PlayAfter(1, "Hide");
    SoundManager::PlayEffect(ClipType::HideUI);
}

} // namespace Quillmere
