/*
 * Runs the screen after a won level as a chain of waits: greeting, task panel, piggy bank and
 * buttons, then the way out. The exits share a few flags: CanUseButton locks taps, while
 * _isLeaving and the game manager's IsStartingGame mark a departure under way and keep late
 * animations from opening things again. Both ways out put the offers away, fly the rewards and end
 * in ExitFromLevelComplete, which picks the destination from those flags. HideUI and ShowUI take
 * the controls away and bring them back around other windows, and EndShowUI completes the return.
 */
#include "level/screens/ScreenLevelCompleted.h"

#include "core/GameManager.h"
#include "core/repositories/AdsRepository.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "economy/CurrencyService.h"
#include "economy/dailybonus/DailyBonusScreen.h"
#include "economy/energy/EnergyHintService.h"
#include "economy/energy/EnergyManager.h"
#include "engine/animation/Tween.h"
#include "engine/data/Log.h"
#include "events/screens/CoreEventInfoScreen.h"
#include "events/screens/LevelCompletedCoreEventButton.h"
#include "level/GameController.h"
#include "level/GeneralCoreInfo.h"
#include "level/SessionGameBoardInfo.h"
#include "shop/PiggyBankController.h"
#include "shop/screens/BuyPiggyBankScreen.h"
#include "shop/screens/PiggyBankContainer.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/GUIController.h"
#include "ui/TopBar.h"
#include "ui/VeilHandover.h"
#include "ui/screens/MainScreen.h"
#include "ui/tutorial/NewUserFlowConfig.h"

namespace Quillmere {

// The strings must match the animation and method names in use: ShowButtons, which ShowUI plays,
// is tied here to EndShowUI, which runs the stored callback and unlocks the buttons.
void ScreenLevelCompleted::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), ScreenLevelCompleted, _continueButton, goToMainButton, piggyButton,
           openNextLevelButton, anim, continueButtonsAnim, _coinsWonContainer, _coinsWonText, _nora, _rewards,
           _rewardVideo, _taskView, _smartHints, piggyBankContainer, _levelCompletedCoreEventButton,
           _tutorials)
        .Method("EndShowUI", &ScreenLevelCompleted::EndShowUI)
        .Method("PlayShowUISound", &ScreenLevelCompleted::PlayShowUISound)
        .Method("PlayHideUISound", &ScreenLevelCompleted::PlayHideUISound)
        .Awaits("ShowButtons", "EndShowUI");
}

void ScreenLevelCompleted::OnScreenCreated() {
    auto& core = RepositoryBase::CoreRepository();
    _gameData = DataController::Instance()->GetGameData();
    _sessionGameBoardInfo = core.WordConnectGameBoard.get();
    _currencyService = Service<CurrencyService>();
    _rewards->Construct(topBar);
    _coreEventsData = core.CoreEventData.get();
    _ads = MakeOwned<LevelCompletedAds>(this);
    _taskView->Construct();
    _levelCompletedCoreEventButton->Initialize();
}

void ScreenLevelCompleted::OnStart() {
    // This button goes straight to the hub, whereas continue, fast task and next level first hand
    // over an event gift that is due.
    goToMainButton->clicked.Add(this, [this] { LeaveForHub("go_to_main", false); });
    _continueButton->clicked.Add(this, [this] {
        if (!TakeEventGift()) LeaveForHub("", false);
    });
    _taskView->FastBuyTaskButton()->clicked.Add(this, [this] {
        if (!TakeEventGift()) LeaveForHub("fast_story", true);
    });
    openNextLevelButton->GetButton()->clicked.Add(this, &ScreenLevelCompleted::OnPlayButtonClicked);
    piggyButton->clicked.Add(this, &ScreenLevelCompleted::OpenPiggyBank);
    _rewardVideo->AdsOfferButton()->clicked.Add(this, [this] {
        if (CanUseButton()) _rewardVideo->TryShowVideoReward(ScreenName);
    });
    _rewardVideo->Rewarded.Add(_taskView.Find(), &LevelCompletedTaskView::OnCurrencyAdded);
    // A second way into the same step as ActivateUI takes; the flag inside lets just the first one
    // through.
    _taskView->ProgressAnimated.Add(this, &ScreenLevelCompleted::ActivatePiggyBankAndCompleteButton);
    // The controls wait for the greeting to go, which GreetPlayer sets off.
    _nora->Gone.Add(this, [this] { ActivateUI(); });
    InitTopBar();
}

