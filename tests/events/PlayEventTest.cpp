#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/GameManager.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "engine/data/JsonReader.h"
#include "events/ButterflyModifier.h"
#include "events/CoreModifierService.h"
#include "level/GameControllerConnectWord.h"
#include "level/SessionGameBoardInfo.h"

using namespace Quillmere;

namespace {

struct PlayEventTest : ::testing::Test {
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;

    // The first stage needs one item, the second and last one two.
    void Start() {
        folder.SaveWithEvents(
            R"("gameData":{"CurrentLevel":6,"CurrentMoney":0},"dailyBonusData":{"NextDailyBonusTime":"3000000000000000000"})");
        game = std::make_unique<GameRun>(folder);
        ReadJson(R"({"_use": true, "_eventTime": {"_hours": 1}, "_activateConditions": [], "_events": [{
            "_use": true, "_id": "moths", "_iconItemKey": "moth", "_iconKey": "moth",
            "_mainEventImageKey": "moth", "_stageCount": 2, "_itemsToPassStage": [1, 2],
            "_rewardsPool": [{"_stageRewards": [
                {"rewardList": [{"rewardType": "Money", "rewardValue": 100}]},
                {"rewardList": [{"rewardType": "Diamond", "rewardValue": 7}]}]}]}]})",
                 *RepositoryBase::ConfigRepository().CoreEvents, "test");
        game->Play("until Play 10\ntap Play\nuntil CoreEventInfoScreen 20\nwait 1");
    }

    static CoreEventsData& Data() { return *RepositoryBase::CoreRepository().CoreEventData; }
    static GameData& Player() { return *DataController::Instance()->GetGameData(); }

    void FindWord(const std::string& word) {
        if (RepositoryBase::CoreRepository().WordConnectGameBoard->IsWordFound(word)) return;
        game->Play("swipe " + word + "\nwait 2.4");
        game->PassTutorials();
    }
    void SolveLevel() {
        game->Play("until Wheel 10\nwait 3");
        game->PassTutorials();
        auto level = GameManager::Instance()->GameControllerWordConnect()->CurrentActiveLevel;
        for (const auto& word : level->levelData->Words()) FindWord(word->Word);
        game->Play("until ScreenLevelCompleted 10");
    }
    void TakeReward() {
        game->Play("until Continue 15\ntap Continue\nuntil Claim 10\nwait 0.5\ntap Claim\nwait 3");
    }
};

} // namespace

TEST_F(PlayEventTest, FromTheAnnouncementToTheLastReward) {
    Start();
    EXPECT_TRUE(Data().IsEventActive());
    game->Play("tap Close\nuntil EventFace 5\nwait 1\ntap EventFace\nwait 1\ntap Go");
    SolveLevel();
    int money = Player().CurrentMoney;
    TakeReward();
    EXPECT_EQ(Player().CurrentMoney, money + 100);
}
