/*
 * Runs the currency bar for whichever screen holds it. Init stores that screen, switches the
 * panels and binds the buttons. A tap then asks the stored screen whether it may be left, clears
 * away hints, bubbles or the drop-down, and opens a shop, hint or settings screen. Rewards use
 * OpenPlaceFor to bring up a panel and learn where to fly. Init has to run before any tap, since
 * the checks read the screen without testing for null.
 */
#include "ui/TopBar.h"

#include "core/GameManager.h"
#include "core/sound/SoundManager.h"
#include "economy/energy/EnergyPanel.h"
#include "economy/hints/CoinsHintScreen.h"
#include "economy/hints/TicketsHintScreen.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Fields.h"
#include "engine/data/Log.h"
#include "level/GameController.h"
#include "level/screens/SettingsDropDown.h"
#include "renovation/screens/RoomScreen.h"
#include "shop/screens/ShopGemsScreen.h"
#include "story/EventsHolder.h"
#include "story/journal/JournalScreen.h"
#include "ui/GUIController.h"
#include "ui/GUIPopup.h"
#include "ui/screens/ScreenSettings.h"

namespace Quillmere {

void TopBar::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), TopBar, _animator, _diamondPanel, _energyPanel, _starsPanel, _ticketsPanel,
           _moneyPanel, _diamondButton, _starsButton, _moneyButton, _settingButton, _ticketsButton,
           _diamondIconTransform, _energyIconTransform, _starsIconTransform, _ticketIconTransform,
           _moneyIconTransform, _settingsDropDown);
}

// Lets a bar be laid out without some of its panels: a missing one is skipped.
static void SetActive(const Ref<Object>& panel, bool isActive) {
    if (panel) panel->SetActive(isActive);
}

void TopBar::Init(Ref<GUIScreen> currentScreen, const Panels& panels) {
    _currentScreen = std::move(currentScreen);
    if (_animator) {
        // ShowAsync and HideAsync wait for these lengths. Without an animator both stay at 0.
        _showDuration = _animator->ClipLength("Show");
        _hideDuration = _animator->ClipLength("Hide");
    }
    SetActive(_starsPanel, panels.stars);
    SetActive(_moneyPanel, panels.money);
    SetActive(_diamondPanel, panels.diamond);
    SetActive(_ticketsPanel, panels.tickets);
    if (_energyPanel) _energyPanel->Host().SetActive(panels.energy);
    if (_settingButton) _settingButton->Host().SetActive(panels.settings);
    if (_settingsDropDown) _settingsDropDown->Host().SetActive(panels.settingsDropDown);
    BindButtons();
}

void TopBar::BindButtons() {
    auto bind = [this](const Ref<Button>& button, void (TopBar::*tapped)()) {
        if (!button) return;
        // Init can run again for another screen. Clearing first keeps one tap from being handled
        // twice, but it also drops listeners that others added to the button.
        button->clicked.RemoveAll();
        button->clicked.Add(this, tapped);
    };
    bind(_settingButton, &TopBar::OnSettings);
    bind(_diamondButton, &TopBar::OnDiamonds);
    bind(_moneyButton, &TopBar::OnMoney);
    bind(_starsButton, &TopBar::OnStars);
    bind(_ticketsButton, &TopBar::OnTickets);
    if (!_energyPanel) return;
    // Here just the bar's own handler is taken off before it is added again, so other listeners of
    // the energy panel stay.
    _energyPanel->PanelClicked.Remove(this, &TopBar::OnEnergy);
    _energyPanel->PanelClicked.Add(this, &TopBar::OnEnergy);
}

void TopBar::Play(const char* state) {
    if (_animator) _animator->Play(state);
}

// One that is there already stays.
void TopBar::ShowAnimation() {
    Log::Info("Show TopBar");
    if (!_animator || !(_animator->IsIn("Show") || _animator->IsIn("Idle"))) Play("Show");
}

void TopBar::HideAnimation() {
    Log::Info("HideAnimation TopBar");
    Play("Hide");
}

Task<> TopBar::ShowAsync() {
    ShowAnimation();
    // The full length is waited even if ShowAnimation left a bar alone that was already there.
    co_await Seconds(_showDuration);
}

Task<> TopBar::HideAsync() {
    HideAnimation();
    co_await Seconds(_hideDuration);
}

void TopBar::FastShow() {
    Log::Info("FastShow");
    Play("Idle");
}

void TopBar::FastHide() {
    Log::Info("FastHide");
    Play("Hidden");
}

void TopBar::PlayShowingMoney() {
    Play("ShowMoney");
    ChangeActivityMoneyPanel(true);
}

void TopBar::PlayShowingStars() { Play("ShowStars"); }

// The tickets panel goes together with the stars.
void TopBar::DisableStars() {
    SetActive(_starsPanel, false);
    SetActive(_ticketsPanel, false);
}

void TopBar::ChangeActivityTicketPanel(bool isActive) { SetActive(_ticketsPanel, isActive); }
void TopBar::ChangeActivityMoneyPanel(bool isActive) { SetActive(_moneyPanel, isActive); }
void TopBar::ChangeActivityDimondPanel(bool isActive) { SetActive(_diamondPanel, isActive); }

