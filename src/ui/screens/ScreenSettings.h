#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "ui/WindowScreen.h"
#include "ui/screens/LanguageButton.h"

namespace Quillmere {

// Music, sound, vibration, language, and who the player is to support.
class ScreenSettings : public WindowScreen {
public:
    static void Describe(TypeBuilder& type);

protected:
    void OnScreenCreated() override;
    void OnShow() override;
    void AnimateHide() override;

private:
    void SwitchMusic();
    void SwitchSound();
    void SwitchVibration();
    void UpdateIcons();
    void UpdateUI();
    void OnFacebookButtonClicked();
    void ShowConnection();
    void OnFacebookConnected(bool connect, std::string bundle);
    void CopyIds();
    void RestorePurchases();
    void SetChoiceLanguage(bool isChoiceLanguage);
    void ChooseLanguage(LanguageTypeEnum language);
    void Close();

    Ref<Animator> _animator, _languageAnimator; // the window; the language chooser in it
    Ref<Button> closeButton, changeLanguageButton, musicButton, soundButton, vibrationButton,
        _customerIdButton;
    // Optional, with the pages that they open.
    Ref<Button> privacyButton, termsButton, rateUsButton, supportButton, facebookButton;
    Ref<Button> restoreButton; // for stores that ask for it; hidden
    Ref<Text> facebookText;
    std::string privacyUrl, termsUrl;
    std::vector<Ref<LanguageButton>> _languageButtons;
    Ref<Image> musicIcon, soundIcon, vibrationIcon;
    Shared<Sprite> musicOnSprite, musicOffSprite, soundOnSprite, soundOffSprite, vibrationOnSprite,
        vibrationOffSprite;
    Ref<Text> versionText, deviceIdText;
    bool isChangeLanguage = false;
};

} // namespace Quillmere
