/*
 * Runs the chests screen from the slots to the payout. Waiting, skipping and buying all end in
 * OpenChest, which locks the buttons, settles the contents and starts the reward viewer. That
 * viewer calls Collect, which reports the opening, sets the next wait, grants the rewards and
 * resets the chest; when the flight is over, UpdateViewAfterCollectReward brings the screen back.
 * The data handler holds the lasting state, while _time, _unlockPrice and _currentUnpackingChest
 * mirror it and are renewed by UpdateViewer. Init must run before the screen is shown.
 */
#include "economy/chests/ChestViewer.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/data/RewardItemInfo.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "economy/CurrencyService.h"
#include "economy/QMEnumConvertor.h"
#include "economy/RewardPackage.h"
#include "economy/chests/ChestDataHandler.h"
#include "economy/chests/ChestsScreen.h"
#include "economy/chests/ChestsShopScreen.h"
#include "economy/hints/CoinsHintScreen.h"
#include "engine/data/Log.h"
#include "services/analytics/AnalyticsService.h"
#include "services/outside/Store.h"
#include "shop/screens/ShopGemsScreen.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/GUIController.h"
#include "ui/TopBar.h"
#include "ui/tutorial/GameTutorialStep.h"
#include "ui/tutorial/TutorialManager.h"

#include <fmt/format.h>

#include <algorithm>

namespace Quillmere {

void ChestViewer::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ChestViewer, chestScreen, _chestButtonPrefab, buttonContainer,
           chestRewardViewer, _playButtonObject, _tutorials);
}

void ChestViewer::Init() {
    _chestDataHandler = &DataController::Instance()->ChestDataHandler();
    _currencyService = Service<CurrencyService>();
    _analyticsService = Service<AnalyticsService>();
    _chestsSettings = RepositoryBase::ConfigRepository().Chests->GetChestsSettings();
    _simpleTimer.OnTimerChanged.Add(this, &ChestViewer::OnTimerChanged);
    _simpleTimer.OnTimerCompleted.Add(this, &ChestViewer::EndTimer);
}

void ChestViewer::OnShow() {
    // Slots are created on the first showing and kept; later ones only renew their texts, as the
    // language may have changed.
    if (_chestButtons.empty())
        CreateButtonChest();
    else
        for (const auto& slot : _chestButtons) slot->SetTextLocalization();
    UpdateViewer();
    chestRewardViewer->SetActive(false);
    TryShowTutorials();
}

void ChestViewer::OnHide() {
    chestRewardViewer->SetActive(false);
    DisableUnpackingReadyEffect();
}

void ChestViewer::CreateButtonChest() {
    ChestButton::Actions actions{.startOpening = {this, &ChestViewer::StartChestOpening},
                                 .buy = {this, &ChestViewer::BuyChest},
                                 .skipTime = {this, &ChestViewer::SkipTime},
                                 .claimReward = {this, &ChestViewer::OpenChest},
                                 .openInfo = {this, &ChestViewer::OnChestsInfoButtonClicked},
                                 .getMore = {this, &ChestViewer::OnGetMoreButtonClicked}};
    // One slot for each configured look, in the order of the config. They share the same actions,
    // and each passes its own type.
    for (const auto& looks : RepositoryBase::ConfigRepository().Chests->GetChestsUI()->ChestUIItems()) {
        _chestButtons.push_back(GameManager::CreatePrefab(_chestButtonPrefab, buttonContainer));
        _chestButtons.back()->Init(looks->ChestType(), actions);
    }
}

// Empty when no slot has this type, so a caller that cannot rule that out has to check.
Ref<ChestButton> ChestViewer::SlotOf(ChestType type) const {
    auto slot = std::ranges::find_if(_chestButtons, [=](auto& one) { return one->GetChestType() == type; });
    return slot == _chestButtons.end() ? Ref<ChestButton>() : *slot;
}

