/*
 * Runs the game's main flow: the set-up of the main scene, the start of word and daily levels, and
 * the choice of what follows a level. One instance is kept across scenes. StartLevel splits into
 * the word path, which ends in StartGame, and the daily path, which ends in StartDailyLevelEditor.
 * Changes of view that need hiding go through CoverFor, which stores them as an action and shows
 * FakeLoading. The paths share CurrentGameType and CurrentLanguageType, so UpdateLanguage has to
 * run before levels are looked up.
 */
#include "core/GameManager.h"

#include "core/ZampUnifiedControl.h"
#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "core/data/Dates.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "daily/DailyLevelInfo.h"
#include "daily/DailyLevelsConfig.h"
#include "daily/GameBoardLogic.h"
#include "daily/GameLevelConfig.h"
#include "daily/grid/GameBoardAnimations.h"
#include "economy/CurrencyService.h"
#include "economy/QMEnumConvertor.h"
#include "economy/energy/EnergyHintService.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Fields.h"
#include "engine/data/Letters.h"
#include "engine/data/Log.h"
#include "engine/platform/Localization.h"
#include "events/ButterflyModifier.h"
#include "events/CoreModifierService.h"
#include "level/ExtraWordSet.h"
#include "level/GameController.h"
#include "level/GameControllerConnectWord.h"
#include "level/GeneralCoreInfo.h"
#include "level/MainConfig.h"
#include "level/ScoreData.h"
#include "level/SessionGameBoardInfo.h"
#include "level/screens/ExtraWordScreen.h"
#include "minigames/MiniGameController.h"
#include "renovation/map/HousesMap.h"
#include "services/analytics/AnalyticsService.h"
#include "services/notifications/NotificationController.h"
#include "story/EventsHolder.h"
#include "story/MainStory.h"
#include "story/TaskController.h"
#include "story/locations/LocationSpawner.h"
#include "story/screens/DialogScreen.h"
#include "story/screens/ScreenChapterComplete.h"
#include "story/screens/TaskCompleteScreen.h"
#include "ui/FakeLoading.h"
#include "ui/GUIController.h"
#include "ui/tutorial/NewUserFlowConfig.h"

#include <algorithm>

namespace Quillmere {

void GameManager::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), GameManager, _gameController, _gameControllerWordConnect,
           miniGameController, _housesMap);
}

// The first one stays for the run. One that comes with a scene loaded again hands over what belongs to it.
void GameManager::OnCreate() {
    auto& known = Part<Known>().instance;
    if (known) {
        known->_gameController = _gameController;
        known->_gameControllerWordConnect = _gameControllerWordConnect;
        known->miniGameController = miniGameController;
        known->_housesMap = _housesMap;
        // The newcomer goes without ever being the known instance, which OnDestroy relies on.
        return Host().Destroy();
    }
    known = this;
    Host().KeepOnSceneChange();
}

void GameManager::OnStart() {
    RepositoryBase::CoreRepository().GeneralCoreInfo->LevelPaid.Add(this, &GameManager::OnLevelPaidSuccess);
}

void GameManager::OnDestroy() {
    // A duplicate discarded by OnCreate passes here too, and must not dispose of the services that
    // the kept instance still uses.
    if (Instance().Find() == this) GlobalServiceBase::Instance().Dispose();
}

void GameManager::Initialize() {
    // Started before UpdateLanguage, yet it reads the language only after its wait of 0.1 seconds,
    // when the new one is set.
    LoadExtraWordsLater();
    UpdateLanguage();
    GUIController::Instance()->Initialize();
    GlobalServiceBase::Instance().OnSceneLoading();
    TaskController::Instance()->OnMainSceneLoaded();
    TimersManager.Initialize();
    _gameControllerWordConnect->Initialize();
    _housesMap->Initialize();
}

Task<> GameManager::LoadExtraWordsLater() {
    co_await Seconds(0.1);
    LoadExtraWords(CurrentLanguageType);
}

void GameManager::LoadExtraWords(LanguageTypeEnum language) {
    // When nothing is found, the set loaded before stays in use and the failure is logged.
    auto words = RepositoryBase::ConfigRepository().MainLevels()->GetExtraWordsCollection(language);
    if (words)
        ExtraWords = words;
    else
        Log::Error("NOT FOUND EXTRA WORDS");
}

bool GameManager::IsExtraWord(const std::string& word) const {
    // Until a set is loaded, no word counts as extra. The word is lowered by the rules of the
    // current language before the lookup.
    return ExtraWords && ExtraWords->Contains(Letters::Lower(word, LanguageTag(CurrentLanguageType)));
}

