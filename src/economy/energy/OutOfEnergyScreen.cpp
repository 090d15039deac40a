/*
 * Runs the ways out of a dialog about short energy. OnShow looks up the screen it was opened from,
 * and the top bar shows if that is a ScreenLevelCompleted. The action button hides the dialog, and
 * Leave then hands over to the derived GoOn. The close button by default goes back to the previous
 * screen. Both check CanUseButton and switch it off, so one showing acts on one press.
 */
#include "economy/energy/OutOfEnergyScreen.h"

#include "core/sound/SoundManager.h"
#include "level/screens/ScreenLevelCompleted.h"
#include "ui/GUIController.h"
#include "ui/TopBar.h"

namespace Quillmere {

void OutOfEnergyScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<WindowScreen>(), OutOfEnergyScreen, _animator, _actionButton, _closeButton)
        .Awaits("Dialog_Showing", "EndAnimateShow");
}

void OutOfEnergyScreen::OnScreenCreated() {
    _actionButton->clicked.Add(this, &OutOfEnergyScreen::OnActionButtonClicked);
    _closeButton->clicked.Add(this, [this] { OnCloseButtonClicked(); });
    topBar->ActivePanelClicked.Add(this, &OutOfEnergyScreen::OnTopBarClicked);
}

void OutOfEnergyScreen::OnShow() {
    SetCanUseButton(true);
    // The screen can be shown again, so the latch set by a tap on the bar is opened each time.
    _tabButtonsClicked = false;
    _previousScreen = GUIController::Instance()->GetPreviousScreen(this);
    bool isLevelCompleted = _previousScreen.As<ScreenLevelCompleted>().Present();
    topBar->Host().SetActive(isLevelCompleted);
    if (isLevelCompleted) {
        InitTopBar();
        topBar->ShowAnimation();
    }
    _animator->Play("Dialog_Showing");
}

void OutOfEnergyScreen::AnimateHide() {
    WindowScreen::AnimateHide();
    // The bar was switched on only over a finished level; otherwise there is nothing to animate
    // away.
    if (topBar->Host().IsSwitchedOn()) topBar->HideAnimation();
}

void OutOfEnergyScreen::CloseSounding() {
    SetCanUseButton(false);
    SoundManager::PlayEffect(ClipType::CloseWindow);
}

void OutOfEnergyScreen::OnActionButtonClicked() {
    if (!CanUseButton()) return;
    CloseSounding();
    Hide({this, [this] { Leave(); }});
}

Task<> OutOfEnergyScreen::Leave() {
    // Whichever screen is current once the dialog has hidden must take no presses while the ad is
    // awaited.
    GUIController::Instance()->CurrentScreen()->SetCanUseButton(false);
    auto completed = _previousScreen.As<ScreenLevelCompleted>();
    if (completed) co_await completed->ShowInterstitialAsync(ScreenName, false);
    GoOn(completed.Present());
}

void OutOfEnergyScreen::OnCloseButtonClicked() {
    if (!CanUseButton()) return;
    CloseSounding();
    GUIController::Instance()->ExitToPreviousScreen(this);
}

void OutOfEnergyScreen::OnTopBarClicked() {
    if (_tabButtonsClicked || GUIController::Instance()->CurrentCoreScreen().As<ScreenLevelCompleted>())
        return;
    _tabButtonsClicked = true;
    GUIController::Instance()->ExitToPreviousScreen(this);
}

} // namespace Quillmere
