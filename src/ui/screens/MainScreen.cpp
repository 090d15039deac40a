/*
 * Runs the hub: refreshes what it shows, decides when its buttons take taps, and leads on to a
 * level, the journal, the chests or the piggy bank. Enabling the screen locks the buttons and
 * loads the state; the end of the entry animation unlocks them and lets the announcements begin.
 * The ways to a level, the journal and the chests lock them again and hide the hub before they go
 * on. HideUI and ShowUI take the controls away and bring them back while the screen stays, and
 * StateAnimation remembers which came last.
 */
#include "ui/screens/MainScreen.h"

#include "cheats/CheatTool.h"
#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/repositories/AdsRepository.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "economy/CurrencyService.h"
#include "economy/chests/ChestsScreen.h"
#include "economy/energy/EnergyHintService.h"
#include "economy/energy/EnergyManager.h"
#include "engine/animation/Animator.h"
#include "engine/data/Log.h"
#include "engine/platform/Localization.h"
#include "events/screens/HubCoreEventButton.h"
#include "level/GeneralCoreInfo.h"
#include "level/SessionGameBoardInfo.h"
#include "renovation/Renovation.h"
#include "services/ads/AdsEntryPointService.h"
#include "services/ads/ZampAdsManager.h"
#include "services/notifications/NotificationController.h"
#include "shop/OfferController.h"
#include "shop/PiggyBankController.h"
#include "shop/screens/BuyPiggyBankScreen.h"
#include "story/EventsHolder.h"
#include "story/MainStory.h"
#include "story/TaskController.h"
#include "story/configs/TaskConfig.h"
#include "story/hub/StoryContainer.h"
#include "story/journal/JournalScreen.h"
#include "story/locations/LocationSpawner.h"
#include "ui/Counter.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/GUIController.h"
#include "ui/InfoPanelWithDescription.h"
#include "ui/TopBar.h"
#include "ui/hub/HubAnnouncements.h"
#include "ui/hub/HubOfferEffects.h"
#include "ui/hub/HubPlaces.h"
#include "ui/hub/HubSmartHints.h"
#include "ui/hub/HubTutorials.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

// Methods are bound by name here, and each Awaits pairs a clip with the method expected from it.
// The buttons are unlocked in ShowAnimationEnd and EndShowUI, so a name that no longer matches
// would leave them locked.
void MainScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), MainScreen, anim, playGameButton, _noLevelsNote, _chestButton, piggyButton,
           cheatShowButton, _notificationCounter, _infinityOfferPanel, _welcomeBackBonusPanel, piggyFullBadj,
           _bubbleContainer, _infoPanelPrefab, _offsetInfoPanelEng, _offsetInfoPanelRus, _hubCoreEventButton,
           _places, _announcements, _tutorials, _smartHints, _offerEffects)
        .Method("ShowAnimationEnd", &MainScreen::ShowAnimationEnd)
        .Method("EndShowUI", &MainScreen::EndShowUI)
        .Method("PlayShowUISound", &MainScreen::PlayShowUISound)
        .Method("PlayHideUISound", &MainScreen::PlayHideUISound)
        .Awaits(_MAIN_SCREEN_VIEW_ANIME, "ShowAnimationEnd")
        .Awaits("MainScreenHide", "EndAnimationHide")
        .Awaits("ShowMainButtons", "EndShowUI");
}

void MainScreen::OnScreenCreated() {
    _gameData = DataController::Instance()->GetGameData();
    _generalCoreInfo = RepositoryBase::CoreRepository().GeneralCoreInfo.get();
    _currencyService = Service<CurrencyService>();
    _hubCoreEventButton->Initialize();
    _places->Initialize();
    OfferController::Instance()->InfinityCycle.Ended.Add(this, &MainScreen::EndTimeInfinityOffer);
    PlayButton()->clicked.Add(this, &MainScreen::OnPlayButtonClicked);
    TasksButton()->clicked.Add(this, &MainScreen::OnTaskButtonClicked);
    _chestButton->clicked.Add(this, &MainScreen::OnChestsButtonClicked);
    piggyButton->clicked.Add(this, &MainScreen::OnPiggyBankButtonClicked);
}

void MainScreen::OnStart() {
    if (cheatShowButton) {
        cheatShowButton->Host().SetActive(GameManager::Instance()->IsCheatOn());
        cheatShowButton->clicked.Add(this, [] { CheatTool::Instance()->ShowPanel(); });
    }
    NotificationController::RegisterPushNotifications();
}

Ref<Button> MainScreen::TasksButton() const { return _places->TasksButton(); }
Ref<StoryContainer> MainScreen::StoryContainer() { return _places->StoryContainer(); }

