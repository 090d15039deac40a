/*
 * Carries a build task of RoomScreen from the tap on its button to the next task or the finished
 * house. The tap spends and holds the price, the confirmation can still undo it, and
 * TryUseBuildButton then goes on to cleaning or to the choice of a variant. Both ways write
 * progress and chest to the save before the result is played out. Conversations, chest screen and
 * next offer then follow as chained callbacks and coroutines nobody awaits. SetCanUseButton is the
 * lock between these steps, because cost, item and position of the running task live in shared
 * members.
 */
#include "core/data/Data.h"
#include "core/data/RewardItemInfo.h"
#include "core/data/UserData.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/save/HeldPrice.h"
#include "core/sound/SoundManager.h"
#include "economy/CurrencyService.h"
#include "economy/QMEnumConvertor.h"
#include "economy/chests/NewChestScreen.h"
#include "economy/hints/CoinsHintScreen.h"
#include "economy/hints/TicketsHintScreen.h"
#include "engine/data/Log.h"
#include "engine/platform/Device.h"
#include "renovation/HomeConfig.h"
#include "renovation/HouseBalance.h"
#include "renovation/Renovation.h"
#include "renovation/RenovationBalanceConfig.h"
#include "renovation/room/BuildRoomItemButton.h"
#include "renovation/screens/ChooseVariantPanel.h"
#include "renovation/screens/RenovationAdditionalRewardProgressBar.h"
#include "renovation/screens/RenovationDialog.h"
#include "renovation/screens/RoomScreen.h"
#include "renovation/screens/ScreenHomeComplete.h"
#include "services/ads/AdsEntryPointService.h"
#include "services/ads/ZampAdsManager.h"
#include "services/analytics/AnalyticsService.h"
#include "shop/screens/ShopGemsScreen.h"
#include "story/EventsHolder.h"
#include "story/MainStory.h"
#include "story/TaskController.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/GUIController.h"
#include "ui/TopBar.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

// The price is taken at once and comes back if the player changes their mind.
void RoomScreen::OnClickBuildButton(Ref<BuildRoomItemButton> buildButton) {
    Log::Info("OnClickBuildButton, IsCanUseButton = {}", CanUseButton() ? "True" : "False");
    if (!CanUseButton()) return; // the price of the task in progress must stay known
    // These members serve the task to its end: both refunds read the cost, and OfferNextTask hands
    // the position to the progress bar.
    _currentItemCost = buildButton->Cost();
    _currentItemCostType = buildButton->CurrencyType();
    _currentBuildItemPosition = buildButton->Host().WorldPosition();
    if (_currencyService->WithoutSave().SpentCurrency(_currentItemCostType, _currentItemCost,
                                                      SpentSource::RenovationLevel)) {
        // Marks the price as taken while the task is still undecided. StartClean and SaveBuiltItem
        // end the hold and keep the price, while the abort action of ShowTaskConfirm and
        // AbortChoisePanel end it and pay back. A new way out of the task has to release it too.
        Part<HeldPrice>().Hold(_currentItemCostType, _currentItemCost);
        SetCanUseButton(false);
        // A task that costs nothing has nothing to fly, so its confirmation opens at once.
        // Otherwise it opens from the end action of the flight.
        if (_currentItemCost == 0)
            buildButton->ShowTaskConfirm();
        else
            FlyPriceTo(buildButton);
    } else {
        OnNotEnoughCurrencyToBuildItem(_currentItemCostType);
    }
    buildButton->TryEndTutor();
}

void RoomScreen::FlyPriceTo(const Ref<BuildRoomItemButton>& buildButton) {
    auto type = buildButton->CurrencyType();
    // The flight is only for show, as the price is already spent. The count does not follow the
    // cost: a price of 5 sends 1 piece for tickets and 3 for another currency.
    FlyCurrencyAfterCollect::Instance()->OnRewardTweenCustom(
        {.flyingEndAction = {buildButton.Find(), &BuildRoomItemButton::ShowTaskConfirm},
         .startPos = topBar->GetCurrencyTransform(type),
         .endPos = buildButton->StarTran(),
         .parent = {},
         .isReward = false,
         .count = type == RewardTypeEnum::Tickets ? 1 : 3,
         .material = QMEnumConvertor::RewardTypeToMaterialReward(type),
         .useTailParticle = true});
}

