#include "level/screens/GameScreen.h"

#include "core/GameManager.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "economy/CurrencyService.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "events/ButterflyModifier.h"
#include "events/CoreModifierService.h"
#include "level/BoosterService.h"
#include "level/GameController.h"
#include "level/GameControllerConnectWord.h"
#include "level/WordConnectGameBoardLogic.h"
#include "services/ads/AdsEntryPointService.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/GameTutorialStep.h"
#include "ui/TopBar.h"
#include "ui/TutorialManager.h"
#include "ui/screens/MainScreen.h"

#include <cmath>

namespace Quillmere {

void GameScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), GameScreen, anim, _extraWordButton, _boosterContainer, _tutorialContainer,
           _comboPanel, _comboRestoreOffer, _endMoveMoney)
        .Method("PlayShowUISound", &GameScreen::PlayShowUISound)
        .Method("PlayHideUISound", &GameScreen::PlayHideUISound)
        .Awaits("GameScreenHide", "EndAnimationHide");
}

void GameScreen::OnScreenCreated() {
    auto manager = GameManager::Instance();
    _gameController = manager->GameController();
    _gameControllerConnectWord = manager->GameControllerWordConnect();
    _sessionGameBoardInfo = RepositoryBase::CoreRepository().WordConnectGameBoard.get();
    _currencyService = Service<CurrencyService>();
    _gameData = DataController::Instance()->GetGameData();
    _gameControllerConnectWord->GetWordBoardGrid()->OnWordBoardCellClicked.Add(this,
                                                                               &GameScreen::OnCellClicked);
    _boosterContainer->Initialize();
    _comboPanel->Initialize();
}

void GameScreen::SetStatePlayingLevel(bool isPlaying) {
    Log::Info("PlayingLevel: {}", isPlaying);
    SetCanUseButton(isPlaying);
}

Task<> GameScreen::ShowControlsLater() {
    if (!_gameController) co_return;
    _comboPanel->ShowIfOpen();
    _comboPanel->ForgetFlights();
    co_await RealSeconds(0.2);
    _comboPanel->ShowIfOpen();
    TryShowTutorials();
    _comboPanel->SetComboProgress();
    _comboRestoreOffer->Setup();
}

void GameScreen::OnShow() {
    auto sounds = SoundManager::Instance();
    sounds->Stop(ClipType::SoundTrack);
    sounds->Stop(ClipType::Minilocation_soundtrack);
    sounds->PlayGameMusic();
    InitTopBar();
    topBar->ShowAnimation();
    topBar->_interactable = true;
    topBar->SubscribeHideDropSetting(true);
    anim->Play("AppearanceLevel");
    _comboPanel->Clear();
    _boosterContainer->Setup();
    if (_gameData->CurrentLevel > 1) SetCanUseButton(true);
    _comboPanel->SetComboProgress();
    if (IsRestoredLevelOver()) _gameController->LevelComplete();
}

// All its words were found, but it was closed or left before its end.
bool GameScreen::IsRestoredLevelOver() const {
    auto level = _gameControllerConnectWord->CurrentActiveLevel;
    return level &&
           _sessionGameBoardInfo->FoundsWordCount() == static_cast<int>(level->levelData->Words().size());
}

void GameScreen::OnHide() {
    if (TutorialManager::Instance()->IsShowTutorial()) TutorialManager::Instance()->BreakCurrentStep();
    topBar->SubscribeHideDropSetting(false);
}

void GameScreen::AnimateHide() {
    topBar->HideAnimation();
    anim->Play("GameScreenHide");
}

void GameScreen::HideUI(bool isHideTopBar) {
    _comboPanel->PlayState("Hide");
    if (isHideTopBar) topBar->HideAnimation();
    _boosterContainer->TryHideInfoPanel();
    anim->Play("GameScreenHideUI");
    _gameControllerConnectWord->GameScreenHided();
}

void GameScreen::ShowUI(bool isShowTopBar, Action) {
    _comboPanel->PlayState("Show");
    if (isShowTopBar) topBar->ShowAnimation();
    anim->Play("GameScreenShowUI");
    _gameControllerConnectWord->GameScreenShowed();
}

