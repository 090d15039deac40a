/*
 * Carries the start of the game from the first scene's settings to a shown main scene. Init stores
 * the settings and runs OnStartup, which reads the consent, prepares save data, repositories and
 * services, and then opens a scene. SetUpMainScene is the second half: a coroutine that prepares
 * shop and offers, lets an interrupted story finish and picks the first screen. The consent lives
 * in _userAcceptGDPR, which is read from the preferences before the save data needs it and written
 * back when the popup closes.
 */
#include "core/ZampUnifiedControl.h"

#include "cheats/CheatTool.h"
#include "core/GameManager.h"
#include "core/SingletonBody.h"
#include "core/data/Data.h"
#include "core/repositories/RepositoryBase.h"
#include "core/repositories/UserRepository.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "engine/async/Guard.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Fields.h"
#include "engine/data/Log.h"
#include "engine/platform/Preferences.h"
#include "renovation/Renovation.h"
#include "services/ads/ZampAdsManager.h"
#include "services/analytics/AnalyticsService.h"
#include "services/analytics/DevToDevAnalytics.h"
#include "services/cloud/FacebookManager.h"
#include "services/cloud/FirebaseService.h"
#include "services/dlc/DLCManager.h"
#include "services/publisher/ANRSupervisor.h"
#include "services/publisher/PluginInitializer.h"
#include "shop/OfferController.h"
#include "shop/ShopManager.h"
#include "story/MainStory.h"
#include "story/TaskController.h"
#include "story/locations/LocationSpawner.h"
#include "story/screens/DialogScreen.h"
#include "story/screens/ScreenNewLocation.h"
#include "ui/GUIController.h"
#include "ui/screens/GDPRPopup.h"
#include "ui/screens/MainScreen.h"

