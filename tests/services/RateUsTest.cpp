/*
 * Checks when the player is asked for a rating, what a rating brings, and how the support mail is
 * put together. Both tests replace the device's way of opening an address with one that only
 * remembers it, so the result can be compared.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "core/services/GlobalServiceBase.h"
#include "engine/platform/Device.h"
#include "services/publisher/RateUsService.h"

using namespace Quillmere;

TEST(RateUs, AsksOnceAMilestoneAndThanksForARating) {
    PlayerFolder folder;
    folder.StandAtLevel(26);
    GameRun game(folder);
    std::string opened;
    // Keeps the address and reports success for one that is not empty.
    Part<Device>().openAddress = [&](const std::string& address) { return !(opened = address).empty(); };
    game.EnterHub();
    auto data = DataController::Instance()->GetGameData();
    int diamonds = data->CurrentDiamond;
    game.Play("until RateUsScreen 2\nwait 0.5\ntap Close\nwait 1");
    // The player stands at level 26, but the milestone 25 is what gets recorded.
    EXPECT_EQ(data->LevelsWithShownRateUs, std::vector{25});
    // With 25 already recorded, level 49 brings no question and level 51 does.
    struct {
        int level;
        bool shows;
    } cases[] = {{49, false}, {51, true}};
    for (const auto& one : cases) {
        data->CurrentLevel = one.level;
        // The scene is loaded anew for each level, so the hub gets a fresh chance to ask.
        World::LoadScene("MainGame");
        game.Play("until MainScreen 5\nwait 2");
        EXPECT_EQ(FindShown("RateUsScreen").Present(), one.shows) << one.level;
    }
    game.Play("tap Rate\nwait 3");
    EXPECT_EQ(opened, Service<RateUsService>()->StoreUrl());
    EXPECT_EQ(data->CurrentDiamond, diamonds + 10);
    EXPECT_TRUE(data->RateAsWasRated);
    EXPECT_FALSE(FindShown("RateUsScreen"));
}

TEST(RateUs, SupportMailTellsWhoAsks) {
    PlayerFolder folder;
    GameRun game(folder);
    std::string opened;
    Part<Device>().openAddress = [&](const std::string& address) { return !(opened = address).empty(); };
    // The plus sign has to arrive as %2B in the address. The two other ids are left blank.
    DataController::Instance()->getUserData()->userId = "a+b";
    Service<RateUsService>()->SendFeedback();
    EXPECT_EQ(opened,
              "mailto:support@quillmere.example?subject=Support%20request%20%28IDs%3AuserID%20-%20a%2Bb"
              "%3B%20facebookId%20-%20%3B%20firebaseId%20-%20%29&body=Your%20message");
}
