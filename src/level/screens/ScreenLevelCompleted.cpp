#include "level/screens/ScreenLevelCompleted.h"

#include "core/GameManager.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "economy/CurrencyService.h"
#include "engine/animation/Tween.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "events/screens/CoreEventInfoScreen.h"
#include "events/screens/LevelCompletedCoreEventButton.h"
#include "level/GameController.h"
#include "services/analytics/AnalyticsService.h"
#include "ui/TopBar.h"
#include "ui/TutorialManager.h"
#include "ui/screens/MainScreen.h"

namespace Quillmere {

static Waiting Delay(float seconds) { return Seconds(static_cast<double>(seconds)); }

void ScreenLevelCompleted::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), ScreenLevelCompleted, goToMainButton, openNextLevelButton, _skipNoraButton,
           anim, continueButtonsAnim, _rewardAnimation, startFlyPosStar, StarIcon, _noraRectTransform,
           _rewardInfoPanel, _levelCompletedCoreEventButton)
        .Method("EndShowUI", &ScreenLevelCompleted::EndShowUI)
        .Method("PlayShowUISound", &ScreenLevelCompleted::PlayShowUISound)
        .Method("PlayHideUISound", &ScreenLevelCompleted::PlayHideUISound)
        .Awaits("ShowButtons", "EndShowUI");
}

void ScreenLevelCompleted::OnScreenCreated() {
    auto& core = RepositoryBase::CoreRepository();
    _gameData = DataController::Instance()->GetGameData();
    _generalCoreInfo = core.GeneralCoreInfo.get();
    _sessionGameBoardInfo = core.WordConnectGameBoard.get();
    _currencyService = Service<CurrencyService>();
    _coreEventsData = core.CoreEventData.get();
    _levelCompletedCoreEventButton->Initialize();
    _starPlace = StarIcon->AnchoredPosition();
}

void ScreenLevelCompleted::OnStart() {
    goToMainButton->clicked.Add(this, &ScreenLevelCompleted::OnGoToMainClicked);
    openNextLevelButton->GetButton()->clicked.Add(this, &ScreenLevelCompleted::OnPlayButtonClicked);
    _skipNoraButton->clicked.Add(this, [this] { HideNora({this, &ScreenLevelCompleted::ActivateUI}); });
    InitTopBar();
}

void ScreenLevelCompleted::Init(GameTypeEnum gameType) {
    _currentGameType = gameType;
    startFlyPosStar->SetActive(gameType != GameTypeEnum::BonusGame);
    if (gameType == GameTypeEnum::None) _isLastLevel = GameManager::Instance()->IsAllGameLevelsComplete();
}

void ScreenLevelCompleted::OnShow() {
    _wasNoraHidden = _hideWasAnimated = false;
    GameManager::Instance()->IsStartingGame = false;
    _skipNoraButton->Host().SetActive(false);
    auto sounds = SoundManager::Instance();
    sounds->StopAllSounds();
    for (auto clip : {ClipType::Whoosh, ClipType::Petard, ClipType::GameLevelComplete})
        SoundManager::PlayEffect(clip);
    for (auto clip : {ClipType::ShineStarInLevelComplete, ClipType::RewardGlow}) sounds->Play(clip, true);
    StarIcon->SetAnchoredPosition(_starPlace);
    StarIcon->SetScale(1);
    _isClapsOn = true;
    _claps = Clap();
    UpdateUI();
    SetCanUseButton(!_coreEventsData->IsEventOver());
    ShowNora();
}

void ScreenLevelCompleted::UpdateUI() {
    auto game = GameManager::Instance()->GameController();
    Log::Info("Total Won: {}  {}", game->CoinsReceivedForLevel, game->CoinsComboReceived);
    SetRewardsLevelComplete();
    SetStateButtons();
    StarIcon->SetActive(true);
    if (_sessionGameBoardInfo->IsComboCompleted()) {
        _rewardInfoPanel->Init(topBar, _comboReward);
        _rewardInfoPanel->Show();
    } else {
        _rewardInfoPanel->Host().SetActive(false);
    }
}

