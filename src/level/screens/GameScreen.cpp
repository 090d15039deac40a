/*
 * Runs the level screen: shows and hides its parts, watches for idle time and picks the tutorial
 * that fits the moment. OnScreenCreated fetches the shared objects and OnShow resets the state of
 * a visit. Tutorials go through TryShowTutorials, which offers each due step to TryShowTutorial
 * until one reports that it has opened; the end of a lesson usually starts the search again. The
 * button flag set by SetCanUseButton also holds tutorials back, so the two must be thought of
 * together.
 */
#include "level/screens/GameScreen.h"

#include "core/GameManager.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/energy/EnergyPanel.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "engine/ui/Pointer.h"
#include "events/ButterflyModifier.h"
#include "events/CoreModifierService.h"
#include "events/ModifierViewer.h"
#include "level/BoosterService.h"
#include "level/GameController.h"
#include "level/GameControllerConnectWord.h"
#include "level/LetterWheel.h"
#include "level/SessionGameBoardInfo.h"
#include "level/WordCoins.h"
#include "level/WordConnectGameBoardLogic.h"
#include "level/screens/BoostersContainer.h"
#include "level/screens/ExtraWordsButton.h"
#include "services/ads/AdsEntryPointService.h"
#include "ui/GUIController.h"
#include "ui/TopBar.h"
#include "ui/screens/MainScreen.h"
#include "ui/tutorial/GameTutorialStep.h"
#include "ui/tutorial/TutorialManager.h"

#include <cmath>

namespace Quillmere {

void GameScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<LevelScreen>(), GameScreen, _comboPanel, _comboRestoreOffer)
        .Awaits("GameScreenHide", "EndAnimationHide");
}

void GameScreen::OnScreenCreated() {
    LevelScreen::OnScreenCreated();
    _gameControllerConnectWord = GameManager::Instance()->GameControllerWordConnect();
    _sessionGameBoardInfo = RepositoryBase::CoreRepository().WordConnectGameBoard.get();
    _gameData = DataController::Instance()->GetGameData();
    _comboPanel->Initialize();
}

// TryShowTutorials asks the same flag, so switching the buttons off also keeps new tutorials from
// opening.
void GameScreen::SetStatePlayingLevel(bool isPlaying) {
    Log::Info("PlayingLevel: {}", isPlaying);
    SetCanUseButton(isPlaying);
}

// Shows the combo panel at once and again after a short wait, then catches up with tutorials,
// progress and the restore offer. Without a game controller there is no level to show controls
// for.
Routine GameScreen::ShowControlsLater() {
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
    LevelScreen::OnShow();
    _comboPanel->Clear();
    // Lies below the first step index, so no butterfly step is due until TryShowModifierTutorial
    // sets 0 or 1.
    _dueItemStep = -1;
    _isBoosterTaught = false;
    if (_gameData->CurrentLevel > 1) { // the first level teaches, and decides about its buttons
        SetCanUseButton(true);
        // On the first level the wait begins only with a press, through OnFrame.
        _inactivity = WaitForInactivity();
    }
    _comboPanel->SetComboProgress();
    // With each word already found there is nothing left to swipe that could end the level, so it
    // is completed here.
    if (IsRestoredLevelOver())
        _gameControllerConnectWord->CompleteLevel(_gameControllerConnectWord->CurrentActiveLevel);
}

// All its words were found, but it was closed or left before its end.
bool GameScreen::IsRestoredLevelOver() const {
    auto level = _gameControllerConnectWord->CurrentActiveLevel;
    return level &&
           _sessionGameBoardInfo->FoundsWordCount() == static_cast<int>(level->levelData->Words().size());
}

void GameScreen::OnFrame() {
    if (Pointer::AnyPress()) _inactivity = WaitForInactivity();
}

Routine GameScreen::WaitForInactivity() {
    // An earlier wait left running would start the hint in spite of the new press. A press at
    // second 9 thus puts the hint off to second 19.
    _inactivity.Stop();
    _boosterContainer->StopSmartHint();
    co_await Seconds(10);
    _boosterContainer->StartSmartHint();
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
    Tween::Wait(this, 0.5f, [this] { TryShowTutorials(); }); // one may have given way
}

