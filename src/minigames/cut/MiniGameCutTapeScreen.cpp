/*
 * Lets the player cut a tape with two swipes, one for each end. The swipe zone calls OnEndCut,
 * which picks an end that the swipe meets, marks it cut, hangs the tape from the other end and
 * then counts the cut. HangFrom must run before OnCut, since it takes a count of 0 as the sign of
 * the first cut.
 */
#include "minigames/cut/MiniGameCutTapeScreen.h"

#include "core/sound/SoundManager.h"

namespace Quillmere {

void MiniGameCutTapeScreen::OnCreate() {
    MiniGameCutRopeScreen::OnCreate();
    _swipeZone->Init({this, &MiniGameCutTapeScreen::OnEndCut});
}

void MiniGameCutTapeScreen::PlaceTutorial() {
    const auto& next = _leftCutLine->IsCut() ? _rightCutLine : _leftCutLine;
    _tutorialObject->SetWorldPosition(next->Host().WorldPosition());
}

// Both swipe points must lie within 1 unit of the end in x, and the end strictly between them in
// y. For an end at (3, 0), a swipe from (2.5, -1) to (3.4, 2) meets it, while a level swipe never
// does.
bool MiniGameCutTapeScreen::Meets(const RopeLineTape& end, Vector2 startCutPos, Vector2 endCutPos) {
    Vector2 place = end.Host().WorldPosition();
    auto [low, high] = std::minmax(startCutPos.y, endCutPos.y);
    auto isNear = [&](float x) { return std::abs(x - place.x) < MAX_DISTANCE_X; };
    return !end.IsCut() && isNear(startCutPos.x) && isNear(endCutPos.x) && place.y > low && place.y < high;
}

// One end a swipe, the left one first.
void MiniGameCutTapeScreen::OnEndCut(Vector2 startCutPos, Vector2 endCutPos) {
    RestartTutorial();
    bool isLeft = Meets(*_leftCutLine, startCutPos, endCutPos);
    if (!isLeft && !Meets(*_rightCutLine, startCutPos, endCutPos)) return;
    (isLeft ? _leftCutLine : _rightCutLine)->Cut();
    HangFrom(isLeft ? 1.0f : 0.0f);
    OnCut();
}

// The edge that still holds stays where it is, and the cut one swings down from the wall.
void MiniGameCutTapeScreen::HangFrom(float pivot) {
    Object& tape = *_lineRectTransform;
    // The edge is found with the old pivot, because SetPivot changes what the position means. At
    // width 200 and pivot 0.5, a new pivot of 1 gives 200 * 0.5 = 100 to the right.
    Vector2 size = tape.Size(), edge = tape.ToWorld({size.x * (pivot - tape.Pivot().x), 0});
    tape.SetPivot({pivot, 0.5f});
    tape.SetWorldPosition(edge);
    tape.SetSize({size.x - CHANGE_WIDTH_STEP, size.y});
    _swing.Kill();
    if (_cuttingLinesCount == 0)
        _swing =
            Tween::Rotate(&tape, pivot > 0 ? HANGING_ANGLE : -HANGING_ANGLE, 0.7f).Ease(Easing::OutBounce);
}

void MiniGameCutTapeScreen::OnCut() {
    if (_isWin) return;
    SoundManager::PlayEffect(ClipType::ShowTutorial);
    if (++_cuttingLinesCount > 1) Win(ClipType::FlyDefault);
}

} // namespace Quillmere
