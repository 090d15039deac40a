#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/LocalizedText.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

// Connects the player's account, and waits for his save in the cloud. Who waits long can go.
class FacebookConnectScreen : public GUIScreen {
public:
    Callback<bool, std::string> _connectingAction; // connected, and the bundle that the save needs

    static void Describe(TypeBuilder& type);
    void Init(Callback<bool, std::string> connectingAction) {
        _connectingAction = std::move(connectingAction);
    }

protected:
    void OnScreenCreated() override;
    void OnShow() override;

private:
    void OnConnected(bool connected, std::string facebookId, std::string firebaseId);
    Task<> OnDataLoaded(bool isAdopted);
    Routine OfferWayOut();
    void GiveUp();
    void Leave(bool connected);
    void Continue();
    void ShowContent(bool done);
    void Tell(const char* key);

    Ref<Object> _progressConnect;
    Ref<Button> _continueButton, closeButton;
    Ref<LocalizedText> _words;
    Ref<CanvasGroup> _canvasGroup;
    std::string _bundle;
    bool _isWaiting = false, _isConnected = false;
};

} // namespace Quillmere