// Reached when spending failed, so there is no hold to release and nothing to refund. The button
// stays usable for another try after the hint screen.
void RoomScreen::OnNotEnoughCurrencyToBuildItem(RewardTypeEnum currencyType) {
    HideUI(true);
    SetCanUseButton(true);
    if (currencyType == RewardTypeEnum::Tickets)
        GUIController::Instance()->ShowScreen<TicketsHintScreen>(false);
    else
        GUIController::Instance()->ShowScreen<CoinsHintScreen>(false);
}

void RoomScreen::ShowTaskConfirm(TaskConfirmContainer::TaskConfirmData data) {
    HideUI(false);
    auto button = data.targetObject->Get<BuildRoomItemButton>();
    button->MakeInvisible();
    // The refund captures the currency but reads the amount from _currentItemCost when it runs.
    // That works because the lock from OnClickBuildButton keeps another tap from overwriting it.
    // The button is tested first in case it is gone by then.
    data.abortAction = Action(this, [this, button, currency = data.currency] {
        if (button) button->Show();
        Part<HeldPrice>().Release();
        _currencyService->EarnCurrency(currency, _currentItemCost, EarnedSource::RenovationLevelAborting);
    });
    _taskConfirmContainer->Show(this, data);
    // The guided confirmation is tried only for the first cleaning of all: home 0 while its room 0
    // is not yet clean.
    int home = Renovation::Instance()->CurrentHomeIndex();
    if (home == 0 && !Renovation::Instance()->IsRoomClean(home, 0)) TryShowInteractiveTutorial();
}

void RoomScreen::AcceptTask() { BreakTutorial(); }

// Brings back the controls hidden by ShowTaskConfirm and opens the lock taken at the tap. The
// refund is not made here but in the abort action.
void RoomScreen::AbortTask() {
    BreakTutorial();
    ShowUI(false, {});
    SetCanUseButton(true);
}

// The price was settled at the tap, so the currency and amount passed in are ignored and only the
// item decides what happens.
void RoomScreen::TryUseBuildButton(Ref<VisualRoomItem> roomItem, RewardTypeEnum, int, Ref<Object>, bool,
                                   bool) {
    Log::Info("TryUse");
    SetCanUseButton(false);
    OnUsedBuildItem(roomItem);
}

// An item that is empty counts as cleaning, just like one of type Clear. For other items the
// variant panel opens, and its three callbacks decide how the task goes on.
Task<> RoomScreen::OnUsedBuildItem(Ref<VisualRoomItem> roomItem) {
    if (!roomItem || roomItem->ItemType() == RoomItemType::Clear) {
        StartClean();
        // Setting the dialog after StartClean is still in time, because EndClean reads it only
        // after its one second wait.
        Renovation::Instance()->SetCurrentRenovationDialogInfo(_currentRoom->ClearDialogInfo());
        co_return;
    }
    _choiceState = true;
    _currentVisualRoomItem = roomItem;
    HideUI(false);
    co_await topBar->HideAsync();
    currentBuildItem->Activate();
    SoundManager::PlayEffect(ClipType::ChangeRenovationObject);
    _chooseVariantPanel->Setup(roomItem, {this, &RoomScreen::OnChooseItemVariant},
                               {this, &RoomScreen::AbortChoisePanel},
                               {this, &RoomScreen::OnBuildItemConfirmed});
    _chooseVariantPanel->Show();
    Renovation::Instance()->SetCurrentRenovationDialogInfo(roomItem->DialogInfo());
}

// Makes the cleaning final. The hold is dropped without a refund, then level, clean flag and chest
// are all changed before the single Save, so they are stored together. Keep new progress above
// that call.
void RoomScreen::StartClean() {
    Log::Info("StartClean");
    Part<HeldPrice>().Release();
    ++_renovationData->RenovationLevel;
    HideUI(false);
    Renovation::Instance()->CurrentHome()->Rooms.front()->RoomWasClean = true;
    MainStory::Instance()->RenovationLevelComplete();
    auto reward =
        _renovationBalanceConfig->GetCleanRewardSettings(Renovation::Instance()->CurrentHomeIndex());
    if (reward->IsNeedReward()) AddChest(reward->ChestType(), "renovation_level");
    _currentRoom->UpdateBackAfterClean(500);
    // Returns at its first wait, so the dust, the save and the removal of the buttons below come
    // before the conversation.
    EndClean();
    if (auto dust = _currentRoom->CurrentCleanEffect()) dust->Play({}, {});
    DataController::Instance()->Save();
    SoundManager::PlayEffect(ClipType::SetObject);
    _currentRoom->ClearBuildButtons();
}

