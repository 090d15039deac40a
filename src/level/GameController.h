#pragma once

#include "core/data/GameData.h"
#include "level/IComboListener.h"

namespace Quillmere {

class AnalyticsService;
class CurrencyService;
class GeneralCoreInfo;
class RestoreService;
class ScoreData;
class SessionGameBoardInfo;

ENUM(GameLevelStateEnum, None, Playing, Completed)

// State of the level in play, and what follows when it ends.
class GameController : public Component {
public:
    Event<> OnHideDropSettingAction; // closes the settings of the level
    GameLevelStateEnum GameLevelState = GameLevelStateEnum::None;
    int CoinsReceived = 0; // since the program started
    int CoinsComboReceived = 0, CoinsReceivedForLevel = 0, CurrentWordsCount = 0;

    static void Describe(TypeBuilder& type);
    GameTypeEnum CurrentGameType() const { return _gameType; }
    Ref<IComboListener> ComboEffects() const { return _comboEffects; }
    int GetRewardCollectWord() const; // coins a word
    int GetComboWordsMax() const;
    bool IsCanShowComboBonus() const;

    void InitGameWordConnect(GameTypeEnum gameType, int wordCounts);
    void OnStartedGameWordConnect();
    void RewardChange();
    void LevelComplete();
    void OnExitLevel(); // left before its end
    void OnReplay();

protected:
    void OnCreate() override;

private:
    void StopListeningLevel(bool levelPassed);
    void OnGameScreenHide();

    Ref<IComboListener> _comboEffects;
    Shared<GameData> _gameData;
    Ref<ScoreData> _scoreData;
    Ref<GeneralCoreInfo> _generalCoreInfo;
    Ref<SessionGameBoardInfo> _sessionGameBoardInfo;
    Ref<RestoreService> _restoreService;
    Ref<CurrencyService> _currencyService;
    Ref<AnalyticsService> _analyticsService;
    GameTypeEnum _gameType{};
};

} // namespace Quillmere
