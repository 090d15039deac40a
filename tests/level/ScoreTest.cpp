#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "level/GeneralCoreInfo.h"
#include "level/ScoreService.h"
#include "level/SessionGameBoardInfo.h"

using namespace Quillmere;

TEST(Score, GivesEachParameterItsPart) {
    PassTimeScoreParameter time;
    time._penalty = 20;
    time._timePenalties = {90, 30, 60}; // each counts on top of the ones before
    EXPECT_EQ(time.GetScore(1000, 29), 1000);
    EXPECT_EQ(time.GetScore(1000, 100), 600);
    AccuracyScoreParameter accuracy;
    accuracy._penalty = 10;
    accuracy._minCalculationPercent = 15;
    EXPECT_EQ(accuracy.GetScore(333, 3), 233);
    EXPECT_EQ(accuracy.GetScore(1000, 12), 150);
    ExtraWordScoreParameter extra;
    extra._extraWordWeight = 40;
    EXPECT_EQ(extra.GetScore(100, 2), 80);
    EXPECT_EQ(extra.GetScore(100, 9), 100);
    ComboScoreParameter combo;
    EXPECT_EQ(combo.GetScore(100, 9, 3, 1), 33);
    EXPECT_EQ(combo.GetScore(100, 2, 3, 1), 100);
    EXPECT_EQ(combo.GetScore(100, 2, 3, 0), 0);
    EXPECT_EQ(combo.GetScore(100, 1, 0, 0), 0); // a level too short for any
}

TEST(Score, AuthorsSeeWhatTheirNumbersGive) {
    TestRun run;
    ScoreSettingsConfig settings;
    settings._testingMaxScore = 1000; // 333 for each of the first two, 334 for the last
    settings._extraWordScoreParameter._useParameter = false;
    settings._passTimeScoreParameter._penalty = 50;
    settings._passTimeScoreParameter._timePenalties = {30};
    settings._spentSeconds = 40;
    settings._wordsCount = 10;
    settings._completedComboCount = 1;
    settings._accuracyScoreParameter._penalty = 10;
    settings._mistakesCount = 1;
    EXPECT_EQ(settings.CalculateTestingScore(), 166 + 166 + 300);
}

TEST(Score, IsOfTheLevelThatWasWonAndItsReplayBeginsAsItBegan) {
    PlayerFolder folder;
    folder.StandAtLevel(5); // STOP SPOT* POST TOP
    GameRun game(folder);
    auto& score = *RepositoryBase::CoreRepository().ScoreData;
    auto& settings = *RepositoryBase::ConfigRepository().ScoreSettings;
    settings._levelsScore = {{5, 1500}, {1, 1000}}; // the border itself has the value below it
    settings._firstPlaceRequirements = {50, 100};
    settings._playersPlaceRequirements = {100, 70, 20};
    game.EnterLevel();
    game.Play("wait 60");
    for (std::string word : {"TPS", "OPTS", "STOP", "SPOT", "POST", "TOP"}) {
        game.Play("swipe " + word + "\nwait 3");
        game.PassTutorials();
    }
    game.Play("until ScreenLevelCompleted 10");
    ASSERT_EQ(score.ScoreParameters.size(), 3U); // combos are not open yet
    EXPECT_EQ(score.MaxLevelScore, 1000);
    EXPECT_LT(score.ScoreParameters[0].score, 333); // it took more than a minute
    EXPECT_EQ(score.ScoreParameters[1].score, 299); // one mistake
    EXPECT_EQ(score.ScoreParameters[2].score, 83);  // one extra word
    EXPECT_EQ(score.PlayersLeaderboardScoreList, (std::vector{100, 350, 500, score.ActivePlayerScore}));
    EXPECT_EQ(score.GetWorstPlayersPercentageOfLeaderboard(), 100);

    int place = score.FirstPlaceListIndex;
    auto& session = *RepositoryBase::CoreRepository().WordConnectGameBoard;
    session.IncreaseRewardExtraWordCountIndex(2); // the jar has paid in this play
    Service<ScoreService>()->SetupReplayData();
    EXPECT_EQ(session.RewardExtraWordsFoundCountIndex(), 1); // and does not pay for the same words again
    EXPECT_EQ(score.FirstPlaceListIndex, place - 1);
    EXPECT_EQ(DataController::Instance()->GetGameData()->CurrentLevel, 5);
    EXPECT_EQ(session.FoundsWordCount(), 0);
    RepositoryBase::CoreRepository().GeneralCoreInfo->LevelPaidSuccess(GameTypeEnum::None);
    EXPECT_EQ(score.ReplayCostIndex, 1); // the same level keeps its count

    session.AddFoundExtraWord("OPTS"); // nor in any further replay
    EXPECT_EQ(session.RewardExtraWordCount(), 0);
    ++DataController::Instance()->GetGameData()->CurrentLevel;
    Service<ScoreService>()->SetupReplayData();
    EXPECT_EQ(session.RewardExtraWordsFoundCountIndex(), 1);
}
