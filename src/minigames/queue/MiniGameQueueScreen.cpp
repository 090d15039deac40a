/*
 * Waits for a tap on the one right element: that one is selected and wins, another is hidden and
 * the search goes on.
 */
#include "minigames/queue/MiniGameQueueScreen.h"

#include "core/sound/SoundManager.h"

namespace Quillmere {

void MiniGameQueueScreen::OnCreate() {
    MiniGameTutorialScreen::OnCreate();
    QueuePointer::InitAll(_elements, {this, [this](int index) { OnClickQueueElement(index); }});
}

void MiniGameQueueScreen::OnClickQueueElement(int index) {
    auto element = _elements[static_cast<std::size_t>(index)];
    // Such taps change nothing here, not even the tutorial, which is stopped only at the end.
    if (element->IsHide() || element->IsSelect() || _isWin) return;
    SoundManager::PlayEffect(ClipType::ShowTutorial);
    if (element == _mainElement) {
        element->Select();
        Win();
    } else {
        element->Hide();
    }
    StopTutorial();
}

void MiniGameQueueScreen::Win() {
    SetWon();
    PlayAfter(0.5, "Win");
}

} // namespace Quillmere
