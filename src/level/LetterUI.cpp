/*
 * Animates a single letter tile and records whether it is still moving. SetOrigin fixes the place
 * and size of rest to which Scale, Shake and Reset return, so it comes before them. Scale, Shake
 * and SetPositionsAsync hold a flag during their waits, which IsAnimatePlaying reads.
 */
#include "level/LetterUI.h"

#include "engine/async/Scheduler.h"
#include "ui/BlickEffect.h"
#include "ui/UIAnimation.h"

namespace Quillmere {

void LetterUI::Describe(TypeBuilder& type) {
    FIELDS(type.Base<UIMonoBehaviour>(), LetterUI, letterText, _letterBackground, _defaultState,
           _selectedState, _shakeAmount, _shakeForce, _shakeAnimDuration, _pulseAmount, _pulseForce,
           _pulseAnimDuration, _pumpForce, _pumpDuration, _blickEffect, _blickDuration);
}

void LetterUI::OnEnable() {
    _selected = false;
    _isAnimePlaying = _isAnimateScale = false;
    if (_blickEffect) _blickEffect->Host().SetActive(false);
}

void LetterUI::ChangeState(bool isSelected) {
    _selected = isSelected;
    _letterBackground->sprite = isSelected ? _selectedState : _defaultState;
}

Task<> LetterUI::Scale(bool isUp) {
    // A running pump drives the same scale and would fight this one.
    _pumpTween.Kill();
    int scaling = ++_scaling;
    _isAnimateScale = true;
    if (!_isAnimePlaying) Host().SetAnchoredPosition(_originPosition); // a shake keeps its own way
    // With the default 1.2 and 0.2 the tile grows to 1.2 times its resting size in 0.1 s.
    co_await ScaleAsync(_originScale * (isUp ? _pulseForce : 1), _pulseAnimDuration / 2);
    // If Scale(false) came during the wait, the counter has moved on, and the flag is left to that
    // later call.
    if (scaling == _scaling) _isAnimateScale = false;
}

Task<> LetterUI::Shake(float awaitTime) {
    if (std::exchange(_isAnimePlaying, true)) co_return;
    UIMonoBehaviour::Shake(_originPosition.x, _shakeAmount, _shakeForce, _shakeAnimDuration, awaitTime);
    // By default three shakes plus the way back take 0.05 * 4 = 0.2 s after awaitTime.
    co_await Seconds(awaitTime + _shakeAnimDuration * static_cast<float>(_shakeAmount + 1)); // and back
    _isAnimePlaying = false;
}

Task<> LetterUI::Pump() {
    if (_pumpTween.IsActive()) co_return;
    _pumpTween = Tween::Scale(&Host(), {_pumpForce, _pumpForce}, _pumpDuration).Ease(Easing::Linear);
    co_await _pumpTween;
    Tween::Scale(&Host(), _originScale, _pumpDuration).Ease(Easing::Linear);
}

Task<> LetterUI::BlickAsync() {
    if (!_blickEffect || _blickEffect->Host().IsSwitchedOn()) co_return;
    _blickEffect->Host().SetActive(true);
    co_await _blickEffect->BlickAsync(_blickDuration);
    _blickEffect->Host().SetActive(false);
}

void LetterUI::SetOrigin(Vector2 position) {
    _originPosition = position;
    // The caller must set the tile's scale first, as CreateLetters does; a scale set later is lost
    // at the next Reset.
    _originScale = Host().Scale();
    Host().SetAnchoredPosition(position);
}

// Known from the start: a letter may be pressed before the wait is over.
Task<> LetterUI::SetPositionsAsync(Vector2 position, float awaitTime) {
    _originPosition = position;
    _isSetPositionPlaying = true;
    co_await Seconds(awaitTime);
    _isSetPositionPlaying = false;
}

void LetterUI::Reset() {
    UIAnimation::DestroyAllAnimations(&Host());
    ChangeState(false);
    Host().SetScale(_originScale);
    Host().SetAnchoredPosition(_originPosition);
    _isAnimePlaying = _isAnimateScale = false;
}

} // namespace Quillmere
