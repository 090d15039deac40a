#pragma once

#include "core/data/TutorialData.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Slider.h"
#include "engine/ui/Text.h"
#include "ui/WindowScreen.h"

namespace Quillmere {

class GameTutorialStep;

// Shows how full the piggy bank is, and sells what is in it.
class BuyPiggyBankScreen : public WindowScreen {
public:
    static void Describe(TypeBuilder& type);
    int CurrentBalance() const;
    void ShowTutorial(TutorialType tutorialType, int stepIndex);

protected:
    void OnScreenCreated() override;
    void OnShow() override;
    void OnHide() override;

private:
    void UpdateUI();
    void UpdateAreas(bool isFull);
    void UpdateGems(int balance);
    void PlaceMinimum();
    void HideSteps();
    void OnClose();
    void OnInfo();
    void OnOk();
    void OnBuy();
    void OnBought();
    void Return();

    Ref<Animator> _anim;
    Ref<Button> closeButton, infoButton, okButton, buyButton;
    Ref<Text> currentCountText, maxCountText, costText, diamondText, diamondBonusText;
    Ref<Slider> _slider;
    Ref<Object> infoContainer, bonusContainer, infoFullContainer;
    Shared<Sprite> _gemsIcon, _coinsIcon;
    Ref<Image> _currencyImg;
    Ref<Text> _minGemsCountText, _maxGemsCountText;
    Ref<Object> _minGemsContainer, _leftDot, _rightDot, _minGemsCheckIcon, _maxGemsCheckIcon;
    Ref<GameTutorialStep> _infoStep, _closeStep;

    Ref<GUIScreen> _previousScreen;
    bool _givesFocusBack = true; // not when it makes way for the rules, or for what was bought
};

} // namespace Quillmere