// Must run before OnShow, because UpdateUI picks the won-coins panel by the game type and
// SetStateButtons reads _isLastLevel.
void ScreenLevelCompleted::Init(GameTypeEnum gameType) {
    _currentGameType = gameType;
    _rewards->ShowStarPlace(gameType != GameTypeEnum::BonusGame);
    if (gameType == GameTypeEnum::None) _isLastLevel = GameManager::Instance()->IsAllGameLevelsComplete();
}

// The order matters: ResetShowing works out _isAvailableUserFlow, which UpdateUI needs to choose
// the buttons, and the video offer takes its combo reward after UpdateUI has shown the rewards.
void ScreenLevelCompleted::OnShow() {
    ResetShowing();
    PlaySounds();
    _nora->Clap();
    UpdateUI();
    if (EnergyManager::Instance().IsEnergyInfinity()) ++_gameData->LevelsPassedUseEnergyInfinity;
    _rewardVideo->SetupAdsReward(_rewards->ComboReward());
    SetCanUseButton(!_coreEventsData->IsPlayerNeeded()); // until its own buttons have come
    _smartHints->StartCheckInactivity();
    // Not awaited, so the rest of OnShow runs while the greeting is still on screen.
    GreetPlayer();
    RepositoryBase::AdsRepository().InterstitialInfo->IncreaseLevelsInRow();
}

// The same screen object can be shown again, so the marks of the previous showing are cleared
// first.
void ScreenLevelCompleted::ResetShowing() {
    _isShowedPiggyBank = _hideWasAnimated = _offerShownAfterOutOfEnergy = _isLeaving = false;
    _ads->Reset();
    _tutorials->IsSkipInterstitial = false;
    _isAvailableUserFlow =
        RepositoryBase::ConfigRepository().NewUserFlow->IsAvailableUserFlow(GameFlowPositionType::Level);
    // TryStartNextLevel leaves this set on its way out. Were it still true, IsLeaving would hold
    // and the buttons would never appear.
    GameManager::Instance()->IsStartingGame = false;
    piggyBankContainer->Host().SetActive(false);
}

void ScreenLevelCompleted::PlaySounds() {
    auto sounds = SoundManager::Instance();
    // Comes first, or it would cut off the effects started below.
    sounds->StopAllSounds();
    for (auto clip : {ClipType::Whoosh, ClipType::Petard, ClipType::GameLevelComplete})
        SoundManager::PlayEffect(clip);
    // These two go on until OnHide stops them by name; a clip added here needs a matching Stop
    // there.
    for (auto clip : {ClipType::ShineStarInLevelComplete, ClipType::RewardGlow}) sounds->Play(clip, true);
}

void ScreenLevelCompleted::UpdateUI() {
    auto game = GameManager::Instance()->GameController();
    Log::Info("Total Won: {}  {}", game->CoinsReceivedForLevel, game->CoinsComboReceived);
    _rewards->Show();
    _taskView->Setup();
    SetStateButtons();
    // Decided once per showing; both the veil handover and StartLevel rely on the same answer.
    _needShowDailyBonus = GameManager::Instance()->CanShowDailyBonus();
    _coinsWonText->text = std::to_string(game->CoinsReceivedForLevel);
    _coinsWonContainer->SetActive(_currentGameType == GameTypeEnum::BonusGame);
}

