/*
 * Keeps the state of the level in play and carries out what follows its end. A start, by
 * InitGameWordConnect or by InitDailyGame and StartDailyGame, goes through BeginLevel, which picks
 * the session record that later calls write to. A won word-connect level is closed, paid and saved
 * in LevelComplete before the game screen hides; the hide callback, OnGameScreenHide, then chooses
 * the next screen. A won daily level uses the same callback but skips AdvanceLevel, since PassDay
 * moves its calendar. A level left early ends in OnExitLevel.
 */
#include "level/GameController.h"

#include "core/GameManager.h"
#include "core/StringParser.h"
#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "core/data/RewardBox.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "daily/DailyLevelInfo.h"
#include "daily/GameBoardLogic.h"
#include "daily/screens/DailyGameScreen.h"
#include "daily/screens/ScreenDailyLevelComplete.h"
#include "economy/CurrencyService.h"
#include "economy/QMEnumConvertor.h"
#include "economy/RewardPackage.h"
#include "events/CoreEventsData.h"
#include "events/CoreEventsService.h"
#include "level/BoosterService.h"
#include "level/ScoreService.h"
#include "level/screens/BoostersContainer.h"
#include "level/screens/GameScreen.h"
#include "level/screens/ScoreScreen.h"
#include "level/screens/ScreenLevelCompleted.h"
#include "services/analytics/AnalyticsService.h"
#include "services/notifications/NotificationController.h"
#include "services/restore/RestoreService.h"
#include "shop/OfferController.h"
#include "shop/PiggyBankController.h"
#include "shop/screens/ScreenFillPiggyBank.h"
#include "ui/GUIController.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

void GameController::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), GameController, _dailyLogic, _comboEffects);
}

void GameController::OnCreate() {
    // The records come first, because the daily logic is handed this controller and may ask it for
    // them.
    TakeRecords();
    if (_dailyLogic) _dailyLogic->Initialize(this);
}

void GameController::TakeRecords() {
    auto& core = RepositoryBase::CoreRepository();
    _gameData = DataController::Instance()->GetGameData();
    _calendarData = DataController::Instance()->GetCalendarData();
    _coreEventsData = core.CoreEventData.get();
    _dailyLevelInfo = &core.DailyLevelInfo();
    _scoreData = core.ScoreData.get();
    _scoreSettingsConfig = RepositoryBase::ConfigRepository().ScoreSettings;
    _generalCoreInfo = core.GeneralCoreInfo.get();
    // A default until BeginLevel puts the record of the started level here, which for a daily one
    // is _dailyLevelInfo.
    _sessionGameBoardInfo = core.WordConnectGameBoard.get();
    _restoreService = Service<RestoreService>();
    _currencyService = Service<CurrencyService>();
    _analyticsService = Service<AnalyticsService>();
}

int GameController::GetRewardCollectWord() const {
    const auto& rewards = *RepositoryBase::ConfigRepository().Balance->RewardInfo;
    // Depends on CurrentLevel, so the value can change as soon as AdvanceLevel raises it. Coins of
    // a level have to be counted before that.
    return rewards.GetLevelReward(_gameData->CurrentLevel)->wordRewardValue;
}

int GameController::GetComboWordsMax() const {
    // With 10 words and a configured value of 3 the combo is complete at 7. A level with fewer
    // words than that value gives a negative maximum, which a growing combo does not meet.
    return CurrentWordsCount -
           RepositoryBase::ConfigRepository().Balance->gameFeatureInfo->comboNValueToCalculateComboMax;
}

bool GameController::IsCanShowComboBonus() const {
    // A single word cannot make a row, and the combo also stays closed until the player reaches
    // the level set in the config.
    return CurrentWordsCount >= 2 &&
           _gameData->CurrentLevel >= RepositoryBase::ConfigRepository().Balance->gameFeatureInfo->openCombo;
}

void GameController::BeginLevel(GameTypeEnum gameType, Ref<SessionGameBoardInfo> session) {
    _gameType = gameType;
    _sessionGameBoardInfo = std::move(session);
    // CoinsReceived is left alone, since it counts across levels.
    CoinsComboReceived = CoinsReceivedForLevel = 0;
}

void GameController::InitGameWordConnect(GameTypeEnum gameType, int wordCounts) {
    // A hint may lead from a daily puzzle straight into a level.
    if (_dailyLogic && _dailyLogic->Host().IsSwitchedOn()) _dailyLogic->ClearGameBoard();
    // Must precede the coin count below, because it zeroes that count and selects the session it
    // is computed from. A level continued with 4 words found at 5 coins each starts at 4 * 5 = 20,
    // so a later OnReplay takes those back too.
    BeginLevel(gameType, RepositoryBase::CoreRepository().WordConnectGameBoard.get());
    CurrentWordsCount = wordCounts;
    // Also those of before it was left.
    CoinsReceivedForLevel = _sessionGameBoardInfo->FoundsWordCount() * GetRewardCollectWord();
}

