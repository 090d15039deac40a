/*
 * Follows a finger around a circle and wins once it has gone nearly all the way in one stroke. A
 * touch fixes the start, the first few degrees settle the direction, and after that the share of
 * the circle covered goes to the mask. Lifting the finger early sets the progress back to zero.
 */
#include "minigames/circle/MiniGameSignScreen.h"

#include "core/Vector2Extension.h"

namespace Quillmere {

using V = Vector2Extension;

void MiniGameSignScreen::OnCreate() {
    MiniGameStrokeScreen::OnCreate();
    // The lambdas call virtual handlers, which lets MiniGameBowlScreen shift the points to the
    // middle of its ring first.
    _maskPointer->Init({this, [this](Vector2 point) { OnZoneDown(point); }},
                       {this, [this](Vector2 point) { OnZoneDrag(point); }}, {this, [this] { OnZoneUp(); }});
}

void MiniGameSignScreen::OnZoneDown(Vector2 tapPos) {
    if (_isWin) return;
    _startTapPos = tapPos;
    _currentProgress = 0;
    float fromBelow = V::Angle(tapPos, {0, -1});
    // The angle from straight down is the same on both sides, so the left half is turned into 180
    // to 360. A touch at the far right gives 90, one at the far left 270.
    _maskPointer->SetRotation(tapPos.x < 0 ? 360 - fromBelow : fromBelow);
    _maskPointer->SetProgress(0);
    BeginStroke();
}

// Compares x near the top and bottom and y near the sides, where that coordinate changes most.
// From a start at (0, -100), a finger at (-10, -99) has gone left along the bottom, which is
// clockwise.
bool MiniGameSignScreen::IsClockwise(Vector2 tapPos) const {
    if (std::abs(tapPos.y) > std::abs(tapPos.x))
        return _startTapPos.y < 0 ? tapPos.x < _startTapPos.x : tapPos.x > _startTapPos.x;
    return _startTapPos.x < 0 ? tapPos.y > _startTapPos.y : tapPos.y < _startTapPos.y;
}

void MiniGameSignScreen::OnZoneDrag(Vector2 tapPos) {
    if (_isWin) return;
    // The direction can still change up to 0.025 of the circle, which is 9 degrees. Beyond that it
    // holds, unless the finger comes back that close to the start.
    if (_currentProgress <= MIN_PROGRESS) _maskPointer->SetDirection(IsClockwise(tapPos));
    float progress = CalculateProgress(tapPos);
    // A finger that jumps across the circle is not followed.
    if (std::abs(_currentProgress - progress) < MAX_PROGRES_CHANGE_STEP) _currentProgress = progress;
    _maskPointer->SetProgress(_currentProgress);
    if (_currentProgress >= 1) Win();
}

// The angle to the start cannot tell a quarter from three quarters, so the side of the opposite
// point on which the finger lies, taken with the direction, decides. At 90 degrees from the start,
// the result is 90 / 360 = 0.25 before the halfway point and 270 / 360 = 0.75 after it.
float MiniGameSignScreen::CalculateProgress(Vector2 tapPos) const {
    Vector2 half = -_startTapPos;
    float angle = V::Angle(tapPos, _startTapPos);
    float side = V::Cross(tapPos, half) >= 0 ? 1.0f : -1.0f;
    bool beyondHalf =
        side * V::Angle(tapPos, half) * (_maskPointer->IsClockwiseDirection() ? 1.0f : -1.0f) > 0;
    float progress = (beyondHalf ? 360 - angle : angle) / 360;
    // More than 0.95, or 342 degrees, counts as the full circle. As a step must stay below 0.1,
    // this 1 is accepted only from a progress of about 0.9 or more, so a slip backwards over the
    // start does not win.
    return progress > NEEDED_PROGRESS ? 1 : std::max(progress, MIN_PROGRESS);
}

void MiniGameSignScreen::OnZoneUp() {
    // After a win the ring stays full, and Win has already ended the stroke.
    if (_isWin) return;
    _currentProgress = 0;
    _maskPointer->SetProgress(0);
    EndStroke();
}

} // namespace Quillmere
