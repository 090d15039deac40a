/*
 * Brings up the cloud services and then fetches the remote configuration. Initialize creates the
 * handler and calls Start, which checks the dependencies, lets FacebookManager use the cloud and
 * launches FetchRemoteData on the side. The two flags advance separately: _initialized tells that
 * the services run, _remoteDataReady that the values were handled.
 */
#include "services/cloud/FirebaseService.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "engine/data/Log.h"
#include "level/screens/GameScreen.h"
#include "services/analytics/FirebaseAnalytics.h"
#include "services/cloud/FacebookManager.h"
#include "services/outside/CloudSuite.h"
#include "story/screens/ComicsScreen.h"
#include "story/screens/DialogScreen.h"
#include "ui/GUIController.h"
#include "ui/screens/MainScreen.h"

namespace Quillmere {

FirebaseService::FirebaseService() : _firebaseAnalytics(std::make_shared<FirebaseAnalytics>(this)) {}

void FirebaseService::Initialize() {
    // Has to exist before Start, since FetchRemoteData hands the fetched values to it.
    _remoteConfigSetupHandler = std::make_unique<RemoteConfigDataHandler>(Service<AnalyticsService>());
    Start();
}

Task<> FirebaseService::Start() {
    auto& suite = Part<CloudSuite>();
    if (!co_await suite.CheckDependencies()) co_return Log::Error("The cloud services are not available");
    suite.collectsAnalytics = true;
    FacebookManager::Instance()->FirebaseInit();
    suite.crashUserId = DataController::Instance()->getUserData()->userId;
    // Not awaited, so OnInitialized does not wait for the fetch, and its listeners cannot count on
    // remote values yet.
    FetchRemoteData();
    _initialized = true;
    OnInitialized.Raise();
    Log::Info("The cloud services are ready");
}

// Nothing changes any more once the player has reached what the values are about.
static bool IsPlaying() {
    auto screen = GUIController::Instance()->CurrentScreen();
    return screen.As<DialogScreen>() || screen.As<MainScreen>() || screen.As<ComicsScreen>() ||
           screen.As<GameScreen>();
}

Task<> FirebaseService::FetchRemoteData() {
    auto& suite = Part<CloudSuite>();
    try {
        if (!co_await suite.Fetch()) co_return Log::Error("The remote configuration was not fetched");
        // Checked after the fetch, during which the player may have got into the game. Values that
        // come too late are not activated here.
        if (IsPlaying()) co_return Log::Error("The main scene came before the remote configuration");
        _remoteConfigSetupHandler->Handle(co_await suite.Activate());
        _remoteDataReady = true;
        Log::Info("The remote configuration is set up");
    } catch (const std::exception& error) {
        Log::Error("The remote configuration cannot be used: {}", error.what());
    }
}

} // namespace Quillmere