// Once a level, however often the screen shows.
void ScreenLevelCompleted::SetRewardsLevelComplete() {
    if (std::exchange(_rewardAccruedLevel, _gameData->CurrentLevel) == _gameData->CurrentLevel) return;
    if (_sessionGameBoardInfo->IsComboCompleted()) {
        const auto& rewards = *RepositoryBase::ConfigRepository().Balance->RewardInfo;
        _comboReward = MakeShared<RewardItemInfo>(rewards.rewardTypeEnum, rewards.ComboReward);
        _currencyService->WithoutNotifications().EarnCurrency(rewards.rewardTypeEnum, rewards.ComboReward,
                                                              EarnedSource::ComboWords);
    }
    _currencyService->WithoutNotifications().EarnCurrency(RewardTypeEnum::Tickets, 1,
                                                          EarnedSource::LevelCompleted);
}

void ScreenLevelCompleted::SetStateButtons() {
    openNextLevelButton->Host().SetActive(!_isLastLevel);
    if (!_isLastLevel)
        openNextLevelButton->UpdateUI(_gameData->CurrentLevel, GameLevelDifficultyType::Normal);
    goToMainButton->Host().SetActive(true);
}

Routine ScreenLevelCompleted::Clap() {
    co_await Delay(_TIME_WAIT_FOR_FIRST_CLAP);
    while (_isClapsOn) {
        SoundManager::PlayEffect(ClipType::Clap);
        co_await Delay(_TIME_WAIT_FOR_CLAP);
    }
}

static constexpr float NoraAway = -307, NoraHere = 143, NoraTime = 0.3f;

Task<> ScreenLevelCompleted::ShowNora() {
    _noraRectTransform->SetAnchoredPosition({NoraAway, _noraRectTransform->AnchoredPosition().y});
    _noraRectTransform->SetActive(true);
    Tween::AnchorX(_noraRectTransform, NoraHere, NoraTime)
        .Ease(Easing::OutCubic)
        .OnEnd({this, [this] {
                    if (!_wasNoraHidden) _skipNoraButton->Host().SetActive(true);
                }});
    co_await Seconds(2);
    HideNora({this, &ScreenLevelCompleted::ActivateUI});
}

Task<> ScreenLevelCompleted::HideNora(Action endHideAction) {
    if (std::exchange(_wasNoraHidden, true)) co_return;
    _skipNoraButton->Host().SetActive(false);
    co_await Tween::AnchorX(_noraRectTransform, NoraAway, NoraTime).Ease(Easing::InCubic);
    _noraRectTransform->SetActive(false);
    _isClapsOn = false;
    endHideAction();
}

void ScreenLevelCompleted::ActivateUI() {
    topBar->ShowAnimation();
    ActivateCompleteButton();
    TryShowCoreEventContent();
}

// What was collected in the level, or the end of a live event.
Task<> ScreenLevelCompleted::TryShowCoreEventContent() {
    auto run = _coreEventsData->ActiveEvent();
    if (!run) co_return;
    if (!run->Expired()) {
        _levelCompletedCoreEventButton->Show();
        co_return;
    }
    if (GUIController::Instance()->CurrentScreen() != this && Host().IsActive())
        co_await Until([this] { return _contentShowed; });
    GUIController::Instance()->ShowScreen<CoreEventInfoScreen>(false);
}

void ScreenLevelCompleted::ActivateCompleteButton() { continueButtonsAnim->Play("Appearance"); }
void ScreenLevelCompleted::DeactivateCompleteButton() { continueButtonsAnim->Play("Disappearance"); }

void ScreenLevelCompleted::HideUI(bool isHideTopBar) {
    if (!_hideWasAnimated) anim->Play("HideButtons");
    DeactivateCompleteButton();
    _levelCompletedCoreEventButton->Hide();
    if (isHideTopBar) topBar->HideAnimation();
    _contentShowed = false;
    ContentHide.Raise();
}

void ScreenLevelCompleted::ShowUI(bool isShowTopBar, Action endShowAction) {
    Log::Info("ShowUI");
    anim->Play("ShowButtons");
    ActivateCompleteButton();
    endShowMainButtonsAction = std::move(endShowAction);
    if (isShowTopBar) topBar->ShowAnimation();
    TryShowCoreEventContent();
    _hideWasAnimated = false;
}