// In the newcomer flow just the continue button is on. Otherwise the hub button shows, joined by
// the next-level button unless the last level is done: with the flow off and _isLastLevel true,
// the hub is the one way on.
void ScreenLevelCompleted::SetStateButtons() {
    _continueButton->Host().SetActive(_isAvailableUserFlow);
    goToMainButton->Host().SetActive(!_isAvailableUserFlow);
    bool isNextShown = !_isAvailableUserFlow && !_isLastLevel;
    openNextLevelButton->Host().SetActive(isNextShown);
    if (isNextShown) openNextLevelButton->UpdateUI(_gameData->CurrentLevel, GameLevelDifficultyType::Normal);
}

// Holds the greeting for two seconds; its Gone event then carries on to ActivateUI.
Task<> ScreenLevelCompleted::GreetPlayer() {
    _nora->Show();
    co_await Seconds(2);
    _nora->Hide();
}

// Not behind a window that a quick finger has opened: its buttons would lead two ways at once.
Routine ScreenLevelCompleted::ActivateUI() {
    co_await Until([this] { return GUIController::Instance()->CurrentScreen() == this; });
    topBar->ShowAnimation();
    // Newcomers are led on, whatever they tap: a task would be promised and another thing come.
    if (!_isAvailableUserFlow && _taskView->CanShow()) co_await _taskView->ShowFastTaskPanelAsync();
    // Has no effect if the task view's progress event got here first.
    ActivatePiggyBankAndCompleteButton();
    TryShowCoreEventContent();
}

// Exchange returns the old value while setting the flag, so the first call gets through and later
// ones return. The flag is set even when the piggy bank is closed: it means that this step has
// passed, and ShowUI and EndShowUI read it so.
void ScreenLevelCompleted::ActivatePiggyBankAndCompleteButton() {
    if (std::exchange(_isShowedPiggyBank, true)) return;
    if (PiggyBankController::Instance()->IsPiggyBankOpen(_gameData->CurrentLevel)) ShowPiggyBank();
    ActivateCompleteButton();
}

void ScreenLevelCompleted::ShowPiggyBank() {
    auto bank = PiggyBankController::Instance();
    if (bank->UseFillScreen()) return piggyBankContainer->SimpleActivate(); // it has filled there
    // Taking the share comes before drawing it. With added at 5 and isFull false the container
    // plays a fill of 5; with added at 0 it simply appears.
    auto share = bank->TakeLevelShare();
    if (share.added > 0)
        piggyBankContainer->ShowFill(share.added, share.isFull);
    else
        piggyBankContainer->SimpleActivate();
}

void ScreenLevelCompleted::ActivateCompleteButton() {
    if (IsLeaving()) return; // while the piggy bank was still filling
    continueButtonsAnim->Play("Appearance");
    if (_currentGameType == GameTypeEnum::BonusGame) anim->Play("AppearanceWonCoins");
    // Newcomers get no tutorials here, as their flow leads them on.
    if (!_isAvailableUserFlow) TryShowTutorials();
}

void ScreenLevelCompleted::DeactivateCompleteButton() {
    continueButtonsAnim->Play("Disappearance");
    if (_currentGameType == GameTypeEnum::BonusGame) anim->Play("DisappearanceWonCoins");
}

void ScreenLevelCompleted::OpenPiggyBank() {
    if (CanUseButton()) GUIController::Instance()->ShowScreen<BuyPiggyBankScreen>(false);
}

// Removes the piggy bank at once and brings the gems counter in for a second.
void ScreenLevelCompleted::OnBuyPiggyBank() {
    piggyBankContainer->Host().SetActive(false);
    MoveGemsCounter(true);
}

Task<> ScreenLevelCompleted::MoveGemsCounter(bool autoHide) {
    anim->Play("ShowGems");
    if (!autoHide) co_return;
    co_await Seconds(1);
    anim->Play("HideGems");
}

