/*
 * Shows a hint and, unless it lies over a level screen, starts a level from it. Play hides the
 * screen first, and PlayAfterHide then picks a path: the energy hint if the level can't be paid,
 * the screen below if that one can play, or else the main screen, which starts the game once
 * shown. CanUseButton guards play and close alike, so the first press wins until the next OnShow.
 */
#include "economy/hints/CurrencyHintScreen.h"

#include "core/GameManager.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "economy/CurrencyService.h"
#include "economy/energy/EnergyHintService.h"
#include "level/GeneralCoreInfo.h"
#include "ui/GUIController.h"
#include "ui/ScreenInterfaces.h"
#include "ui/screens/MainScreen.h"

namespace Quillmere {

void CurrencyHintScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<WindowScreen>(), CurrencyHintScreen, _animator, _playButton, _closeButton, _canvasGroup)
        .Awaits("Dialog_Showing", "EndAnimateShow");
}

void CurrencyHintScreen::OnScreenCreated() {
    _canvasGroup->interactable = false;
    _playButton->clicked.Add(this, &CurrencyHintScreen::Play);
    _closeButton->clicked.Add(this, &CurrencyHintScreen::CloseHint);
}

void CurrencyHintScreen::OnShow() {
    // The last showing left this true, so it is closed again until EndAnimateShow.
    _canvasGroup->interactable = false;
    _playButton->Host().SetActive(!IsOverLevel());
    _playButton->interactable = !GameManager::Instance()->IsAllGameLevelsComplete();
    _closeButton->Host().SetActive(!IsOverLevel());
    _animator->Play("Dialog_Showing");
    SetCanUseButton(true);
}

void CurrencyHintScreen::EndAnimateShow() {
    _canvasGroup->interactable = true;
    GUIScreen::EndAnimateShow();
}

bool CurrencyHintScreen::IsOverLevel() {
    return GUIController::Instance()->GetPreviousScreen(this)->IsOneOf(InPlayScreens());
}

void CurrencyHintScreen::CloseHint() {
    if (!CanUseButton()) return;
    SetCanUseButton(false);
    SoundManager::PlayEffect(ClipType::CloseWindow);
    GUIController::Instance()->ExitToPreviousScreen(this);
}

void CurrencyHintScreen::Play() {
    if (GameManager::Instance()->IsAllGameLevelsComplete() || !CanUseButton()) return;
    SetCanUseButton(false);
    Hide({this, &CurrencyHintScreen::PlayAfterHide});
}

void CurrencyHintScreen::PlayAfterHide() {
    auto screens = GUIController::Instance();
    // A level that is already paid may start without energy; the hint comes only if both checks
    // fail.
    if (!Service<CurrencyService>()->CanPayLevel() &&
        !RepositoryBase::CoreRepository().GeneralCoreInfo->IsLevelPaid(GameTypeEnum::None))
        return Service<EnergyHintService>()->ShowEnergyHint(
            screens->CurrentScreen().As<MainScreen>().Present());
    auto below = screens->GetPreviousScreen(this);
    if (!below.As<IScreenWithPlayGame>()) {
        Service<CurrencyService>()->NotifyCachedChanges(); // a won level's rewards have no time to fly
        // Set before the main screen is asked for, so that it holds while that screen comes up.
        GameManager::Instance()->IsStartingGame = true;
        return screens->ShowScreen<MainScreen>(true, {this, &CurrencyHintScreen::PlayInHub});
    }
    TellPlay();
    screens->PlayOn(below);
}

void CurrencyHintScreen::TellPlay() {
    // A press that can't start a game counts neither as an ad entry point nor as a button event.
    if (!GUIController::Instance()->FoundScreen<MainScreen>()->CanStartGame()) return;
    Service<AdsEntryPointService>()->HandleInterstitialPoint(PlayEntryPoint());
    SendButtonPressed("play");
}

void CurrencyHintScreen::PlayInHub() {
    // Reported before the buttons are locked and the game starts, since TellPlay asks the main
    // screen whether it can start one.
    TellPlay();
    auto hub = GUIController::Instance()->FoundScreen<MainScreen>();
    hub->SetCanUseButton(false);
    hub->PlayGame();
}

} // namespace Quillmere