// The counter stops just past the end of the word.
void GameScreen::PlaceMoneyEnd(const Object& start, const Object& end) {
    auto first = start.Parent(), last = end.Parent();
    _endMoveMoney->SetWorldPosition(last->WorldPosition());
    // Two thirds of the scaled width: a letter 90 wide at scale 1 gives 60.
    float past = end.Size().x * end.Scale().x / 1.5f;
    // Letters of a horizontal word share their height, with a small tolerance for rounding. The
    // counter is then moved along x, otherwise along negative y.
    bool isHorizontal = std::abs(first->WorldPosition().y - last->WorldPosition().y) < 0.001f;
    _endMoveMoney->SetLocalPosition(_endMoveMoney->LocalPosition() +
                                    (isHorizontal ? Vector2{past, 0} : Vector2{0, -past}));
}

Task<> GameScreen::OnUiRewardChange(Ref<Object> startPosition, Ref<Object> endPosition, int rewardValue) {
    // Without an end object the marker stays where it was last placed, and the coins fly there.
    if (endPosition) PlaceMoneyEnd(*startPosition, *endPosition);
    return FlyWordCoins(*topBar, startPosition, _endMoveMoney, rewardValue, 1);
}

bool GameScreen::TryShowTutorials() {
    Log::Info("TRY SHOW TUTORIALS");
    // The search is put off, not dropped: a task waits for the end of the word and tries again,
    // while the caller gets false at once.
    if (_gameControllerConnectWord->GetLetterWheel()->IsSelectedLetters()) {
        TryShowTutorialsAfterWord(); // no dark falls over a finger that spells
        return false;
    }
    // The search stops at the first step that opens, so at most one tutorial is shown and the
    // order of the container decides between several.
    return CanUseButton() && std::ranges::any_of(_tutorialContainer->CheckTutorialsForShow(),
                                                 [this](auto& step) { return TryShowTutorial(step); });
}

// Also ends when the screen is no longer shown, so that a waiting task does not hang on after the
// player has left. While it is shown, another screen in front keeps the wait going even with no
// letter selected.
Task<> GameScreen::UntilWordEnds() {
    co_await Until([this, wheel = _gameControllerConnectWord->GetLetterWheel()] {
        return !IsShowed() || (IsInFront() && !wheel->IsSelectedLetters());
    });
}

Task<> GameScreen::TryShowTutorialsAfterWord() {
    co_await UntilWordEnds();
    TryShowTutorials();
}

bool GameScreen::TryShowTutorial(const Ref<GameTutorialStep>& step) {
    bool isForHammer = step->stepType == TutorialType::Booster_Hammer;
    // The hammer lesson fits only while the player is choosing a target for a hint, and the other
    // lessons only while not. Unequal flags mean that the step belongs to the other mode.
    if (isForHammer != _gameControllerConnectWord->PlayerSelectingHint) return false;
    switch (step->stepType) {
    case TutorialType::Booster_Hammer:
        _gameControllerConnectWord->GetWordBoardGrid()->ShowCursorTutorial();
        return ShowLiftedTutorial(step, {});
    case TutorialType::Word_In_Game_Board: return step->stepIndex <= 1 && ShowWordTutorial(step);
    case TutorialType::Combo:
        return _gameController->IsCanShowComboBonus() &&
               ShowLiftedTutorial(step, {.lifted = {&_comboPanel->Host()}, .onlyToSee = true});
    case TutorialType::ComboRestoreAds: return ShowComboRestoreTutorial(step);
    case TutorialType::Booster: return !_isBoosterTaught && ShowBoosterTutorial(step);
    case TutorialType::ExtraWords:
        return extraWordFound &&
               ShowLiftedTutorial(step, {{&_extraWordButton->Host()}, {_extraWordButton->GetButton()}});
    case TutorialType::InfinityEnergy: {
        auto energy = topBar->GetEnergyPanel();
        return ShowLiftedTutorial(step, {{&energy->Host()}, {energy->Button()}});
    }
    case TutorialType::ModifierButterfly: return ShowModifierTutorial(step);
    default: return false;
    }
}

