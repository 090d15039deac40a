#pragma once

#include "core/data/RewardEnums.h"
#include "engine/animation/Animator.h"
#include "engine/async/Event.h"
#include "engine/ui/Button.h"

namespace Quillmere {

class GUIScreen;
class SettingsDropDown;

// The strip of currencies at the top of a screen, and the place where reward flights land.
class TopBar : public Component {
public:
    struct Panels {
        bool diamond = false, energy = false, stars = false, tickets = false, money = false;
        bool settings = false, settingsDropDown = false;
    };
    Event<> ActivePanelClicked;
    bool _interactable = true;

    static void Describe(TypeBuilder& type);

    void Init(Ref<GUIScreen> currentScreen, const Panels& panels);
    void ShowAnimation();
    void HideAnimation();
    Task<> ShowAsync();
    Task<> HideAsync();
    Ref<Object> GetCurrencyTransform(RewardTypeEnum type) const; // none for what has no panel
    bool IsCurrencyPanelEnable(RewardTypeEnum type) const;
    void SubscribeHideDropSetting(bool isSubscribe);

private:
    void Play(const char* state);

    Ref<Animator> _animator;
    Ref<Object> _diamondPanel, _energyPanel, _starsPanel, _ticketsPanel, _moneyPanel;
    Ref<Object> _diamondIconTransform, _energyIconTransform, _starsIconTransform, _ticketIconTransform,
        _moneyIconTransform;
    Ref<SettingsDropDown> _settingsDropDown;
    Ref<GUIScreen> _currentScreen;
    float _showDuration = 0, _hideDuration = 0;
};

} // namespace Quillmere