Task<> RoomScreen::EndClean() {
    co_await Seconds(1);
    Log::Info("EndClean");
    PlayDialogThen(Renovation::Instance()->CurrentRenovationDialogInfo(),
                   {this, &RoomScreen::OnCleaningCompleted});
}

// Conversations are for players of the old balance.
void RoomScreen::PlayDialogThen(const Shared<RenovationDialogInfo>& dialog, Action next) {
    // Without a conversation next runs before this method returns, otherwise the dialog gets it to
    // run later. Callers must be ready for both.
    if (dialog && dialog->IsThere() && _userData->oldUser)
        _renovationPanel->Show(std::move(next), dialog);
    else
        next();
}

// Saved together with what it is for.
void RoomScreen::AddChest(ChestType type, const char* source) {
    // The chest is granted here but not shown. The flag leaves showing it to ShowNewChestThen, and
    // the callers save afterwards.
    auto screen = GUIController::Instance()->FoundScreen<NewChestScreen>();
    screen->Init(type, {}, source, 1);
    screen->AddReward();
    _isChestNew = true;
}

void RoomScreen::ShowNewChestThen(Action next) {
    // The exchange clears the flag while reading it, so one AddChest leads to one showing. With no
    // new chest next runs at once, otherwise when the chest screen closes.
    if (!std::exchange(_isChestNew, false)) return next();
    GUIController::Instance()->FoundScreen<NewChestScreen>()->SetCloseAction(std::move(next));
    GUIController::Instance()->ShowScreen<NewChestScreen>(false);
}

void RoomScreen::OnCleaningCompleted() {
    _interstitialInfo->IncreaseRenovationInRow();
    ShowNewChestThen({this, &RoomScreen::ShowRoomContent});
    SetCanUseButton(true);
    // Cleaning has no variant to report, so it is sent as task 0 with choice -1.
    SendItemBuilded(0, -1);
}

void RoomScreen::SendItemBuilded(int taskId, int choice) const {
    _analyticsService->CreateEvent(Events::RoomItemBuilded)
        .SetRenovationProgress()
        .AddParameter(Parameters::TaskId, taskId)
        .AddParameter(Parameters::Choice, choice)
        .SendEvent();
}

void RoomScreen::SendDecorPayment(const char* type) const {
    _analyticsService->CreateEvent(Events::RenovationDecorPayment)
        .AddParameter(Parameters::Type, std::string(type))
        .AddParameter(Parameters::TaskId, _currentVisualRoomItem->Index())
        .AddParameter(Parameters::Choice, currentBuildItem->CurrentVariatIndex())
        .SetRenovationProgress()
        .SendEvent();
}

// Gives up the task from the variant panel and pays back the price taken at the tap. PayBuild also
// comes through here when the variant itself cannot be paid.
void RoomScreen::AbortChoisePanel() {
    _choiceState = false;
    _analyticsService->CreateEvent(Events::RenovationTaskAborted)
        .AddParameter(Parameters::HouseId, Renovation::Instance()->SelectHomeIndex)
        .AddParameter(Parameters::TaskId, _currentVisualRoomItem->Index())
        .SendEvent();
    Part<HeldPrice>().Release();
    _currencyService->EarnCurrency(_currentItemCostType, _currentItemCost,
                                   EarnedSource::RenovationLevelAborting);
    SetCanUseButton(true);
    BreakTutorial();
}

// The price held since the tap covers the task itself. The chosen variant may ask for a payment of
// its own, and its balance entry says which kind.
void RoomScreen::OnBuildItemConfirmed(int optionIndex) {
    auto balance = _houseBalance->GetBuildItemBalance(_currentVisualRoomItem->Index());
    switch (balance->GetPaymentType(optionIndex)) {
    case PaymentType::Free: return FreeBuild();
    case PaymentType::Ads: return AdsBuild();
    case PaymentType::Currency:
        auto cost = balance->GetDecorationCostInfo(optionIndex);
        PayBuild(cost->rewardType, cost->rewardValue);
    }
}

