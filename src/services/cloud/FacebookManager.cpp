/*
 * Logs the player in to the social network, signs in to the cloud with the token from there, and
 * passes saves to and from the cloud store. Init sets the default callback and starts the network;
 * FirebaseInit opens the way for saves. A fresh login and a remembered one both end in
 * SignInToCloud, which reports through TellConnected. _signIn holds the step under way, so that a
 * newer attempt or a logout can stop it.
 */
#include "services/cloud/FacebookManager.h"

#include "core/SingletonBody.h"
#include "core/ZampUnifiedControl.h"
#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "engine/async/Clock.h"
#include "engine/data/JsonWriter.h"
#include "engine/data/Log.h"
#include "engine/platform/Preferences.h"
#include "services/analytics/AnalyticsService.h"
#include "services/cloud/CloudCopy.h"
#include "services/outside/CloudStore.h"
#include "services/outside/SocialNetwork.h"

namespace Quillmere {

template class Singleton<FacebookManager>;

// Of a login that is remembered from an earlier run, which nobody waits for.
static void ConnectKnownPlayer(bool connected, std::string facebookId, std::string firebaseId) {
    auto listener = FacebookManager::Instance()->connectDataBaseListener;
    if (connected && listener && !facebookId.empty() && !firebaseId.empty())
        listener->ConnectBaseData({}, std::move(facebookId), std::move(firebaseId));
}

void FacebookManager::Init() {
    Host().KeepOnSceneChange();
    _connectAction = ConnectAction::Free(ConnectKnownPlayer);
    auto& network = Part<SocialNetwork>();
    // A scale of 0 stops the game's clock while the game is hidden, and 1 lets it run again.
    network.GameShown.Add(this, [](bool shown) { Clock::SetScale(shown ? 1 : 0); });
    auto control = ZampUnifiedControl::Instance();
    if (control->IsTestConnectToFacebook()) {
        network.player = {"test", control->TestFacebookUserId()};
        Part<CloudStore>().accounts["test"] = control->TestFirebaseUid();
    }
    network.Initialize({this, &FacebookManager::OnNetworkReady});
}

void FacebookManager::OnNetworkReady() {
    auto& network = Part<SocialNetwork>();
    if (!network.isInitialized) return Log::Error("The social network cannot be reached");
    network.ActivateApp();
    // A remembered login skips LogIn, which otherwise sets this id, so it is taken from the token
    // here.
    if (network.token) _facebookUserId = network.token->userId;
}

void FacebookManager::FirebaseInit() {
    // CloudCopy takes an empty action for a cloud that is not ready, so setting it is what lets
    // comparisons through.
    saveDataToServerAction = {this, &FacebookManager::SaveDataToServer};
    Log::Info("The cloud save is ready");
    auto& network = Part<SocialNetwork>();
    // A remembered token signs in without asking the player. A sign-in still under way is left
    // alone, as its caller waits for the answer.
    if (network.isInitialized && network.token && _signIn.Finished())
        _signIn = SignInToCloud(network.token->text);
}

bool FacebookManager::IsFacebookConnected() const { return Preferences::Int(_FACEBOOK_CONNECTED) == 1; }

void FacebookManager::StoreConnected(bool connected) {
    Preferences::Set(_FACEBOOK_CONNECTED, connected);
    Preferences::Flush();
}

void FacebookManager::SendStatus(const std::string& state) {
    Service<AnalyticsService>()
        ->CreateEvent(Events::FacebookConnectionStatus)
        .AddParameter(Parameters::State, state)
        .SetGameProgress()
        .SendEvent();
}

// Whoever asked hears of it once.
void FacebookManager::TellConnected(bool connected, std::string facebookId, std::string firebaseId) {
    // The default goes back in before the call, so that a callback which starts another login
    // keeps the action it sets.
    auto tell = std::exchange(_connectAction, ConnectAction::Free(ConnectKnownPlayer));
    tell(connected, std::move(facebookId), std::move(firebaseId));
}

void FacebookManager::FacebookLogIn(ConnectAction connectAction) {
    _signIn.Stop(); // of an attempt that was given up, whose answer is not for this one
    _connectAction = std::move(connectAction);
    if (!Part<SocialNetwork>().isInitialized) return TellConnected(false, "", "");
    SendStatus("connected"); // the attempt
    _signIn = LogIn();
}

Routine FacebookManager::LogIn() {
    auto& network = Part<SocialNetwork>();
    bool loggedIn = co_await network.LogIn({"public_profile", "email"});
    Log::Info("Logged in to the social network: {}", loggedIn);
    if (!loggedIn) co_return TellConnected(false, "", "");
    _facebookUserId = network.token->userId;
    _signIn = SignInToCloud(network.token->text);
}

Routine FacebookManager::SignInToCloud(std::string token) {
    Log::Info("Signing in to the cloud");
    try {
        _firebaseUid = co_await Part<CloudStore>().SignIn(std::move(token));
    } catch (const DataError& error) {
        Log::Error("The cloud sign-in failed: {}", error.what());
        co_return TellConnected(false, _facebookUserId, "");
    }
    Log::Info("User signed in successfully: {}", _firebaseUid);
    // Stored only after the cloud has accepted the token, so a sign-in that fails leaves the flag
    // as it was.
    StoreConnected(true);
    TellConnected(true, _facebookUserId, _firebaseUid);
}

void FacebookManager::FacebookLogOut() {
    auto& network = Part<SocialNetwork>();
    if (!network.isInitialized) return;
    SendStatus("disconnected");
    _signIn.Stop();
    // Sign-in and comparison are stopped before the accounts are left, so that neither goes on
    // with an account that is signed out. Cancel also blocks uploads until the next comparison.
    Part<CloudCopy>().Cancel();
    Part<CloudStore>().SignOut();
    network.LogOut();
    StoreConnected(false);
}

void FacebookManager::FaceConnectToFacebook() {
    auto control = ZampUnifiedControl::Instance();
    StoreConnected(true);
    TellConnected(true, control->TestFacebookUserId(), control->TestFirebaseUid());
}

// An empty id or a cloud that is not ready gives false, the same answer as a missing save.
// CloudCopy therefore checks for readiness itself before it asks.
Task<bool> FacebookManager::SaveExists(std::string firebaseUid) {
    if (saveDataToServerAction && !firebaseUid.empty())
        co_return co_await Part<CloudStore>().Exists(firebaseUid);
    Log::Error("user {} not found", firebaseUid);
    co_return false;
}

Task<std::string> FacebookManager::LoadDataFromServer(std::string firebaseUid) {
    co_return co_await Part<CloudStore>().Load(firebaseUid);
}

// Without a network login or a cloud id the save is dropped with a log line; the caller gets no
// answer, and nothing is retried here.
void FacebookManager::SaveDataToServer(const Data& data) {
    Log::Info("Start Save Data To Server");
    auto& network = Part<SocialNetwork>();
    if (!network.isInitialized || !network.IsLoggedIn())
        return Log::Info("Facebook error: initialized - {}. FBIsLoggedIn - {}", network.isInitialized,
                         network.IsLoggedIn());
    const std::string& id = data.userData->firebaseId;
    if (id.empty())
        return Log::Error("Error: don't save data to server. User ID empty. Need authorization in profile.");
    Log::Info("Save data to server. FirebaseID: {}", id);
    Part<CloudStore>().Save(id, WriteJson(data));
}

} // namespace Quillmere