void GameScreen::PlayShowUISound() { SoundManager::PlayEffect(ClipType::ShowUI); }
void GameScreen::PlayHideUISound() { SoundManager::PlayEffect(ClipType::HideUI); }

// The counter stops just past the end of the word.
void GameScreen::PlaceMoneyEnd(const Object& start, const Object& end) {
    auto first = start.Parent(), last = end.Parent();
    _endMoveMoney->SetWorldPosition(last->WorldPosition());
    float past = end.Size().x * end.Scale().x / 1.5f;
    bool isHorizontal = std::abs(first->WorldPosition().y - last->WorldPosition().y) < 0.001f;
    _endMoveMoney->SetLocalPosition(_endMoveMoney->LocalPosition() +
                                    (isHorizontal ? Vector2{past, 0} : Vector2{0, -past}));
}

Task<> GameScreen::OnUiRewardChange(Ref<Object> startPosition, Ref<Object> endPosition, int rewardValue) {
    SoundManager::PlayEffect(ClipType::AppearanceCoinInLevel);
    if (endPosition) PlaceMoneyEnd(*startPosition, *endPosition);
    _currencyService->WithoutNotifications().EarnCurrency(RewardTypeEnum::Money, rewardValue,
                                                          EarnedSource::Level);
    Completion<> landed;
    CounterFlight flight;
    flight.material = TypeMaterialReward::COINS;
    flight.endMovingPos = _endMoveMoney;
    flight.endFlyPos = topBar->GetCurrencyTransform(RewardTypeEnum::Money);
    flight.value = rewardValue;
    flight.endFlyAction = Action::Free([landed] { landed.Finish(); });
    flight.useTailParticle = flight.coinInGameException = true;
    flight.timeMove = 0.25f;
    FlyCurrencyAfterCollect::Instance()->CreateStartFlyCounter(startPosition, std::move(flight));
    co_await landed;
    _currencyService->NotifyCachedChanges();
}

bool GameScreen::TryShowTutorials() {
    Log::Info("TRY SHOW TUTORIALS");
    for (const auto& step : _tutorialContainer->CheckTutorialsForShow()) {
        if (step->stepType == TutorialType::Word_In_Game_Board && step->stepIndex <= 1)
            return ShowWordTutorial(step);
        if (step->stepType == TutorialType::Combo && _gameController->IsCanShowComboBonus())
            return ShowLiftedTutorial(step, &_comboPanel->Host(), {}, {this, [this] { TryShowTutorials(); }});
        if (step->stepType == TutorialType::ComboRestoreAds && ShowComboRestoreTutorial(step)) return true;
        if (step->stepType == TutorialType::Booster && ShowBoosterTutorial(step)) return true;
        if (step->stepType == TutorialType::ExtraWords && extraWordFound)
            return ShowLiftedTutorial(step, &_extraWordButton->Host(), _extraWordButton->GetButton());
    }
    return false;
}

// Until its word is swiped, nothing else can be done.
bool GameScreen::ShowWordTutorial(const Ref<GameTutorialStep>& step) {
    Log::Info("WORD_IN_GAME_BOARD - check index: {}", step->stepIndex);
    auto board = _gameControllerConnectWord->GetWordConnectLogic()->GameBoardTutorial();
    Action start(this, [this, step, board] {
        SetCanUseButton(false);
        _gameControllerConnectWord->AdditionActionWordSelected = {this, [step] { step->AnimateHide(); }};
        board->ShowTutorial(step->stepType, step->stepIndex);
    });
    Action complete(this, [this, step, board] {
        _gameControllerConnectWord->AdditionActionWordSelected = {};
        board->StopTutorial(true);
        SetCanUseButton(true);
        if (step->stepIndex == 0) Tween::Wait(this, 0.5f, [this] { TryShowTutorials(); });
    });
    TutorialManager::Instance()->ShowTutorial(step, start, complete);
    return true;
}

