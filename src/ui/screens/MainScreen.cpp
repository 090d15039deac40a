#include "ui/screens/MainScreen.h"

#include "cheats/CheatTool.h"
#include "core/GameManager.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "daily/calendar/CalendarPanel.h"
#include "economy/CurrencyService.h"
#include "economy/EnergyHintService.h"
#include "economy/screens/DailyBonusScreen.h"
#include "engine/animation/Animator.h"
#include "engine/data/Log.h"
#include "events/screens/CoreEventInfoScreen.h"
#include "events/screens/HubCoreEventButton.h"
#include "services/PluginInitializer.h"
#include "services/ads/AdsEntryPointService.h"
#include "services/analytics/AnalyticsService.h"
#include "services/notifications/NotificationController.h"
#include "services/screens/RateUsScreen.h"
#include "shop/OfferController.h"
#include "shop/screens/ScreenPurchaseResult.h"
#include "story/LocationSpawner.h"
#include "story/MainStory.h"
#include "story/TaskController.h"
#include "ui/GameTutorialStep.h"
#include "ui/TopBar.h"
#include "ui/TutorialManager.h"
#include "ui/screens/HubSmartHints.h"

#include <algorithm>

namespace Quillmere {

void MainScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), MainScreen, _storyContainer, _logo, anim, playGameButton, cheatShowButton,
           _calendarPanel, _smartHints, _tutorialContainer, _hubCoreEventButton, _infinityOfferPanel)
        .Method("ShowAnimationEnd", &MainScreen::ShowAnimationEnd)
        .Method("EndShowUI", &MainScreen::EndShowUI)
        .Method("PlayShowUISound", &MainScreen::PlayShowUISound)
        .Method("PlayHideUISound", &MainScreen::PlayHideUISound)
        .Awaits("MainScreenView", "ShowAnimationEnd")
        .Awaits("MainScreenHide", "EndAnimationHide")
        .Awaits("ShowMainButtons", "EndShowUI");
}

void MainScreen::OnScreenCreated() {
    _gameData = DataController::Instance()->GetGameData();
    _generalCoreInfo = RepositoryBase::CoreRepository().GeneralCoreInfo.get();
    _coreEventsData = RepositoryBase::CoreRepository().CoreEventData.get();
    _currencyService = Service<CurrencyService>();
    _hubCoreEventButton->Initialize();
    _storyContainer->Construct();
    OfferController::Instance()->InfinityCycle.Ended.Add(this, &MainScreen::EndTimeInfinityOffer);
    playGameButton->GetButton()->clicked.Add(this, &MainScreen::OnPlayButtonClicked);
}

void MainScreen::OnEnable() {
    SetCanUseButton(false);
    Load();
    PluginInitializer::Instance().AdsManager().RequestCurrencyBalance(5);
    Service<EnergyHintService>()->Reset();
}

void MainScreen::Load() {
    GameManager::Instance()->startStoryType = StartStoryType::Hub;
    UpdateInfo();
    LocationSpawner::Instance()->LocationSpawn();
    LocationSpawner::Instance()->Show(true);
    if (!DataController::Instance()->getUserData()->oldUser) LocationSpawner::Instance()->ShowMap();
    InitTopBar();
    ShowMeta();
    topBar->_interactable = true;
    _isDailyBonusDue =
        !MainStory::Instance()->CheckStoryException() && GameManager::Instance()->CanShowDailyBonus();
    if (!_isDailyBonusDue && !IsCoreEventDue()) PlayShowAnimate();
}

// Who has begun the story goes on with it here.
void MainScreen::ShowMeta() {
    bool isStory = DataController::Instance()->getUserData()->oldUser;
    _logo->SetActive(!isStory);
    _storyContainer->Host().SetActive(isStory);
    if (isStory) _storyContainer->OnShow();
}

// The daily bonus, or what a live event has to tell, takes the place of the controls, which come after it.
void MainScreen::OnShow() {
    if (std::exchange(_isDailyBonusDue, false))
        GUIController::Instance()->ShowScreen<DailyBonusScreen>(false, {}, true);
    else if (IsCoreEventDue())
        GUIController::Instance()->ShowScreen<CoreEventInfoScreen>(false);
}

bool MainScreen::IsCoreEventDue() const {
    return !TaskController::Instance()->IsStartingTask() && _coreEventsData->IsInfoScreenDue();
}

void MainScreen::UpdateInfo() {
    auto manager = GameManager::Instance();
    manager->IsStartingGame = false;
    SoundManager::Instance()->musicUiVol = 1;
    SoundManager::Instance()->PlaySoundTrack(true, false);
    UpdatePlayButton();
    _infinityOfferPanel->SetActive(OfferController::Instance()->NeedShowInfinityOffer());
}