void GameController::OnStartedGameWordConnect() {
    GameLevelState = GameLevelStateEnum::Playing;
    if (SoundManager::Exists()) SoundManager::Instance()->PlayGameMusic();
}

void GameController::InitDailyGame() {
    BeginLevel(GameTypeEnum::DailyLevel, _dailyLevelInfo);
    // The old board is cleared before its host becomes active, so it does not appear for a moment.
    _dailyLogic->ClearGameBoard();
    _dailyLogic->Host().SetActive(true);
}

void GameController::StartDailyGame(Shared<Daily::LevelData> levelData,
                                    Shared<Daily::LevelSaveData> levelSaveData,
                                    Shared<GameLevelInformation> gameLevelInfo, bool isEditor) {
    // A daily puzzle may have several boards, and the words of all of them count: boards of 4 and
    // 6 words give 10. This has to be summed before gameLevelInfo is moved into SetupGame.
    CurrentWordsCount = 0;
    for (const auto& board : gameLevelInfo->GameBoardSettings)
        CurrentWordsCount += static_cast<int>(board->EnglishGameBoard->CurrentWords.size());
    GameLevelState = GameLevelStateEnum::Playing;
    // Of the levels' pieces, this one is written for it; the screen that opens now lets it play.
    if (SoundManager::Exists()) SoundManager::Instance()->Play(ClipType::LevelTrack_3, true);
    _dailyLogic->SetupGame(std::move(levelData), std::move(levelSaveData), std::move(gameLevelInfo),
                           isEditor);
    _sessionGameBoardInfo->Started();
}

void GameController::RewardChange() {
    CoinsReceived += GetRewardCollectWord();
    CoinsReceivedForLevel += GetRewardCollectWord();
}

void GameController::PayWord(int diamonds) {
    // Only the counters change here; the currency itself is earned below.
    RewardChange();
    // Diamonds go in before the coins and without a save of their own. Neither call notifies, so
    // whoever shows the word must release the change later, as FindFilledWords does with
    // NotifyCachedChanges.
    if (diamonds > 0)
        _currencyService->WithoutSave().WithoutNotifications().EarnCurrency(
            RewardTypeEnum::Diamond, diamonds, EarnedSource::Level, "bonus_word");
    _currencyService->WithoutNotifications().EarnCurrency(RewardTypeEnum::Money, GetRewardCollectWord(),
                                                          EarnedSource::Level);
}

// The first words in a row only warm up.
void GameController::AddToCombo() {
    auto& session = *_sessionGameBoardInfo;
    const auto& rules = *RepositoryBase::ConfigRepository().Balance->gameFeatureInfo;
    // Expects the word to be in the session already, since WordsInRow is compared with the limit.
    // With a limit of 2 the first two words add nothing and the third is the first to raise the
    // combo. Game types other than None have no combo here.
    if (_gameType != GameTypeEnum::None || !IsCanShowComboBonus() ||
        session.WordsInRow() <= rules.showingComboAfterCollectingWords)
        return;
    session.AddCombo();
    // Tested for equality right after the step, so a combo climbing past the maximum completes
    // once and not again with each further word.
    if (session.ComboValue() == GetComboWordsMax()) session.ComboCompleted();
}

bool GameController::BoosterUse(BoosterType type) {
    // The checks run from the screen to the board, and a refusal returns before anything is spent.
    // The tutorial step is broken even when the board then turns out not to accept a selection.
    if (!GUIController::Instance()->CurrentScreen()->CanUseButton()) return false;
    TutorialManager::BreakShownStep();
    if (!_dailyLogic->IsCanSelected) return false;
    // The board acts while the arguments are evaluated, so isUsed is known before the sound plays.
    // The sound is heard either way, but a booster is spent only when it did something, and the
    // result is false if the spending fails.
    auto use = [&](ClipType sound, bool isUsed) {
        SoundManager::PlayEffect(sound);
        return isUsed && Service<BoosterService>()->SpentBooster(type, 1, SpentSource::DailyLevel);
    };
    switch (type) {
    case BoosterType::Flashlight: return use(ClipType::BoosterBulp, _dailyLogic->BoosterUse(type));
    case BoosterType::Rocket: return use(ClipType::BoosterHammer, _dailyLogic->BoosterUse(type));
    case BoosterType::Shake: return use(ClipType::BoosterShuffle, _dailyLogic->ShuffleBoard());
    default: return false;
    }
}