// What was collected in the level, or the end of a live event.
Task<> ScreenLevelCompleted::TryShowCoreEventContent() {
    // Has three outcomes: nothing without an active event or when leaving, the event button while
    // the event runs, and the info screen once it has expired. ActivateUI and ShowUI both start it
    // without waiting.
    auto run = _coreEventsData->ActiveEvent();
    if (!run || IsLeaving()) co_return;
    if (!run->Expired()) {
        _levelCompletedCoreEventButton->Show();
        co_return;
    }
    // With another window on top, the info screen holds back until EndShowUI reports the content
    // as shown, so that it does not open over a window still closing.
    if (GUIController::Instance()->CurrentScreen() != this && Host().IsSwitchedOn())
        co_await Until([this] { return _contentShowed; });
    GUIController::Instance()->ShowScreen<CoreEventInfoScreen>(false);
}

// Two departures count: TryGoToMain sets _isLeaving for the hub or a task, and TryStartNextLevel
// sets IsStartingGame for the next level.
bool ScreenLevelCompleted::IsLeaving() const { return _isLeaving || GameManager::Instance()->IsStartingGame; }

void ScreenLevelCompleted::HideUI(bool isHideTopBar) {
    // After FadeOut the same animator is already playing Hide, and HideButtons would take its
    // place.
    if (!_hideWasAnimated) anim->Play("HideButtons");
    DeactivateCompleteButton();
    _levelCompletedCoreEventButton->Hide();
    piggyBankContainer->AnimateHide();
    if (isHideTopBar) topBar->HideAnimation();
    _smartHints->StopSmartHints();
    // Cleared before the event is raised, so listeners that ask ContentShowed get false.
    _contentShowed = false;
    ContentHide.Raise();
}

void ScreenLevelCompleted::ShowUI(bool isShowTopBar, Action endShowAction) {
    Log::Info("ShowUI");
    anim->Play("ShowButtons");
    continueButtonsAnim->Play("Appearance");
    // Kept for EndShowUI, which calls it when the buttons are back.
    endShowMainButtonsAction = std::move(endShowAction);
    if (isShowTopBar) topBar->ShowAnimation();
    auto bank = PiggyBankController::Instance();
    piggyBankContainer->AnimateShow();
    // The badge waits until the piggy bank has had its turn. With a maximum of 100 gems, 100 turns
    // it on and 99 leaves it off.
    if (_isShowedPiggyBank && bank->IsPiggyBankOpen(_gameData->CurrentLevel))
        piggyBankContainer->FullBadjEnable(_gameData->CurrentPiggyBankGems >= bank->MaxGemsCount());
    TryShowCoreEventContent();
    _smartHints->StartCheckInactivity();
    _hideWasAnimated = false;
}

void ScreenLevelCompleted::EndShowUI() {
    // The member is emptied before the call, so the action runs once, and a callback that calls
    // ShowUI again can store a new one without losing it.
    std::exchange(endShowMainButtonsAction, {})();
    _contentShowed = true;
    // Opens the lock that OnShow may have set for a due event gift, but keeps it shut during a
    // departure.
    SetCanUseButton(!IsLeaving()); // a gift that still waits is shown at the hub
    if (_isAvailableUserFlow || IsLeaving()) return;
    if (_isShowedPiggyBank) TryShowTutorials(); // before that its buttons are not there
    ContentShow.Raise();
}

void ScreenLevelCompleted::PlayShowUISound() { SoundManager::PlayEffect(ClipType::ShowUI); }
void ScreenLevelCompleted::PlayHideUISound() { SoundManager::PlayEffect(ClipType::HideUI); }

void ScreenLevelCompleted::OnHide() {
    _rewardVideo->Hide();
    SoundManager::Instance()->Stop(ClipType::ShineStarInLevelComplete);
    SoundManager::Instance()->Stop(ClipType::RewardGlow);
}

void ScreenLevelCompleted::TryShowTutorials() {
    if (!_coreEventsData->IsInfoScreenDue()) _tutorials->TryShowTutorials(); // its screen comes first
}

