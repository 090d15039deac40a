/*
 * Leads the player through the account login and the wait for his cloud save. OnShow starts the
 * login; its answer goes through OnConnected to the database listener and on to OnDataLoaded,
 * which either leaves at once or shows a text with a continue button. _isWaiting ties the steps
 * together: it is true while an answer is awaited, and whoever clears it first, the player or the
 * answer, decides how the screen ends.
 */
#include "services/screens/FacebookConnectScreen.h"

#include "core/SceneName.h"
#include "core/data/Data.h"
#include "core/data/UserData.h"
#include "core/save/DataController.h"
#include "core/sound/SoundManager.h"
#include "engine/objects/World.h"
#include "services/cloud/CloudCopy.h"
#include "services/cloud/FacebookManager.h"
#include "services/dlc/DLCManager.h"
#include "ui/GUIController.h"

namespace Quillmere {

static bool IsMainScene() { return World::SceneName() == NameOf(SceneName::MainGame); }

void FacebookConnectScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), FacebookConnectScreen, _progressConnect, _continueButton, closeButton,
           _words, _canvasGroup);
}

void FacebookConnectScreen::OnScreenCreated() {
    _continueButton->clicked.Add(this, &FacebookConnectScreen::Continue);
    closeButton->clicked.Add(this, &FacebookConnectScreen::GiveUp);
}

void FacebookConnectScreen::OnShow() {
    SetCanUseButton(true);
    _bundle.clear();
    _isWaiting = true;
    ShowContent(false);
    OfferWayOut();
    SoundManager::PlayEffect(ClipType::Window);
    FacebookManager::Instance()->FacebookLogIn({this, &FacebookConnectScreen::OnConnected});
}

Routine FacebookConnectScreen::OfferWayOut() {
    closeButton->Host().SetActive(false);
    co_await RealSeconds(6);
    // An answer after 4 seconds has already cleared _isWaiting, so the button stays hidden; after
    // 9 seconds the button is visible and Tell hides it again.
    closeButton->Host().SetActive(_isWaiting);
}

// An answer that comes later counts from the next start on.
void FacebookConnectScreen::GiveUp() {
    // The exchange lets one press through; a second one, or one after the answer, finds false and
    // does nothing.
    if (!std::exchange(_isWaiting, false)) return;
    Part<CloudCopy>().Cancel();
    Leave(false);
}

void FacebookConnectScreen::ShowContent(bool done) {
    _progressConnect->SetActive(!done);
    _canvasGroup->alpha = done ? 1 : 0;
    _canvasGroup->interactable = done;
}

void FacebookConnectScreen::Tell(const char* key) {
    _isWaiting = false;
    closeButton->Host().SetActive(false);
    _words->SetKey(key);
    ShowContent(true);
}

void FacebookConnectScreen::OnConnected(bool connected, std::string facebookId, std::string firebaseId) {
    if (!_isWaiting) return;
    _isConnected = connected;
    if (!connected) return Tell("account.connect.failed");
    auto listener = FacebookManager::Instance()->connectDataBaseListener;
    if (listener)
        listener->ConnectBaseData({this, [this](bool isAdopted) { OnDataLoaded(isAdopted); }},
                                  std::move(facebookId), std::move(firebaseId));
}

Task<> FacebookConnectScreen::OnDataLoaded(bool isAdopted) {
    _isWaiting = false; // an adopted game must be led on to
    if (isAdopted) _bundle = co_await DLCManager::Instance()->TryNeedDownloadBundles();
    // Taken after the wait for the bundles, so the reference is not held across that pause and
    // shows the user data as it is afterwards.
    const std::string& account = DataController::Instance()->getUserData()->firebaseId;
    bool isRead = Part<CloudCopy>().IsKnown(account);
    // Outside the main scene a save that was read needs no message. In the main scene, or with an
    // unread save, the text is shown and Continue leaves later.
    if (isRead && !IsMainScene()) co_return Leave(true);
    co_await Seconds(0.5);
    Tell(isRead ? "account.connect.done" : "account.connect.unread");
}

// In the main scene the one who asked leads on.
void FacebookConnectScreen::Leave(bool connected) {
    _connectingAction(connected, _bundle);
    if (!IsMainScene()) GUIController::Instance()->ExitToPreviousScreen(this);
}

void FacebookConnectScreen::Continue() {
    if (!CanUseButton()) return;
    SetCanUseButton(false);
    SoundManager::PlayEffect(ClipType::Click);
    // An unread save still reports true here, since _isConnected holds the result of the login
    // alone.
    Leave(_isConnected);
    ShowContent(false);
}

} // namespace Quillmere
