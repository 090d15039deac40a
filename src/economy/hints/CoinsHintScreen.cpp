/*
 * Gives the currency hint two forms. Over one of the level screens a touch closes it; elsewhere
 * the play and close buttons grow from nothing. Each showing starts with both at zero scale, and
 * OnFrame looks for the touch.
 */
#include "economy/hints/CoinsHintScreen.h"

#include "engine/ui/Pointer.h"

namespace Quillmere {

void CoinsHintScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<CurrencyHintScreen>(), CoinsHintScreen, _tapToContinueObject, _showDuration);
}

std::initializer_list<std::string_view> CoinsHintScreen::InPlayScreens() const {
    static constexpr std::initializer_list<std::string_view> names = {
        "GameScreen",      "ScreenLevelCompleted", "ScoreScreen",
        "DailyGameScreen", "CalendarScreen",       "ScreenDailyLevelComplete"};
    return names;
}

void CoinsHintScreen::OnShow() {
    HideButtons();
    CurrencyHintScreen::OnShow();
    _tapToContinueObject->SetActive(IsOverLevel());
    if (!IsOverLevel()) GrowButtons();
}

void CoinsHintScreen::HideButtons() {
    for (const auto& button : {_playButton, _closeButton}) button->Host().SetScale({0, 0});
}

void CoinsHintScreen::GrowButtons() {
    _closeButtonTween = Tween::Scale(&_closeButton->Host(), {1, 1}, _showDuration);
    // With a duration of 0.35 s the button swells to 1.1 in 0.28 s and settles to 1 in 0.07 s, so
    // it ends level with the close button.
    _playButtonTween = Tween::Scale(&_playButton->Host(), {1.1f, 1.1f}, 0.8f * _showDuration)
                           .OnEnd({this, &CoinsHintScreen::SettlePlayButton});
}

void CoinsHintScreen::SettlePlayButton() {
    _playButtonTween = Tween::Scale(&_playButton->Host(), {1, 1}, 0.2f * _showDuration);
}

void CoinsHintScreen::OnFrame() {
    // Touches count only after EndAnimateShow. A finger held over several frames does no harm, as
    // CloseHint acts once.
    if (_tapToContinueObject->IsSwitchedOn() && _canvasGroup->interactable && !Pointer::Touches().empty())
        CloseHint();
}

void CoinsHintScreen::AnimateHide() {
    // A tween still running would go on scaling the buttons after OnHide has set them to zero.
    _closeButtonTween.Kill();
    _playButtonTween.Kill();
    CurrencyHintScreen::AnimateHide();
}

void CoinsHintScreen::OnHide() {
    CurrencyHintScreen::OnHide();
    HideButtons();
}

} // namespace Quillmere
