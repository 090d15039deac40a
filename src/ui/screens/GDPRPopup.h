#pragma once

#include "engine/ui/Button.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

// Asks for consent, once.
class GDPRPopup : public GUIScreen {
public:
    static void Describe(TypeBuilder& type);

    // Ends when it has closed; the callback tells whether the player clicked, and the answer.
    Task<> Init(Callback<bool, bool> onAccept);
    void Accept();
    void Close();

protected:
    void OnCreate() override;

private:
    void OpenUrl(const std::string& url, const std::string& buttonName);
    void SendPressed(const std::string& buttonName);

    Ref<Button> buttonAgree, termsButton, privacyButton;
    std::string termsUrl, privacyUrl;
    Callback<bool, bool> _onAccept;
    bool _isClosed = false;
};

} // namespace Quillmere
