/*
 * Scores a won level in steps that build on one another: the level's maximum is split into shares,
 * each parameter turns the player's results into points from its share, and the sum is placed in a
 * sorted list of made-up players. The results go into the shared _scoreData, where later steps
 * read them, so the order matters. Paying for a level stores a snapshot of the board there, which
 * SetupReplayData uses to take the board and the level back.
 */
#include "level/ScoreService.h"

#include "core/GameManager.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "level/GameController.h"
#include "services/restore/RestoreService.h"

#include <algorithm>
#include <numeric>

namespace Quillmere {

void ScoreService::Initialize() {
    auto& core = RepositoryBase::CoreRepository();
    _gameData = DataController::Instance()->GetGameData();
    _scoreSettingsConfig = RepositoryBase::ConfigRepository().ScoreSettings;
    _scoreData = core.ScoreData.get();
    _generalCoreInfo = core.GeneralCoreInfo.get();
    _sessionGameBoardInfo = core.WordConnectGameBoard.get();
    _restoreService = Service<RestoreService>();
}

// Needs Initialize first, because both events are reached through pointers it sets.
void ScoreService::OnSceneLoading() {
    Dispose(); // the main scene may be loaded again
    _gameController = GameManager::Instance()->GameController();
    _restoreService->ReSetup.Add(this, &ScoreService::ReSetupHandler);
    _generalCoreInfo->LevelPaid.Add(this, &ScoreService::OnLevelPaid);
}

void ScoreService::Dispose() {
    _restoreService->ReSetup.Remove(this, &ScoreService::ReSetupHandler);
    _generalCoreInfo->LevelPaid.Remove(this, &ScoreService::OnLevelPaid);
}

void ScoreService::ReSetupHandler() {
    _scoreData->Reset();
    _scoreData->AppendRestoredData(*_sessionGameBoardInfo);
}

void ScoreService::OnLevelPaid() {
    // A level that is already recorded keeps its snapshot; another level starts the record afresh.
    if (!_scoreData->IsSameLevel(_gameData->CurrentLevel)) ReSetupHandler();
}

void ScoreService::CalculateScore() {
    _scoreData->MaxLevelScore = _scoreSettingsConfig->GetLevelMaxScore(_gameData->CurrentLevel);
    _scoreData->ActivePlayerScore = CalculateActivePlayerScore();
    _scoreData->PlayersLeaderboardScoreList = CalculatePlayersLeaderboardScoreList();
}

int ScoreService::CalculateActivePlayerScore() {
    const auto& settings = *_scoreSettingsConfig;
    const auto& session = *_sessionGameBoardInfo;
    // The lambda below takes the next share only for a parameter that counts.
    // GetParametersMaxScore must count the same four by the same test, or the iterator would run
    // past the end.
    auto shares = settings.GetParametersMaxScore(_scoreData->MaxLevelScore);
    auto share = shares.begin();
    auto& points = _scoreData->ScoreParameters;
    points.clear();
    auto add = [&](const auto& parameter, auto... results) {
        if (parameter.IsAchievementCondition())
            points.push_back({parameter.Name(), parameter.GetScore(*share++, results...)});
    };
    add(settings._passTimeScoreParameter, session.SessionTime());
    add(settings._accuracyScoreParameter, session.MistakesCount());
    add(settings._comboScoreParameter, _gameController->CurrentWordsCount,
        _gameController->GetComboWordsMax(), session.CompletedComboCount());
    add(settings._extraWordScoreParameter, session.FoundsExtraWordCount());
    return std::accumulate(points.begin(), points.end(), 0,
                           [](int sum, const auto& one) { return sum + one.score; });
}

std::vector<int> ScoreService::CalculatePlayersLeaderboardScoreList() {
    auto scores = GetFakePlayersScore(_scoreData->MaxLevelScore);
    // On a tie the player goes after the equal scores, the better place in this ascending list:
    // 450 among 300, 450 and 900 gets index 2. The index is taken before the insert, which
    // invalidates the iterator.
    auto place = std::ranges::upper_bound(scores, _scoreData->ActivePlayerScore);
    _scoreData->ActivePlayerLeaderboardPositionIndex = static_cast<int>(place - scores.begin());
    scores.insert(place, _scoreData->ActivePlayerScore);
    return scores;
}

std::vector<int> ScoreService::GetFakePlayersScore(int maxLevelScore) {
    const auto& firstPlaces = _scoreSettingsConfig->_firstPlaceRequirements;
    auto count = static_cast<int>(firstPlaces.size());
    int& index = _scoreData->FirstPlaceListIndex;
    // SetupReplayData can leave the index at -1, so it wraps at both ends: with 4 entries, 4
    // becomes 0 and -1 becomes 3. An empty list gives a first place of 0.
    if (index >= count) index = 0;
    if (index < 0) index = std::max(count - 1, 0);
    int first = count > 0 ? firstPlaces[static_cast<std::size_t>(index)] : 0;
    // With a maximum of 1000, no loyalty cut and a requirement of 90, the best is 900, and a
    // player at 50 percent gets 450.
    int best = _scoreSettingsConfig->GetLoyalPercentage(_gameData->CurrentLevel, maxLevelScore) * first / 100;
    std::vector<int> scores;
    for (int percent : _scoreSettingsConfig->_playersPlaceRequirements)
        scores.push_back(percent * best / 100);
    std::ranges::sort(scores);
    return scores;
}

// The level just won is the current one again, and stands as it stood when it was paid for.
void ScoreService::SetupReplayData() {
    ++_scoreData->ReplayCostIndex;
    --_scoreData->FirstPlaceListIndex;
    _scoreData->PreviousActivePlayerScore = _scoreData->ActivePlayerScore;
    // SessionGameBoardInfo::Setup compares ReplayedLevel with the current level to keep the words
    // already paid for, so both get the lowered number.
    _scoreData->PreviousScoreLevel = _generalCoreInfo->ReplayedLevel = --_gameData->CurrentLevel;
    _sessionGameBoardInfo->GoBackTo(_scoreData->GetRestoreData(*_sessionGameBoardInfo));
}

} // namespace Quillmere