namespace Quillmere {

// Emits the singleton's code for this class in this unit, where the bodies are included.
template class Singleton<ZampUnifiedControl>;

void StartSettings::Describe(TypeBuilder& type) {
    FIELDS(type, StartSettings, _isClearData, _isLockSaves, disableRemoteConfigs, _disableAutoTutorial,
           _loadSceneName, useDebugAds, requestGDPR, useFacebookConnect, _testConnectToFacebook,
           _testFirebaseUid, _testFacebookId, cheatTool);
}

void ZampUnifiedControl::Init(StartSettings settings) {
    // The argument is moved from here, so the lines below read _settings instead.
    _settings = std::move(settings);
    useDebugAds = _settings.useDebugAds;
    // Has to be set before OnStartup, because LoadConsent can only clear it: a stored answer of 0
    // or 1 makes the popup unnecessary.
    _needShowGdpr = _settings.requestGDPR;
    useCheatTool = _settings.cheatTool.Present();
    // The setting holds a template, so it is a copy that gets switched on.
    if (useCheatTool) Object::Copy(_settings.cheatTool, &Host())->SetActive(true);
    OnStartup();
}

// The order is binding: configurations need to know the save, default data needs the configurations, runtime
// objects need both, and services need all of them.
void ZampUnifiedControl::OnStartup() {
    AppSetup(-1);
    // Must come before data->Init, which is given _userAcceptGDPR and would otherwise get the
    // initial -1.
    LoadConsent();
    GlobalServiceBase::Create();
    auto data = DataController::Instance();
    // Asked before Init and held until the repositories are initialized, when ContinueSetupData
    // takes it.
    bool isLoadDefaultData = data->IsLoadDefaultData(_settings._isClearData);
    data->Init(_settings._isClearData, _settings._isLockSaves, _userAcceptGDPR);
    RepositoryBase::Initialize();
    data->ContinueSetupData(isLoadDefaultData);
    RepositoryBase::OnDataInitialized();
    GlobalServiceBase::Instance().Initialize();
    FacebookManager::Instance()->Init();
    Renovation::Instance()->Initialize();
    // The target was -1 during the loading above; from here on it is 60.
    AppSetup(60);
    StartScene();
}

void ZampUnifiedControl::StartScene() {
    // For the start scene the GUI controller takes over and the steps below are skipped. With
    // another scene they run here, before that scene is loaded.
    if (_settings._loadSceneName == SceneName::StartScene) return GUIController::Instance()->Initialize();
    OnStartScreenShowed();
    TaskController::Instance()->Initialization();
    ZampAdsManager::Instance()->InitializeAsync(1);
    World::LoadScene(NameOf(_settings._loadSceneName));
}

void ZampUnifiedControl::OnStartScreenShowed() {
    DLCManager::Instance()->Init();
    Renovation::Instance()->OnDataInitialized();
    MainStory::Instance()->Initialize();
    PluginInitializer::Instance().Initialize();
}

// A missing entry reads as -1. Any value but 0 and 1 leaves _needShowGdpr as the settings had it,
// while a stored 0 clears it just as 1 does: a refusal is an answer too.
void ZampUnifiedControl::LoadConsent() {
    _userAcceptGDPR = Preferences::Int(GDPR_PLAYER_PREFS_KEY, -1);
    if (_userAcceptGDPR != 0 && _userAcceptGDPR != 1) return;
    _needShowGdpr = false;
    Log::Info("{}", _userAcceptGDPR ? "GDPR accepted" : "GDPR not accepted");
}

void ZampUnifiedControl::CustomLog(const std::string& methodName, bool isStart) {
    Log::Info("{}{}", isStart ? "Start load " : "End load ", methodName);
}

void ZampUnifiedControl::SetupRemoteConfigDataOnFirstLaunch() {
    // Until the remote data is ready, the default balance and boosters stay as they are.
    if (!Service<FirebaseService>()->RemoteDataReady()) return;
    DataController::Instance()->SetupDefaultBalanceData();
    DataController::Instance()->SetupDefaultBoostersData();
}

// Reads the preferences anew on each call, so an answer that OnClosedGdpr has stored since the
// start is taken into account.
bool ZampUnifiedControl::IsNeedShowGdpr() {
    LoadConsent();
    return _needShowGdpr;
}

Task<> ZampUnifiedControl::ShowGdpr() {
    Log::Info("Start showing GDPR");
    auto popup = GUIController::Instance()->FoundScreen<GDPRPopup>();
    if (!popup) {
        Log::Error("Not found GDPR Popup");
        co_return;
    }
    GUIController::Instance()->ShowScreen(popup, false, {}, false, false);
    // Sent before Init receives the callback, so this event goes out ahead of the one for closing.
    Service<AnalyticsService>()
        ->CreateEvent(Events::ScreenShowed)
        .AddParameter(Parameters::Name, "gdpr_popup")
        .SendEvent();
    co_await popup->Init(Callback<bool, bool>(this, &ZampUnifiedControl::OnClosedGdpr));
}

void ZampUnifiedControl::OnClosedGdpr(bool userClick, bool clickResult) {
    // Closing without a click is stored as -1, the value for not asked, so the popup stays due. A
    // click stores 1 or 0 and is flushed at once.
    _userAcceptGDPR = userClick ? clickResult : -1;
    Preferences::Set(GDPR_PLAYER_PREFS_KEY, _userAcceptGDPR);
    if (userClick) Preferences::Flush();
    Service<AnalyticsService>()
        ->CreateEvent(Events::ScreenClosed)
        .AddParameter(Parameters::Name, "gdpr_popup")
        .SendEvent();
}

// Looks once a frame whether the shop is done and gives up when the real-time clock has advanced
// by 2. It returns the same way in both cases, so a caller can't take a complete catalogue for
// granted.
Task<> ZampUnifiedControl::WaitForCatalogue() {
    double end = Clock::RealTime() + 2;
    while (!ShopManager::Instance()->IsInitializeCompleted && Clock::RealTime() < end) co_await NextFrame();
}

// A talk between two tasks that was broken off is heard before anything else shows.
Task<> ZampUnifiedControl::ShowInterruptedStory() {
    auto data = DataController::Instance();
    // All three must hold: a story exception, an unlocked chapter and an old user. Otherwise the
    // task ends at once and shows nothing.
    if (!MainStory::Instance()->CheckStoryException() ||
        !data->GetStoryData()->StoryCompletedData->IsUnlockChapter || !data->getUserData()->oldUser)
        co_return;
    LocationSpawner::Instance()->LocationSpawn();
    co_await Seconds(0.15);
    auto dialog = GUIController::Instance()->FoundScreen<DialogScreen>();
    GUIController::Instance()->ShowScreen(dialog, false);
    // Waits until the dialog is hidden, which keeps SetUpMainScene from choosing a screen while
    // the talk is still running.
    co_await dialog->OnHiddenAsync();
}

Task<> ZampUnifiedControl::SetUpMainScene() {
    GameManager::Instance()->Initialize();
    ShopManager::Instance()->Init();
    // Offers are initialized only after this wait, to give the shop's catalogue time to arrive.
    co_await WaitForCatalogue();
    OfferController::Instance()->Initialize();
    // The plugin may be absent; then the property is left out and the setup goes on.
    if (auto* analytics = Service<AnalyticsService>()->GetAnalyticsPlugin<DevToDevAnalytics>())
        analytics->SetUserCardParameter("days_in_game",
                                        RepositoryBase::UserRepository().GeneralInfo->DaysInGame());
    Guarded("watchdog", [] {
        ANRSupervisor::Update();
        ANRSupervisor::OnStartup();
    });
    co_await ShowInterruptedStory();
    auto screens = GUIController::Instance();
    // A player on level 1 goes straight into play and doesn't see the main screen first.
    if (DataController::Instance()->GetGameData()->CurrentLevel == 1)
        GameManager::Instance()->FastPlayLevel(false);
    else if (!screens->CurrentScreen().As<ScreenNewLocation>()) // to which that talk has led
        screens->ShowScreen<MainScreen>(false);
    if (auto cheats = CheatTool::Instance()) cheats->Initialize();
    DataController::Instance()->Save();
}

} // namespace Quillmere
