/*
 * Switches a word slot between its blank and its letter, and reveals the letter as a hint or as
 * part of a found word. Setup fills the slot and forgets any earlier hint; Show and ShowAsHint
 * then turn the letter on.
 */
#include "daily/grid/WordLetterTile.h"

#include "engine/async/Scheduler.h"
#include "ui/UIAnimation.h"

namespace Quillmere {

void WordLetterTile::Describe(TypeBuilder& type) {
    FIELDS(type.Base<LetterTile>(), WordLetterTile, blankTileObj, particle, startDelay, hintAnimDuration,
           hintPulseScale);
}

void WordLetterTile::Setup(char16_t letter, bool isNeedHideLetter) {
    LetterTile::Setup(letter, isNeedHideLetter);
    // A slot can be set up again for another word, where an old hint would make Show skip its
    // delay.
    shownAsHint = false;
    if (bkgImage) bkgImage->Host().SetActive(true);
}

void WordLetterTile::SetBlank() {
    LetterTile::SetBlank();
    blankTileObj->SetActive(true);
}

void WordLetterTile::SetShown() {
    LetterTile::SetShown();
    blankTileObj->SetActive(false);
}

void WordLetterTile::ShowAsHint(bool animate) {
    letterTileObj->SetActive(true);
    // A slot not active in the scene just gets its letter, without the pulse.
    if (animate && Host().IsActiveInScene()) AnimateHint();
    shownAsHint = true;
}

void WordLetterTile::Show(int letterIndex) {
    letterTileObj->SetActive(true);
    if (bkgImage) bkgImage->Host().SetActive(true);
    float delay = startDelay * static_cast<float>(letterIndex);
    // A hinted letter can be read already, so it does not vanish to come back. At a startDelay of
    // 0.1 the letter with index 3 waits 0.3 seconds; index 0 never waits.
    if (!shownAsHint && delay > 0) ShowText(delay);
}

Routine WordLetterTile::ShowText(float delay) {
    // Only the text goes, so IsShown is true during the wait.
    letterText->Host().SetActive(false);
    co_await Seconds(delay);
    letterText->Host().SetActive(true);
}

void WordLetterTile::FadeIn(Ref<Object> target, float duration, float delay,
                            Callback<Ref<Object>> onFinished) {
    auto fade = UIAnimation::Alpha(target, 0, 1, duration);
    fade->startDelay = delay;
    fade->startOnFirstFrame = true;
    fade->OnAnimationFinished = std::move(onFinished);
    fade->Play();
}

Routine WordLetterTile::AnimateHint() {
    Ref<Object> text = &letterText->Host();
    float half = hintAnimDuration / 2;
    auto scaleTo = [&](float scale) {
        UIAnimation::ScaleX(text, scale, half)->Play();
        UIAnimation::ScaleY(text, scale, half)->Play();
    };
    UIAnimation::Alpha(text, 0, 1, half)->Play();
    scaleTo(hintPulseScale);
    // At 0.4 seconds in all, the letter fades in and scales for 0.2, then takes 0.2 to return to
    // 1.
    co_await Seconds(half);
    scaleTo(1);
}

} // namespace Quillmere
