#pragma once

#include "core/data/GameEnums.h"

namespace Quillmere {

class AnalyticsService;
class CalendarData;
class CoreEventsData;
class CurrencyService;
class DailyLevelInfo;
class GameBoardLogic;
class GameData;
struct GameLevelInformation;
class GeneralCoreInfo;
struct IComboListener;
class RestoreService;
class ScoreData;
struct ScoreSettingsConfig;
class SessionGameBoardInfo;

namespace Daily {
class LevelData;
struct LevelSaveData;
} // namespace Daily

ENUM(GameLevelStateEnum, None, Playing, Completed)

// State of the level in play, a word-connect or a daily one, and what follows when it ends.
class GameController : public Component {
public:
    Event<> OnHideDropSettingAction; // closes the settings of the level
    GameLevelStateEnum GameLevelState = GameLevelStateEnum::None;
    int CoinsReceived = 0; // since the program started
    int CoinsComboReceived = 0, CoinsReceivedForLevel = 0, CurrentWordsCount = 0;

    static void Describe(TypeBuilder& type);
    GameTypeEnum CurrentGameType() const { return _gameType; }
    Ref<GameBoardLogic> CurrentGameLogic() const { return _dailyLogic; }
    Ref<IComboListener> ComboEffects() const { return _comboEffects; }
    int GetRewardCollectWord() const; // coins a word
    int GetComboWordsMax() const;
    bool IsCanShowComboBonus() const;
    bool IsReplay(int level) const;

    void InitGameWordConnect(GameTypeEnum gameType, int wordCounts);
    void OnStartedGameWordConnect();
    void InitDailyGame();
    void StartDailyGame(Shared<Daily::LevelData> levelData, Shared<Daily::LevelSaveData> levelSaveData,
                        Shared<GameLevelInformation> gameLevelInfo, bool isEditor);
    void RewardChange(); // counts the coins of a word
    // Of a word-connect level, when a word is found: the display learns of it when the letters land.
    void PayWord(int diamonds);
    void AddToCombo();
    bool BoosterUse(BoosterType type); // on the daily board; whether it did anything
    void LevelComplete();
    void PassDay(); // once all words of its puzzle are found
    void DailyLevelComplete();
    void OnExitLevel(); // left before its end
    void OnReplay();    // takes back what the level earns once more

protected:
    void OnCreate() override;

private:
    void TakeRecords();
    void BeginLevel(GameTypeEnum gameType, Ref<SessionGameBoardInfo> session);
    void StopListeningLevel(bool levelPassed);
    void AdvanceLevel();
    void PayLevel(bool isReplay);
    void PayHighestScore();
    bool IsScoreScreenDue() const;
    void OnGameScreenHide();
    void ShowCompletionScreen();

    Ref<GameBoardLogic> _dailyLogic;
    Ref<IComboListener> _comboEffects;
    Shared<GameData> _gameData;
    Shared<CalendarData> _calendarData;
    Ref<CoreEventsData> _coreEventsData;
    Ref<DailyLevelInfo> _dailyLevelInfo;
    Ref<ScoreData> _scoreData;
    Shared<ScoreSettingsConfig> _scoreSettingsConfig;
    Ref<GeneralCoreInfo> _generalCoreInfo;
    Ref<SessionGameBoardInfo> _sessionGameBoardInfo;
    Ref<RestoreService> _restoreService;
    Ref<CurrencyService> _currencyService;
    Ref<AnalyticsService> _analyticsService;
    GameTypeEnum _gameType{};
};

} // namespace Quillmere
