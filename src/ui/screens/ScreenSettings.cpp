/*
 * Runs the settings window: it wires the buttons once, then refreshes icons and texts from the
 * sound manager and the saved data each time it is shown. The toggles change the shared state
 * first and then redraw from it, so the window keeps no copy that could drift. CanUseButton guards
 * the actions that leave the window, and OnShow opens that lock again. The Facebook path leaves
 * through another screen and comes back in OnFacebookConnected, while a language choice is applied
 * at once and the window stays open.
 */
#include "ui/screens/ScreenSettings.h"

#include "core/GameManager.h"
#include "core/ZampUnifiedControl.h"
#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "engine/data/Log.h"
#include "engine/platform/Device.h"
#include "engine/platform/Localization.h"
#include "services/cloud/FacebookManager.h"
#include "services/publisher/RateUsService.h"
#include "services/restore/RestoreService.h"
#include "services/screens/FacebookConnectScreen.h"
#include "services/screens/ScreenFacebookConfirmation.h"
#include "shop/PurchaseInfo.h"
#include "shop/ShopManager.h"
#include "shop/screens/ScreenPurchaseResult.h"
#include "story/TaskController.h"
#include "ui/GUIController.h"
#include "ui/ScreenInterfaces.h"
#include "ui/screens/LoadingScreen.h"
#include "ui/screens/MainScreen.h"

#include <fmt/format.h>

