/*
 * Shows a consent question and lets the caller wait for its end. Init keeps the callback and polls
 * the closed flag once a frame; Accept and Close both raise that flag, and the first of them gives
 * the answer. The link buttons open a page and leave the popup as it is.
 */
#include "ui/screens/GDPRPopup.h"

#include "core/services/GlobalServiceBase.h"
#include "engine/data/Fields.h"
#include "engine/platform/Device.h"
#include "services/analytics/AnalyticsService.h"
#include "ui/GUIController.h"

namespace Quillmere {

void GDPRPopup::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), GDPRPopup, buttonAgree, termsButton, privacyButton, termsUrl, privacyUrl);
}

void GDPRPopup::OnCreate() {
    buttonAgree->clicked.Add(this, &GDPRPopup::Accept);
    if (termsButton) termsButton->clicked.Add(this, [this] { OpenUrl(termsUrl, "terms_url"); });
    if (privacyButton) privacyButton->clicked.Add(this, [this] { OpenUrl(privacyUrl, "privacy_url"); });
}

Task<> GDPRPopup::Init(Callback<bool, bool> onAccept) {
    // The flag is still up from an earlier showing, and the loop below would end at once.
    _isClosed = false;
    _onAccept = std::move(onAccept);
    while (!_isClosed) co_await NextFrame();
}

void GDPRPopup::SendPressed(const std::string& buttonName) {
    Service<AnalyticsService>()
        ->CreateEvent(Events::ButtonPressed)
        .AddParameter(Parameters::ButtonName, buttonName)
        .SendEvent();
}

void GDPRPopup::Accept() {
    SendPressed("accept");
    _onAccept(true, true);
    // Raised before Close, which would otherwise report a refusal right after the consent.
    _isClosed = true;
    Close();
}

// Closed without an answer, the game goes on and asks again at its next start.
void GDPRPopup::Close() {
    // The old value tells whether an answer was given: only the first closing reports one, a later
    // call just leaves the screen.
    if (!std::exchange(_isClosed, true)) {
        SendPressed("close");
        _onAccept(false, false);
    }
    GUIController::Instance()->ExitToPreviousScreen(this); // leaves the history, too
}

void GDPRPopup::OpenUrl(const std::string& url, const std::string& buttonName) {
    Device::OpenAddress(url);
    Service<AnalyticsService>()
        ->CreateEvent(Events::ButtonPressed)
        .AddParameter(Parameters::ScreenName, "gdpr_popup")
        .AddParameter(Parameters::ButtonName, buttonName)
        .SendEvent();
}

} // namespace Quillmere
