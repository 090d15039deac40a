/*
 * Wires the parts of the rope to the strokes and decides which of them are visible: either the two
 * outermost parts or the parts of one line. Both views go through one helper that visits the parts
 * of all lines, so each call replaces what was shown before.
 */
#include "minigames/trace/MiniGameTieRopeScreen.h"

namespace Quillmere {

void MiniGameTieRopeScreen::OnCreate() {
    MiniGameScreen::OnCreate();
    // A stroke begun at part 0 passes false, one begun at a higher index passes true.
    for (const Line& line : _progressLines)
        for (std::size_t i = 0; i < PartsOf(line).size(); ++i)
            InitPart(PartsOf(line)[i], static_cast<int>(i),
                     {this, [this](int index) { StartStroke(index > 0); }});
    ShowEnds();
}

template <class IsShown> void MiniGameTieRopeScreen::ShowParts(IsShown isShown) {
    for (const Line& line : _progressLines)
        for (const auto& part : PartsOf(line)) part->SetShown(isShown(line, part));
}

void MiniGameTieRopeScreen::ShowEnds() {
    // Neither the list of lines nor the parts of its first and last line may be empty here.
    auto first = PartsOf(_progressLines.front()).front(), last = PartsOf(_progressLines.back()).back();
    ShowParts([&](const Line&, const auto& part) { return part == first || part == last; });
}

void MiniGameTieRopeScreen::ShowPartsFor(int lineIndex) {
    const Line& shown = _progressLines[static_cast<std::size_t>(lineIndex)];
    ShowParts([&](const Line& line, const auto&) { return line == shown; });
}

} // namespace Quillmere