void RoomScreen::FreeBuild() {
    SendDecorPayment("free");
    CompleteBuild();
}

void RoomScreen::AdsBuild() {
    auto ads = ZampAdsManager::Instance();
    // Both early failures leave the task open: the hold stays, and the panel is made usable again
    // so that another variant can be picked.
    if (!Part<Device>().isOnline()) return OnAdsBuildFailed("internet.connect");
    if (!ads->IsAvailableRewarded()) return OnAdsBuildFailed("energy.dialog.no_internet");
    ads->ShowRewarded({this, [this] { CompleteBuild(); }},
                      {this, [this] { _chooseVariantPanel->InteractableEnable(true); }}, ScreenName);
    SendDecorPayment("ads");
}

void RoomScreen::OnAdsBuildFailed(const char* textKey) {
    _chooseVariantPanel->InteractableEnable(true);
    _chooseVariantPanel->ShowFailBubble(textKey);
}

void RoomScreen::PayBuild(RewardTypeEnum currencyType, int currencyCount) {
    if (_currencyService->WithoutSave().SpentCurrency(currencyType, currencyCount,
                                                      SpentSource::RenovationLevel)) {
        // Saved before the flight starts, so the spent currency and the item it bought are stored
        // together. The end of the flight only plays the result.
        SaveBuiltItem();
        FlyCurrencyAfterCollect::Instance()->OnRewardTweenCustom(
            {.flyingEndAction = {this, [this] { OnBuildItemPaidSucces(); }},
             .startPos = topBar->GetCurrencyTransform(currencyType),
             .endPos = _chooseVariantPanel->CostIconTransform(),
             .parent = {},
             .isReward = false,
             .count = currencyCount,
             .material = QMEnumConvertor::RewardTypeToMaterialReward(currencyType),
             .useTailParticle = true});
        return;
    }
    // Too little for the variant ends the whole task. With a task price of 2, a variant cost of 50
    // and 30 owned, the 2 come back through AbortChoisePanel and the shop opens.
    _chooseVariantPanel->Close();
    AbortChoisePanel();
    TaskController::Instance()->SetCurrentTaskInfo({});
    GUIController::Instance()->ShowScreen<ShopGemsScreen>(false);
}

Task<> RoomScreen::OnBuildItemPaidSucces() {
    co_await topBar->HideAsync();
    _chooseVariantPanel->Close();
    SendDecorPayment("paid");
    BuildItem();
}

// Price, item and chest stand in the same save; what follows only shows them.
void RoomScreen::SaveBuiltItem() {
    // From here the price is final, so the hold must end before the save below, or a price already
    // used would be stored as still open.
    Part<HeldPrice>().Release();
    auto renovation = Renovation::Instance();
    int item = _currentVisualRoomItem->Index();
    renovation->SetBuildRoomItemToCurrentHome(0, item, true, currentBuildItem->CurrentVariatIndex());
    ++_renovationData->RenovationLevel;
    MainStory::Instance()->RenovationLevelComplete();
    auto balance = _houseBalance->GetBuildItemBalance(item);
    // Must follow SetBuildRoomItemToCurrentHome, so that the item just built counts. With four of
    // five items built before, the fifth makes this true.
    bool isRoomComplete = renovation->CheckRoomComplete(renovation->CurrentHomeIndex(), 0);
    // Players of the old balance can get a chest for each item, new ones only for the item that
    // completes the room. Either way the balance entry must enable it.
    if (balance->RewardEnable() && (isRoomComplete || _userData->oldUser))
        AddChest(balance->ChestType(), isRoomComplete ? "complete_house" : "renovation_level");
    DataController::Instance()->Save();
}

// The way for variants that cost no currency. It saves before its first wait, as PayBuild does for
// paid ones.
Task<> RoomScreen::CompleteBuild() {
    SaveBuiltItem();
    co_await topBar->HideAsync();
    BuildItem();
    _chooseVariantPanel->Close();
}