void MainScreen::EndTimeInfinityOffer() { _infinityOfferPanel->SetActive(false); }

// Another language may have no level left, or some again.
void MainScreen::UpdatePlayButton() {
    bool canStart = GameManager::Instance()->IsCanStartGame();
    playGameButton->Host().SetActive(canStart);
    playGameButton->GetButton()->interactable = canStart;
    if (canStart) playGameButton->UpdateUI(_gameData->CurrentLevel, GameLevelDifficultyType::Normal);
}

void MainScreen::PlayShowAnimate() {
    topBar->ShowAnimation();
    anim->Play("MainScreenView");
}

// The controls are up: whoever waits for the screen hears of it here.
void MainScreen::ShowAnimationEnd() {
    Log::Info("ShowAnimationEnd");
    SetCanUseButton(true);
    _smartHints->RestartWaitForHints();
    EndAnimateShow();
    TryShowAdditionalScreens(false);
}

// First the tasks that have become open since.
void MainScreen::TryShowAdditionalScreens(bool) {
    Log::Info("TryShowAdditionalScreens");
    if (ScreenPurchaseResult::TryShowPending()) return;
    SetCanUseButton(false);
    if (GameManager::Instance()->IsStartingGame || TaskController::Instance()->IsStartingTask()) return;
    OfferController::Instance()->TryActivateOffers();
    isFlyingNewTask = !MainStory::Instance()->isFirstTaskAfterApplicationLoaded;
    Action goOn(this, [this] { ShowNextThings(); });
    MainStory::Instance()->ShowNewTaskInfoAction(goOn, goOn);
}

Task<> MainScreen::ShowNextThings() {
    isFlyingNewTask = false;
    SetCanUseButton(true);
    if (TaskController::Instance()->IsStartingTask()) co_return;
    if (TryShowTutorials()) co_return _smartHints->StopWaitForHints();
    if (co_await OfferController::Instance()->TryShowActiveOfferAsync(OfferPlacement::Hub)) co_return;
    if (IsShowed() && IsScreenInteractable()) TryShowRateUs();
}

bool MainScreen::TryShowTutorials() {
    if (_storyContainer->TryShowTapStoryTutorial()) return true;
    return std::ranges::any_of(_tutorialContainer->CheckTutorialsForShow(),
                               [this](const auto& step) { return TryShowTutorial(step); });
}

bool MainScreen::TryShowTutorial(const Ref<GameTutorialStep>& step) {
    TutorialManager::Targets targets;
    switch (step->stepType) {
    case TutorialType::Start_Game_Level_Tap: targets.buttons = {playGameButton->GetButton()}; break;
    case TutorialType::Calendar: targets.buttons = {_calendarPanel->OpenButton()}; break;
    case TutorialType::AutoTutorial: break;
    default: return false;
    }
    TutorialManager::Instance()->ShowLiftedTutorial(step, targets);
    return true;
}

// At most three times: when the first level for it is reached, its double and its triple.
bool MainScreen::TryShowRateUs() {
    int first = RepositoryBase::ConfigRepository().Balance->rateUsReward->levelShow;
    if (_gameData->RateAsWasRated || first <= 0 || _gameData->CurrentLevel < first) return false;
    int milestone = std::min(_gameData->CurrentLevel / first, 3) * first;
    auto& shown = _gameData->LevelsWithShownRateUs;
    if (std::ranges::find(shown, milestone) != shown.end()) return false;
    GUIController::Instance()->ShowScreen<RateUsScreen>(false);
    shown.push_back(milestone);
    DataController::Instance()->Save();
    HideUI(true);
    return true;
}

void MainScreen::OnStart() {
    if (cheatShowButton) {
        cheatShowButton->Host().SetActive(GameManager::Instance()->IsCheatOn());
        cheatShowButton->clicked.Add(this, [] { CheatTool::Instance()->ShowPanel(); });
    }
    NotificationController::RegisterPushNotifications();
}

bool MainScreen::IsScreenInteractable() const {
    return CanUseButton() && !isFlyingNewTask && !GameManager::Instance()->IsStartingGame;
}

void MainScreen::SendPlayPressed() {
    _analyticsService->CreateEvent(Events::ButtonPressed)
        .AddParameter(Parameters::ButtonName, std::string("play"))
        .AddParameter(Parameters::ScreenName, ScreenName)
        .SendEvent();
}