void GameManager::UpdateLanguage() {
    auto* known = EnumOf<LanguageTypeEnum>().Find(Localization::Language());
    // A system language that is not in the enum falls back to English.
    CurrentLanguageType = known ? static_cast<LanguageTypeEnum>(known->value) : LanguageTypeEnum::English;
}

bool GameManager::IsCheatOn() const { return ZampUnifiedControl::Instance()->useCheatTool; }

bool GameManager::IsCanStartGame() const {
    // CurrentLevel counts from 1: with 50 levels, level 50 passes as 49 < 50, while 51 does not.
    return DataController::Instance()->GetGameData()->CurrentLevel - 1 <
           RepositoryBase::ConfigRepository().MainLevels()->GetWordConnectLevelsCount(CurrentLanguageType);
}

bool GameManager::CanShowDailyBonus() const {
    auto data = DataController::Instance();
    auto bonus = data->GetDailyBonusData();
    // The first bonus depends on the level reached, the later ones on the stored time alone. The
    // level must be above the limit: with a limit of 5 it opens at level 6.
    if (!bonus->IsFirstDailyBonus) return DateTime::Now() >= DateFromText(bonus->NextDailyBonusTime);
    return data->GetGameData()->CurrentLevel >
           RepositoryBase::ConfigRepository().Balance->gameFeatureInfo->openDailyBonusLevel;
}

// A date keeps its level until that is won.
int GameManager::DailyLevelOf(const DateTime& date) {
    auto calendar = DataController::Instance()->GetCalendarData();
    int level = calendar->GetBindedLevel(date);
    // Here -1 means none. A level without a date is used up before a new one is drawn from the
    // list.
    if (level != -1) return level;
    level = calendar->GetUnbindedLevel();
    // The date gets the old value and the list moves on: from 7, this date takes 7 and the next
    // new one 8.
    if (level == -1) level = calendar->LevelListIndex++;
    calendar->BindLevel(date, level);
    // Saved at once, so that the date finds the same level after a restart.
    DataController::Instance()->Save();
    return level;
}

Shared<GameLevelInformation> GameManager::CurrentDailyLevel() {
    auto calendar = DataController::Instance()->GetCalendarData();
    auto& daily = RepositoryBase::CoreRepository().DailyLevelInfo();
    bool isFirst = calendar->CurrentDailyLevel < 3; // those are for learning, on whatever date
    // While CurrentDailyLevel is 0, 1 or 2, the list index is used as it stands and no date is
    // bound to it.
    int index = isFirst ? calendar->LevelListIndex : DailyLevelOf(daily.CalendarDate());
    daily.SetLevelListIndex(index);
    int position = index;
    // The call may change position; a difference from index afterwards is the sign that the levels
    // have run out.
    auto levels =
        RepositoryBase::ConfigRepository().DailyLevels()->GetGameLevels(CurrentLanguageType, position);
    // With five levels, index 7 gives (7 - 1) % 4 + 1 = 3, and index 8 gives 4. A list of one
    // skips this, as the remainder would divide by 0.
    if (position != index && levels.size() > 1) // all were played: they come again, one after the other
        position = (index - 1) % (static_cast<int>(levels.size()) - 1) + 1;
    // Positions count from 1 and places from 0, so position 3 reads levels[2]; max keeps position
    // 0 from turning negative. An empty list gives an empty pointer, which PlayDailyGame checks
    // for.
    auto at = static_cast<std::size_t>(std::max(position - 1, 0));
    return at < levels.size() ? levels[at]->gameLevelInfo : Shared<GameLevelInformation>();
}

void GameManager::ChangeGameType(GameTypeEnum newGameType) {
    // Stored before the event, so listeners that read CurrentGameType see the new type.
    CurrentGameType = newGameType;
    GameTypeChanged.Raise(newGameType);
}

// The word path leaves CurrentGameType to the caller, as FastPlayLevel does, while StartDailyLevel
// sets it itself. The energy hint is reset without waiting for the covered part of the start.
void GameManager::StartLevel(bool startFromGameScreen, GameTypeEnum gameType) {
    if (gameType == GameTypeEnum::DailyLevel)
        StartDailyLevel();
    else
        StartLevelWordConnect(startFromGameScreen);
    Service<EnergyHintService>()->Reset();
}

