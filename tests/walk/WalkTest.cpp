/*
 * Lets the hasty player walk through the game from several beginnings and turns each fault into a
 * test failure that names its seed. WALK_SEED and WALK_MINUTES in the environment change the
 * walks, so a failed one can be repeated or made longer.
 */
#include "walk/Walk.h"

#include "PlayerFolder.h"
#include "core/data/Data.h"

#include <cstdlib>

namespace {

double Setting(const char* name, double usual) {
    const char* value = std::getenv(name);
    // Text that does not begin with a number makes std::stod throw, and the test fails.
    return value ? std::stod(value) : usual;
}

struct WalkTest : testing::Test {
    PlayerFolder folder;

    static unsigned Seed(unsigned usual) { return static_cast<unsigned>(Setting("WALK_SEED", usual)); }
    void WalkWith(unsigned seed) {
        Walk walk(folder, seed);
        walk.Play(60 * Setting("WALK_MINUTES", 10));
        for (const auto& fault : walk.Faults()) ADD_FAILURE() << "Seed " << seed << ". " << fault;
    }
    // Must come before the walk, which starts from what lies in the folder.
    void SaveRich(int level, const std::string& more) {
        folder.SaveWithEvents(R"("gameData":{"CurrentMoney":5000,"CurrentDiamond":3000,"CurrentTickets":200,)"
                              R"("CurrentLevel":)" +
                              std::to_string(level) + "}," + more);
    }
};

} // namespace

TEST_F(WalkTest, OfANewPlayer) { WalkWith(Seed(1)); }

TEST_F(WalkTest, FromLevelTwelve) {
    SaveRich(12, R"("userData":{"oldUser":false})");
    WalkWith(Seed(2));
}

TEST_F(WalkTest, OfOneWhoKnowsTheStory) {
    // The chapter follows from the seed, between 1 and 5: seed 3 gives chapter 4.
    unsigned seed = Seed(3), chapter = 1 + seed % 5;
    SaveRich(30, R"("userData":{"oldUser":true},"storyData":{"StoryCompletedData":{"EpisodeNumber":1,)"
                 R"("ChapterNumber":)" +
                     std::to_string(chapter) + R"(,"GroupNumber":0}})");
    WalkWith(seed);
}

TEST_F(WalkTest, RepeatsWithItsSeed) {
    auto deeds = [](const std::string& name) {
        PlayerFolder own(name);
        Walk walk(own, 4);
        // No session is planned shorter than 40 seconds, so this walk fits into one start.
        walk.Play(40);
        return walk.LastDeeds();
    };
    EXPECT_EQ(deeds("first"), deeds("second"));
}