namespace Quillmere {

// isChangeLanguage is left out because it is run-time state, which OnShow resets.
void ScreenSettings::Describe(TypeBuilder& type) {
    FIELDS(type.Base<WindowScreen>(), ScreenSettings, _animator, _languageAnimator, closeButton,
           changeLanguageButton, musicButton, soundButton, vibrationButton, _customerIdButton, privacyButton,
           termsButton, rateUsButton, supportButton, facebookButton, restoreButton, facebookText, privacyUrl,
           termsUrl, _languageButtons, musicIcon, soundIcon, vibrationIcon, musicOnSprite, musicOffSprite,
           soundOnSprite, soundOffSprite, vibrationOnSprite, vibrationOffSprite, versionText, deviceIdText);
}

void ScreenSettings::OnScreenCreated() {
    // The language buttons report to one handler, which receives the language, so a new button
    // needs an entry in the list and no code here.
    for (const auto& language : _languageButtons) language->Init({this, &ScreenSettings::ChooseLanguage});
    closeButton->clicked.Add(this, &ScreenSettings::Close);
    musicButton->clicked.Add(this, &ScreenSettings::SwitchMusic);
    soundButton->clicked.Add(this, &ScreenSettings::SwitchSound);
    vibrationButton->clicked.Add(this, &ScreenSettings::SwitchVibration);
    changeLanguageButton->clicked.Add(this, [this] {
        if (CanUseButton()) SetChoiceLanguage(true);
    });
    _customerIdButton->clicked.Add(this, [this] {
        if (CanUseButton()) CopyIds();
    });
    // The optional buttons are tested before they are wired, as a layout may lack them. The
    // address is read from the field at the press, not copied here.
    if (privacyButton) privacyButton->clicked.Add(this, [this] { Device::OpenAddress(privacyUrl); });
    if (termsButton) termsButton->clicked.Add(this, [this] { Device::OpenAddress(termsUrl); });
    if (supportButton)
        supportButton->clicked.Add(this, [this] {
            if (CanUseButton()) Service<RateUsService>()->SendFeedback();
        });
    if (facebookButton) {
        // Decided when the screen is created, and UpdateUI does not repeat it. Both conditions
        // must hold, so a player without the oldUser mark does not see the button.
        facebookButton->Host().SetActive(ZampUnifiedControl::Instance()->UseFacebookConnect() &&
                                         DataController::Instance()->getUserData()->oldUser);
        facebookButton->clicked.Add(this, &ScreenSettings::OnFacebookButtonClicked);
    }
    if (restoreButton) {
        restoreButton->Host().SetActive(false);
        restoreButton->clicked.Add(this, &ScreenSettings::RestorePurchases);
    }
    if (rateUsButton)
        rateUsButton->clicked.Add(this, [this] {
            if (CanUseButton()) Device::OpenAddress(Service<RateUsService>()->StoreUrl());
        });
}

void ScreenSettings::OnShow() {
    // The window opens with the chooser counted as closed; otherwise the first press on Close
    // would only play the chooser's hiding animation.
    isChangeLanguage = false;
    _animator->Play("Dialog_Showing");
    SoundManager::PlayEffect(ClipType::Window);
    UpdateIcons();
    UpdateUI();
    auto below = GUIController::Instance()->GetPreviousScreen(this);
    // The screen below may implement either interface, both or neither, so each is asked for on
    // its own.
    if (auto focus = below.As<IGUIScreenFocus>()) focus->OnLostFocus();
    if (auto hidden = below.As<IScreenWithHiddenUI>()) hidden->HideUI(true);
    // Close and the Facebook button shut this lock as they leave, so a window shown again would
    // not react without this line.
    SetCanUseButton(true);
}

void ScreenSettings::SwitchMusic() {
    auto sounds = SoundManager::Instance();
    // Passes the opposite of the present state: music that is on gets false, which counts as zero
    // volume. SwitchSound works the same way.
    sounds->SetGlobalMusicVolume(!sounds->IsMusicOn());
    UpdateIcons();
}

void ScreenSettings::SwitchSound() {
    auto sounds = SoundManager::Instance();
    sounds->SetGlobalSoundVolume(!sounds->IsSoundEffectsOn());
    UpdateIcons();
}

void ScreenSettings::SwitchVibration() {
    auto settings = DataController::Instance()->GetSettingData();
    // Changes the setting in memory only; the save comes in Close.
    settings->useVibrations = !settings->useVibrations;
    UpdateIcons();
}

void ScreenSettings::UpdateIcons() {
    auto sounds = SoundManager::Instance();
    musicIcon->sprite = sounds->IsMusicOn() ? musicOnSprite : musicOffSprite;
    soundIcon->sprite = sounds->IsSoundEffectsOn() ? soundOnSprite : soundOffSprite;
    vibrationIcon->sprite =
        DataController::Instance()->GetSettingData()->useVibrations ? vibrationOnSprite : vibrationOffSprite;
}

void ScreenSettings::UpdateUI() {
    if (facebookText)
        facebookText->text = Localization::Translate(
            FacebookManager::Instance()->IsFacebookConnected() ? "facebook_disconnect" : "facebook_connect");
    const std::string& id = DataController::Instance()->getUserData()->userId;
    // The reference is used only within this call. An empty id hides the copy button, and
    // substr(0, 10) is still valid on it and gives an empty text. An id of 24 characters shows its
    // first ten, while CopyIds copies all of it.
    _customerIdButton->Host().SetActive(!id.empty()); // an early save may have none
    deviceIdText->text = Localization::Format("settings.user_id", id.substr(0, 10));
    versionText->text = Localization::Format("settings.version", Device::Version());
}

// Without a network the window stays and says so.
void ScreenSettings::OnFacebookButtonClicked() {
    if (!CanUseButton()) return;
    if (!Device::IsOnline()) {
        if (facebookText) facebookText->text = Localization::Translate("energy.dialog.no_internet");
        return;
    }
    // Locked only once the device is known to be online, so after the offline message the button
    // can be pressed again.
    SetCanUseButton(false);
    ShowConnection();
}

// A connected player is asked to confirm, and any other gets the connect screen. Its callback is
// set before it is shown, so that a result has somewhere to go.
void ScreenSettings::ShowConnection() {
    auto screens = GUIController::Instance();
    if (FacebookManager::Instance()->IsFacebookConnected())
        return screens->ShowScreen<ScreenFacebookConfirmation>(false);
    auto connect = screens->FoundScreen<FacebookConnectScreen>();
    connect->Init({this, &ScreenSettings::OnFacebookConnected});
    screens->ShowScreen(connect, false);
}

// Three ways on: without a connection the settings return, with a connection and no bundle the hub
// opens, and with a bundle the loading screen comes first and opens the hub when it is done.
void ScreenSettings::OnFacebookConnected(bool connect, std::string bundle) {
    auto screens = GUIController::Instance();
    if (!connect) {
        Log::Info("Connect facebook status: connect - {}; bundle - {}", connect, bundle);
        return screens->ShowScreen<ScreenSettings>(false);
    }
    if (bundle.empty()) return screens->ShowScreen<MainScreen>(true);
    auto loading = screens->FoundScreen<LoadingScreen>();
    loading->Init(bundle, [] { GUIController::Instance()->ShowScreen<MainScreen>(true); });
    screens->ShowScreen(loading, true);
    TaskController::Instance()->TaskState = TaskState::Load;
    UpdateUI();
}

void ScreenSettings::CopyIds() {
    auto user = DataController::Instance()->getUserData();
    Device::SetClipboard(fmt::format("userID - {}; facebookId - {}; firebaseId - {}", user->userId,
                                     user->facebookId, user->firebaseId));
}

void ScreenSettings::RestorePurchases() {
    ShopManager::Instance()->RestorePurchase(
        {this, [](bool isCompleted, bool, const Shared<PurchaseInfo>& product) {
             if (!isCompleted) return;
             // Set and saved before the result window opens, so the purchase is kept even if the
             // game is closed on that window. The product is dereferenced, so a completed restore
             // must supply one.
             DataController::Instance()->GetAdsData()->NoAdsBuyed = true;
             DataController::Instance()->Save();
             ScreenPurchaseResult::ShowFor(*product, {}, false);
         }});
}

void ScreenSettings::SetChoiceLanguage(bool isChoiceLanguage) {
    isChangeLanguage = isChoiceLanguage;
    _languageAnimator->Play(isChoiceLanguage ? "ChoiceLanguage_Showing" : "ChoiceLanguage_Hiding");
}

// Each language has its own level in progress.
void ScreenSettings::ChooseLanguage(LanguageTypeEnum language) {
    // The language is switched before UpdateUI, so the texts set there are already translated into
    // the new one. The chooser is not closed here: isChangeLanguage stays as it was until Close is
    // pressed.
    Localization::SetLanguage(NameOf(language));
    auto manager = GameManager::Instance();
    manager->CurrentLanguageType = language;
    UpdateUI();
    manager->LoadExtraWords(language);
    DataController::Instance()->ModifierData()->butterflyData->ClearAll(false);
    auto restore = Service<RestoreService>();
    restore->ResetLanguageRecords(); // there may be none to restore yet
    restore->Restore();
}

void ScreenSettings::Close() {
    if (!CanUseButton()) return;
    // With the chooser open, the first press closes only the chooser and leaves the lock open, so
    // a second press can close the window.
    if (isChangeLanguage) return SetChoiceLanguage(false);
    // Shut before saving and leaving, so a quick second press cannot exit twice.
    SetCanUseButton(false);
    SoundManager::PlayEffect(ClipType::Click);
    DataController::Instance()->Save(true);
    GUIController::Instance()->ExitToPreviousScreen(this);
}

void ScreenSettings::AnimateHide() {
    SoundManager::PlayEffect(ClipType::CloseWindow);
    WindowScreen::AnimateHide();
}

} // namespace Quillmere
