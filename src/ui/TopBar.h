#pragma once

#include "core/data/RewardEnums.h"
#include "engine/animation/Animator.h"
#include "engine/base/Event.h"
#include "engine/ui/Button.h"

namespace Quillmere {

class EnergyPanel;
class GUIScreen;
class SettingsDropDown;

// The strip of currencies at the top of a screen, and the place where reward flights land. Its buttons lead
// to where a currency comes from; they obey the screen that the bar was given to last.
class TopBar : public Component {
public:
    struct Panels {
        bool diamond = false, energy = false, stars = false, tickets = false, money = false;
        bool settings = false, settingsDropDown = false;
    };
    Event<> ActivePanelClicked; // for what is open because a currency is short
    bool _interactable = true;

    static void Describe(TypeBuilder& type);

    void Init(Ref<GUIScreen> currentScreen, const Panels& panels);
    void ShowAnimation();
    void HideAnimation();
    Task<> ShowAsync();
    Task<> HideAsync();
    void FastShow();
    void FastHide();
    void PlayShowingMoney();
    void PlayShowingStars();
    void DisableStars();
    void ChangeActivityTicketPanel(bool isActive);
    void ChangeActivityMoneyPanel(bool isActive);
    void ChangeActivityDimondPanel(bool isActive);
    Ref<Object> GetCurrencyTransform(RewardTypeEnum type) const; // none for what has no panel
    Ref<Object> OpenPlaceFor(RewardTypeEnum type);               // the same; by then its panel shows
    bool IsCurrencyPanelEnable(RewardTypeEnum type) const;
    Ref<EnergyPanel> GetEnergyPanel() const { return _energyPanel; }
    Ref<Object> GetMoneyPanel() const { return _moneyPanel; }
    void SubscribeHideDropSetting(bool isSubscribe);

private:
    void Play(const char* state);
    Ref<Object> PanelOf(RewardTypeEnum type) const;

    void BindButtons();
    bool CanLeave() const; // the screen lets its buttons be used
    bool IsOverPopup() const;
    bool IsRoomTaught() const; // its currencies rest meanwhile
    void StopHints() const;
    void CloseTooltip() const;
    void OnSettings();
    void OnDiamonds();
    void OnMoney();
    void OnStars();
    void OnTickets();
    void OnEnergy() { ActivePanelClicked.Raise(); }

    Ref<Animator> _animator;
    Ref<Object> _diamondPanel, _starsPanel, _ticketsPanel, _moneyPanel;
    Ref<EnergyPanel> _energyPanel;
    Ref<Button> _diamondButton, _starsButton, _moneyButton, _settingButton, _ticketsButton;
    Ref<Object> _diamondIconTransform, _energyIconTransform, _starsIconTransform, _ticketIconTransform,
        _moneyIconTransform;
    Ref<SettingsDropDown> _settingsDropDown;
    Ref<GUIScreen> _currentScreen;
    float _showDuration = 0, _hideDuration = 0;
};

} // namespace Quillmere
