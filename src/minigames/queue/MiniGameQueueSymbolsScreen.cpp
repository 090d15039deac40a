/*
 * Checks taps on signs against a fixed order and wins when the whole order is entered. The right
 * taps are collected, and a wrong one throws them away.
 */
#include "minigames/queue/MiniGameQueueSymbolsScreen.h"

#include "core/sound/SoundManager.h"

namespace Quillmere {

void MiniGameQueueSymbolsScreen::OnCreate() {
    MiniGameTutorialScreen::OnCreate();
    QueuePointer::InitAll(_elements, {this, [this](int index) { OnClickQueueElement(index); }});
}

void MiniGameQueueSymbolsScreen::OnClickQueueElement(int index) {
    if (_isWin) return;
    // The number of right taps is also the position of the next one: for the order 2, 0, 1 and one
    // right tap, 0 is due.
    if (index == _neededIndexCombination[_combonation.size()]) {
        SoundManager::PlayEffect(ClipType::ShowTutorial);
        _combonation.push_back(index);
        _elements[static_cast<std::size_t>(index)]->Select();
        if (_combonation.size() == _neededIndexCombination.size()) {
            SetWon();
            PlayAfter(0.5, "Win");
        }
    } else {
        // The wrong tap is not taken as a new beginning, even if its sign is the first of the
        // order.
        ClearCombination();
    }
    StopTutorial();
}

void MiniGameQueueSymbolsScreen::ClearCombination() {
    if (_combonation.empty()) return;
    SoundManager::PlayEffect(ClipType::HideUI);
    _combonation.clear();
    for (const auto& element : _elements)
        if (element->IsSelect()) element->Deselect();
}

} // namespace Quillmere