// First the broken bar, then the button that restores it.
bool GameScreen::ShowComboRestoreTutorial(const Ref<GameTutorialStep>& step) {
    if (!_gameController->IsCanShowComboBonus() || !_comboRestoreOffer->CanRestore()) return false;
    if (step->stepIndex > 0)
        return ShowLiftedTutorial(step, &_comboPanel->Host(), _comboRestoreOffer->RestoreButton(),
                                  {this, [] { DataController::Instance()->Save(true); }});
    return _comboRestoreOffer->CanShowComboRestoreButton() &&
           ShowLiftedTutorial(step, &_comboPanel->Host(), {}, {this, [this] { TryShowTutorials(); }});
}

// A booster that has just opened is tried at once; who has too few of it gets some.
bool GameScreen::ShowBoosterTutorial(const Ref<GameTutorialStep>& step) {
    auto info = RepositoryBase::ConfigRepository().Boosters->boosterInfo.at(
        static_cast<std::size_t>(step->stepIndex));
    auto button = _boosterContainer->GetButton(info->BoosterType);
    if (!button || _gameData->CurrentLevel < info->TutorialShowLevel) return false;
    auto boosters = Service<BoosterService>();
    int missing = info->BoosterDefaultValue - boosters->GetBoosterCount(info->BoosterType);
    if (missing > 0 && !info->IsFree)
        boosters->EarnBooster(info->BoosterType, missing, EarnedSource::Tutorial,
                              NameOf(TutorialType::Booster));
    Action followUp;
    if (info->BoosterType == BoosterType::Hammer)
        followUp = {this, [this] { TryShowTutorialBoosterHammer(0); }};
    return ShowLiftedTutorial(step, &button->Host(), button->GetButton(), followUp);
}

void GameScreen::TryShowModifierTutorial(bool isCollected) {
    Log::Info("TryShowModifierTutorial");
    auto modifier = Service<CoreModifierService>()->GetModifier<ButterflyModifier>();
    if (!modifier || !modifier->IsPlaying() || TutorialManager::Instance()->IsShowTutorial()) return;
    for (const auto& step : _tutorialContainer->CheckTutorialsForShow()) {
        if (step->stepType != TutorialType::ModifierButterfly) continue;
        if (step->stepIndex == 0 || isCollected)
            ShowLiftedTutorial(step, &_gameControllerConnectWord->GetWordBoardGrid()->Host(), {});
        return;
    }
}

// The board lies above the dark then, so a tap on it goes on as well.
void GameScreen::OnCellClicked(int, int) {
    auto manager = TutorialManager::Instance();
    if (manager->IsShowTutorial() && manager->CurrentStepType() == TutorialType::ModifierButterfly)
        manager->CompleteCurrentStep();
}

Task<> GameScreen::TryShowTutorialBoosterHammer(float awaitSeconds) {
    co_await Seconds(static_cast<double>(awaitSeconds));
    auto manager = TutorialManager::Instance();
    bool isShowing = manager->IsShowTutorial() && manager->CurrentStepType() == TutorialType::Booster_Hammer;
    if (isShowing || !_gameControllerConnectWord->PlayerSelectingHint) co_return;
    for (const auto& step : _tutorialContainer->CheckTutorialsForShow()) {
        if (step->stepType != TutorialType::Booster_Hammer) continue;
        _gameControllerConnectWord->GetWordBoardGrid()->ShowCursorTutorial();
        manager->ShowTutorial(step, {}, {});
        co_return;
    }
}

bool GameScreen::ShowLiftedTutorial(const Ref<GameTutorialStep>& step, Ref<Object> lifted, Ref<Button> button,
                                    Action followUp) {
    TutorialManager::Targets targets{{lifted}, {}};
    if (button) targets.buttons.push_back(button);
    TutorialManager::Instance()->ShowLiftedTutorial(step, targets, {}, followUp);
    return true;
}

void GameScreen::Exit() {
    Service<AdsEntryPointService>()->HandleInterstitialPoint(InterstitialEntryPoint::ExitButtonOnGameScreen);
    _gameControllerConnectWord->LeaveLevel();
    _gameController->OnExitLevel();
    GameManager::Instance()->ShowScreenAfterFakeLoading<MainScreen>(true, {}, GameTypeEnum::None);
}

} // namespace Quillmere
