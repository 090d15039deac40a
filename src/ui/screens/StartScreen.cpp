/*
 * Takes the player from the logo to the game scene. Enabling the screen starts Open, which waits
 * for the logo animation and then for consent before it shows the entry panel. Play runs
 * StartGame, which waits for the content manager, fetches a bundle if one is needed and then loads
 * the scene. UpdateInterface is the common way back to the entry panel, after a Facebook attempt
 * as well as after a bundle that did not arrive.
 */
#include "ui/screens/StartScreen.h"

#include "core/ZampUnifiedControl.h"
#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "core/sound/SoundManager.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "engine/platform/Device.h"
#include "services/ads/ZampAdsManager.h"
#include "services/analytics/AnalyticsService.h"
#include "services/cloud/FacebookManager.h"
#include "services/dlc/DLCManager.h"
#include "services/screens/FacebookConnectScreen.h"
#include "story/TaskController.h"
#include "ui/GUIController.h"

namespace Quillmere {

void StartScreen::Describe(TypeBuilder& type) {
    // PlaySounds is registered by name as well, so it can be called without a C++ caller.
    FIELDS(type.Base<GUIScreen>(), StartScreen, _entryPanel, _loadingContent, _playButton, _fbSaveButton,
           _gameLogo)
        .Method("PlaySounds", &StartScreen::PlaySounds);
}

void StartScreen::OnScreenCreated() {
    _playButton->clicked.Add(this, &StartScreen::OnPlayButtonClicked);
    if (_fbSaveButton) _fbSaveButton->clicked.Add(this, &StartScreen::OnFacebookButtonClicked);
    _loadingContent->Initialize(_analyticsService);
}

Task<> StartScreen::Open() {
    Log::Info("StartScreen Showed");
    Log::Info("Play logo animations");
    _isTapStart = false;
    // The flag is false at level 1 and true from level 2 on.
    co_await _gameLogo->StartAnimation(DataController::Instance()->GetGameData()->CurrentLevel > 1);
    auto control = ZampUnifiedControl::Instance();
    control->OnStartScreenShowed();
    InitializeScreen();
    // Awaited before UpdateInterface, which is what activates the entry panel with Play on it.
    if (control->IsNeedShowGdpr()) co_await control->ShowGdpr();
    UpdateInterface();
    co_await OnOpenedAsync(0.2f);
}

Task<> StartScreen::OnOpenedAsync(float awaitTime) {
    co_await GUIScreen::OnOpenedAsync(awaitTime);
    // Open calls this method last, so there the tracking request follows both the consent step and
    // the opening.
    ZampUnifiedControl::Instance()->RequestAppTrackingTransparency();
}

void StartScreen::UpdateInterface() {
    Log::Info("UpdateInterface");
    if (_fbSaveButton) {
        // Also puts back the label after the offline message of OnFacebookButtonClicked has
        // replaced it.
        _fbSaveButton->GetDown<LocalizedText>()->SetKey("start.load_save");
        _fbSaveButton->Host().SetActive(!FacebookManager::Instance()->IsFacebookConnected() &&
                                        ZampUnifiedControl::Instance()->UseFacebookConnect() &&
                                        DataController::Instance()->getUserData()->oldUser);
    }
    _entryPanel->SetActive(true);
    _loadingContent->Host().SetActive(false);
}

void StartScreen::OnPlayButtonClicked() {
    StartGame();
    SendButtonPressed("start_game");
}

void StartScreen::OnFacebookButtonClicked() {
    if (!Device::IsOnline()) return _fbSaveButton->GetDown<LocalizedText>()->SetKey("internet.connect");
    auto connect = GUIController::Instance()->FoundScreen<FacebookConnectScreen>();
    // Both results are ignored: either way the entry panel returns, and UpdateInterface hides the
    // button if the player is now connected.
    connect->Init({this, [this](bool, std::string) { UpdateInterface(); }});
    _entryPanel->SetActive(false);
    GUIController::Instance()->ShowScreen(connect, false, {}, false, false);
    SoundManager::PlayEffect(ClipType::Click);
    SendButtonPressed("facebook");
}

Task<> StartScreen::StartGame() {
    // exchange returns the old value, so the first tap gets false and goes on, while later taps
    // get true and stop here.
    if (std::exchange(_isTapStart, true)) co_return;
    SoundManager::PlayEffect(ClipType::Click);
    DataController::Instance()->LoadStoryDataAfterStartedApplication();
    _entryPanel->SetActive(false);
    // Which bundle is needed is asked only after the manager is ready. An empty name means nothing
    // has to be downloaded.
    co_await Until([] { return DLCManager::Instance()->IsInitialized(); });
    _bundle = DLCManager::Instance()->IsNeedDownloadContent();
    if (_bundle.empty())
        OnGameSceneLoaded();
    else
        _loadingContent->LoadDlc(_bundle, {this, [this] { OnGameSceneLoaded(); }},
                                 {this, &StartScreen::ComeBack});
}

void StartScreen::ComeBack() {
    // Without this the next press on Play would be dropped as a repeated tap.
    _isTapStart = false;
    UpdateInterface();
}

// Reached directly or after the download. The task controller is initialized before the scene is
// loaded.
Task<> StartScreen::OnGameSceneLoaded() {
    TaskController::Instance()->Initialization();
    ZampAdsManager::Instance()->InitializeAsync(0.1f);
    co_await _loadingContent->LoadScene();
}

void StartScreen::PlaySounds() { SoundManager::PlayEffect(ClipType::AppearanceSplash); }

} // namespace Quillmere
