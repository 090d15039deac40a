#include "minigames/trace/MiniGameTieRopeScreen.h"

namespace Quillmere {

void MiniGameTieRopeScreen::OnCreate() {
    MiniGameScreen::OnCreate();
    for (const auto& line : _progressLines) _steps.push_back(line.As<LineGlobalProgressStep>());
    for (const auto& step : _steps)
        for (std::size_t i = 0; i < step->BodyParts().size(); ++i)
            InitPart(step->BodyParts()[i], static_cast<int>(i),
                     {this, [this](int index) { StartStroke(index > 0); }});
    ShowEnds();
}

template <class IsShown> void MiniGameTieRopeScreen::ShowParts(IsShown isShown) {
    for (const auto& step : _steps)
        for (const auto& part : step->BodyParts()) part->SetShown(isShown(step, part));
}

void MiniGameTieRopeScreen::ShowEnds() {
    auto first = _steps.front()->BodyParts().front(), last = _steps.back()->BodyParts().back();
    ShowParts([&](const auto&, const auto& part) { return part == first || part == last; });
}

void MiniGameTieRopeScreen::ShowPartsFor(int lineIndex) {
    auto shown = _steps[static_cast<std::size_t>(lineIndex)];
    ShowParts([&](const auto& step, const auto&) { return step == shown; });
}

} // namespace Quillmere
