/*
 * Shows a house with its progress, its boxes and the rewards for finishing it, then leaves on a
 * tap. SetupData has to run before the other setup steps, since they read the config and the
 * balance it stores. Taps count only between the end of the show animation and the first tap, so
 * neither animation can be cut short or started twice by tapping.
 */
#include "renovation/screens/NewRoomInfoScreen.h"

#include "core/data/RewardItemInfo.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "renovation/HomeConfig.h"
#include "renovation/HouseBalance.h"
#include "renovation/Renovation.h"
#include "renovation/RenovationBalanceConfig.h"
#include "renovation/screens/RenovationRewardView.h"
#include "ui/AnimUtil.h"
#include "ui/GUIController.h"

#include <algorithm>

namespace Quillmere {

void NewRoomInfoScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), NewRoomInfoScreen, _giftInfoPanelPrefab, _animator, _tapToContinueButton,
           _homeNameLabel, _slider, _sliderImage, _leftPosition, _rightPosition, _bubbleContainer,
           _boxButtons, _bottomRowReward, _rewardButtons, _rewardOrder);
}

void NewRoomInfoScreen::OnScreenCreated() {
    _renovationBalanceConfig = RepositoryBase::ConfigRepository().RenovationBalance;
    _tapToContinueButton->clicked.Add(this, [this] { OnTapToContinueClicked(); });
    SetCanUseButton(false);
}

Task<> NewRoomInfoScreen::ShowAsync() {
    SetupData();
    SetupLables();
    SetupSlider();
    SetupRewardView();
    _animator->Play("Show");
    co_await Seconds(AnimUtil::GetClipDuration(*_animator, "Show"));
    for (const auto& view : _rewardButtons) view->Show();
    SetCanUseButton(true);
}

void NewRoomInfoScreen::SetupData() {
    auto renovation = Renovation::Instance();
    _homeConfig = renovation->GetHomeConfig(renovation->SelectHomeIndex);
    _houseBalance = _renovationBalanceConfig->GetHouseBalance(renovation->CurrentHomeIndex());
}

void NewRoomInfoScreen::SetupLables() { _homeNameLabel->text = _homeConfig->HomeName(); }

void NewRoomInfoScreen::SetupSlider() {
    int built = Renovation::Instance()->CurrentHome()->GetCompletedRoomItemsCount();
    _slider->SetValue(HouseRewardBoxes::GetFillAmount(built, *_houseBalance));
    // Reads the value back from the slider, so it has to follow SetValue.
    _sliderImage->SetActive(_slider->value > 0);
    HouseRewardBoxes::SetupBoxes(_boxButtons, _leftPosition, _rightPosition, *_houseBalance, this);
}

// Goes through the places in order and picks the rewards that belong to each. Types missing from
// _rewardOrder have place -1 and lead the result: with the order A, B and the rewards B, C, A it
// gives C, A, B. Rewards of the same type keep their order from the list.
std::vector<Shared<RewardItemInfo>> NewRoomInfoScreen::OrderedRewards() const {
    std::vector<Shared<RewardItemInfo>> ordered;
    auto placeOf = [this](const RewardItemInfo& reward) {
        auto place = std::ranges::find(_rewardOrder, reward.rewardType);
        return place == _rewardOrder.end() ? -1 : static_cast<int>(place - _rewardOrder.begin());
    };
    // Without the cast, -1 would be compared as a huge unsigned number and the loop would never
    // run.
    for (int place = -1; place < static_cast<int>(_rewardOrder.size()); ++place)
        for (const auto& reward : _houseBalance->NewHouseReward()->GetRewardList())
            if (placeOf(*reward) == place) ordered.push_back(reward);
    return ordered;
}

void NewRoomInfoScreen::SetupRewardView() {
    auto rewards = OrderedRewards();
    // Spare buttons are hidden, and rewards beyond the number of buttons are not shown.
    for (std::size_t i = 0; i < _rewardButtons.size(); ++i) {
        _rewardButtons[i]->Host().SetActive(i < rewards.size());
        if (i < rewards.size()) _rewardButtons[i]->Setup(rewards[i]->rewardType, rewards[i]->rewardValue);
    }
    // Three rewards leave the bottom row off; a fourth turns it on.
    _bottomRowReward->SetActive(rewards.size() > 3);
}

Task<> NewRoomInfoScreen::OnTapToContinueClicked() {
    if (!CanUseButton()) co_return;
    SetCanUseButton(false);
    _animator->Play("Hide");
    for (const auto& view : _rewardButtons) view->Hide();
    // The screen is left only after the clip has had its time, or the hiding would not be seen.
    co_await Seconds(AnimUtil::GetClipDuration(*_animator, "Hide"));
    GUIController::Instance()->ExitToPreviousScreen(this, false);
}

void NewRoomInfoScreen::OnGiftInfoPanelCreated(InfoPanel& panel, const Ref<Object>& target, int) {
    // The last box holds the reward of the finished house, whose list may call for the wider
    // shift.
    bool isLastBox = target == Ref<Object>(&_boxButtons.back()->Host());
    HouseRewardBoxes::PlaceGiftInfoPanel(panel, _bubbleContainer, isLastBox, *_houseBalance);
}

} // namespace Quillmere