void ChestViewer::UpdateViewer() {
    Log::Info("Update Viewer");
    // The timer rests while the current slot is replaced, because OnTimerChanged uses that slot
    // without checking it. It starts again only when a chest is being unpacked.
    _simpleTimer.SetTimerActive(false);
    bool isActive = _chestDataHandler->IsActiveChest();
    _currentUnpackingChest = isActive ? SlotOf(_chestDataHandler->ActiveChestType()) : Ref<ChestButton>();
    for (const auto& slot : _chestButtons) slot->UpdateInfo();
    if (!_currentUnpackingChest) return;
    // Has to be set before ShowUnlockPrice, which works out the price from it.
    _time = static_cast<float>(_chestDataHandler->CheckChestTime());
    ShowUnlockPrice();
    _simpleTimer.SetTime(_time);
    _simpleTimer.SetTimerActive(true);
    _currentUnpackingChest->ChangeTimeProgressState(_time);
}

void ChestViewer::ShowUnlockPrice() {
    // The fraction of a second is cut off: 59.8 seconds left are priced as 59.
    _unlockPrice = _chestDataHandler->GetUnlockPrice(static_cast<int>(_time));
    _currentUnpackingChest->SetUnlockPrice(*_unlockPrice);
}

void ChestViewer::OnTimerChanged(float time) {
    _time = time;
    _currentUnpackingChest->ChangeTimeProgressState(time);
    ShowUnlockPrice();
}

void ChestViewer::EndTimer() {
    Log::Info("EndTimer");
    _time = 0;
    _chestDataHandler->ClearTimer();
    UpdateViewer();
    // UpdateViewer starts the timer again if a chest is still active, so it is stopped once more;
    // there is nothing left to count.
    _simpleTimer.SetTimerActive(false);
    auto tutorials = TutorialManager::Instance();
    auto step = tutorials->CurrentStep();
    // Step 2 of the chest lessons lasts as long as the wait, so the end of the timer completes it.
    if (tutorials->IsShowTutorial() && step && step->stepType == TutorialType::Chest && step->stepIndex == 2)
        tutorials->CompleteCurrentStep();
}

void ChestViewer::SetChestsIdle() {
    for (const auto& slot : _chestButtons) slot->SetIdleAnimation();
}

void ChestViewer::DisableUnpackingReadyEffect() {
    for (const auto& slot : _chestButtons) slot->DisableReadyParticle();
}

// The larger chest first.
void ChestViewer::StartSmartHint() {
    if (TutorialManager::Instance()->IsShowTutorial() || _chestDataHandler->IsActiveChest()) return;
    // Returns after the first match: with both kinds held, only the middle chest gives a hint.
    for (ChestType type : {ChestType::middle, ChestType::small})
        if (_chestDataHandler->GetCountPlayerChest(type) > 0) return SlotOf(type)->StartSmartHint();
}

void ChestViewer::StopSmartHint() {
    for (const auto& slot : _chestButtons) slot->StopSmartHint();
}

void ChestViewer::StartChestOpening(ChestType type) {
    if (!chestScreen->CanUseButton()) return;
    // The chest is made active before UpdateViewer, which finds the slot and the time to show
    // through the active chest.
    _chestDataHandler->SetActivateChest(type);
    _chestDataHandler->ResetSkipTime();
    UpdateViewer();
    _analyticsService->CreateEvent(Events::ChestTimerStarted)
        .AddParameter(Parameters::Type, QMEnumConvertor::ChestTypeToString(type))
        .SetGameProgress()
        .SetChestProgress(type)
        .SendEvent();
    StopSmartHint();
}

// Nothing is paid while the buttons are locked: the chest could not be opened for it.
void ChestViewer::SkipTime(ChestType type) {
    if (!chestScreen->CanUseButton()) return;
    // Asked for again with the current _time, so what is paid matches the time left at the tap and
    // not an earlier display.
    _unlockPrice = _chestDataHandler->GetUnlockPrice(static_cast<int>(_time));
    int price = _unlockPrice->rewardValue;
    _chestDataHandler->SetActiveChestPrice(price);
    if (!_currencyService->WithoutSave().SpentCurrency(_unlockPrice->rewardType, price,
                                                       SpentSource::OpenChest)) // saved with the chest
        return GUIController::Instance()->ShowScreen<ShopGemsScreen>(false);
    _chestDataHandler->SkipTimeChest(price);
    OpenChest(type);
}

