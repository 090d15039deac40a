/*
 * Turns a lever with the pointer, clockwise only, and wins when it reaches its end angle.
 * OnDownLever stores the angle and the grip as the base from which OnDragLever works out the
 * rotation.
 */
#include "minigames/lever/MiniGameBushScreen.h"

#include "core/Vector2Extension.h"

#include <algorithm>

namespace Quillmere {

using V = Vector2Extension;

void MiniGameBushScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<MiniGameTutorialScreen>(), MiniGameBushScreen, _leverPointer, _startLeverRotation,
           _endLeverRotation);
}

void MiniGameBushScreen::OnCreate() {
    MiniGameTutorialScreen::OnCreate();
    _leverPointer->Host().SetRotation(_startLeverRotation);
    _leverPointer->InitPointer({this, &MiniGameBushScreen::OnDownLever},
                               {this, &MiniGameBushScreen::OnDragLever}, {});
}

void MiniGameBushScreen::OnDownLever(PointerEvent event) {
    if (_isWin || _isSkip) return;
    // The field that held the opening angle now holds the angle at this grip, so a lever let go
    // halfway goes on from there.
    _startLeverRotation = _leverPointer->Host().Rotation();
    _startTapPos = event.world - _leverPointer->Host().WorldPosition();
    StopTutorial();
}

// Pulled the other way it stays where it was taken.
void MiniGameBushScreen::OnDragLever(PointerEvent event) {
    if (_isWin || _isSkip) return;
    Vector2 current = event.world - _leverPointer->Host().WorldPosition();
    // The cross product tells the direction, since the angle alone has no sign. From 33 degrees, a
    // pull of 30 gives 3, and one of 80 gives -47, which is held at -45 and wins.
    float pull = V::Cross(current, _startTapPos) >= 0 ? V::Angle(_startTapPos, current) : 0;
    float rotation = _startLeverRotation - pull;
    _leverPointer->Host().SetRotation(std::max(rotation, _endLeverRotation));
    if (rotation <= _endLeverRotation) Win();
}

void MiniGameBushScreen::Win() {
    SetWon();
    PlayAfter(0, "Hide");
}

} // namespace Quillmere
