/*
 * Drives a pin over a map house: it grows into view, bobs up and down and shrinks away again.
 * Initialize records the resting place and scale that later showings return to, so it has to run
 * first. ShowFace and its callers choose icon and size, while ShowAsync and HideAsync animate and
 * count themselves in _changes, by which an overtaken showing notices that it is stale. Once
 * SetChest has given it a timer, the pin turns between clock and chest as the timer's events
 * arrive.
 */
#include "renovation/map/HousePin.h"

#include "core/StringParser.h"
#include "core/TimeConverter.h"
#include "core/sound/SoundManager.h"
#include "engine/animation/Tween.h"
#include "engine/platform/Random.h"

namespace Quillmere {

void HousePin::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), HousePin, _showDuration, _movementAnimationDuration, _heightMovementOffset,
           _mark, _clock, _worked, _smartHintContainer, _chestImagePosition, _iconImage, _iconLockImage,
           _button, _houseBelow, _timerText);
}

void HousePin::Initialize() {
    _startLocalPosition = Host().LocalPosition();
    _imageStartPosition = _iconImage->Host().LocalPosition();
    // Read before the scale becomes 0 on the next line; otherwise a full-size pin would have 0 as
    // its target and never appear.
    _startScale = Host().Scale();
    Host().SetScale(0);
    _timerText->Host().SetActive(false);
    _button->clicked.Add(this, &HousePin::OnClicked);
}

Task<> HousePin::ShowAsync() {
    // Each showing keeps its own number. If Show makes it 1 and Hide makes it 2 during the tween,
    // the showing resumes with 1 against 2 and leaves without starting to bob or taking clicks.
    int change = ++_changes;
    StopMovement();
    Host().SetLocalPosition(_startLocalPosition);
    co_await Tween::Scale(&Host(), _smallPin ? _lockedScale : _startScale, _showDuration)
        .Ease(Easing::OutBack);
    if (change != _changes) co_return; // it was shown again, or hides
    // The random delay of up to 0.6 seconds keeps pins that were shown together from bobbing in
    // step.
    Tween::Wait(this, Random::Float(0, _MAX_DELAY), [this] { StartAnimationMovement(); });
    _interactive = true;
}

Task<> HousePin::HideAsync() {
    ++_changes;
    _interactive = false;
    StopMovement();
    co_await Tween::Scale(&Host(), {0, 0}, _showDuration);
}

void HousePin::StopMovement() {
    _movementSequence.Drop();
    Tween::KillAll(&Host()); // also its last step, which would take the pin back to where it was
}

void HousePin::StartAnimationMovement() {
    _movementSequence.Drop();
    _movementSequence = Bob(Random::Float() > 0.5f ? _heightMovementOffset : -_heightMovementOffset);
}

// Runs until its task is dropped. With up = 10 the pin goes to middle + 10, middle, middle - 10
// and middle, each leg taking half of 1.2 seconds by default, so a full round lasts 2.4 seconds.
Task<> HousePin::Bob(float up) {
    float middle = Host().AnchoredPosition().y;
    for (;;)
        for (float way : {up, 0.0f, -up, 0.0f})
            co_await Tween::AnchorY(&Host(), middle + way, _movementAnimationDuration / 2);
}

void HousePin::ShowFace(bool isLocked, bool isSmall) {
    _iconImage->Host().SetActive(!isLocked);
    _iconLockImage->Host().SetActive(isLocked);
    // Undoes the pin's own shrinking: 0.6 times 1 / 0.6 is 1.
    _houseBelow->SetScale(isSmall ? 1 / _lockedScale.x : 1); // the house is as large as ever
    _smallPin = isSmall;
}

void HousePin::ShowLocked() {
    ShowFace(true, true);
    Show();
}

void HousePin::ShowOpened() {
    ShowFace(false, false);
    _iconImage->sprite = _worked;
    Show();
}

Ref<HousePin> HousePin::SetComplete() {
    ShowFace(false, true);
    _timerText->Host().SetActive(false);
    _iconImage->sprite = _mark;
    _iconImage->Host().SetLocalPosition(_chestImagePosition->LocalPosition());
    return this;
}

void HousePin::OnClicked() {
    // Clicks count only between the end of the growing tween and the next hiding.
    if (!_interactive) return;
    SoundManager::PlayEffect(ClipType::Click);
    Clicked.Raise();
}

Ref<HousePin> HousePin::SetChest(Ref<TimerModel> timer, Shared<Sprite> chest) {
    ShowFace(false, false);
    _chest = std::move(chest);
    _timer = std::move(timer);
    _iconImage->sprite = _clock;
    _timerText->Host().SetActive(true);
    OnTimerChanged(_timer->SecondsLeft());
    Follow();
    return this;
}

void HousePin::Follow() {
    // Removing the handlers first keeps them from being added twice, as both SetChest and OnEnable
    // come here.
    OnDisable();
    _timer->Reseted.Add(this, &HousePin::OnTimeReseted);
    _timer->Completed.Add(this, &HousePin::OnTimerCompleted);
    _timer->TimeChanged.Add(this, &HousePin::OnTimerChanged);
}

void HousePin::OnEnable() {
    if (!_timer) return;
    _smallPin = false;
    _timerText->text = StringParser::GetTimeString(_timer->SecondsLeft(), false, false, true);
    Follow();
}

void HousePin::OnDisable() {
    if (!_timer) return;
    _timer->Reseted.Remove(this, &HousePin::OnTimeReseted);
    _timer->Completed.Remove(this, &HousePin::OnTimerCompleted);
    _timer->TimeChanged.Remove(this, &HousePin::OnTimerChanged);
}

void HousePin::OnTimerChanged(float seconds) {
    _timerText->text = TimeConverter::GetTimeString(static_cast<double>(seconds), true);
}

Task<> HousePin::TurnToChest() {
    // The face changes only after the pin has shrunk to nothing, so the swap of icon and position
    // is not seen.
    co_await HideAsync();
    ShowFace(false, false);
    _timerText->Host().SetActive(false);
    _iconImage->sprite = _chest;
    _iconImage->Host().SetLocalPosition(_chestImagePosition->LocalPosition());
    Show();
}

Task<> HousePin::TurnToClock() {
    co_await HideAsync();
    ShowFace(false, false);
    _timerText->Host().SetActive(true);
    OnTimerChanged(_timer->SecondsLeft());
    _iconImage->sprite = _clock;
    _iconImage->Host().SetLocalPosition(_imageStartPosition);
    Show();
}

} // namespace Quillmere