// Shows an item that is already saved: the choice is marked, and a second later the real item is
// placed and the preview switched off. It relies on SaveBuiltItem having run and must not grant or
// count progress again.
Task<> RoomScreen::BuildItem() {
    Log::Info("BuildItem");
    _choiceState = false;
    SetCanUseButton(false);
    SendItemBuilded(_currentVisualRoomItem->Index(), currentBuildItem->CurrentVariatIndex());
    currentBuildItem->Select();
    co_await Seconds(1);
    _interstitialInfo->IncreaseRenovationInRow();
    _currentVisualRoomItem->Host().SetActive(true);
    _currentVisualRoomItem->Place(currentBuildItem->CurrentVariatIndex());
    currentBuildItem->Deactivate();
    StopSmartHints();
    _inactivity.Stop();
    // Read after Place and captured by value, so the branch taken after the conversation is
    // decided here.
    bool isRoomComplete = _currentRoom->IsRoomComplete();
    PlayDialogThen(Renovation::Instance()->CurrentRenovationDialogInfo(),
                   {this, [this, isRoomComplete] { EndBuildItem(isRoomComplete); }});
}

void RoomScreen::EndBuildItem(bool isRoomComplete) {
    if (isRoomComplete)
        OnRoomCompleted();
    else
        OfferNextTask();
    // Runs while OfferNextTask is still waiting for its first frame, so a lock that method sets
    // later for a reward is not undone here.
    SetCanUseButton(true);
}

// Old players see their chest first and go on in OnNewChestGettedAfterItemBuilded. New ones have
// the room progress bar filled instead.
Task<> RoomScreen::OfferNextTask() {
    if (_userData->oldUser) co_return ShowNewChestThen({this, &RoomScreen::OnNewChestGettedAfterItemBuilded});
    Renovation::Instance()->SetCurrentRenovationDialogInfo({});
    _isBarFilling = true;
    ShowRoomContent();
    // StartCheckInactivity returns early when hints are not allowed, so the arrows are stopped
    // here on their own.
    StopSmartHints();
    StartCheckInactivity();
    // Waits at least one frame, then until the controls are shown, so the bar is not filled while
    // it is still hidden.
    do co_await NextFrame();
    while (!_isShowedUI);
    if (_progressBar->CanGetReward()) SetCanUseButton(false);
    co_await _progressBar->FillProgressBarAsync(_currentBuildItemPosition);
    _isBarFilling = false;
}

// The controls and hints are set up before the advertising point is handled, so the room is ready
// behind whatever that shows.
void RoomScreen::OnNewChestGettedAfterItemBuilded() {
    Renovation::Instance()->SetCurrentRenovationDialogInfo({});
    ShowRoomContent();
    StopSmartHints();
    StartCheckInactivity();
    _adsEntryPointService->HandleInterstitialPoint(InterstitialEntryPoint::RenovationReward);
}

// The controls come back, with the buttons of what can be done now.
void RoomScreen::ShowRoomContent() {
    GUIController::Instance()->ShowScreen<RoomScreen>(false);
    _currentRoom->LoadBuildButtons();
    _currentRoom->PlayFlyButtons();
}

// Ends a room in a fixed order: its closing conversation, the chest of the last item if there is a
// new one, then CompleteHouse.
void RoomScreen::OnRoomCompleted() {
    auto home = Renovation::Instance()->GetHomeConfig(Renovation::Instance()->SelectHomeIndex);
    PlayDialogThen(home->RoomInfoList.front()->DialogInfo(),
                   {this, [this] {
                        ShowNewChestThen({this, &RoomScreen::CompleteHouse});
                        SetCanUseButton(true);
                    }});
}

void RoomScreen::CompleteHouse() {
    Renovation::Instance()->SelectedHome()->IsComplete = true;
    _analyticsService->CreateEvent(Events::HouseCompleted)
        .AddParameter(Parameters::HouseId, Renovation::Instance()->SelectHomeIndex)
        .SendEvent();
    HideUI(true);
    _currentRoom->ClearBuildButtons();
    // New players get the house reward in every case, old ones only if the balance enables it. The
    // reward is granted before its screen opens, since that screen only displays it.
    if (!_userData->oldUser || _houseBalance->ChestRewardEnable()) {
        GUIController::Instance()->FoundScreen<ScreenHomeComplete>()->GrantReward();
        return GUIController::Instance()->ShowScreen<ScreenHomeComplete>(false);
    }
    // Without a reward screen to lead on, the completed house is saved here and the hub opens once
    // this screen has hidden.
    DataController::Instance()->Save();
    Hide([] { EventsHolder::OnOpenHubScreen(); });
}

} // namespace Quillmere
