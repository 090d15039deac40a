/*
 * Shows a returning player's bonus and pays it when claimed. Init stores the reward, OnShow
 * presents it as a closed box or as separate items, and ClaimClick follows the same choice: the
 * container opens the box, or the screen grants the items and flies them itself. Both ways end by
 * returning to the previous screen, and OnHide resets the views and tells that screen to refresh.
 */
#include "economy/welcomeback/ScreenWelcomeBackBonus.h"

#include "core/data/Data.h"
#include "core/data/RewardItemInfo.h"
#include "core/save/DataController.h"
#include "economy/CurrencyService.h"
#include "economy/RewardPackage.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/GUIController.h"
#include "ui/RewardItemView.h"
#include "ui/TopBar.h"
#include "ui/screens/MainScreen.h"

#include <algorithm>

namespace Quillmere {

void ScreenWelcomeBackBonus::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), ScreenWelcomeBackBonus, _anim, _claimButton, _rewardBoxContainer,
           _viewRewardAsBoxImage, _viewRewardAsGroup, _playButtonContainer, _uiRewardItems);
}

void ScreenWelcomeBackBonus::Init(const WelcomeBackBonusSettings::WelcomeBackBonusData& data) {
    _currentReward = data.reward;
    _useBox = data.useBox;
}

void ScreenWelcomeBackBonus::OnShow() {
    InitTopBar();
    topBar->FastHide();
    _anim->SetBool("visible", true);
    _anim->Play("Show");
    _viewRewardAsBoxImage->SetActive(_useBox);
    _viewRewardAsGroup->SetActive(!_useBox);
    // The container is filled already here, because OpenBox pays from it without another Init.
    if (_useBox)
        _rewardBoxContainer->Init(_currentReward, ScreenName, "");
    else
        ShowRewards();
    SetCanUseButton(true);
    _previousScreen = GUIController::Instance()->GetPreviousScreen(this);
}

// Empty when no view shows this type; callers must check.
Ref<UiRewardItem> ScreenWelcomeBackBonus::ViewOf(RewardTypeEnum type) const {
    auto view = std::ranges::find(_uiRewardItems, type, &UiRewardItem::RewardType);
    return view == _uiRewardItems.end() ? Ref<UiRewardItem>() : *view;
}

void ScreenWelcomeBackBonus::ShowRewards() {
    // An item without a view is left out of the display, but GrantRewards still pays it.
    for (const auto& item : _currentReward->GetRewardList())
        if (auto view = ViewOf(item->rewardType)) {
            view->UpdateUI(RewardItemView::TextOf(item->rewardType, item->rewardValue));
            view->Host().SetActive(true);
        }
}

void ScreenWelcomeBackBonus::ClaimClick() {
    if (!CanUseButton()) return;
    // Locked until the next OnShow, so a second tap cannot pay twice while the box or the items
    // are moving.
    SetCanUseButton(false);
    // The offer is closed before anything is paid, so the hub's panel, refreshed in OnHide,
    // already finds it used.
    DataController::Instance()->GetGameData()->WelcomeBackBonusData->CanShowWelcomeBackBonus = false;
    DataController::Instance()->LastLoginDaysCount = 0;
    SendButtonPressed("welcome_back");
    if (_useBox)
        OpenBox();
    else
        GrantRewards();
}

void ScreenWelcomeBackBonus::OpenBox() {
    // Pays at once; opening the box afterwards only displays the contents. It has to precede Show
    // for that reason.
    _rewardBoxContainer->GrantNow();
    _rewardBoxContainer->Show(RewardBoxType::Blue, {this, [this] { OnExitFromRewardContainer(); }},
                              _viewRewardAsBoxImage, {0.3f, 0.3f}, TypeOpenBox::TapOpenBox_TapFly, false,
                              true);
    _anim->SetBool("visible", false);
}

void ScreenWelcomeBackBonus::OnExitFromRewardContainer() {
    GUIController::Instance()->ExitToPreviousScreen(this);
}

void ScreenWelcomeBackBonus::GrantRewards() {
    topBar->ShowAnimation();
    std::vector<RewardFlight::Reward> rewards;
    for (const auto& item : _currentReward->GetRewardList()) {
        auto view = ViewOf(item->rewardType);
        // Without a view the flight gets an empty start object, and the reward is still granted.
        rewards.push_back({item, view ? view->StartFlyTran() : Ref<Object>()});
        if (view) view->Disappearance();
    }
    // Called by the flight only for rewards that are not currencies, so the play button stays
    // hidden when there are only currencies.
    auto playButton = [this] {
        _playButtonContainer->ShowAsTarget();
        return Ref<Object>(&_playButtonContainer->Host());
    };
    // The package is applied before the flight begins, so closing waits for the animation, not for
    // the payment.
    _flight.Grant(RewardPackage::Earned(ScreenName), rewards, {topBar, playButton},
                  {this, [this] { Close(); }});
}

// The screen leaves 0.65 seconds after the last landing: 0.4 to let the counters be seen, 0.25 for
// the hide clip.
Task<> ScreenWelcomeBackBonus::Close() {
    co_await Seconds(0.4);
    topBar->HideAnimation();
    _anim->Play("Hide");
    co_await Seconds(0.25);
    GUIController::Instance()->ExitToPreviousScreen(this);
}

void ScreenWelcomeBackBonus::OnHide() {
    // ShowRewards only turns views on, so items of this bonus would still be visible in the next
    // one if they were not turned off here.
    for (const auto& view : _uiRewardItems) view->Host().SetActive(false);
    _playButtonContainer->Host().SetActive(false);
    _currentReward = {};
    // The two casts are independent: a main screen that also has the panel gets both calls.
    if (auto hub = _previousScreen.As<IWelcomeBackBonusPanelUpdater>()) hub->UpdateWelcomeBackBonusPanel();
    if (auto hub = _previousScreen.As<MainScreen>()) hub->TryShowTutorials();
}

} // namespace Quillmere