// Not a coroutine itself: it passes on the ads' task, or an empty one when a tutorial has asked
// for no interstitial.
Task<> ScreenLevelCompleted::ShowInterstitialAsync(std::string placement, bool awaitContentShown) {
    if (_tutorials->IsSkipInterstitial) return {};
    return _ads->ShowInterstitialAsync(std::move(placement), awaitContentShown);
}

void ScreenLevelCompleted::OnPlayButtonClicked() {
    // CanUseButton is asked first because TakeEventGift also answers false when buttons are
    // locked, which alone would let the level start.
    if (CanUseButton() && !TakeEventGift()) TryStartNextLevel();
}

// It is taken where it was earned, however quick the finger.
bool ScreenLevelCompleted::TakeEventGift() {
    bool isDue = CanUseButton() && _coreEventsData->IsPlayerNeeded();
    if (isDue) GUIController::Instance()->ShowScreen<CoreEventInfoScreen>(false);
    return isDue;
}

// To the hub, or through a task.
Task<> ScreenLevelCompleted::LeaveForHub(const char* buttonName, bool fastBuyTask) {
    if (!CanUseButton()) co_return;
    if (*buttonName) SendButtonPressed(buttonName);
    co_await ShowInterstitialAsync(_ADS_INTERSTITIAL_EXIT_TO_HUB, true);
    TryGoToMain(fastBuyTask);
}

// Starts the next level in a fixed order: check the energy, set the flag, record the payment, show
// offers and ads, fly the rewards and the energy, then fade. Nothing before the CanPayLevel check
// commits the player, so running out of energy leaves the screen usable.
Task<> ScreenLevelCompleted::TryStartNextLevel() {
    auto manager = GameManager::Instance();
    _smartHints->StopSmartHints();
    if (manager->IsStartingGame) co_return;
    LevelCompletedTutorials::EndStep();
    if (!_currencyService->CanPayLevel()) co_return co_await ShowOutOfEnergy();
    manager->IsStartingGame = true; // a second tap must not pay the next level's record again
    _sessionGameBoardInfo->Setup();
    RepositoryBase::CoreRepository().GeneralCoreInfo->LevelPaidSuccess(GameTypeEnum::None);
    co_await _ads->TryShowActiveOfferAsync();
    co_await ShowInterstitialAsync(_ADS_INTERSTITIAL_NEXT_LEVEL, true);
    // From here the buttons stay locked; until then IsStartingGame turns away repeated taps.
    PutOffersAway();
    topBar->ShowAnimation();
    co_await Seconds(0.4);
    co_await _rewards->StartFlyRewards();
    // The level is paid inside StartFlyEnergy, so with energy inactive PayLevel is not called
    // here.
    if (EnergyManager::Instance().IsEnergyActive()) co_await StartFlyEnergy();
    HideControls();
    topBar->HideAnimation();
    // Not awaited: its delay of 0.4 seconds runs alongside the fade and the blur started below,
    // and the level begins after it.
    ExitFromLevelComplete(_TIME_WAIT_FOR_EXIT, false);
    FadeOut();
    // The lake comes while the veil goes: the room between them would flash.
    manager->OnStateBlurAction(true);
    if (_needShowDailyBonus) VeilHandover::Keep(Host().Find("Veil"), _TIME_WAIT_FOR_EXIT);
}

void ScreenLevelCompleted::FadeOut() {
    anim->Play("Hide");
    _hideWasAnimated = true;
}

// Tries the mildest help first: a tutorial that takes over ends the matter, then an offer, then
// the energy hint with the controls hidden.
Task<> ScreenLevelCompleted::ShowOutOfEnergy() {
    if (_tutorials->TryShowTutorialBuyEnergy(*topBar)) co_return;
    // The first time the exchange yields false and the offer is shown; later taps in the same
    // showing find true and go straight to the hint.
    if (!std::exchange(_offerShownAfterOutOfEnergy, true)) co_await _ads->TryShowActiveOfferAsync();
    HideUI(true);
    Service<EnergyHintService>()->ShowEnergyHint(false);
    SetCanUseButton(true);
}

