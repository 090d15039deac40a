/*
 * Plays the daily bonus through its screens at chosen moments. Each test has Start write a save
 * with the bonus state it needs, builds the game on it, and lets a script of taps and waits reach
 * the screen. The clock given to the game reads the fixture's `now`, so a test moves time by
 * assigning to it. The checks then compare money, the day of the week and the step of the progress
 * bar with what the save began with.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/data/Dates.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "economy/chests/ChestDataHandler.h"
#include "economy/dailybonus/DailyRewardConfig.h"
#include "engine/data/JsonReader.h"
#include "engine/ui/Button.h"

#include <fmt/format.h>

using namespace Quillmere;

namespace {

// The game is held by pointer because it may be built only after the test has chosen its save.
// Zone and clock are process-wide, so the constructor sets them first and the destructor replaces
// them last.
struct DailyBonusTest : ::testing::Test {
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;
    DateTime now = DateTime::Of(2026, 5, 20, 23, 30);

    DailyBonusTest() { // before anything is worked out from them
        DateTime::SetZone("UTC");
        DateTime::SetClock([this] { return now.ticks; });
    }
    void Start(const std::string& bonus, GameRun::Videos videos = GameRun::Videos::None, int level = 13) {
        // `bonus` is pasted in as the bare members of a JSON object; the doubled braces are how
        // fmt writes a single one. Money starts at 0, so whatever is counted later was won in the
        // test.
        folder.Save(fmt::format(
            R"("gameData":{{"CurrentLevel":{},"CurrentMoney":0}},"dailyBonusData":{{{}}})", level, bonus));
        game = std::make_unique<GameRun>(folder, nullptr, videos);
    }
    ~DailyBonusTest() override {
        // The game goes before the clock is replaced, and the clock before the fixture ends,
        // because its lambda reads `now` through `this`.
        game.reset();
        DateTime::SetClock({});
        DateTime::SetZone("");
    }
    static Shared<DailyBonusData> Data() { return DataController::Instance()->GetDailyBonusData(); }
    static int Money() { return DataController::Instance()->GetGameData()->CurrentMoney; }
    static bool IsDue() { return GameManager::Instance()->CanShowDailyBonus(); }
};

} // namespace

TEST_F(DailyBonusTest, PaysOnceADayAndBoxesOnTheWay) {
    Start(R"("IsFirstDailyBonus":true,"IsFirstDailyBonusWeek":true,"ProgressbarDayIndex":2)");
    game->Play("until Play 10\ntap Play\nuntil DailyBonusScreen 20\nwait 0.2");
    EXPECT_FALSE(FindShown("Tick"));
    game->Play("until Continue 10\ntap Continue\nuntil Claim 10\nwait 0.5"); // the box of the third step
    // Counted after the box has paid, so that the difference below is the day's reward alone.
    int money = Money();
    auto claim = FindShown("Claim")->Get<Button>();
    claim->Click();
    // A second click before the screen has gone must not pay again: the gain stays 100, not 200.
    claim->Click();
    game->Play("until MainScreen 10\nwait 1");
    EXPECT_EQ(Money(), money + 100);
    EXPECT_EQ(Data()->DailyBonusIndex, 1);
    EXPECT_EQ(Data()->ProgressbarDayIndex, 3);
    EXPECT_FALSE(Data()->IsFirstDailyBonus);

    EXPECT_FALSE(IsDue());
    EXPECT_EQ(Data()->NextDailyBonusTime, std::to_string(DateTime::Of(2026, 5, 21, 9, 59).ticks)); // anywhere
    now = DateTime::Of(2026, 5, 21, 9, 59);
    // The given minute itself already counts as due.
    EXPECT_TRUE(IsDue());
}

TEST_F(DailyBonusTest, AfterAMissedDayTheWeekBeginsAnew) {
    for (bool isMissed : {false, true}) {
        // Start builds the new game before its assignment lets go of the old one, so without this
        // two would be alive at once.
        game.reset();
        // The bonus fell due on the 21st at 9:59. At 9:58 on the 22nd its day is still running and
        // index 4 stands; 120 seconds later it is 10:00, the day is missed, and the index returns
        // to 0.
        now = DateTime::Of(2026, 5, 22, 9, 58).AddSeconds(isMissed ? 120 : 0);
        Start(R"("DailyBonusIndex":4,"IsFirstDailyBonusWeek":true,"NextDailyBonusTime":")" +
              DateText(DateTime::Of(2026, 5, 21, 9, 59)) + "\"");
        game->Play("until Play 10\ntap Play\nuntil DailyBonusScreen 20");
        EXPECT_EQ(Data()->DailyBonusIndex, isMissed ? 0 : 4);
        EXPECT_EQ(Data()->IsFirstDailyBonusWeek, !isMissed);
    }
}

TEST_F(DailyBonusTest, ADayThatThereIsNotCountsAsTheFirst) {
    // Index 9 lies beyond the seven days of a week. It is taken as 0, so claiming leads to 1 and
    // not to 10.
    Start(R"("DailyBonusIndex":9,"ProgressbarDayIndex":7,"NextDailyBonusTime":")" +
          DateText(DateTime::Of(2026, 5, 20, 9, 59)) + "\"");
    game->Play(
        "until Play 10\ntap Play\nuntil DailyBonusScreen 20\nuntil Claim 10\nwait 0.5\ntap Claim\nwait 3");
    EXPECT_EQ(Data()->DailyBonusIndex, 1);
}

TEST_F(DailyBonusTest, TheThirtiethDayOpensTheLastBoxAndAVideoDoublesOnce) {
    Start(R"("ProgressbarDayIndex":29)", GameRun::Videos::AsShipped);
    game->Play("until Play 10\ntap Play\nuntil DailyBonusScreen 20\nuntil Continue 10\ntap Continue\n"
               "until Claim 10\nwait 0.5");
    int money = Money();
    EXPECT_GT(money, 0); // what was in the box
    game->Play("tap Ads\nwait 1");
    EXPECT_TRUE(FindShown("LakeVideo"));
    // Long enough for the video to end; the button for it must then be gone, so the reward of 30
    // is doubled once, to 60.
    game->Play("wait 4.5");
    EXPECT_FALSE(FindShown("Ads"));
    game->Play("tap Claim\nuntil MainScreen 10\nwait 1");
    EXPECT_EQ(Money(), money + 2 * 30);
}

TEST_F(DailyBonusTest, AChestDayAndTheEndOfTheWeekBetweenTwoLevels) {
    Start(
        R"("DailyBonusIndex":6,"IsFirstDailyBonusWeek":true,"ProgressbarDayIndex":30,"NextDailyBonusTime":")" +
            DateText(DateTime::Of(2026, 5, 21, 9, 59)) + "\"",
        GameRun::Videos::None, 3); // BOAT BAT OAT
    auto config = RepositoryBase::ConfigRepository().DailyReward;
    // Changes the configuration the running game uses: the seventh day, index 6, now gives a small
    // chest.
    ReadJson(
        R"({"dailyRewardList":[{"rewardList":[]},{},{},{},{},{},{"_useChestReward":true,"_chestRewardType":"small"}]})",
        *config, "test");
    game->EnterLevel();
    // At 23:30 the bonus was not yet due, so the level could be entered without it. It falls due
    // during the level and must appear after Next.
    now = DateTime::Of(2026, 5, 21, 10, 0);
    game->Play("swipe BAT\nwait 1\nswipe OAT\nwait 1\nswipe BOAT\nuntil Next 10\nwait 1\ntap Next\n"
               "until DailyBonusScreen 10\nuntil Claim 10\nwait 0.5");
    EXPECT_EQ(Data()->ProgressbarDayIndex, 1); // a new round of the bar
    game->Play("tap Claim\nuntil NewChestScreen 3\nwait 1\ntap Continue\nuntil Wheel 10");
    EXPECT_EQ(DataController::Instance()->ChestDataHandler().GetAmountPlayerChest(), 1);
    // Index 6 was the last day, so the next is 0 and the first week is over.
    EXPECT_EQ(Data()->DailyBonusIndex, 0);
    EXPECT_FALSE(Data()->IsFirstDailyBonusWeek);
}