void GameManager::StartLevelWordConnect(bool startFromGameScreen) {
    Log::Info("Start Level");
    Service<AnalyticsService>()
        ->CreateEvent(Events::LevelStarted)
        .AddParameter(Parameters::Type, QMEnumConvertor::GameTypeEnumToString(GameTypeEnum::None))
        .AddParameter(Parameters::State,
                      std::string(_currentLevelLaunchPaid ? "just_paid_for" : "was_paid_for"))
        .AddParameter(Parameters::Source, std::string(startFromGameScreen ? "level_completed" : "hub"))
        .SendEvent();
    // Cleared once it is reported, so the next start says was_paid_for unless the flag has been
    // set again.
    _currentLevelLaunchPaid = false;
    SetupEventModifier();
    Action start(this, [this] {
        StartGame();
        // This runs while StartGame is still in its wait, before the level itself begins.
        OnStateBlurAction(true);
    });
    // Coming from the game screen there is no map to hide, so the level starts without a cover.
    if (startFromGameScreen) return start();
    CoverFor({this, [start] {
                  LocationSpawner::Instance()->HideMap();
                  start();
              }});
}

void GameManager::CoverFor(Action change, Action additionalAction, bool isHideAllScreens) {
    // The change is stored before the cover is shown, so it is in place once the loading needs it;
    // additionalAction goes to the cover itself.
    loadSceneCompleteAction = std::move(change);
    FakeLoading::Instance()->Show(std::move(additionalAction), isHideAllScreens);
}

// Levels carry the item of a live event while one runs or is about to.
void GameManager::SetupEventModifier() {
    auto& events = *RepositoryBase::CoreRepository().CoreEventData;
    // This runs at each start of a word level, so a modifier that is already registered must not
    // be added a second time.
    auto modifiers = Service<CoreModifierService>();
    if (!events.IsEventActive() && !events.IsHasEventToActivate())
        modifiers->UnregisterModifier<ButterflyModifier>();
    else if (!modifiers->IsModifierAlreadyRegistered(typeid(ButterflyModifier)))
        modifiers->RegisterModifier(MakeOwned<ButterflyModifier>());
}

Task<> GameManager::StartGame() {
    SoundManager::PlayEffect(ClipType::StartGameLevel);
    Log::Info("StartGame");
    LocationSpawner::Instance()->LocationSpawn();
    co_await Seconds(0.1);
    LocationSpawner::Instance()->Show(false);
    // The level number is read after the wait, so it is the one saved at this moment.
    _gameControllerWordConnect->StartLevel(DataController::Instance()->GetGameData()->CurrentLevel);
}

void GameManager::StartDailyLevel() {
    NotificationController::RegisterPushNotifications();
    // The type changes before the cover is up; PlayDailyGame sets it back to None if there turns
    // out to be no level.
    ChangeGameType(GameTypeEnum::DailyLevel);
    CoverFor({this, [this] {
                  LocationSpawner::Instance()->HideMap();
                  OnStateBlurAction(true);
                  PlayDailyGame();
              }});
}

void GameManager::PlayDailyGame() {
    auto level = CurrentDailyLevel();
    if (!level) {
        Log::Error("No daily level in {}", NameOf(CurrentLanguageType));
        ChangeGameType(GameTypeEnum::None);
        // Without a level the player returns to the hub, and no start is reported to analytics.
        return EventsHolder::OnOpenHubScreen();
    }
    Service<AnalyticsService>()
        ->CreateEvent(Events::LevelStarted)
        .AddParameter(Parameters::DailyLevel,
                      DataController::Instance()->GetCalendarData()->CurrentDailyLevel)
        .AddParameter(Parameters::Type, QMEnumConvertor::GameTypeEnumToString(GameTypeEnum::DailyLevel))
        .AddParameter(Parameters::Source, "calendar")
        .EnableWithoutCustomEventHandler()
        .SendEvent();
    StartDailyLevelEditor(level, 0);
}

void GameManager::StartDailyLevelEditor(const Shared<GameLevelInformation>& level, int boardIndex) {
    Log::Info("Start Daily Game");
    SoundManager::PlayEffect(ClipType::StartGameLevel);
    // This precedes the use of CurrentGameLogic below, which is asked for the board's animations.
    _gameController->InitDailyGame();
    LocationSpawner::Instance()->LocationSpawn();
    _gameController->CurrentGameLogic()->GameBoardAnimations()->ChangeGridContainerVisual(true, true);
    LocationSpawner::Instance()->Show(false);
    auto board = level->GetCurrentGameBoard(boardIndex)->EnglishGameBoard;
    // The save is made anew from the board's own data, so earlier progress on this level is not
    // picked up here.
    auto save = MakeShared<Daily::LevelSaveData>();
    save->boardData = board->GetBoardData();
    _gameController->StartDailyGame(MakeShared<Daily::LevelData>(board, level->GameLevelId), save, level,
                                    false);
}