// Shortens the wait by the seconds configured for this type, then sets the timer from the handler
// so that both agree on what is left.
void ChestViewer::SkipTimeChest(ChestType type) {
    _chestDataHandler->AddSkipTime(_chestsSettings->GetChestSettings(type)->ChestTime().SkipSeconds());
    _simpleTimer.SetTime(static_cast<float>(_chestDataHandler->CheckChestTime()));
}

void ChestViewer::BuyChest(ChestType type) {
    if (!chestScreen->CanUseButton()) return;
    auto price = _chestsSettings->GetChestSettings(type)->BuyPrice();
    // Nothing is added unless the payment succeeds. A price in diamonds then leads to the gems
    // shop, any other to the coins hint.
    if (!_currencyService->WithoutSave().SpentCurrency(price->rewardType, price->rewardValue,
                                                       SpentSource::Chests)) {
        if (price->rewardType == RewardTypeEnum::Diamond)
            return GUIController::Instance()->ShowScreen<ShopGemsScreen>(false);
        return GUIController::Instance()->ShowScreen<CoinsHintScreen>(false);
    }
    // The bought chest joins those held and becomes active first, because OpenChest takes one away
    // from them on its way to the contents.
    _chestDataHandler->AddPlayerChest(type, false);
    _chestDataHandler->SetActivateChest(type);
    _chestDataHandler->IncreaseBoughtCount(type);
    _chestDataHandler->ResetSkipTime();
    _chestDataHandler->BuyChest();
    OpenChest(type);
}

void ChestViewer::OpenChest(ChestType type) {
    if (!chestScreen->CanUseButton()) return;
    // Locks out the other slot actions, which check the same flag, until the screen allows them
    // again.
    chestScreen->SetCanUseButton(false);
    Log::Info("OpenChest");
    // Must come before the viewer is started, which is given the items stored here.
    TakeRewardItems(type);
    // A running timer could otherwise reach EndTimer during the opening and refresh the slots
    // underneath it.
    _simpleTimer.SetTimerActive(false);
    _openedChestType = type;
    chestRewardViewer->Init(type, _chestDataHandler->GetRewardItem(), {this, &ChestViewer::Collect});
    SetChestsIdle();
    chestScreen->AddCanvasInTopBar();
    chestScreen->HideUI(true);
    StopSmartHint();
}

// An opening that was interrupted goes on with what it had found; the chest is no longer among those held.
void ChestViewer::TakeRewardItems(ChestType type) {
    if (!_chestDataHandler->IsActiveChest()) { // it needs no unpacking, nor does it after an interruption
        _chestDataHandler->ClearTimer();
        _chestDataHandler->SetActivateChest(type);
    } else if (!_chestDataHandler->GetRewardItem().empty()) {
        // Contents were already drawn for this chest, so it is neither taken away nor rolled a
        // second time.
        return;
    }
    _chestDataHandler->RemovePlayerChest(type);
    // Stored before anything is shown, so an interruption cannot change the result. GetReward also
    // reads the number of chests opened, and so runs before OpenedChest.
    _chestDataHandler->SetRewardItem(ChestReward().GetReward(type));
    _chestDataHandler->OpenedChest(type);
}

void ChestViewer::OnChestsInfoButtonClicked(ChestType type) {
    if (!chestScreen->CanUseButton()) return;
    // An open lesson is broken off first, so that it does not stay on top of the info panel.
    TutorialManager::BreakShownStep();
    chestScreen->ShowChestInfo(type);
}

void ChestViewer::OnGetMoreButtonClicked(ChestType type) {
    if (!chestScreen->CanUseButton()) return;
    // The shop learns the chest type before it is shown.
    GUIController::Instance()->FoundScreen<ChestsShopScreen>()->Initialize(type);
    GUIController::Instance()->ShowScreen<ChestsShopScreen>(false);
}

// The order matters: the event and the ladder read what was spent and when the last chest was
// opened, so both come before ResetData. The rewards are granted without a save of their own and
// therefore also precede it.
void ChestViewer::Collect() {
    TutorialManager::CompleteShownStep();
    SendOpenedEvent();
    ClimbLadder();
    GetReward();
    _chestDataHandler->ResetData();
    chestScreen->GetTopBar()->ShowAnimation();
    SoundManager::Instance()->Stop(ClipType::RewardGlow);
    SoundManager::Instance()->ChangeMusicVolume(1, 0.5f);
}