void MainScreen::OnEnable() {
    // Locked while the hub is being built; the end of the show animation unlocks them.
    SetCanUseButton(false);
    Load();
    UpdateChestButtonUI();
    ZampAdsManager::Instance()->RequestCurrencyBalance(5);
    Service<EnergyHintService>()->Reset();
}

void MainScreen::Load() {
    GameManager::Instance()->startStoryType = StartStoryType::Hub;
    UpdateInfo();
    // Kept off until the controls are up: EndShowUI and OnSetFocus turn the effects on.
    _offerEffects->SetActive(false);
    Renovation::Instance()->UpdateSelectHome();
    LocationSpawner::Instance()->LocationSpawn();
    LocationSpawner::Instance()->Show(true);
    InitTopBar();
    _places->ShowMeta();
    topBar->_interactable = true;
    UpdateWelcomeBackBonusPanel();
    UpdateNotificationCounter();
    _offerEffects->RestartBlicks();
}

// Only now, as what it shows in place of its controls needs the hub to be there.
void MainScreen::OnShow() {
    // When an announcement takes the entry, the show animation isn't played here. The buttons then
    // stay locked until something else, such as ShowUI, brings the controls up.
    if (!_announcements->TryShowAtEntry()) PlayShowAnimate();
}

void MainScreen::UpdateInfo() {
    StopWaitForHints();
    // Left raised by the start of a level, this would make IsScreenInteractable refuse taps after
    // the return.
    GameManager::Instance()->IsStartingGame = false;
    MainStory::Instance()->RecalculateStoryProgress();
    SoundManager::Instance()->musicUiVol = 1;
    SoundManager::Instance()->PlaySoundTrack(true, false);
    UpdatePlayButton();
    UpdatePiggyBank();
    _infinityOfferPanel->SetActive(OfferController::Instance()->NeedShowInfinityOffer());
}

// Another language may have no level left, or some again.
void MainScreen::UpdatePlayButton() {
    bool canStart = GameManager::Instance()->IsCanStartGame();
    playGameButton->Host().SetActive(canStart);
    _noLevelsNote->SetActive(GameManager::Instance()->IsAllGameLevelsComplete());
    PlayButton()->interactable = canStart;
    // The button gets its level only when one can be started; otherwise it is hidden and keeps its
    // old look.
    if (canStart) playGameButton->UpdateUI(_gameData->CurrentLevel, GameLevelDifficultyType::Normal);
}

void MainScreen::UpdatePiggyBank() {
    auto bank = PiggyBankController::Instance();
    piggyButton->Host().SetActive(bank->IsPiggyBankOpen(_gameData->CurrentLevel));
    // A balance equal to the maximum already counts as full.
    piggyFullBadj->SetActive(bank->GetCurrentBalance() >= bank->MaxBalance());
}

// At level 1 the button is hidden, from level 2 on it shows. It is refreshed in OnEnable, not by
// Load.
void MainScreen::UpdateChestButtonUI() { _chestButton->Host().SetActive(_gameData->CurrentLevel > 1); }

void MainScreen::UpdateWelcomeBackBonusPanel() {
    Log::Info("UpdateWelcomeBackBonusPanel");
    auto offers = OfferController::Instance();
    if (!_welcomeBackBonusPanel) return;
    _welcomeBackBonusPanel->SetActive(offers->NeedShowWelcomeBackBonus());
    offers->TryActivateOffers();
}

void MainScreen::UpdateNotificationCounter() {
    if (!_notificationCounter) return;
    auto config = RepositoryBase::ConfigRepository().Task;
    _notificationCounter->DeactivateCounterByZero = config->_hideZeroCounters;
    _notificationCounter->SetActive(config->_useTaskCounters &&
                                    MainStory::Instance()->IsEnoughCurrencyToAnyActiveStoryTasks());
    // A mark in place of a number: it says that some active task can be paid, not how many.
    _notificationCounter->SetValue("!");
}

void MainScreen::EndTimeInfinityOffer() {
    _infinityOfferPanel->SetActive(false);
    _offerEffects->RestartBlicks();
}

void MainScreen::PlayShowAnimate() {
    topBar->ShowAnimation();
    anim->Play(_MAIN_SCREEN_VIEW_ANIME);
    // Restarted, so that the delay before the first hint counts from this showing.
    _smartHints->RestartWaitForHints();
}

// The controls are up: whoever waits for the screen hears of it here.
void MainScreen::ShowAnimationEnd() {
    Log::Info("ShowAnimationEnd");
    SetCanUseButton(true);
    EndAnimateShow();
    _announcements->ShowFirst();
}