// Both checks stand before the first wait. PutOffersAway then locks the buttons, so a second tap
// ends here instead of flying the rewards twice.
Task<> ScreenLevelCompleted::TryGoToMain(bool fastBuyTask) {
    if (GameManager::Instance()->IsStartingGame || !CanUseButton()) co_return;
    // Set before any wait, so a piggy bank or event step that finishes meanwhile sees the
    // departure and opens nothing.
    _isLeaving = true;
    PutOffersAway();
    co_await _rewards->StartFlyRewards();
    HideControls();
    LevelCompletedTutorials::EndStep();
    // StartLevel sets this for the daily bonus; a player bound for the hub must not be sent into a
    // level by it.
    GameManager::Instance()->NeedStartGameLevelAfterDailyBonus = false;
    if (_isAvailableUserFlow || fastBuyTask) FadeOut(); // what comes next is behind the veil
    ExitFromLevelComplete(_TIME_WAIT_FOR_EXIT, fastBuyTask);
}

// The tap is answered at once, before the rewards fly.
void ScreenLevelCompleted::PutOffersAway() {
    SetCanUseButton(false);
    DeactivateCompleteButton();
    _taskView->HideFastTaskPanel();
    _rewardVideo->Hide();
}

void ScreenLevelCompleted::HideControls() {
    HideUI(true);
    continueButtonsAnim->Play("HideAds");
}

// Energy is paid before the icons fly, and the task ends when they land. Three icons are used
// whatever the level costs.
Task<> ScreenLevelCompleted::StartFlyEnergy() {
    _currencyService->PayLevel();
    Completion<> landed;
    constexpr int icons = 3;
    // The callback holds a copy of landed, and finishing that copy is what releases the wait
    // below.
    FlyCurrencyAfterCollect::Instance()->FlySpentEnergy(
        topBar->GetCurrencyTransform(RewardTypeEnum::Energy), &openNextLevelButton->Host(),
        EnergyManager::LevelCost(), icons, Action::Free([landed] { landed.Finish(); }));
    co_await landed;
}

// The single junction for leaving. The newcomer flow wins over everything, then a level being
// started, then the task, and the hub is what remains.
Task<> ScreenLevelCompleted::ExitFromLevelComplete(float delay, bool fastBuyTask) {
    co_await Seconds(delay);
    auto manager = GameManager::Instance();
    manager->GameController()->GameLevelState = GameLevelStateEnum::None;
    if (_isAvailableUserFlow) {
        // Without this the flag would stay set, and IsLeaving would go on reporting a departure.
        manager->IsStartingGame = false; // the next level waits for what comes first
        co_return RepositoryBase::ConfigRepository().NewUserFlow->NextFlow(GameFlowPositionType::Level);
    }
    if (manager->IsStartingGame)
        StartLevel();
    else if (fastBuyTask)
        _taskView->StartTask();
    else
        manager->ShowScreenAfterFakeLoading<MainScreen>(true, {}, GameTypeEnum::None);
    // Cleared after StartLevel has read it.
    _needShowDailyBonus = false;
}

// Opens the daily bonus in place of the level when one is due; otherwise starts the level directly
// and reports the play button.
void ScreenLevelCompleted::StartLevel() {
    auto manager = GameManager::Instance();
    Hide();
    if (_needShowDailyBonus) { // which starts the level when it closes
        manager->NeedStartGameLevelAfterDailyBonus = true;
        return GUIController::Instance()->ShowScreen<DailyBonusScreen>(false);
    }
    manager->StartLevel(true, GameTypeEnum::None);
    SendButtonPressed("play");
}

} // namespace Quillmere
