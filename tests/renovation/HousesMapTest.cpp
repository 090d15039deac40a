/*
 * Checks which houses on the village map are open, what their pins answer and what is shown when
 * the map appears. Start brings a player of a given level into the hub with some houses already
 * complete. Tests that change the data or the balance afterwards call Reload, so that the map
 * works out the statuses again.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "engine/data/Resources.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "renovation/Renovation.h"
#include "renovation/map/HousesMap.h"
#include "renovation/map/MapHouse.h"

using namespace Quillmere;
using enum HouseStatus;

// The map behind the hub of a player at that level.
struct HousesMapTest : testing::Test {
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;

    void Start(int level, int completeHouses = 0) {
        folder.StandAtLevel(level);
        game = std::make_unique<GameRun>(folder);
        game->Play("until Play 10");
        DataController::Instance()->getUserData()->oldUser = false;
        // The current home moves on when one is complete, so each pass completes the next house.
        // With 2, the third one is in work.
        for (int i = 0; i < completeHouses; ++i) Renovation::Instance()->CurrentHome()->IsComplete = true;
        game->EnterHub();
        game->Run(1);
    }
    static bool HasPin(const std::string& house) { return FindShown(house + "Pin").Present(); }
    // Follows the order in which FindAll gives the houses, which the tests take for the order of
    // opening.
    static std::vector<HouseStatus> Statuses() {
        std::vector<HouseStatus> statuses;
        for (const auto& house : World::FindAll<MapHouse>()) statuses.push_back(house->Status());
        return statuses;
    }
};

TEST_F(HousesMapTest, HousesOpenOneAfterTheOther) {
    Start(12);
    EXPECT_EQ(Statuses(), (std::vector{Open, Close, Close, Close}));
    for (int i = 0; i < 2; ++i) { // it tells why each time
        game->Play("tap BakeryPin/PinFace\nwait 0.4");
        EXPECT_EQ(FindShown("Words")->Get<Text>()->text, "Finish the previous house first");
        game->Play("wait 4");
    }

    Renovation::Instance()->CurrentHome()->IsComplete = true;
    World::Find<HousesMap>()->Reload();
    EXPECT_EQ(Statuses(), (std::vector{Completed, Open, Close, Close}));
}

TEST_F(HousesMapTest, OpensAtTheHouseInWorkAndShowsPinsAsItScrolls) {
    Start(12, 2);
    EXPECT_TRUE(HasPin("FerryHouse"));
    // The map has opened further on, so the first house is out of view until the drag below.
    EXPECT_FALSE(HasPin("LakeHouse"));
    game->Play("drag Village 0 900\nwait 2");
    EXPECT_TRUE(HasPin("LakeHouse"));
}

TEST_F(HousesMapTest, ADoneHouseLooksSoAtOnceAndItsPinWaitsForTheDailyGift) {
    // Here the house is already done in the saved file, so the game has to load it that way.
    folder.Save(
        R"("gameData":{"CurrentVersion":"1.8.0001","CurrentLevel":12},"renovationData":{"HomesData":[)"
        R"({"IsComplete":true,"Rooms":[{"IsComplete":true}]}]})");
    game = std::make_unique<GameRun>(folder);
    // No wait follows, so the picture is checked as soon as the house is shown.
    game->Play("until Play 10\ntap Play\nuntil LakeHouse 20");
    auto done = Resources::Load<Sprite>("art/village/lake_house_new");
    EXPECT_EQ(FindShown("LakeHouse")->Get<Image>()->sprite, done);
    // Looks at each of 60 frames, since a pin that shows up briefly would be missed by one look at
    // the end.
    for (int frame = 0; frame < 60; ++frame) {
        game->Frame();
        EXPECT_FALSE(HasPin("LakeHouse"));
    }
    EXPECT_TRUE(FindShown("DailyBonusScreen"));
}

TEST_F(HousesMapTest, AllWaitForTheirLevel) {
    Start(2);
    EXPECT_EQ(Statuses(), (std::vector{Open, Close, Close, Close})); // the first level leads there
    RepositoryBase::ConfigRepository().Balance->gameFeatureInfo->openRenovationsLevel = 2;
    World::Find<HousesMap>()->Reload();
    // The player is at level 2, which is not yet past the limit of 2, so even the first house
    // closes.
    EXPECT_EQ(Statuses(), (std::vector{Close, Close, Close, Close}));
    game->Play("wait 1\ntap LakeHousePin/PinFace\nwait 0.4");
    EXPECT_EQ(FindShown("Words")->Get<Text>()->text, "Opens after level 2");
}
