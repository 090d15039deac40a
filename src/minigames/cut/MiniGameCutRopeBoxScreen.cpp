/*
 * Cuts the ropes whose x lies between the two ends of a swipe, whatever its height, and calls the
 * base Cut when the last one falls.
 */
#include "minigames/cut/MiniGameCutRopeBoxScreen.h"

#include "core/sound/SoundManager.h"

namespace Quillmere {

void MiniGameCutRopeBoxScreen::OnCreate() {
    MiniGameCutRopeScreen::OnCreate();
    _swipeZone->Init({this, &MiniGameCutRopeBoxScreen::OnEndCut});
}

void MiniGameCutRopeBoxScreen::PlaceTutorial() {
    auto next = std::ranges::find(_lines, false, &LetterRopeLine::IsCut);
    _tutorialObject->SetWorldPosition((*next)->Host().WorldPosition());
}

void MiniGameCutRopeBoxScreen::OnEndCut(Vector2 startCutPos, Vector2 endCutPos) {
    RestartTutorial();
    // A swipe may go either way: from 3 to -1 gives left -1 and right 3, and a rope at exactly -1
    // or 3 stays whole.
    auto [left, right] = std::minmax(startCutPos.x, endCutPos.x);
    for (const auto& line : _lines) {
        float x = line->Host().WorldPosition().x;
        if (line->IsCut() || x <= left || x >= right) continue;
        SoundManager::PlayEffect(ClipType::ShowTutorial);
        line->Cut();
        if (++_completedLinesCount == static_cast<int>(_lines.size())) Cut();
    }
}

} // namespace Quillmere
