#include "ui/TopBar.h"

#include "engine/async/Scheduler.h"
#include "engine/data/Fields.h"
#include "engine/data/Log.h"
#include "level/screens/SettingsDropDown.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

void TopBar::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), TopBar, _animator, _diamondPanel, _energyPanel, _starsPanel, _ticketsPanel,
           _moneyPanel, _diamondIconTransform, _energyIconTransform, _starsIconTransform,
           _ticketIconTransform, _moneyIconTransform, _settingsDropDown);
}

void TopBar::Init(Ref<GUIScreen> currentScreen, const Panels& panels) {
    _currentScreen = std::move(currentScreen);
    if (_animator) {
        _showDuration = _animator->ClipLength("Show");
        _hideDuration = _animator->ClipLength("Hide");
    }
    auto enable = [](const Ref<Object>& panel, bool enabled) {
        if (panel) panel->SetActive(enabled);
    };
    enable(_starsPanel, panels.stars);
    enable(_moneyPanel, panels.money);
    enable(_diamondPanel, panels.diamond);
    enable(_ticketsPanel, panels.tickets);
    enable(_energyPanel, panels.energy);
    if (_settingsDropDown) _settingsDropDown->Host().SetActive(panels.settingsDropDown);
}

void TopBar::Play(const char* state) {
    if (_animator) _animator->Play(state);
}

void TopBar::ShowAnimation() {
    Log::Info("Show TopBar");
    Play("Show");
}

void TopBar::HideAnimation() {
    Log::Info("HideAnimation TopBar");
    Play("Hide");
}

Task<> TopBar::ShowAsync() {
    ShowAnimation();
    co_await Seconds(static_cast<double>(_showDuration));
}

Task<> TopBar::HideAsync() {
    HideAnimation();
    co_await Seconds(static_cast<double>(_hideDuration));
}

Ref<Object> TopBar::GetCurrencyTransform(RewardTypeEnum type) const {
    switch (type) {
    case RewardTypeEnum::Money: return _moneyIconTransform;
    case RewardTypeEnum::Diamond: return _diamondIconTransform;
    case RewardTypeEnum::Energy:
    case RewardTypeEnum::EnergyInfinity: return _energyIconTransform;
    case RewardTypeEnum::Stars: return _starsIconTransform;
    case RewardTypeEnum::Tickets: return _ticketIconTransform;
    default: return {};
    }
}

bool TopBar::IsCurrencyPanelEnable(RewardTypeEnum type) const {
    auto icon = GetCurrencyTransform(type);
    return icon && icon->Parent() && icon->Parent()->IsActive();
}

void TopBar::SubscribeHideDropSetting(bool isSubscribe) {
    if (_settingsDropDown) _settingsDropDown->SubscribeHideDropSetting(isSubscribe);
}

} // namespace Quillmere
