/*
 * Declares the coin form of the hint: the screens it only closes over, the ad entry point of its
 * play button and the tweens of its buttons.
 */
#pragma once

#include "economy/hints/CurrencyHintScreen.h"
#include "engine/animation/Tween.h"

namespace Quillmere {

// Coins are short: levels bring some.
class CoinsHintScreen : public CurrencyHintScreen {
public:
    static void Describe(TypeBuilder& type);

protected:
    void OnShow() override;
    void OnHide() override;
    void OnFrame() override;
    void AnimateHide() override;
    InterstitialEntryPoint PlayEntryPoint() const override {
        return InterstitialEntryPoint::CoinsHintPlayButton;
    }
    std::initializer_list<std::string_view> InPlayScreens() const override;

private:
    void HideButtons();
    void GrowButtons();
    void SettlePlayButton();

    Ref<Object> _tapToContinueObject; // in place of the buttons
    float _showDuration = 0.35f;
    // Held as members so that AnimateHide can kill them; the second holds the swelling, then the
    // settling.
    Tween _closeButtonTween, _playButtonTween;
};

} // namespace Quillmere
