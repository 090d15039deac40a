/*
 * Fills the stretches one after another as the finger nears the far end of each, and wins at the
 * last. StartStroke sets the direction and the first stretch, CalculateProgress moves on from
 * there, and lifting the finger before the win clears every stretch.
 */
#include "minigames/trace/LineChainScreen.h"

namespace Quillmere {

void LineChainScreen::InitPart(const Ref<CuttingLineBodyPolice>& part, int index, Callback<int> downAction) {
    Callback<int> count(this, [this](int change) {
        if (_isBodyDown && !_isWin) _enterBodyPartsCount += change;
    });
    part->Init(index, std::move(downAction), {this, &LineChainScreen::CalculateProgress},
               {this, &LineChainScreen::OnBodyUp}, count);
}

void LineChainScreen::StartStroke(bool isFromEnd) {
    if (_isWin) return;
    _isBodyDown = true;
    _isStartFromEnd = isFromEnd;
    // The pressed place counts as entered, because entering it before the press was not counted.
    _enterBodyPartsCount = 1;
    _progressLineIndex = isFromEnd ? static_cast<int>(_progressLines.size()) - 1 : 0;
    ShowPartsFor(_progressLineIndex);
    BeginStroke();
}

void LineChainScreen::CalculateProgress(PointerEvent event) {
    if (_isWin || _enterBodyPartsCount <= 0) return;
    auto line = _progressLines[static_cast<std::size_t>(_progressLineIndex)];
    Vector2 origin = line->StartPos()->WorldPosition(), target = line->EndPos()->WorldPosition();
    if (_isStartFromEnd) std::swap(origin, target);
    // Measures how near the finger is to the target: 2 units away on a stretch of 10 gives 0.8.
    // Farther away than the stretch is long gives less than zero.
    float progress = 1 - Distance(event.world, target) / Distance(origin, target);
    bool isDone = progress >= ProgressToWin();
    line->SetProgress(isDone ? 1 : progress, _isStartFromEnd);
    if (!isDone) return;
    int last = _isStartFromEnd ? 0 : static_cast<int>(_progressLines.size()) - 1;
    if (_progressLineIndex == last) return Win();
    // From the far end, three stretches are taken in the order 2, 1, 0.
    _progressLineIndex += _isStartFromEnd ? -1 : 1;
    ShowPartsFor(_progressLineIndex);
}

void LineChainScreen::OnBodyUp() {
    if (_isWin) return;
    ShowEnds();
    _isBodyDown = false;
    _enterBodyPartsCount = 0;
    for (const auto& line : _progressLines) line->ResetProgress();
    EndStroke();
}

} // namespace Quillmere
