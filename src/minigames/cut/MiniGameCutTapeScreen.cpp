#include "minigames/cut/MiniGameCutTapeScreen.h"

#include "core/sound/SoundManager.h"

namespace Quillmere {

void MiniGameCutTapeScreen::OnCreate() {
    MiniGameCutRopeScreen::OnCreate();
    _swipeZone->Init({this, &MiniGameCutTapeScreen::OnEndCut});
}

bool MiniGameCutTapeScreen::Meets(const RopeLineTape& end, Vector2 startCutPos, Vector2 endCutPos) {
    Vector2 place = end.Host().WorldPosition();
    auto [low, high] = std::minmax(startCutPos.y, endCutPos.y);
    auto isNear = [&](float x) { return std::abs(x - place.x) < MAX_DISTANCE_X; };
    return !end.IsCut() && isNear(startCutPos.x) && isNear(endCutPos.x) && place.y > low && place.y < high;
}

// One end a swipe, the left one first.
void MiniGameCutTapeScreen::OnEndCut(Vector2 startCutPos, Vector2 endCutPos) {
    StopTutorial();
    bool isLeft = Meets(*_leftCutLine, startCutPos, endCutPos);
    if (!isLeft && !Meets(*_rightCutLine, startCutPos, endCutPos)) return;
    (isLeft ? _leftCutLine : _rightCutLine)->Cut();
    ShrinkTowards(isLeft ? 1.0f : 0.0f);
    OnCut();
}

// The edge that still holds stays where it is.
void MiniGameCutTapeScreen::ShrinkTowards(float pivot) {
    Object& tape = *_lineRectTransform;
    Vector2 size = tape.Size(), place = tape.LocalPosition();
    place.x += size.x * (pivot - tape.Pivot().x);
    tape.SetPivot({pivot, 0.5f});
    tape.SetLocalPosition(place);
    tape.SetSize({size.x - CHANGE_WIDTH_STEP, size.y});
}

void MiniGameCutTapeScreen::OnCut() {
    if (_isWin) return;
    SoundManager::PlayEffect(ClipType::ShowTutorial);
    if (++_cuttingLinesCount <= 1) return;
    SoundManager::PlayEffect(ClipType::FlyDefault);
    Cut();
}

} // namespace Quillmere
