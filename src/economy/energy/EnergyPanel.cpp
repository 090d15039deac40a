/*
 * Shows the energy count, its bar and a timer, and opens the energy shop on a tap. Counts arrive
 * from EnergyManager and from CurrencyService, and both pass through UpdateCurrentEnergy: a rise
 * plays the add animation and shows the number at its end, while any other count is shown at once.
 * The waiting number sits in _endAddAnimAction, which ShowEnergy clears, so an older count can't
 * overwrite a newer one shown meanwhile.
 */
#include "economy/energy/EnergyPanel.h"

#include "core/GameManager.h"
#include "core/StringParser.h"
#include "core/TimeConverter.h"
#include "core/configs/BalanceConfig.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "economy/energy/BuyEnergyScreen.h"
#include "economy/energy/EnergyManager.h"
#include "level/GameController.h"
#include "renovation/screens/RoomScreen.h"
#include "ui/PopupController.h"
#include "ui/TopBar.h"

#include <fmt/format.h>

namespace Quillmere {

void EnergyPanel::Describe(TypeBuilder& type) {
    // PlayAddAnimation plays "AddEnergy" and counts on EndAddAnimation being called by name at its
    // end, so these strings have to match the animation and each other.
    FIELDS(type.Base<Component>(), EnergyPanel, _defaultEnergyPanel, _infinityEnergyPanel, _timePanel,
           _energyCountText, _energyTimerText, _energyInfoButton, _slider, _anim, ignoreButton)
        .Method("EndAddAnimation", &EnergyPanel::EndAddAnimation)
        .Awaits("AddEnergy", "EndAddAnimation");
}

void EnergyPanel::OnStart() {
    auto& energy = EnergyManager::Instance();
    _maxEnergy = RepositoryBase::ConfigRepository().Balance->energyBalance->maxEnergy;
    energy.UpdateEnergyTimerAction.Add(this, &EnergyPanel::UpdateEnergyTimer);
    energy.UpdateInfinityEnergyTimerAction.Add(this, &EnergyPanel::UpdateEnergyTimer);
    energy.UpdateInfinityAction.Add(this, &EnergyPanel::SetIsInfinity);
    // The timer and infinity handlers are in place by now and get this first report; the count
    // handler is added afterwards and doesn't.
    energy.UpdateEnergyInfo();
    energy.UpdateCurrentEnergyAction.Add(this, &EnergyPanel::UpdateCurrentEnergy);
    _energyInfoButton->clicked.Add(this, &EnergyPanel::OnClicked);
    Service<CurrencyService>()->CurrencyChanged.Add(this, &EnergyPanel::OnCurrencyChanged);
}

void EnergyPanel::OnEnable() { SetIsInfinity(EnergyManager::Instance().IsEnergyInfinity()); }

// What is still flying here does not count yet.
void EnergyPanel::SetIsInfinity(bool value) {
    if (_defaultEnergyPanel) _defaultEnergyPanel->SetActive(!value);
    if (_infinityEnergyPanel) _infinityEnergyPanel->SetActive(value);
    UpdateCurrentEnergy(Service<CurrencyService>()->GetShownCount(RewardTypeEnum::Energy),
                        EnergyManager::Instance().GetMaxEnergy());
}

void EnergyPanel::OnCurrencyChanged(RewardTypeEnum rewardType, int value) {
    if (rewardType == RewardTypeEnum::Energy)
        UpdateCurrentEnergy(value, EnergyManager::Instance().GetMaxEnergy());
}

void EnergyPanel::UpdateCurrentEnergy(int currentEnergy, int energyMax) {
    // The first count is not animated, as there is nothing to compare it with: 5 is shown at once,
    // then 5 to 8 is animated and 8 to 6 is not.
    bool isMore = std::exchange(_currentEnergyWasUpdated, true) && currentEnergy > _currentEnergy;
    _currentEnergy = currentEnergy;
    if (isMore)
        PlayAddAnimation({this, [=, this] { ShowEnergy(currentEnergy, energyMax); }});
    else
        ShowEnergy(currentEnergy, energyMax);
}

void EnergyPanel::ShowEnergy(int currentEnergy, int energyMax) {
    _endAddAnimAction = {};
    bool isInfinity = EnergyManager::Instance().IsEnergyInfinity();
    // Takes the passed maximum while the panel has none from the config. If that is 0 too, the bar
    // is drawn full, which also avoids a division by zero.
    if (_maxEnergy <= 0) _maxEnergy = energyMax;
    _energyCountText->text = std::to_string(currentEnergy);
    if (_slider)
        _slider->amount = isInfinity || _maxEnergy <= 0
                              ? 1
                              : static_cast<float>(currentEnergy) / static_cast<float>(_maxEnergy);
    ShowTimer(isInfinity || currentEnergy < energyMax);
}

void EnergyPanel::ShowTimer(bool isShown) {
    if (_timePanel) _timePanel->SetActive(isShown);
    if (_energyTimerText) _energyTimerText->Host().SetActive(isShown);
}

void EnergyPanel::UpdateEnergyTimer(float energyTimerSecond) {
    if (_energyTimerText)
        _energyTimerText->text = TimeConverter::GetTimeString(static_cast<double>(energyTimerSecond), true);
}

void EnergyPanel::PlayAddAnimation(Action endAddAnimAction) {
    _endAddAnimAction = std::move(endAddAnimAction);
    // Without a running animation nothing would call EndAddAnimation, and the new count would
    // never appear.
    if (_anim && IsRunning())
        _anim->Play("AddEnergy");
    else
        EndAddAnimation();
}

// The field is emptied before the call, because the action runs ShowEnergy, which assigns the same
// field.
void EnergyPanel::EndAddAnimation() { std::exchange(_endAddAnimAction, {})(); }

bool EnergyPanel::CanOpenShop() const {
    auto screen = GUIController::Instance()->CurrentScreen();
    auto popup = PopupController::Instance()->CurrentPopup();
    bool isPopupOpen = popup && popup->Host().IsSwitchedOn();
    // While a popup is on, its bar decides instead of the screen's; having no bar at all doesn't
    // block the shop.
    auto bar = isPopupOpen ? popup->GetTopBar() : screen->GetTopBar();
    auto room = screen.As<RoomScreen>();
    return screen->CanUseButton() && (!bar || bar->_interactable) && !screen.As<BuyEnergyScreen>() &&
           !(room && room->IsTutorialTask());
}

void EnergyPanel::OnClicked() {
    if (!CanOpenShop()) return;
    auto screen = GUIController::Instance()->CurrentScreen();
    if (screen->isFlyingNewTask || ignoreButton) return;
    if (auto creator = screen.As<IInfoPanelCreator>()) creator->HideGiftInfoPanel(false);
    PanelClicked.Raise();
    GameManager::Instance()->GameController()->OnHideDropSettingAction.Raise();
    GUIController::Instance()->ShowScreen<BuyEnergyScreen>(false);
}

// Gives the largest unit alone, rounded down, and ignores both flags: 93600 seconds are 1 day and
// 2 hours and give "26h", 5400 give "1h", 90 give "1min", and 0 gives an empty text.
std::string EnergyPanel::GetTimeStringForReward(float t, bool, bool) {
    bool isRussian = GameManager::Instance()->CurrentLanguageType == LanguageTypeEnum::Russian;
    TimeParts time(static_cast<double>(t));
    if (long hours = time.days * 24 + time.hours; hours > 0)
        return fmt::format("{}{}", hours, isRussian ? "ч" : "h");
    if (time.minutes > 0) return fmt::format("{}{}", time.minutes, isRussian ? "мин" : "min");
    return time.seconds > 0 ? fmt::format("{}{}", time.seconds, isRussian ? "с" : "s") : "";
}

} // namespace Quillmere