void ScreenLevelCompleted::EndShowUI() {
    endShowMainButtonsAction();
    _contentShowed = true;
    auto run = _coreEventsData->ActiveEvent();
    SetCanUseButton(!run || run->RewardReceived());
    ContentShow.Raise();
}

void ScreenLevelCompleted::PlayShowUISound() { SoundManager::PlayEffect(ClipType::ShowUI); }
void ScreenLevelCompleted::PlayHideUISound() { SoundManager::PlayEffect(ClipType::HideUI); }

void ScreenLevelCompleted::OnHide() {
    SoundManager::Instance()->Stop(ClipType::ShineStarInLevelComplete);
    SoundManager::Instance()->Stop(ClipType::RewardGlow);
}

void ScreenLevelCompleted::AnimateHide() { GUIScreen::Exit(); }

void ScreenLevelCompleted::OnPlayButtonClicked() {
    if (CanUseButton()) TryStartNextLevel();
}

void ScreenLevelCompleted::OnGoToMainClicked() {
    if (!CanUseButton()) return;
    _analyticsService->CreateEvent(Events::ButtonPressed)
        .AddParameter(Parameters::ButtonName, std::string("go_to_main"))
        .AddParameter(Parameters::ScreenName, ScreenName)
        .SendEvent();
    TryGoToMain(false);
}

Task<> ScreenLevelCompleted::TryStartNextLevel() {
    auto manager = GameManager::Instance();
    if (manager->IsStartingGame) co_return;
    if (TutorialManager::Instance()->IsShowTutorial()) TutorialManager::Instance()->CompleteCurrentStep();
    _sessionGameBoardInfo->Setup();
    _generalCoreInfo->LevelPaidSuccess(GameTypeEnum::None);
    SetCanUseButton(false);
    manager->IsStartingGame = true;
    topBar->ShowAnimation();
    co_await Seconds(0.4);
    co_await StartFlyRewards();
    HideUI(true);
    _claps.Stop();
    ExitFromLevelComplete(_TIME_WAIT_FOR_EXIT, false);
    anim->Play("Hide");
    _hideWasAnimated = true;
}

Task<> ScreenLevelCompleted::TryGoToMain(bool fastBuyTask) {
    if (GameManager::Instance()->IsStartingGame) co_return;
    SetCanUseButton(false);
    co_await StartFlyRewards();
    HideUI(true);
    _claps.Stop();
    if (TutorialManager::Instance()->IsShowTutorial()) TutorialManager::Instance()->CompleteCurrentStep();
    GameManager::Instance()->NeedStartGameLevelAfterDailyBonus = false;
    ExitFromLevelComplete(_TIME_WAIT_FOR_EXIT, fastBuyTask);
}

Task<> ScreenLevelCompleted::StartFlyRewards() {
    Tween::Scale(StarIcon, {0.3f, 0.3f}, _TIME_FLY_STAR);
    auto move = Tween::Move(StarIcon, topBar->GetCurrencyTransform(RewardTypeEnum::Tickets)->WorldPosition(),
                            _TIME_FLY_STAR)
                    .Ease(Easing::InOutSine);
    co_await Seconds(0.2);
    _rewardInfoPanel->Hide();
    co_await move;
    StarIcon->SetActive(false);
    _currencyService->NotifyCachedChanges();
    _rewardAnimation->Play("Hide");
    co_await Delay(_rewardAnimation->ClipLength("Hide"));
}

Task<> ScreenLevelCompleted::ExitFromLevelComplete(float delay, bool) {
    co_await Delay(delay);
    auto manager = GameManager::Instance();
    manager->GameController()->GameLevelState = GameLevelStateEnum::None;
    if (!manager->IsStartingGame) {
        manager->ShowScreenAfterFakeLoading<MainScreen>(true, {}, GameTypeEnum::None);
        co_return;
    }
    Hide();
    manager->StartLevel(true, GameTypeEnum::None);
    _analyticsService->CreateEvent(Events::ButtonPressed)
        .AddParameter(Parameters::ButtonName, std::string("play"))
        .AddParameter(Parameters::ScreenName, ScreenName)
        .SendEvent();
}

} // namespace Quillmere
