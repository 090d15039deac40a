#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/CanvasGroup.h"
#include "services/ads/AdsEntryPointService.h"
#include "ui/WindowScreen.h"

namespace Quillmere {

// Base of what tells where a currency that is short comes from. It leads into a level, unless it was opened
// in one or at its end: there it only closes.
class CurrencyHintScreen : public WindowScreen {
public:
    static void Describe(TypeBuilder& type);
    void EndAnimateShow() override;

protected:
    void OnScreenCreated() override;
    void OnShow() override;
    void OnHide() override { SetCanUseButton(false); }

    virtual InterstitialEntryPoint PlayEntryPoint() const = 0;
    virtual std::initializer_list<std::string_view> InPlayScreens() const = 0; // over which it only closes
    bool IsOverLevel();
    void CloseHint();

    Ref<Animator> _animator;
    Ref<Button> _playButton, _closeButton;
    Ref<CanvasGroup> _canvasGroup; // takes touches once the screen has come

private:
    void Play();
    void PlayAfterHide();
    void TellPlay();
    void PlayInHub();
};

} // namespace Quillmere