// Opens the word level at the player's current number, charging for it at most once. If the level
// is already paid for, neither payment nor board set-up is repeated. With isSpentCurrency false it
// is marked as paid without a charge.
void GameManager::FastPlayLevel(bool isSpentCurrency) {
    auto& core = RepositoryBase::CoreRepository();
    if (!core.GeneralCoreInfo->IsLevelPaid(GameTypeEnum::None)) { // else the one that was left goes on
        // A refused payment ends the call before the board, the paid mark or the game type is
        // touched.
        if (isSpentCurrency && !Service<CurrencyService>()->PayLevel()) return;
        core.WordConnectGameBoard->Setup();
        core.GeneralCoreInfo->LevelPaidSuccess(GameTypeEnum::None);
    }
    ChangeGameType(GameTypeEnum::None);
    StartLevel(false, GameTypeEnum::None);
}

void GameManager::ReplayLevel() { Replay(); }

// Starts the word level over after half a second; it neither charges for the level nor sends a
// start event.
Task<> GameManager::Replay() {
    SoundManager::PlayEffect(ClipType::StartGameLevel);
    co_await Seconds(0.5);
    _gameControllerWordConnect->Replay();
    OnStateBlurAction(true);
}

// An unlocked chapter comes first, then a pending step of the new user flow, and the hub is what
// remains. The flow's branch returns at once, so the save at the end belongs to the other two.
void GameManager::TryExitFromStoryLevel(bool exitFromAdditionalReward) {
    auto flow = RepositoryBase::ConfigRepository().NewUserFlow;
    if (DataController::Instance()->GetStoryData()->StoryCompletedData->IsUnlockChapter)
        LeaveUnlockedChapter(exitFromAdditionalReward);
    else if (flow->IsAvailableUserFlow(GameFlowPositionType::Story))
        return flow->NextFlow(GameFlowPositionType::Story);
    else
        EventsHolder::OnOpenHubScreen();
    DataController::Instance()->Save(true);
}

// A story exception goes before the rest and opens the dialog. The popup for a finished task
// appears only if the player doesn't come from the additional reward and TaskController allows it.
void GameManager::LeaveUnlockedChapter(bool exitFromAdditionalReward) {
    if (MainStory::Instance()->CheckStoryException())
        GUIController::Instance()->ShowScreen<DialogScreen>(true);
    else if (exitFromAdditionalReward || !TaskController::Instance()->CanShowTaskComplete())
        EventsHolder::OnOpenHubScreen();
    else
        ShowCompleteTaskPopup();
}

void GameManager::ShowCompleteTaskPopup() {
    // Sent before the choice of screen, so the duration is reported even when the way leads to the
    // hub.
    TaskController::Instance()->SendStoryTaskDuration();
    if (TaskController::Instance()->CurrentTaskInfo())
        GUIController::Instance()->ShowScreen<TaskCompleteScreen>(false);
    else if (MainStory::Instance()->IsChapterComplete)
        GUIController::Instance()->ShowScreen<ScreenChapterComplete>(true);
    else
        EventsHolder::OnOpenHubScreen();
}

Task<> GameManager::OpenExtraWords() {
    // The short wait lets the caller finish before the screen opens.
    co_await Seconds(0.01);
    GUIController::Instance()->ShowScreen<ExtraWordScreen>(false);
}

void GameManager::ShowRoom() {
    // The reverse of a level start, which turns the blur on.
    OnStateBlurAction(false);
    LocationSpawner::Instance()->LocationSpawn();
    LocationSpawner::Instance()->Show(false);
}

// Shows a screen with the room behind it once the cover hides the change. The game type changes
// right away, so its listeners hear of it before the screen is looked up.
void GameManager::ShowAfterFakeLoading(const std::type_info& screen, bool isHideAllScreens,
                                       Action additionalShowAction, GameTypeEnum gameType) {
    ChangeGameType(gameType);
    CoverFor({this,
              [this, &screen] {
                  ShowRoom();
                  auto screens = GUIController::Instance();
                  screens->ShowScreen(screens->FoundScreen(screen), false, {}, true, true);
              }},
             std::move(additionalShowAction), isHideAllScreens);
}

} // namespace Quillmere
