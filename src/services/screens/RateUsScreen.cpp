/*
 * Offers a reward for rating the game and pays it out when the button is pressed. RateUs switches
 * to the thanks view, marks the game as rated, opens the store and calls GiveReward, which credits
 * the currency silently and starts a flight of icons to the top bar. OnLanded then announces the
 * new balance and closes the screen. _canCloseDialog is false from the press to the landing and
 * blocks both buttons' handlers meanwhile.
 */
#include "services/screens/RateUsScreen.h"

#include "core/configs/BalanceConfig.h"
#include "core/configs/SharedConfigs.h"
#include "core/data/Data.h"
#include "core/data/RewardItemInfo.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "economy/CurrencyService.h"
#include "economy/QMEnumConvertor.h"
#include "engine/platform/Device.h"
#include "services/publisher/RateUsService.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/GUIController.h"
#include "ui/RewardMaterialController.h"
#include "ui/ScreenInterfaces.h"
#include "ui/TopBar.h"

#include <fmt/format.h>

namespace Quillmere {

void RateUsScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<WindowScreen>(), RateUsScreen, _anim, closeButton, rateUsButton, rewardText,
           currencyIcon, _thanks);
}

void RateUsScreen::OnScreenCreated() {
    _rateUsReward = RepositoryBase::ConfigRepository().Balance->rateUsReward->GetRewardBox();
    rateUsButton->clicked.Add(this, &RateUsScreen::RateUs);
    closeButton->clicked.Add(this, &RateUsScreen::OnCloseButtonClicked);
}

void RateUsScreen::OnShow() {
    DataController::Instance()->GetSettingData()->Vibrate(Haptic::Success);
    // Only the first item of the box is shown, and GiveReward pays the same one, so the list must
    // not be empty. A rewardValue of 50 reads "+50".
    auto item = _rateUsReward->GetRewardList().front();
    rewardText->text = fmt::format("+{}", item->rewardValue);
    currencyIcon->sprite =
        RepositoryBase::ConfigRepository().RewardSprites()->GetRewardSprite(item->rewardType);
    // Puts the buttons and _canCloseDialog back, which a former showing may have left in the
    // thanks state.
    ShowThanks(false);
    InitTopBar();
    topBar->FastHide(); // it comes with the reward
    // The core screen below loses focus while this window is up, if it takes part in focus at all;
    // OnHide gives it back.
    if (auto below = GUIController::Instance()->CurrentCoreScreen().As<IGUIScreenFocus>())
        below->OnLostFocus();
    SoundManager::PlayEffect(ClipType::ShowRateUs);
}

void RateUsScreen::OnHide() {
    if (auto below = GUIController::Instance()->CurrentCoreScreen().As<IGUIScreenFocus>())
        below->OnSetFocus();
    SoundManager::PlayEffect(ClipType::CloseWindow);
}

void RateUsScreen::OnCloseButtonClicked() {
    if (_canCloseDialog) GUIController::Instance()->ShowCurrentRootScreen();
}

void RateUsScreen::RateUs() {
    // A second press during the flight would pay the reward twice.
    if (!_canCloseDialog) return;
    ShowThanks(true);
    // The press itself counts as rating; nothing here waits for an answer from the store.
    DataController::Instance()->GetGameData()->RateAsWasRated = true;
    Device::OpenAddress(Service<RateUsService>()->StoreUrl());
    GiveReward();
    SendButtonPressed("rate_us");
}

// While the gift flies, there is nothing to press.
void RateUsScreen::ShowThanks(bool isRated) {
    _canCloseDialog = !isRated;
    SetCanUseButton(!isRated);
    rateUsButton->Host().SetActive(!isRated);
    closeButton->Host().SetActive(!isRated);
    _thanks->SetActive(isRated);
}

// It is the player's in the save that says that he has rated; the display learns of it when it lands.
void RateUsScreen::GiveReward() {
    auto item = _rateUsReward->GetRewardList().front();
    auto type = item->rewardType;
    // The currency is earned before the flight starts, so the gift does not depend on the
    // animation reaching its end. The held-back notification is sent in OnLanded.
    Service<CurrencyService>()->WithoutNotifications().EarnCurrency(type, item->rewardValue,
                                                                    EarnedSource::RateUs);
    topBar->ShowAnimation();
    FlyCurrencyAfterCollect::Flight flight;
    flight.flyingEndAction = {this, &RateUsScreen::OnLanded};
    flight.startPos = &currencyIcon->Host();
    flight.endPos = topBar->GetCurrencyTransform(type);
    flight.parent = &RewardMaterialController::Instance()->Host();
    // Sets the flight alone: the amount credited is rewardValue, whatever the count.
    flight.count = 25;
    flight.material = QMEnumConvertor::RewardTypeToMaterialReward(type);
    FlyCurrencyAfterCollect::Instance()->OnRewardTweenCustom(std::move(flight));
}

void RateUsScreen::OnLanded() {
    Service<CurrencyService>()->NotifyCachedChanges();
    // Has to come before the close call, which does nothing while the flag is false.
    _canCloseDialog = true;
    OnCloseButtonClicked();
}

} // namespace Quillmere