// Until its word is swiped, nothing else can be done.
bool GameScreen::ShowWordTutorial(const Ref<GameTutorialStep>& step) {
    Log::Info("WORD_IN_GAME_BOARD - check index: {}", step->stepIndex);
    auto manager = TutorialManager::Instance();
    auto word = _gameControllerConnectWord->CurrentActiveLevel->levelData->GetLevelWordData(
        WordConnectGameBoardTutorial::WordOf(step->stepType, step->stepIndex));
    if (word && _sessionGameBoardInfo->IsWordFound(word->Word)) { // before the game was closed
        // Marked as done so that it is not offered again. The false lets the search go on to the
        // next step.
        manager->SetComplete(step->stepType, step->stepIndex);
        return false;
    }
    auto board = _gameControllerConnectWord->GetWordConnectLogic()->GameBoardTutorial();
    // Locks the buttons and hangs a hook on word selection that hides the step.
    Action start(this, [this, step, board] {
        SetCanUseButton(false);
        _gameControllerConnectWord->AdditionActionWordSelected = {this, [step] { step->AnimateHide(); }};
        board->ShowTutorial(step->stepType, step->stepIndex);
    });
    // Undoes what start has set up. It is handed over by itself and is also called by complete, so
    // the hook and the board's lesson are cleared either way.
    Action end(this, [this, board] {
        _gameControllerConnectWord->AdditionActionWordSelected = {};
        board->StopTutorial(true);
        bool isWon = _gameControllerConnectWord->GetLetterWheel()->allWordsFounded; // its buttons stay still
        SetCanUseButton(!isWon);
    });
    Action complete(this, [this, step, end] {
        end();
        // Half a second after the first step a new search can find the second.
        if (step->stepIndex == 0) Tween::Wait(this, 0.5f, [this] { TryShowTutorials(); });
    });
    manager->ShowTutorial(step, start, complete, end);
    // Tells that a lesson has opened, not that its word was found.
    return true;
}

// First the broken bar, then the button that restores it.
bool GameScreen::ShowComboRestoreTutorial(const Ref<GameTutorialStep>& step) {
    if (!_gameController->IsCanShowComboBonus() || !_comboRestoreOffer->CanRestore()) return false;
    TutorialManager::Targets targets{.lifted = {&_comboPanel->Host()}, .onlyToSee = step->stepIndex == 0};
    // The first step needs the button to be still hidden, which CanShowComboRestoreButton checks.
    // Later steps point at the button itself.
    if (step->stepIndex == 0)
        return _comboRestoreOffer->CanShowComboRestoreButton() && ShowLiftedTutorial(step, targets);
    targets.buttons = {_comboRestoreOffer->RestoreButton()};
    // Setup takes the place of the usual follow-up. If the combo can still be restored, it
    // searches for tutorials itself and shows the button again, with IsFree asked anew.
    return ShowLiftedTutorial(step, targets,
                              {this, [this] { _comboRestoreOffer->Setup(); }}); // who tapped elsewhere pays
}