Ref<Object> TopBar::GetCurrencyTransform(RewardTypeEnum type) const {
    switch (type) {
    case RewardTypeEnum::Money: return _moneyIconTransform;
    case RewardTypeEnum::Diamond: return _diamondIconTransform;
    case RewardTypeEnum::Energy:
    // Endless energy lands on the same icon as plain energy.
    case RewardTypeEnum::EnergyInfinity: return _energyIconTransform;
    case RewardTypeEnum::Stars: return _starsIconTransform;
    case RewardTypeEnum::Tickets: return _ticketIconTransform;
    default: return {};
    }
}

// Three panels fit, and energy never comes together with tickets.
Ref<Object> TopBar::OpenPlaceFor(RewardTypeEnum type) {
    // A panel that is already on changes nothing, so tickets are hidden just when energy has to be
    // switched on. With stars, tickets and money showing, a call for Energy hides tickets and
    // shows energy, which leaves three.
    if (!IsCurrencyPanelEnable(type)) {
        bool isEnergy = type == RewardTypeEnum::Energy || type == RewardTypeEnum::EnergyInfinity;
        if (isEnergy) ChangeActivityTicketPanel(false);
        SetActive(PanelOf(type), true);
    }
    return GetCurrencyTransform(type);
}

Ref<Object> TopBar::PanelOf(RewardTypeEnum type) const {
    switch (type) {
    case RewardTypeEnum::Money: return _moneyPanel;
    case RewardTypeEnum::Diamond: return _diamondPanel;
    case RewardTypeEnum::Energy:
    case RewardTypeEnum::EnergyInfinity:
        // The energy panel is a component, not an object, so its host stands for it. The test
        // keeps a bar without one from reading through null.
        return _energyPanel ? Ref<Object>(&_energyPanel->Host()) : Ref<Object>();
    case RewardTypeEnum::Stars: return _starsPanel;
    case RewardTypeEnum::Tickets: return _ticketsPanel;
    default: return {};
    }
}

bool TopBar::IsCurrencyPanelEnable(RewardTypeEnum type) const {
    auto panel = PanelOf(type);
    // A panel that the bar lacks counts as off.
    return panel && panel->IsSwitchedOn();
}

void TopBar::SubscribeHideDropSetting(bool isSubscribe) {
    if (_settingsDropDown) _settingsDropDown->SubscribeHideDropSetting(isSubscribe);
}

// All three have to hold: the screen accepts buttons, no new task is flying, and the screen isn't
// already hiding.
bool TopBar::CanLeave() const {
    return _currentScreen->CanUseButton() && !_currentScreen->isFlyingNewTask &&
           !_currentScreen->InHidingProcess();
}

bool TopBar::IsOverPopup() const { return _currentScreen.As<GUIPopup>().Present(); }

bool TopBar::IsRoomTaught() const {
    auto room = _currentScreen.As<RoomScreen>();
    // Screens other than a room are never taught, so this check holds back currency taps in rooms
    // alone.
    return room && room->IsTutorialTask();
}

void TopBar::StopHints() const {
    // Screens that don't have hints are passed over, which lets the handlers call this without
    // knowing the screen's type. CloseTooltip works the same way.
    if (auto hints = _currentScreen.As<ISmartHintsContainer>()) hints->StopWaitForHints();
}

void TopBar::CloseTooltip() const {
    if (auto creator = _currentScreen.As<IInfoPanelCreator>()) creator->HideGiftInfoPanel(false);
}

static void CloseDropDown() { GameManager::Instance()->GameController()->OnHideDropSettingAction.Raise(); }

void TopBar::OnSettings() {
    if (!CanLeave() || !_interactable) return;
    SoundManager::PlayEffect(ClipType::Click);
    StopHints();
    CloseTooltip();
    GUIController::Instance()->ShowScreen<ScreenSettings>(false);
}

void TopBar::OnDiamonds() {
    // The click sounds before the checks, so a refused tap is still heard. OnStars does likewise,
    // while OnMoney stays silent when it refuses.
    SoundManager::PlayEffect(ClipType::Click);
    // IsOverPopup isn't asked here, so gems can be opened from a popup, unlike coins, stars and
    // tickets.
    if (!CanLeave() || !_interactable || IsRoomTaught()) return;
    CloseDropDown();
    StopHints();
    CloseTooltip();
    // This has to be set while the journal is still the current screen, before the shop is shown.
    if (_currentScreen.As<JournalScreen>()) EventsHolder::OnSetFastShowJournalScreen(true);
    GUIController::Instance()->ShowScreen<ShopGemsScreen>(false);
}

void TopBar::OnMoney() {
    if (!CanLeave() || !_interactable || IsRoomTaught() || IsOverPopup()) return;
    CloseDropDown();
    // Raised before the new screen is shown, so that listeners can react first.
    ActivePanelClicked.Raise();
    SoundManager::PlayEffect(ClipType::Click);
    CloseTooltip();
    GUIController::Instance()->ShowScreen<CoinsHintScreen>(false);
}

// Also while the bar is locked.
void TopBar::OnStars() {
    SoundManager::PlayEffect(ClipType::Click);
    if (IsRoomTaught() || IsOverPopup() || !CanLeave()) return;
    StopHints();
    CloseTooltip();
    GUIController::Instance()->ShowScreen<CoinsHintScreen>(false);
    CloseDropDown();
}

void TopBar::OnTickets() {
    if (IsRoomTaught() || IsOverPopup() || !CanLeave() || !_interactable) return;
    ActivePanelClicked.Raise();
    CloseDropDown();
    StopHints();
    CloseTooltip();
    GUIController::Instance()->ShowScreen<TicketsHintScreen>(false);
}

} // namespace Quillmere
