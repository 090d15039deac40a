#include "minigames/cut/MiniGameCutRopeLetterScreen.h"

#include "core/sound/SoundManager.h"

namespace Quillmere {

void MiniGameCutRopeLetterScreen::OnCreate() {
    MiniGameCutRopeScreen::OnCreate();
    _swipeZone->Init({this, &MiniGameCutRopeLetterScreen::OnEndCut});
}

// The finger passes across the next arm, whichever way that lies.
void MiniGameCutRopeLetterScreen::PlaceTutorial() {
    const Ref<LetterRopeLine> arms[] = {_upLine, _rightLine, _downLine, _leftLine};
    const Object& next = (*std::ranges::find(arms, false, &LetterRopeLine::IsCut))->Host();
    _tutorialObject->SetWorldPosition(next.WorldPosition());
    _tutorialObject->SetRotation(next.Rotation());
}

// A swipe from one quarter to the next crosses the arm between them.
Ref<LetterRopeLine> MiniGameCutRopeLetterScreen::ArmBetween(Vector2 start, Vector2 end) const {
    bool isRight = start.x > 0, isUp = start.y > 0;
    bool changesSide = isRight != (end.x > 0), changesHeight = isUp != (end.y > 0);
    if (changesSide == changesHeight) return {};
    if (changesHeight) return isRight ? _rightLine : _leftLine;
    return isUp ? _upLine : _downLine;
}

void MiniGameCutRopeLetterScreen::OnEndCut(Vector2 startCutPos, Vector2 endCutPos) {
    RestartTutorial();
    auto arm = ArmBetween(startCutPos, endCutPos);
    if (!arm || arm->IsCut()) return;
    SoundManager::PlayEffect(ClipType::ShowTutorial);
    arm->Cut();
    if (++_completedLinesCount > 3) Cut();
}

} // namespace Quillmere
