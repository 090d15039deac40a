#pragma once

#include "core/data/GameData.h"
#include "core/services/BaseService.h"
#include "level/ScoreData.h"
#include "level/ScoreSettingsConfig.h"

namespace Quillmere {

class GameController;
class GeneralCoreInfo;
class RestoreService;
class SessionGameBoardInfo;

// Computes the score of a won level, places it among other players, and prepares a replay.
class ScoreService : public BaseService {
public:
    void Initialize() override;
    void OnSceneLoading() override;
    void Dispose() override;

    void CalculateScore(); // before the next level becomes the current one
    void SetupReplayData();

private:
    void ReSetupHandler();
    void OnLevelPaid();
    int CalculateActivePlayerScore();
    std::vector<int> CalculatePlayersLeaderboardScoreList();
    std::vector<int> GetFakePlayersScore(int maxLevelScore);

    Shared<GameData> _gameData;
    Shared<ScoreSettingsConfig> _scoreSettingsConfig;
    Ref<ScoreData> _scoreData;
    Ref<SessionGameBoardInfo> _sessionGameBoardInfo;
    Ref<GeneralCoreInfo> _generalCoreInfo;
    Ref<RestoreService> _restoreService;
    Ref<GameController> _gameController;
};

} // namespace Quillmere
