/*
 * Controls how a letter tile of the grid looks, shows hints and animates. Setup records the host's
 * scale and position as the resting state for later effects, so the host must be placed and scaled
 * first. Selection and hints both take their sprite and colour from SetSelected. A tile that flies
 * off ends in ScaleLetter, which returns it to the pool.
 */
#include "daily/grid/GridLetterTile.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "daily/grid/GameBoardAnimations.h"
#include "engine/platform/Device.h"
#include "ui/ObjectsPool.h"

namespace Quillmere {

void GridLetterTile::Describe(TypeBuilder& type) {
    FIELDS(type.Base<LetterTile>(), GridLetterTile, normalBgSprite, selectBgSprite, hintBgSprite,
           normalLetterColorTheme, selectedLetterColorTheme, hintLetterColorTheme, shakeAmount, shakeForce,
           shakeAnimDuration, twistAmount, twistForce, twistAnimDuration, pulseAmount, pulseForce,
           pulseAnimDuration);
}

void GridLetterTile::OnCreate() { _settingData = DataController::Instance()->GetSettingData(); }

void GridLetterTile::Setup(char16_t letter, bool isNeedHideLetter) {
    LetterTile::Setup(letter, isNeedHideLetter);
    IsHideLetter = isNeedHideLetter;
    _scale = Host().Scale();
    _position = Host().AnchoredPosition();
    _startPositionY = _position.y;
    // Cleared before SetSelected, which reads the hint flag; otherwise a reused tile would keep
    // its hint look. The tile ends up hidden, so Show has to follow.
    _isHintDisplayed = _isAutoHint = false;
    SetSelected(false, false);
    Hide();
}

void GridLetterTile::SetHideLetter(bool isHide) {
    LetterTile::SetHideLetter(isHide);
    // Kept equal to what the base was told, because the swipe reads this flag to tell covered
    // letters.
    IsHideLetter = isHide;
}

void GridLetterTile::SetSelected(bool isSelected, bool justSelected) {
    // Selection outranks the hint, and the hint outranks the normal look, so a hinted tile gets
    // its hint look back when it is deselected.
    bkgImage->sprite = isSelected ? selectBgSprite : _isHintDisplayed ? hintBgSprite : normalBgSprite;
    letterText->color = isSelected         ? selectedLetterColorTheme
                        : _isHintDisplayed ? hintLetterColorTheme
                                           : normalLetterColorTheme;
    if (!justSelected) return;
    Pulse(_scale, pulseAmount, pulseForce, pulseAnimDuration);
    _settingData->Vibrate(Haptic::Light);
}

void GridLetterTile::Show() {
    letterText->Host().SetActive(true);
    Host().SetActive(true);
}

void GridLetterTile::Hide() {
    letterText->Host().SetActive(false);
    Host().SetActive(false);
}

void GridLetterTile::ShowHint(bool isAutoHint) {
    // A second call changes nothing, so the isAutoHint of the first one stands until HideHint.
    if (_isHintDisplayed) return;
    _isHintDisplayed = true;
    _isAutoHint = isAutoHint;
    SetHideLetter(false);
    SetSelected(false, false);
}

void GridLetterTile::HideHint() {
    // Only the look and the flags go back; the letter that ShowHint uncovered stays uncovered.
    _isHintDisplayed = _isAutoHint = false;
    SetSelected(false, false);
}

void GridLetterTile::Shake() {
    UIMonoBehaviour::Shake(_position.x, shakeAmount, shakeForce, shakeAnimDuration, 0);
}

void GridLetterTile::Twist() { UIMonoBehaviour::Twist(twistAmount, twistForce, twistAnimDuration); }

void GridLetterTile::GrowFrom(Vector2 scale) {
    // Setup must have recorded the new size in _scale by now, since the tween runs from the given
    // scale to that one.
    Host().SetScale(scale);
    Tween::Scale(&Host(), _scale, MoveDuration());
}

void GridLetterTile::PunchLetter(float duration, float toScale) {
    // Taken before the first tween changes it, so that the second leads back to it. Each way lasts
    // the full duration: 0.2 seconds make 0.4 in all.
    Vector2 rest = Host().Scale();
    auto back = [this, rest, duration] {
        GameBoardAnimations::AddTweenAnimationIndex(Tween::Scale(&Host(), rest, duration));
    };
    GameBoardAnimations::AddTweenAnimationIndex(
        Tween::Scale(&Host(), rest * toScale, duration).OnEnd(Action(this, back)));
}

Tween GridLetterTile::MoveLetterToStartPosition(float startDelay, float moveAnimationDuration) {
    return Tween::AnchorY(&Host(), _startPositionY, moveAnimationDuration)
        .Delay(startDelay)
        .Ease(Easing::OutBounce);
}

void GridLetterTile::FlyLetter(Vector2 toPos, Callback<Ref<Object>> animFinished, float startDelay,
                               float moveAnimDuration, float toScale) {
    SetSelected(true, false);
    _position = toPos;
    // The delay stretches the flight instead of postponing it: 0.2 and 0.5 give 0.7 seconds from
    // now. The axes ease differently, which bends the path.
    float seconds = startDelay + moveAnimDuration;
    GameBoardAnimations::AddTweenAnimationIndex(
        Tween::AnchorX(&Host(), toPos.x, seconds).Ease(Easing::InOutSine));
    GameBoardAnimations::AddTweenAnimationIndex(
        Tween::AnchorY(&Host(), toPos.y, seconds).Ease(Easing::InOutCubic));
    ScaleLetter(std::move(animFinished), startDelay, moveAnimDuration, toScale);
}

void GridLetterTile::ScaleLetter(Callback<Ref<Object>> animFinished, float startDelay, float animDuration,
                                 float toScale) {
    StopEffects();
    // The callback comes last, so it receives a host that has already gone back to the pool.
    auto leave = [this, animFinished] {
        Remove(true);
        ObjectsPool::ReturnObjectToPool(&Host());
        animFinished(&Host());
    };
    GameBoardAnimations::AddTweenAnimationIndex(
        Tween::Scale(&Host(), {toScale, toScale}, startDelay + animDuration)
            .Ease(Easing::InOutSine)
            .OnEnd(Action(this, leave)));
}

void GridLetterTile::Remove(bool isZero, const Callback<Ref<Object>>& animFinished) {
    letterText->Host().SetActive(false);
    // A scale of 0 stays on the host, so it must be scaled again before Setup records it for the
    // next use.
    Host().SetScale(isZero ? 0 : 1);
    animFinished(&Host());
}

} // namespace Quillmere
