#include "services/screens/FacebookConnectScreen.h"

#include "core/SceneName.h"
#include "core/sound/SoundManager.h"
#include "engine/objects/World.h"
#include "services/cloud/FacebookManager.h"
#include "services/dlc/DLCManager.h"
#include "ui/GUIController.h"

namespace Quillmere {

static bool IsMainScene() { return World::SceneName() == NameOf(SceneName::MainGame); }

void FacebookConnectScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), FacebookConnectScreen, _progressConnect, _continueButton, _canvasGroup);
}

void FacebookConnectScreen::OnScreenCreated() {
    _continueButton->clicked.Add(this, &FacebookConnectScreen::Continue);
}

void FacebookConnectScreen::OnShow() {
    SetCanUseButton(true);
    _bundle.clear();
    ShowContent(false);
    SoundManager::PlayEffect(ClipType::Window);
    FacebookManager::Instance()->FacebookLogIn({this, &FacebookConnectScreen::OnConnected});
}

void FacebookConnectScreen::ShowContent(bool done) {
    _progressConnect->SetActive(!done);
    _canvasGroup->alpha = done ? 1 : 0;
    _canvasGroup->interactable = done;
}

void FacebookConnectScreen::OnConnected(bool connected, std::string facebookId, std::string firebaseId) {
    if (!connected) return Leave(false);
    auto listener = FacebookManager::Instance()->connectDataBaseListener;
    if (listener)
        listener->ConnectBaseData({this, [this](bool isAdopted) { OnDataLoaded(isAdopted); }},
                                  std::move(facebookId), std::move(firebaseId));
}

Task<> FacebookConnectScreen::OnDataLoaded(bool isAdopted) {
    if (isAdopted) _bundle = co_await DLCManager::Instance()->TryNeedDownloadBundles();
    if (!IsMainScene()) co_return Leave(true);
    co_await Seconds(0.5);
    ShowContent(true);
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
    _connectingAction(true, _bundle);
    ShowContent(false);
}

} // namespace Quillmere
