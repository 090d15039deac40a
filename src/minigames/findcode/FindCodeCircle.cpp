/*
 * Turns a ring by drag or by tap and reports a win when it comes to rotation 0. A press records
 * the angles of finger and ring, drags set the ring from those two, and a release that hardly
 * moved goes on to TapMove, which animates one step. Init has to come before the first press,
 * which calls the turn action. While a tap turn runs, and after a win, presses are ignored.
 */
#include "minigames/findcode/FindCodeCircle.h"

#include "engine/animation/Tween.h"
#include "engine/platform/Random.h"

#include <numbers>

namespace Quillmere {

// Rounding down also brings negative angles into range: -30 becomes 330, and 390 becomes 30.
static float InOneTurn(float degrees) { return degrees - 360 * std::floor(degrees / 360); }

void FindCodeCircle::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), FindCodeCircle, _anim, _step, _time, _minDistanceForAutoMove,
           _winDistanceAngle);
}

void FindCodeCircle::Init(Action turnAction, Action winAction) {
    SetRandomRotation();
    _turnAction = std::move(turnAction);
    _winAction = std::move(winAction);
}

void FindCodeCircle::SetRandomRotation() {
    // Starting the draw at 1 keeps the ring from beginning upright, and whole steps let taps alone
    // bring it to 0.
    Host().SetRotation(_step * static_cast<float>(Random::Int(1, static_cast<int>(360 / _step) - 1)));
}

float FindCodeCircle::AngleOf(const PointerEvent& event) const {
    Vector2 offset = event.world - Host().WorldPosition();
    // atan2 counts from the right, so taking off 90 puts 0 above the ring.
    return std::atan2(offset.y, offset.x) * 180 / std::numbers::pi_v<float> - 90;
}

float FindCodeCircle::Settled(float rotation) const {
    rotation = InOneTurn(rotation);
    // With 5 degrees, both 356 and 4 become exactly 0, which lets the callers test for the win
    // with ==.
    return rotation > 360 - _winDistanceAngle || rotation < _winDistanceAngle ? 0 : rotation;
}

void FindCodeCircle::OnPointerDown(const PointerEvent& event) {
    if (_isTapMove || _isWin) return;
    _turnAction();
    _isManualMove = true;
    _startTapAngle = AngleOf(event);
    _startCircleAngle = InOneTurn(Host().Rotation());
}

void FindCodeCircle::OnDrag(const PointerEvent& event) {
    if (!_isManualMove || _isWin || event.still) return;
    // Reckoned from the press and not from the last drag, so a small turn or a snap does not add
    // up over many events.
    Host().SetRotation(Settled(_startCircleAngle + AngleOf(event) - _startTapAngle));
    if (Host().Rotation() == 0) Win();
}

// A press that hardly moved it is a tap.
void FindCodeCircle::OnPointerUp(const PointerEvent& event) {
    // Ends the drag even if it has just won, and ignores a release whose press was refused.
    if (!std::exchange(_isManualMove, false) || _isWin) return;
    if (event.still || std::abs(AngleOf(event) - _startTapAngle) < _minDistanceForAutoMove) TapMove();
}

Task<> FindCodeCircle::TapMove() {
    if (std::exchange(_isTapMove, true)) co_return;
    // From 10 with a step of 30 the target is 340, and the tween runs to -20 instead of the long
    // way up.
    float from = Host().Rotation(), target = Settled(from - _step);
    // On the short way, also past the upright.
    co_await Tween::Rotate(&Host(), target > from ? target - 360 : target, _time);
    // Brings a ring that was turned to -20 back to 340, and makes the upright exact.
    Host().SetRotation(target);
    _isTapMove = false;
    if (target == 0) Win();
}

void FindCodeCircle::Win() {
    _isWin = true;
    _anim->Play("Win");
    _winAction();
}

} // namespace Quillmere
