/*
 * Shows the swiped letters at full alpha and takes them away by a fade, with or without a shake
 * first. Initialize must come before ShakeAndFadeOut, which vibrates through the settings it
 * loads. New letters stop a running shake or fade, so they start opaque and in place.
 */
#include "daily/grid/SelectedWordHandler.h"

#include "core/save/DataController.h"
#include "engine/async/Scheduler.h"
#include "engine/platform/Device.h"
#include "ui/UIAnimation.h"

namespace Quillmere {

void SelectedWordHandler::Describe(TypeBuilder& type) {
    FIELDS(type.Base<UIMonoBehaviour>(), SelectedWordHandler, container, selectedLettersText, shakeForce,
           shakeAmount, shakeAnimDuration, fadeAnimDuration);
}

void SelectedWordHandler::Initialize() {
    _settingData = DataController::Instance()->GetSettingData();
    SetColorAlpha(0);
    Host().SetActive(true);
}

void SelectedWordHandler::SetSelectedLetters(const std::string& text) {
    StopAnimations();
    SetColorAlpha(1);
    selectedLettersText->text = text;
}

void SelectedWordHandler::StopAnimations() {
    // The routine stops before the animations, or it could go on to start another swing.
    _shaking.Stop();
    UIAnimation::DestroyAllAnimations(&container->Host());
    // A swing cut halfway would leave the strip off its place.
    container->Host().SetAnchoredPosition({});
}

void SelectedWordHandler::FadeOut() { UIAnimation::Alpha(&container->Host(), 0, fadeAnimDuration)->Play(); }

void SelectedWordHandler::ShakeAndFadeOut() {
    StopAnimations();
    _settingData->Vibrate(Haptic::Warning);
    _shaking = ShakeThenFade();
}

Routine SelectedWordHandler::ShakeThenFade() {
    auto swing = [this](float x) {
        UIAnimation::PositionX(&container->Host(), x, shakeAnimDuration)->Play();
        return Seconds(shakeAnimDuration);
    };
    // With a force of 10 and an amount of 3 it goes to -10, 10 and -10, then back to 0.
    for (int i = 0; static_cast<float>(i) < shakeAmount; ++i)
        co_await swing(i % 2 == 0 ? -shakeForce : shakeForce);
    co_await swing(0);
    FadeOut();
}

void SelectedWordHandler::SetColorAlpha(float value) {
    if (container) container->alpha = value;
}

} // namespace Quillmere