void GameController::StopListeningLevel(bool levelPassed) {
    auto& session = *_sessionGameBoardInfo;
    auto items =
        DataController::Instance()->ModifierData()->butterflyData->GetButterflyInfo(GameTypeEnum::None);
    // Read before Completed or CalculateScore run, so that the event at the end reports the count
    // the level was played with.
    int collectedItems = items->ItemCollectedCount; // a won level hands them over
    if (levelPassed) {
        // The score has to be calculated here, ahead of AdvanceLevel, because PayHighestScore asks
        // for the result.
        session.Completed();
        Service<ScoreService>()->CalculateScore();
    } else {
        session.Aborted();
    }
    auto gameType = GameManager::Instance()->CurrentGameType;
    auto event = _analyticsService->CreateEvent(Events::LevelEnded);
    event.AddParameter(Parameters::State, std::string(levelPassed ? "completed" : "aborted"))
        .AddParameter(Parameters::Time, session.SessionTime())
        .AddParameter(Parameters::ExtraWordsFound, session.FoundsExtraWordCount())
        .AddParameter(Parameters::Mistakes, session.MistakesCount())
        .AddParameter(Parameters::Type, QMEnumConvertor::GameTypeEnumToString(gameType));
    // The bool subtracts as 1 or 0. When daily level 5 is won, PassDay has already made it 6, and
    // 6 - 1 reports 5; when it is left, 5 - 0 reports 5 as well.
    if (gameType == GameTypeEnum::DailyLevel) // a won one is counted already
        event.AddParameter(Parameters::DailyLevel, _calendarData->CurrentDailyLevel - levelPassed)
            .EnableWithoutCustomEventHandler();
    else
        event.AddParameter(Parameters::CompletedCombo, session.CompletedComboCount());
    if (_coreEventsData->IsEventActive())
        event.AddCustomParameter(StringParser::NameFormation("ButterflyModifier"), collectedItems);
    event.SendEvent();
}

// The next level is the current one before any screen is chosen.
void GameController::LevelComplete() {
    GameLevelState = GameLevelStateEnum::Completed;
    // Closes the session and sends the event while CurrentLevel is still the level that was won.
    StopListeningLevel(true);
    AdvanceLevel();
    auto gui = GUIController::Instance();
    // The completed screen is prepared now, but shown, if at all, from OnGameScreenHide once the
    // game screen is gone.
    gui->FoundScreen<ScreenLevelCompleted>()->Init(GameManager::Instance()->CurrentGameType);
    gui->FoundScreen<GameScreen>()->Hide({this, &GameController::OnGameScreenHide});
}

// Of any language: the record of the score belongs to one.
bool GameController::IsReplay(int level) const {
    return _generalCoreInfo->ReplayedLevel == level || _scoreData->IsSameLevel(level);
}

// What a won level pays is part of the save that ends it; its last screen only shows it. A replay pays what
// the first play missed.
void GameController::PayLevel(bool isReplay) {
    int level = _gameData->CurrentLevel;
    // Earns without saving or notifying: AdvanceLevel writes these rewards together with the new
    // level number, so a closed game cannot keep one without the other.
    auto earn = [this](RewardTypeEnum type, int count, EarnedSource source) {
        _currencyService->WithoutSave().WithoutNotifications().EarnCurrency(type, count, source);
    };
    if (!isReplay) earn(RewardTypeEnum::Tickets, 1, EarnedSource::LevelCompleted);
    if (!_sessionGameBoardInfo->IsComboCompleted()) return;
    // The exchange marks the level as paid in the same step that reads the old mark. Win level 7
    // without a combo and the mark is untouched; a replay with a combo then finds another number,
    // pays and leaves 7; the next replay finds 7 and gets nothing. A first play pays whatever the
    // mark says.
    if (std::exchange(_generalCoreInfo->ComboPaidLevel, level) == level && isReplay) return;
    const auto& rewards = *RepositoryBase::ConfigRepository().Balance->RewardInfo;
    earn(rewards.rewardTypeEnum, rewards.ComboReward, EarnedSource::ComboWords);
}

bool GameController::IsScoreScreenDue() const {
    // Asked by PayHighestScore and again by ShowCompletionScreen, both after CurrentLevel has been
    // raised, so the gift and its screen follow the same condition.
    return GameManager::Instance()->CurrentGameType == GameTypeEnum::None &&
           _scoreSettingsConfig->IsAchievementCondition();
}

// Its gift is shown by the score screen, which follows.
void GameController::PayHighestScore() {
    if (!IsScoreScreenDue() || !_scoreData->IsHighestScore()) return;
    auto package = RewardPackage::Earned("max_score");
    for (const auto& item : _scoreSettingsConfig->ScoreRewardBox()->GetRewardList()) package.Add(*item);
    package.Apply();
}

