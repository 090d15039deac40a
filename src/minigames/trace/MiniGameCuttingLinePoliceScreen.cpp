/*
 * Shows both ends while nothing is drawn, then only the place that the finger must reach next. A
 * press on the last place starts the stroke from the end.
 */
#include "minigames/trace/MiniGameCuttingLinePoliceScreen.h"

namespace Quillmere {

void MiniGameCuttingLinePoliceScreen::OnCreate() {
    MiniGameScreen::OnCreate();
    int count = static_cast<int>(_bodyParts.size());
    for (int i = 0; i < count; ++i)
        InitPart(_bodyParts[static_cast<std::size_t>(i)], i,
                 {this, [this, count](int index) { StartStroke(index == count - 1); }});
}

void MiniGameCuttingLinePoliceScreen::ShowEnds() {
    for (const auto& part : _bodyParts)
        part->SetShown(part == _bodyParts.front() || part == _bodyParts.back());
}

void MiniGameCuttingLinePoliceScreen::ShowPartsFor(int lineIndex) {
    // Stretch 1 lies between places 1 and 2, so going forward shows place 2 and going back shows
    // place 1.
    int next = IsStartFromEnd() ? lineIndex : lineIndex + 1;
    for (const auto& part : _bodyParts) part->SetShown(part->Index() == next);
}

} // namespace Quillmere
