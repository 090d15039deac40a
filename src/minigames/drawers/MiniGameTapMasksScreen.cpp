/*
 * Counts covers as they are tapped away and shows the prize where the last one was. About 1.8
 * seconds pass from that tap to "Hide": 0.5 of waiting, 0.3 of flight and 1 before the clip.
 */
#include "minigames/drawers/MiniGameTapMasksScreen.h"

#include "core/sound/SoundManager.h"

namespace Quillmere {

void MiniGameTapMasksScreen::OnCreate() {
    MiniGameTutorialScreen::OnCreate();
    MaskPointer::InitAll(_tapElements, {this, &MiniGameTapMasksScreen::OnQueueElementClick});
}

void MiniGameTapMasksScreen::OnQueueElementClick(int maskIndex) {
    SoundManager::PlayEffect(ClipType::ShowTutorial);
    StopTutorial();
    // The count holds only if each cover reports one tap, which is why Hide makes its CanClick
    // false.
    if (++_hiddenMasksCount == static_cast<int>(_tapElements.size())) Win(maskIndex);
    _tapElements[static_cast<std::size_t>(maskIndex)]->Hide();
}

Task<> MiniGameTapMasksScreen::Win(int maskIndex) {
    SetWon();
    _winElement->SetWorldPosition(_tapElements[static_cast<std::size_t>(maskIndex)]->Host().WorldPosition());
    _winElement->SetActive(true);
    co_await Seconds(WAIT_FOR_FLY_TIME);
    SoundManager::PlayEffect(ClipType::FlyDefault);
    Tween::Scale(_winElement, {1.2f, 1.2f}, FLY_WIN_ELEMENT_TIME);
    co_await Tween::MoveLocal(_winElement, {}, FLY_WIN_ELEMENT_TIME);
    PlayAfter(static_cast<double>(WAIT_AFTER_FLY_TIME), "Hide");
}

} // namespace Quillmere
