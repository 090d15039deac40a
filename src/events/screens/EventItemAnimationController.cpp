/*
 * Pops one item picture up and moves it along an arc to a given point. Initialize reads the clip
 * lengths that time both phases, ShowAsync plays the first and HideAsync the second. ResetView
 * brings the picture back to its resting place for another flight.
 */
#include "events/screens/EventItemAnimationController.h"

#include "engine/async/Scheduler.h"
#include "ui/AnimUtil.h"

namespace Quillmere {

void EventItemAnimationController::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), EventItemAnimationController, _iconImage, _height, _animator);
}

void EventItemAnimationController::Initialize() {
    Host().SetScale(0);
    _showDuration = AnimUtil::GetClipDuration(*_animator, "Show");
    _hideDuration = AnimUtil::GetClipDuration(*_animator, "Hide");
}

void EventItemAnimationController::Dispose() { ForceStop(); }

Task<> EventItemAnimationController::ShowAsync(float delay) {
    // Each call takes a new number, so a delayed show that has been overtaken ends without playing
    // its clip.
    int show = ++_shows;
    if (delay > 0) co_await Seconds(delay);
    if (show != _shows) co_return;
    _animator->Play("Show");
    co_await Seconds(_showDuration);
}

Task<> EventItemAnimationController::HideAsync(Vector2 endPoint) {
    _animator->Play("Hide");
    Vector2 start = Host().WorldPosition();
    _moveTween = Tween::Value(this, 0, 1, _hideDuration, [=, this](float way) {
        // Up over the first half, and down to the end over the second.
        float half = way < 0.5f ? Ease(Easing::OutQuad, way * 2) : Ease(Easing::OutQuad, way * 2 - 1);
        // With a start at 100, _height 50 and an end at 20, y reaches 150 at way 0.5 and 20 at way
        // 1, while x has covered three quarters at way 0.5.
        float top = start.y + _height;
        float y = way < 0.5f ? Lerp(start.y, top, half) : Lerp(top, endPoint.y, half);
        Host().SetWorldPosition({Lerp(start.x, endPoint.x, Ease(Easing::OutQuad, way)), y});
    });
    co_await _moveTween;
}

void EventItemAnimationController::ForceStop() {
    ++_shows;
    _moveTween.Complete();
}

void EventItemAnimationController::ResetView() {
    // Read on the first call only: after a flight the object lies at the end point.
    if (!_startPosition) _startPosition = Host().AnchoredPosition();
    Host().SetAnchoredPosition(*_startPosition);
    Host().SetScale(0);
}

} // namespace Quillmere