// As analytics writes a span: days when there are any, the time, and fractions when there are any.
static std::string TimeSince(const DateTime& moment) {
    // No earlier opening gives an empty text instead of a huge span.
    if (moment.ticks == 0) return "";
    // A clock that was set back would give a negative span; it counts as zero and reads
    // "00:00:00".
    std::int64_t ticks = std::max<std::int64_t>(DateTime::Now().ticks - moment.ticks, 0);
    std::int64_t days = ticks / DateTime::TicksPerDay, fraction = ticks % DateTime::TicksPerSecond;
    // Whole days are taken out here, as they are written separately: 93784 seconds are one day and
    // 7384 seconds, written "1.02:03:04".
    std::int64_t seconds = ticks / DateTime::TicksPerSecond % 86'400;
    return (days ? fmt::format("{}.", days) : "") +
           fmt::format("{:02}:{:02}:{:02}", seconds / 3600, seconds / 60 % 60, seconds % 60) +
           (fraction ? fmt::format(".{:07}", fraction) : "");
}

void ChestViewer::SendOpenedEvent() {
    _analyticsService->CreateEvent(Events::ChestOpened)
        .AddParameter(Parameters::Type, QMEnumConvertor::ChestTypeToString(_openedChestType))
        .AddParameter(Parameters::SpentDiamonds, _chestDataHandler->CurrencySpentToOpen())
        .AddParameter(Parameters::TimeBeforeLastOpening, TimeSince(_chestDataHandler->LastChestOpeningTime))
        .SetGameProgress()
        .SetChestProgress(_openedChestType)
        .SendEvent();
}

// Who waits or skips gets a longer wait next time; the first chest of all and a bought one are free of that.
void ChestViewer::ClimbLadder() {
    bool isWaitedFor = !_chestDataHandler->IsActiveChestBought();
    bool isFirst = _chestDataHandler->LastChestOpeningTime.ticks == 0;
    // The first chest, waited for with nothing spent, leaves the next wait alone but still counts
    // as opened by time below. A second one does both, and a bought one with nothing spent does
    // neither.
    if (_chestDataHandler->CurrencySpentToOpen() != 0 || (isWaitedFor && !isFirst))
        _chestDataHandler->SetNextChestTime(_openedChestType);
    if (isWaitedFor) _chestDataHandler->IncreaseOpenedDuringTimeCount(_openedChestType);
}

// Saved with the end of the chest.
void ChestViewer::GetReward() {
    std::vector<RewardFlight::Reward> rewards;
    for (const auto& view : chestRewardViewer->ItemViews()) {
        // The viewer switches off views it has no item for, and those may still hold values from
        // an earlier chest.
        if (!view->Host().IsSwitchedOn()) continue;
        rewards.push_back(
            {MakeShared<RewardItemInfo>(view->RewardType(), view->Value()), view->IconTransform()});
        // Comes after the type, value and icon position have been read for the flight.
        view->Disappearance();
    }
    auto package = RewardPackage::Earned(NameOf(EarnedSource::Chest),
                                         QMEnumConvertor::ChestTypeToString(_openedChestType));
    // Called by the flight when it needs the play button as a target, so the button is shown as
    // one only then. UpdateViewAfterCollectReward hides it again.
    auto playButton = [this] {
        _playButtonObject->ShowAsTarget();
        return Ref<Object>(&_playButtonObject->Host());
    };
    _flight.Grant(package.WithoutSave(), rewards, {chestScreen->GetTopBar(), playButton},
                  {this, &ChestViewer::UpdateViewAfterCollectReward});
}

void ChestViewer::UpdateViewAfterCollectReward() {
    Log::Info("UpdateViewAfterCollectReward");
    _playButtonObject->HideTarget();
    // Also destroys the reward box, so it waits for the end of the flight, which starts from icons
    // inside the viewer.
    chestRewardViewer->SetActive(false);
    chestScreen->RemoveCanvasFromTopBar();
    chestScreen->ShowUI(false, {}); // the bar is there already
    TryShowTutorials();
}

} // namespace Quillmere