void GameController::AdvanceLevel() {
    // Has to be read before LevelComplete and the raised level number change what it compares;
    // PutLevelShare below still needs the answer.
    bool isReplay = IsReplay(_gameData->CurrentLevel);
    // Before the increment as well, since it marks and pays for CurrentLevel.
    PayLevel(isReplay);
    _generalCoreInfo->LevelComplete(GameTypeEnum::None);
    ++_scoreData->FirstPlaceListIndex;
    ++_gameData->CurrentLevel;
    PiggyBankController::Instance()->PutLevelShare(isReplay);
    auto offers = OfferController::Instance();
    // Both offer counters go up by one through Get and Set.
    for (auto* count : {&offers->SessionLevelComplete, &offers->SessionLevelComplete_InfinityOffer})
        count->Set(count->Get() + 1);
    offers->IncreaseCompletedLevelCount();
    // Comes before the save so that the gift is written with it.
    PayHighestScore();
    // A level stays won when the game is closed before the next screen, and also between these two: a board
    // of an earlier level is passed over.
    DataController::Instance()->Save();
    _restoreService->SaveRestoredData();
}

void GameController::DailyLevelComplete() {
    StopListeningLevel(true);
    // The daily level is closed without touching CurrentLevel, the ticket or the piggy bank.
    GameLevelState = GameLevelStateEnum::Completed;
    GUIController::Instance()->FoundScreen<DailyGameScreen>()->Hide(
        {this, &GameController::OnGameScreenHide});
}

void GameController::PassDay() {
    // Tests the number before it is raised: passing daily level 2 still moves the list index,
    // passing level 3 does not.
    if (_calendarData->CurrentDailyLevel <= 2) ++_calendarData->LevelListIndex;
    ++_calendarData->CurrentDailyLevel;
    // The day is taken from _dailyLevelInfo, the puzzle that was played, which need not be
    // today's.
    _calendarData->RemoveBindedLevel(_dailyLevelInfo->LevelListIndex());
    _calendarData->GetMonth(_dailyLevelInfo->Year(), _dailyLevelInfo->Month())
        ->AddDayPassed(_dailyLevelInfo->Day());
    NotificationController::RegisterPushNotifications();
}

void GameController::OnGameScreenHide() {
    GameManager::Instance()->OnStateBlurAction(false);
    ShowCompletionScreen();
    // After the choice of screen, because ShowCompletionScreen may set AnyDailyLevelWasCompleted,
    // which should be in the save.
    DataController::Instance()->Save();
}

void GameController::ShowCompletionScreen() {
    auto screens = GUIController::Instance();
    auto bank = PiggyBankController::Instance();
    auto gameType = GameManager::Instance()->CurrentGameType;
    // The first case that fits wins: daily level, then score screen, then piggy bank, then the
    // plain completed screen. Each branch shows one screen.
    if (gameType == GameTypeEnum::DailyLevel) {
        _gameData->AnyDailyLevelWasCompleted = true;
        _dailyLogic->ClearGameBoard();
        return screens->ShowScreen<ScreenDailyLevelComplete>(true);
    }
    if (IsScoreScreenDue()) return screens->ShowScreen<ScoreScreen>(false);
    // A mini game leads to the piggy bank only while there is room: with a maximum of 50, a bank
    // of 40 gems qualifies and one of 50 does not. The fill screen must also be due.
    bool isPiggyBankFilled =
        gameType == GameTypeEnum::None ||
        (gameType == GameTypeEnum::MiniGameLevel && _gameData->CurrentPiggyBankGems < bank->MaxGemsCount());
    if (isPiggyBankFilled && bank->IsFillScreenDue())
        screens->ShowScreen<ScreenFillPiggyBank>(false);
    else
        screens->ShowScreen<ScreenLevelCompleted>(false);
}

void GameController::OnExitLevel() {
    auto manager = GameManager::Instance();
    // Runs while CurrentGameType still names the level being left, because the event reports it;
    // ChangeGameType comes last for the same reason.
    StopListeningLevel(false);
    manager->NeedStartGameLevelAfterDailyBonus = false;
    GameLevelState = GameLevelStateEnum::None;
    if (manager->CurrentGameType == GameTypeEnum::DailyLevel) {
        manager->OnStateBlurAction(false); // the ground of other levels changes under a cover
        _dailyLogic->ClearGameBoard();
    }
    _sessionGameBoardInfo->Exit();
    manager->ChangeGameType(GameTypeEnum::None);
}

void GameController::OnReplay() {
    Service<CoreEventsService>()->TakeBackLevel();
    // Takes back combo and word coins in one sum, for example 20 + 45 = 65. The counters may be
    // zeroed only after this, and the save at the end writes the spending, the event's step back
    // and whatever else changed.
    _currencyService->WithoutSave().SpentCurrency(
        RewardTypeEnum::Money, CoinsComboReceived + CoinsReceivedForLevel, SpentSource::LevelReplay);
    CoinsComboReceived = CoinsReceivedForLevel = 0;
    DataController::Instance()->Save();
}

} // namespace Quillmere
