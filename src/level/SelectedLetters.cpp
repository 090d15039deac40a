/*
 * Shows the swiped letters and animates the verdict on them. SetSelectedLetters stops running
 * animations and restores what a verdict may have changed, so a new swipe can interrupt an old
 * verdict at once. Wrong, known and correct words animate the strip itself. An extra word animates
 * a copy instead, which leaves the strip free for the next swipe while the copy slides out.
 */
#include "level/SelectedLetters.h"

#include "core/save/DataController.h"
#include "core/sound/SoundManager.h"
#include "engine/async/Clock.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "engine/platform/Device.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/RewardMaterialController.h"
#include "ui/UIAnimation.h"

namespace Quillmere {

// Clear differs from white in alpha alone, so a background fades out without turning dark.
static const Color White, Clear{1, 1, 1, 0};

void SelectedLetters::Describe(TypeBuilder& type) {
    FIELDS(type.Base<UIMonoBehaviour>(), SelectedLetters, container, backgroundImage, selectedLettersText,
           _defaultSprite, _extraSprite, _wrongSprite, _selectedEffect, _startFlyingParticlePosition,
           _timeAnimateExtraWordFounded, _timeFadeOutBackground, _timeMoveText, _timeAlphaText,
           _timeAwaitMoveText, _timeAwateStartAnimate, _timeAwateStartEffectAnimate);
}

void SelectedLetters::OnCreate() { _settingData = DataController::Instance()->GetSettingData(); }

void SelectedLetters::StopMoving() {
    // The routine is stopped before the animations; otherwise its next step would start a new one.
    _shaking.Stop();
    for (const auto& object :
         {container, Ref<Object>(&backgroundImage->Host()), Ref<Object>(&selectedLettersText->Host())})
        UIAnimation::DestroyAllAnimations(object);
}

void SelectedLetters::SetSelectedLetters(const std::string& text) {
    // Comes first, or an animation still running would overwrite the values set below.
    StopMoving();
    container->SetLocalPosition({});
    container->GetOrAdd<CanvasGroup>()->alpha = 1;
    // Besides showing the strip, this ends the waits of a running SetExtraWord.
    container->SetActive(true);
    selectedLettersText->color.a = 1;
    backgroundImage->color = White;
    backgroundImage->sprite = _defaultSprite;
    selectedLettersText->text = text;
}

Vector2 SelectedLetters::PlaceOfLetter(std::size_t index) const {
    const auto& strip = selectedLettersText->Host();
    const auto& layout = selectedLettersText->Layout();
    // An index beyond the laid-out letters falls back to the centre of the strip.
    float shift = index < layout.Letters().size() ? layout.MiddleOf(index) : 0;
    return strip.ToWorld(strip.LocalRect().Centre() + Vector2{shift, 0});
}

float SelectedLetters::SizeOfLetters() const {
    // The font size is local, so the vertical world scale turns it into the size seen in the
    // world.
    return selectedLettersText->size * selectedLettersText->Host().WorldMatrix().Scale().y;
}

void SelectedLetters::SetWrong() {
    _settingData->Vibrate(Haptic::Warning);
    container->SetLocalPosition({});
    backgroundImage->sprite = _wrongSprite;
    // The routine is kept so that StopMoving can end it halfway.
    _shaking = ShakeAndFade();
}

Routine SelectedLetters::ShakeAndFade() {
    for (float x : {-_SHAKE_AMOUNT, _SHAKE_AMOUNT, -_SHAKE_AMOUNT, _SHAKE_AMOUNT, 0.f}) {
        UIAnimation::PositionX(container, x, _SHAKE_ANIMATION_DURATION)->Play();
        // Waits as long as one move lasts, so the moves follow one another. Five moves of 0.05
        // seconds take 0.25 seconds, and the last one brings the strip back to the middle before
        // it fades.
        co_await Seconds(_SHAKE_ANIMATION_DURATION);
    }
    FadeOutContainer();
}

void SelectedLetters::FadeOutContainer() {
    UIAnimation::Alpha(container, 0, _FADE_ANIMATION_DURATION)->Play();
}

void SelectedLetters::SetAlreadyFound() {
    UIAnimation::DestroyAllAnimations(container);
    UIAnimation::DestroyAllAnimations(&backgroundImage->Host());
    FadeOutContainer();
}

void SelectedLetters::SetCorrect() {
    Log::Info("SetCorrect");
    UIAnimation::Color(backgroundImage, White, Clear, _FADE_ANIMATION_DURATION)->Play();
    // The fade starts from the current text colour, so any tint stays while the alpha falls to 0.
    Color text = selectedLettersText->color;
    auto fade = UIAnimation::Color(selectedLettersText, text, text.WithAlpha(0), _FADE_ANIMATION_DURATION);
    fade->style = UIAnimationStyle::EaseOut;
    fade->Play();
}

// A copy leaves, after a moment or as soon as the next swipe needs the place.
Task<> SelectedLetters::SetExtraWord(Ref<Object> animateTo, Ref<Object> containerParent) {
    // The copy is made while the container is still active; hiding it first would give a hidden
    // copy.
    auto leaving = Object::Copy(Ref<SelectedLetters>(this), Host().Parent());
    leaving->Host().SetSiblingIndex(Host().SiblingIndex());
    leaving->backgroundImage->sprite = _extraSprite;
    container->SetActive(false);
    // Ends when the time is up or when the container is switched on by the next swipe. In that
    // case the second wait ends at once too, and the copy leaves without delay.
    auto rest = [this](float seconds) {
        double end = Clock::Time() + static_cast<double>(seconds);
        return Until([this, end] { return Clock::Time() >= end || container->IsSwitchedOn(); });
    };
    co_await rest(_timeAwateStartEffectAnimate);
    if (leaving->_selectedEffect) leaving->_selectedEffect->SetActive(true);
    SoundManager::PlayEffect(ClipType::Whoosh);
    co_await rest(_timeAwateStartAnimate);

    leaving->SlideAway();
    leaving->MoveText(std::move(containerParent));
    // Started before the copy is destroyed and awaited after it, so the flight and the slide
    // overlap and the task ends when both are over.
    auto landed = FlyTo(std::move(animateTo));
    co_await Seconds(0.35);
    leaving->Host().Destroy();
    co_await landed;
}

void SelectedLetters::SlideAway() {
    UIAnimation::PositionX(container, 0, -container->Size().x, _timeAnimateExtraWordFounded)->Play();
    float fade = _timeFadeOutBackground == 0 ? _FADE_ANIMATION_DURATION : _timeAnimateExtraWordFounded;
    UIAnimation::Color(backgroundImage, White, Clear, fade)->Play();
}

// Another copy, in front of the board; without its text the strip would shrink.
Task<> SelectedLetters::MoveText(Ref<Object> containerParent) {
    auto copy = Object::Copy(selectedLettersText, &Host());
    copy->Host().SetSize(copy->PreferredSize());
    // Set while the copy is still under this strip, so that it covers the original text before it
    // changes parent.
    copy->Host().SetWorldPosition(selectedLettersText->Host().WorldPosition());
    selectedLettersText->color.a = 0;
    copy->Host().SetParent(std::move(containerParent));
    // The code after this wait reads members of the leaving strip, which SetExtraWord destroys
    // after 0.35 seconds, so the wait has to stay shorter than that.
    co_await Seconds(_timeAwaitMoveText);
    // Read after the change of parent, because an anchored position depends on it. From x 40 with
    // a width of 120 the text slides to -80.
    float x = copy->Host().AnchoredPosition().x;
    UIAnimation::PositionX(&copy->Host(), x, x - copy->Host().Size().x, _timeMoveText)->Play();
    auto fade = UIAnimation::Color(copy, copy->color, copy->color.WithAlpha(0), _timeAlphaText);
    fade->style = UIAnimationStyle::EaseOut;
    fade->Play(true);
}

Completion<> SelectedLetters::FlyTo(Ref<Object> target) const {
    Completion<> landed;
    // Without a target nothing flies, so the completion is finished here; SetExtraWord would
    // otherwise wait for a landing that never comes.
    if (!target) {
        landed.Finish();
        return landed;
    }
    FlyCurrencyAfterCollect::Flight flight;
    flight.flyingEndAction = Action::Free([landed] { landed.Finish(); });
    flight.startPos = _startFlyingParticlePosition;
    flight.endPos = std::move(target);
    flight.parent = &RewardMaterialController::Instance()->Host();
    flight.isReward = false;
    flight.material = TypeMaterialReward::EMPTY;
    flight.useTailParticle = true;
    flight.time = 0.6f;
    FlyCurrencyAfterCollect::Instance()->OnRewardTweenCustom(std::move(flight));
    return landed;
}

} // namespace Quillmere
