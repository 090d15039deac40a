/*
 * Drives one tile: its state and look, the flight of its letter when a word is swiped, and the
 * flight of its coin. SetState comes first and decides whether the tile's own letter may fly.
 * PlayLetterAnimationAsync uses up that decision, and GiveWay, running beside it, changes the
 * background that SetState left alone for a swipe. The tile's own parts return to it after a
 * flight, so it can be used again.
 */
#include "level/WordBoardCell.h"

#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "economy/CurrencyService.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "engine/ui/Button.h"

namespace Quillmere {

void WordBoardCell::Describe(TypeBuilder& type) {
    FIELDS(type.Base<UIMonoBehaviour>(), WordBoardCell, letterText, normalTextColor, foundTextColor,
           _letterBackground, _frame, _defaultBackground, _foundedBackground, _hintBackground, coinObject,
           _foundedEffect, _modifierContainer);
}

void WordBoardCell::OnStart() {
    if (auto button = Get<Button>()) button->clicked.Add(this, &WordBoardCell::OnClick);
}

void WordBoardCell::Initialize() { _currencyService = Service<CurrencyService>(); }

WordBoardCell& WordBoardCell::SetState(State state, SelectedType selectedType) {
    // Has to run before CurrentState is overwritten, as it needs the old value. A letter that a
    // hint has already shown stays in place, and a copy flies instead.
    _isNeedAnimateFly =
        CurrentState != State::Hint && state == State::Found && selectedType == SelectedType::Swipe;
    CurrentState = state;
    if (selectedType != SelectedType::Swipe) SetBackground(state); // else when the letter arrives
    letterText->color =
        (state == State::Found ? foundTextColor : normalTextColor).WithAlpha(state == State::Blank ? 0 : 1);
    if (state == State::Hint) {
        if (HasCoin) coinObject->SetActive(false);
        if (selectedType != SelectedType::None) PlayFoundedEffect();
    }
    return *this;
}

WordBoardCell& WordBoardCell::SetCoinState(bool shown) {
    coinObject->SetActive(shown);
    return *this;
}

WordBoardCell& WordBoardCell::SetBackground(State state) {
    _letterBackground->sprite = state == State::Blank  ? _defaultBackground
                                : state == State::Hint ? _hintBackground
                                                       : _foundedBackground;
    return *this;
}

Task<> WordBoardCell::PlayLetterAnimationAsync(float delay, float duration, Ref<Object> parent, Vector2 start,
                                               float startSize) {
    // Where a letter stands already, or is on its way for a crossing word, a copy flies.
    bool own = std::exchange(_isNeedAnimateFly, false);
    // Reading the flag also clears it, so a second flight to this tile gets a copy instead of
    // taking the letter already under way.
    auto text = own ? letterText : Object::Copy(letterText, &Host());
    text->color = Color(); // until it lies on gold
    Ref<Object> letter = &text->Host();
    int place = letterText->Host().SiblingIndex();
    Vector2 rest = letter->AnchoredPosition();
    letter->SetScale(1); // the copied one may be on its way, and smaller
    // The size in the world is taken before the change of parent and full after it, since a local
    // scale counts from the parent. If the letter is 40 large and startSize is 80, it starts at
    // twice its full scale.
    float size = text->size * letter->WorldMatrix().Scale().y;
    letter->SetWorldPosition(start);
    letter->SetParent(parent);
    Vector2 full = letter->Scale();
    letter->SetScale(full * (startSize / size));

    SoundManager::PlayEffect(ClipType::Fly);
    // The delay lengthens the flight instead of holding it back: 0.1 + 0.4 gives 0.5 seconds, and
    // the tile gives way after 0.475.
    float time = delay + duration;
    auto landing = GiveWay(text, 0.95f * time);
    Tween::Scale(letter, full, time).Ease(Easing::InOutSine);
    co_await Tween::Move(letter, Host().WorldPosition(), time).Ease(Easing::InOutSine);
    PlayFoundedEffect();
    if (HasCoin) coinObject->SetActive(false);
    if (own) {
        letter->SetParent(&Host());
        letter->SetAnchoredPosition(rest);
        letter->SetScale(1);
        letter->SetSiblingIndex(place);
    } else {
        letter->Destroy();
    }
    // GiveWay can outlast the move because of its pulse, so the flight is over only when both are.
    co_await landing;
}

// The tile gives way a moment before the letter is there.
Task<> WordBoardCell::GiveWay(Ref<Text> letter, float after) {
    co_await Seconds(after);
    // A copy may have been destroyed by now; the tile's own letter is coloured in either case.
    if (letter) letter->color = foundTextColor;
    letterText->color = foundTextColor;
    SetBackground(State::Found);
    // During a pulse the tile is larger than normal. Taking its scale then would make that the new
    // rest, and crossing words could leave the tile swollen.
    if (!_pulse.IsActive()) _restScale = Host().Scale();
    _pulse = Tween::Scale(&Host(), _restScale + Vector2{0.2f, 0.2f}, 0.15f);
    co_await _pulse;
    _pulse = Tween::Scale(&Host(), _restScale, 0.15f);
}

Task<> WordBoardCell::AwardGemsAsync(Ref<Object> endFlyPos, float flyDelay, float flyDuration,
                                     Ref<Object> point) {
    SoundManager::PlayEffect(ClipType::Fly);
    Vector2 place = coinObject->AnchoredPosition(), target = endFlyPos->WorldPosition();
    coinObject->SetParent(point);
    coinObject->SetActive(true);
    co_await Seconds(flyDelay);
    co_await Tween::Move(coinObject, target, flyDuration).Ease(Easing::InOutSine);
    coinObject->SetActive(false);
    coinObject->SetParent(&Host());
    coinObject->SetAnchoredPosition(place);
    coinObject->SetScale(1);
    // Checked only now, so the coin is back on its tile even without the service.
    if (!_currencyService) co_return Log::Error("Currency Service NullReference");
    _currencyService->NotifyArrived(RewardTypeEnum::Diamond, 1);
}

void WordBoardCell::PlayFoundedEffect() {
    if (!_foundedEffect) return;
    // Without this the wait of an earlier call would cut the new showing short: started again at
    // 0.6 seconds, it would last only 0.4.
    _foundedEffectShowing.Kill();
    _foundedEffect->SetActive(true);
    _foundedEffectShowing = Tween::Wait(this, 1, [this] { _foundedEffect->SetActive(false); });
}

void WordBoardCell::TryDisableEffects() {
    if (!_foundedEffect || !_foundedEffect->IsSwitchedOn()) return;
    _foundedEffectShowing.Kill();
    _foundedEffect->SetActive(false);
}

} // namespace Quillmere