void MainScreen::OnPlayButtonClicked() {
    if (!IsScreenInteractable()) return;
    SetCanUseButton(false);
    if (CanStartGame()) {
        Service<AdsEntryPointService>()->HandleInterstitialPoint(InterstitialEntryPoint::HubPlayButton);
        SendPlayPressed();
    }
    PlayGame();
}

bool MainScreen::CanStartGame() const {
    int cost = RepositoryBase::ConfigRepository().Balance->_startingGameCost;
    return GameManager::Instance()->IsCanStartGame() &&
           (_generalCoreInfo->IsLevelPaid(GameTypeEnum::None) ||
            _currencyService->CanSpentCurrency(RewardTypeEnum::Energy, cost));
}

void MainScreen::PlayGame() {
    auto manager = GameManager::Instance();
    if (!manager->IsCanStartGame()) {
        manager->IsStartingGame = false;
        return SetCanUseButton(true);
    }
    if (TutorialManager::Instance()->IsShowTutorial()) TutorialManager::Instance()->BreakCurrentStep();
    SetCanUseButton(false);
    manager->IsStartingGame = true;
    if (!_generalCoreInfo->IsLevelPaid(GameTypeEnum::None)) {
        int cost = RepositoryBase::ConfigRepository().Balance->_startingGameCost;
        if (!_currencyService->SpentCurrency(RewardTypeEnum::Energy, cost, SpentSource::Level)) {
            manager->IsStartingGame = false;
            SetCanUseButton(true);
            return ShowEnergyHint();
        }
        RepositoryBase::CoreRepository().WordConnectGameBoard->Setup();
        _generalCoreInfo->LevelPaidSuccess(GameTypeEnum::None);
    }
    StartedLevel();
}

void MainScreen::ShowEnergyHint() {
    if (TryShowTutorials()) return;
    HideUI(true);
    Service<EnergyHintService>()->ShowEnergyHint(true);
}

void MainScreen::StartedLevel() {
    RepositoryBase::AdsRepository().InterstitialInfo->Reset();
    Hide({this, [this] {
              SendPlayPressed();
              GameManager::Instance()->ChangeGameType(GameTypeEnum::None);
              GameManager::Instance()->StartLevel(false, GameTypeEnum::None);
          }});
}

void MainScreen::HideUI(bool isHideTopBar) {
    Log::Info("HideUI");
    if (StateAnimation != StateAnimationEnum::Hided) {
        anim->Play("HideMainButtons");
        if (isHideTopBar) topBar->HideAnimation();
    }
    _storyContainer->PlayAnimationState(false);
    SetCanUseButton(false);
    if (TutorialManager::Instance()->IsShowTutorial()) TutorialManager::Instance()->BreakCurrentStep();
    _smartHints->StopWaitForHints();
    ContentHidden.Raise();
    StateAnimation = StateAnimationEnum::Hided;
}

void MainScreen::ShowUI(bool isShowTopBar, Action endShowAction) {
    Log::Info("ShowUI");
    _endShowMainButtonsAction = std::move(endShowAction);
    UpdatePlayButton();
    if (StateAnimation == StateAnimationEnum::Showed) return EndShowUI();
    if (isShowTopBar) topBar->ShowAnimation();
    anim->Play("ShowMainButtons");
    _storyContainer->PlayAnimationState(true);
    _smartHints->RestartWaitForHints();
    ContentShown.Raise();
    StateAnimation = StateAnimationEnum::Showed;
}

void MainScreen::EndShowUI() {
    SetCanUseButton(true);
    _endShowMainButtonsAction();
}

void MainScreen::AnimateHide() {
    Log::Info("Animate Hide");
    _storyContainer->PlayAnimationState(false);
    if (StateAnimation == StateAnimationEnum::Hided) return EndAnimationHide();
    topBar->HideAnimation();
    anim->Play("MainScreenHide");
}

void MainScreen::OnHide() {
    _storyContainer->OnHide();
    _smartHints->StopWaitForHints();
    SetCanUseButton(false);
    isFlyingNewTask = false;
}

void MainScreen::StartWaitForHints() { _smartHints->StartWaitForHints(); }
void MainScreen::StopWaitForHints() { _smartHints->StopWaitForHints(); }

void MainScreen::PlayShowUISound() {
    if (!std::exchange(GameManager::Instance()->lockShowUISoundForFakeLoad, false))
        SoundManager::PlayEffect(ClipType::ShowUI);
}
void MainScreen::PlayHideUISound() { SoundManager::PlayEffect(ClipType::HideUI); }

} // namespace Quillmere