// The flag is ignored: either value moves on to the next announcement.
void MainScreen::TryShowAdditionalScreens(bool) { _announcements->ShowNext(); }
bool MainScreen::TryShowTutorials() { return _tutorials->TryShowTutorials(); }

void MainScreen::PlayJumpJournal() {
    _smartHints->JumpStory();
    // Lets taps through again, as IsScreenInteractable refuses them while a task is flying.
    isFlyingNewTask = false;
}

// All three locks must be open: the one for animations, the one for a flying task and the one for
// a level about to start.
bool MainScreen::IsScreenInteractable() const {
    return CanUseButton() && !isFlyingNewTask && !GameManager::Instance()->IsStartingGame;
}

// The common way to the journal and the chests. The first tap closes the lock, so a second one
// during the hiding is turned away by the check, and next is handed to Hide to run afterwards.
void MainScreen::LeaveFor(void (MainScreen::*next)()) {
    if (!IsScreenInteractable()) return;
    SetCanUseButton(false);
    TutorialManager::CompleteShownStep();
    Hide({this, next});
}

void MainScreen::OnTaskButtonClicked() { LeaveFor(&MainScreen::ShowJournal); }
void MainScreen::OnChestsButtonClicked() { LeaveFor(&MainScreen::ShowChests); }

void MainScreen::ShowJournal() {
    // A reward given here takes the place of the journal, and the tutorial step below isn't
    // completed then.
    if (TaskController::Instance()->GetAdditionalReward()) return;
    auto screens = GUIController::Instance();
    TutorialManager::Instance()->SetComplete(TutorialType::Open_Tasks, 0); // it leads here
    EventsHolder::OnSetFastShowJournalScreen(false);
    screens->ShowScreen<JournalScreen>(true, {}, true);
    SetCanUseButton(true);
}

void MainScreen::ShowChests() { GUIController::Instance()->ShowScreen<ChestsScreen>(true, {}, true); }

void MainScreen::OnPiggyBankButtonClicked() {
    // Doesn't go through LeaveFor: the hub isn't hidden and its buttons aren't locked here.
    if (IsScreenInteractable()) GUIController::Instance()->ShowScreen<BuyPiggyBankScreen>(false);
}

void MainScreen::OnPlayButtonClicked() {
    if (!IsScreenInteractable()) return;
    SetCanUseButton(false);
    // The ad point is only reached when the level can be started and is paid or can be paid.
    // PlayGame is called in either case, because it also deals with missing energy.
    if (CanStartGame()) {
        Service<AdsEntryPointService>()->HandleInterstitialPoint(InterstitialEntryPoint::HubPlayButton);
        SendButtonPressed("play");
    }
    PlayGame();
}

// Only asks; the energy is taken later, in PlayGame. A level that is paid already passes whatever
// the balance.
bool MainScreen::CanStartGame() const {
    return GameManager::Instance()->IsCanStartGame() &&
           (_generalCoreInfo->IsLevelPaid(GameTypeEnum::None) || _currencyService->CanPayLevel());
}

void MainScreen::PlayGame() {
    auto manager = GameManager::Instance();
    if (!manager->IsCanStartGame()) {
        manager->IsStartingGame = false;
        // Takes back the lock set by OnPlayButtonClicked, since no level follows.
        return SetCanUseButton(true);
    }
    TutorialManager::BreakShownStep();
    SetCanUseButton(false);
    manager->IsStartingGame = true;
    // Paid before, so it starts without taking energy a second time.
    if (_generalCoreInfo->IsLevelPaid(GameTypeEnum::None)) return StartedLevel();
    if (!_currencyService->PayLevel()) return OnEnergyMissing();
    RepositoryBase::CoreRepository().WordConnectGameBoard->Setup();
    // Noted right after the payment, so that the check above can spare the player a second one.
    _generalCoreInfo->LevelPaidSuccess(GameTypeEnum::None);
    StopWaitForHints();
    // Both ways lead to StartedLevel: at once when energy isn't active, else as the action handed
    // to the flight of the spent energy from the top bar to the play button.
    if (!EnergyManager::Instance().IsEnergyActive()) return StartedLevel();
    FlyCurrencyAfterCollect::Instance()->FlySpentEnergy(topBar->GetCurrencyTransform(RewardTypeEnum::Energy),
                                                        &playGameButton->Host(), EnergyManager::LevelCost(),
                                                        3, {this, &MainScreen::StartedLevel});
}

// Opens both locks of PlayGame first, as no level starts. A tutorial goes before the hint; only
// when none shows are the controls hidden, which locks the buttons again, and the energy hint
// opened.
void MainScreen::OnEnergyMissing() {
    GameManager::Instance()->IsStartingGame = false;
    SetCanUseButton(true);
    if (TryShowTutorials()) return;
    HideUI(true);
    Service<EnergyHintService>()->ShowEnergyHint(true);
}