// A booster that has just opened is tried at once; who has too few of it gets some.
bool GameScreen::ShowBoosterTutorial(const Ref<GameTutorialStep>& step) {
    const auto& infos = RepositoryBase::ConfigRepository().Boosters->boosterInfo;
    auto taught =
        TutorialManager::Instance()->GetTutorial(step->stepType, step->stepIndex).As<TutorialBooster>();
    // Used when the step is no TutorialBooster: step 2 takes the third booster of the config, and
    // an index past the end takes none.
    auto index = static_cast<std::size_t>(step->stepIndex);
    auto info = index < infos.size() ? infos[index] : Shared<BoosterInfo>();
    // A TutorialBooster names its own types. The first booster in the config that matches one of
    // them supplies the opening level and the default count.
    if (taught) {
        auto listed = std::ranges::find_if(
            infos, [&](auto& one) { return taught->GetBoosterType(one->BoosterType) != BoosterType::None; });
        info = listed == infos.end() ? Shared<BoosterInfo>() : *listed;
    }
    if (!info || _gameData->CurrentLevel < info->TutorialShowLevel) return false;
    auto types = taught ? taught->_boosterTypes : std::vector{info->BoosterType};
    TutorialManager::Targets targets;
    // Types without a button on this screen are skipped, and the lesson may lift several buttons
    // at once.
    for (auto type : types)
        if (auto button = _boosterContainer->GetButton(type)) {
            targets.lifted.push_back(&button->Host());
            targets.buttons.push_back(button->GetButton());
        }
    // Must come before the gift below, or boosters would be handed out for a lesson that never
    // opens.
    if (targets.buttons.empty()) return false;
    auto boosters = Service<BoosterService>();
    // Fills up to the default: with a default of 3 and 1 in stock, 2 are given. With 5 in stock
    // the result is -2 and nothing is given.
    int missing = info->BoosterDefaultValue - boosters->GetBoosterCount(info->BoosterType);
    if (missing > 0 && !info->IsFree)
        boosters->EarnBooster(info->BoosterType, missing, EarnedSource::Tutorial,
                              NameOf(TutorialType::Booster));
    return ShowLiftedTutorial(step, targets, {this, [this] {
                                                  // Set before the new search, or the next booster
                                                  // lesson could follow in the same visit. OnShow
                                                  // clears it.
                                                  _isBoosterTaught = true;
                                                  TryShowTutorials();
                                              }});
}

void GameScreen::TryShowModifierTutorial(bool isCollected) {
    Log::Info("TryShowModifierTutorial");
    _dueItemStep = isCollected ? 1 : 0;
    TryShowTutorials();
}

bool GameScreen::ShowModifierTutorial(const Ref<GameTutorialStep>& step) {
    auto modifier = Service<CoreModifierService>()->GetModifier<ButterflyModifier>();
    // Steps up to the due one may open, so with 1 due an unseen step 0 still comes first.
    if (!modifier || !modifier->IsPlaying() || step->stepIndex > _dueItemStep) return false;
    // If 1 was due but step 0 opens, the value falls to 0, and the follow-up search holds step 1
    // back until the next item is collected.
    _dueItemStep = step->stepIndex; // one that was taken too soon to be spoken of counts no more
    TutorialManager::Targets targets{.lifted = {&_gameControllerConnectWord->GetWordBoardGrid()->Host()},
                                     .onlyToSee = true};
    auto counter = _gameControllerConnectWord->GetWordConnectLogic()->GetModifierViewer()->GetButterflyView();
    if (step->stepIndex > 0) targets.lifted.push_back(&counter->Host());
    return ShowLiftedTutorial(step, targets);
}

Task<> GameScreen::TryShowTutorialBoosterHammer(float awaitSeconds) {
    co_await Seconds(awaitSeconds);
    TryShowTutorials();
}

// One that was due meanwhile follows.
bool GameScreen::ShowLiftedTutorial(const Ref<GameTutorialStep>& step,
                                    const TutorialManager::Targets& targets, Action followUp) {
    // Callers that pass their own action, as the booster and combo restore lessons do, have to
    // continue the search themselves.
    if (!followUp) followUp = {this, [this] { TryShowTutorials(); }};
    TutorialManager::Instance()->ShowLiftedTutorial(step, targets, {}, followUp);
    return true;
}

void GameScreen::Exit() {
    Service<AdsEntryPointService>()->HandleInterstitialPoint(InterstitialEntryPoint::ExitButtonOnGameScreen);
    // Both controllers leave the level before the main screen is asked for with the game type
    // None.
    _gameControllerConnectWord->LeaveLevel();
    _gameController->OnExitLevel();
    GameManager::Instance()->ShowScreenAfterFakeLoading<MainScreen>(true, {}, GameTypeEnum::None);
}

} // namespace Quillmere
