/*
 * Shows the item on its cell in three steps: a hidden wait, a slide and fade into place, then an
 * idle movement until something stops it. Init runs them in this order, and the counter _showings
 * lets a newer Init or a Disable call off one that is still waiting. The tweens are members, so
 * StopAnimate can end them from outside.
 */
#include "events/ButterflyObject.h"

#include "engine/async/Scheduler.h"

namespace Quillmere {

void ButterflyObject::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ButterflyObject, _rectTransform, _icon, _idleDuration, _idleRotateDuration,
           _idleOffsetScale, _idleOffsetRotate, _showMoveDuration, _showAlphaDuration, _showOffsetY,
           _showOffsetX, _showingAwit, _showingAnimationCurveY, _showingAnimationCurveX,
           _moveCollectedAnimationCurveX);
}

Task<> ButterflyObject::Init(Shared<Sprite> sprite) {
    // Say this raises the count to 4: a Disable during the wait makes it 5, and the check below
    // then ends this call.
    int showing = ++_showings;
    StopAnimate();
    _icon->sprite = sprite;
    co_await Seconds(_showingAwit);
    if (showing != _showings) co_return; // collected or called elsewhere in the meantime
    Host().SetActive(true);
    co_await ShowAnimateAsync();
    if (showing == _showings) PlayIdle();
}

Task<> ButterflyObject::ShowAnimateAsync() {
    Ref<Object> icon = &_icon->Host();
    _icon->color.a = 0;
    icon->SetAnchoredPosition({_showOffsetX, _showOffsetY});
    _fadeTween = Tween::Fade(_icon, 1, _showAlphaDuration);
    _localMoveYTween = Tween::AnchorY(icon, 0, _showMoveDuration).With(_showingAnimationCurveY);
    _localMoveXTween = Tween::AnchorX(icon, 0, _showMoveDuration).With(_showingAnimationCurveX);
    co_await _localMoveXTween;
}

void ButterflyObject::PlayIdle() {
    StopAnimate();
    PlayIdleAnimation();
}

void ButterflyObject::PlayIdleAnimation() {
    // The scale goal is taken from the present scale: without the reset, a pulse killed at 1.1
    // would next aim at 1.32 instead of 1.2.
    Reset();
    Ref<Object> icon = &_icon->Host();
    _scaleTween = Tween::Scale(icon, icon->Scale() * _idleOffsetScale, _idleDuration).Loops(-1, true);
    _rotatetionTween = Tween::Rotate(icon, _idleOffsetRotate, _idleRotateDuration).Loops(-1, true);
}

// What is cut off as it comes in would stay half transparent.
void ButterflyObject::StopAnimate() {
    for (auto* coming : {&_fadeTween, &_localMoveYTween, &_localMoveXTween}) coming->Complete();
    for (auto* idling : {&_scaleTween, &_rotatetionTween}) idling->Kill();
}

void ButterflyObject::Reset() {
    _icon->Host().SetScale(1);
    _icon->Host().SetRotation(0);
}

void ButterflyObject::Disable() {
    ++_showings;
    StopAnimate();
    Host().SetActive(false);
}

void ButterflyObject::Remove() {
    // The tweens are ended before the object they move is destroyed.
    Disable();
    Host().Destroy();
}

} // namespace Quillmere