void MainScreen::StartedLevel() {
    RepositoryBase::AdsRepository().InterstitialInfo->Reset();
    // The level is started from the action given to Hide, so the hub is put away first.
    Hide({this, [this] {
              SendButtonPressed("play");
              GameManager::Instance()->ChangeGameType(GameTypeEnum::None);
              GameManager::Instance()->StartLevel(false, GameTypeEnum::None);
          }});
}

void MainScreen::HideUI(bool isHideTopBar) {
    Log::Info("HideUI");
    // A second call while hidden plays no clip, but the rest still runs: the hints stop, the
    // buttons lock and ContentHidden is raised again.
    if (StateAnimation != StateAnimationEnum::Hided) {
        anim->Play("HideMainButtons");
        if (isHideTopBar) topBar->HideAnimation();
    }
    StoryContainer()->PlayAnimationState(false);
    StopWaitForHints();
    SetCanUseButton(false);
    ContentHidden.Raise();
    StateAnimation = StateAnimationEnum::Hided;
    _offerEffects->SetActive(false);
    Log::Info("Set StateAnimation Hided");
}

void MainScreen::ShowUI(bool isShowTopBar, Action endShowAction) {
    Log::Info("ShowUI");
    // Stored before the early return below, which runs it at once through EndShowUI. Otherwise it
    // waits for the end of the ShowMainButtons clip, and a newer call replaces it.
    _endShowMainButtonsAction = std::move(endShowAction);
    UpdatePlayButton();
    if (StateAnimation == StateAnimationEnum::Showed) return EndShowUI();
    if (isShowTopBar) topBar->ShowAnimation();
    anim->Play("ShowMainButtons");
    StoryContainer()->PlayAnimationState(true);
    _smartHints->RestartWaitForHints();
    ContentShown.Raise();
    StateAnimation = StateAnimationEnum::Showed;
    Log::Info("Set StateAnimation Showed");
}

void MainScreen::EndShowUI() {
    SoundManager::Instance()->PlaySoundTrack(true, false); // the calendar has its own
    // Unlocked before the action runs, so an action that locks the buttons again has the last
    // word.
    SetCanUseButton(true);
    _endShowMainButtonsAction();
    _offerEffects->SetActive(true);
}

void MainScreen::AnimateHide() {
    Log::Info("Animate Hide");
    StoryContainer()->PlayAnimationState(false);
    // After HideUI the controls are gone already, so the end is reported directly instead of by
    // the MainScreenHide clip. Without this call, whoever waits for the hiding would get no word
    // from here.
    if (StateAnimation == StateAnimationEnum::Hided) {
        _offerEffects->SetActive(false);
        return EndAnimationHide();
    }
    topBar->HideAnimation();
    anim->Play("MainScreenHide");
}

void MainScreen::OnHide() {
    StopWaitForHints();
    _offerEffects->StopBlicks();
    StoryContainer()->OnHide();
    SetCanUseButton(false);
    // A flight cut short by the hiding would otherwise block the taps of the next visit.
    isFlyingNewTask = false;
}

void MainScreen::OnSetFocus() { _offerEffects->SetActive(true); }
void MainScreen::OnLostFocus() { _offerEffects->SetActive(false); }
void MainScreen::StartWaitForHints() { _smartHints->StartWaitForHints(); }
void MainScreen::StopWaitForHints() { _smartHints->StopWaitForHints(); }

void MainScreen::PlayShowUISound() {
    // The flag silences a single sound: reading it also clears it, so the next showing is heard
    // again.
    if (!std::exchange(GameManager::Instance()->lockShowUISoundForFakeLoad, false))
        SoundManager::PlayEffect(ClipType::ShowUI);
}
void MainScreen::PlayHideUISound() { SoundManager::PlayEffect(ClipType::HideUI); }

void MainScreen::OnGiftInfoPanelCreated(InfoPanel& panel, const Ref<Object>&, int) {
    panel.Host().SetLocalPosition({});
    panel.Host().SetParent(_bubbleContainer);
    bool isEnglish = GameManager::Instance()->CurrentLanguageType == LanguageTypeEnum::English;
    // Every language other than English takes the second offset.
    panel.SetFieldOffset(isEnglish ? _offsetInfoPanelEng : _offsetInfoPanelRus);
    // A panel of another type gives null here and keeps its own text.
    if (auto* bubble = dynamic_cast<InfoPanelWithDescription*>(&panel))
        bubble->SetDescription(Localization::Translate("chest.room.lock"));
}

} // namespace Quillmere
