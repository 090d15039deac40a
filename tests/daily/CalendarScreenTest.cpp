/*
 * Plays the calendar screen in a running game. Most tests hand Start a piece of calendar save,
 * which it wraps into a full save, and then drive the game with short scripts of taps, swipes and
 * waits. The checks compare the stored calendar data with the day chosen on the screen and with
 * what the screen shows. The waits matter, since rewards and the bar change only after their
 * animations.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "daily/DailyLevelInfo.h"
#include "daily/calendar/CalendarDayCell.h"
#include "daily/screens/CalendarScreen.h"
#include "daily/screens/DailyGameScreen.h"
#include "engine/ui/Slider.h"
#include "ui/GUIController.h"

#include <fmt/format.h>

using namespace Quillmere;

namespace {

struct CalendarScreenTest : testing::Test {
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;

    // The calendar text is the inside of a JSON object and may be empty. The save is written
    // before GameRun is built from the folder, and the clock is set before the hub and the
    // calendar are opened, so that both see the chosen date.
    void Start(const std::string& calendar, const char* today = "2026-03-15") {
        folder.Save(R"("gameData":{"CurrentLevel":17},)"
                    R"("dailyBonusData":{"NextDailyBonusTime":"3000000000000000000"},)"
                    R"("tutorialData":{"TutorialSaveList":[{"tutorialType":31,"step":0}]},"calendarData":{)" +
                    calendar + "}");
        game = std::make_unique<GameRun>(folder);
        DateTime::SetClock([now = DateTime::Parse(today).AddSeconds(43'200).ToUtc().ticks] { return now; });
        game->EnterHub();
        game->Play("tap Calendar\nwait 1");
    }
    ~CalendarScreenTest() override {
        // The game has to go while the clock still stands; left to the member's own destruction it
        // would end only after SetClock.
        game.reset();
        DateTime::SetClock({});
    }
    static Shared<CalendarData> Calendar() { return DataController::Instance()->GetCalendarData(); }
    static DailyLevelInfo& Selected() { return RepositoryBase::CoreRepository().DailyLevelInfo(); }
};

} // namespace

// A save may come from a version in which it opened earlier.
TEST_F(CalendarScreenTest, StaysOpenForWhoHasPlayedADay) {
    for (bool hasPlayed : {false, true}) {
        PlayerFolder player("knows-calendar");
        player.Save(fmt::format(R"("gameData":{{"CurrentLevel":7,"AnyDailyLevelWasCompleted":{}}},)"
                                R"("dailyBonusData":{{"NextDailyBonusTime":"3000000000000000000"}})",
                                hasPlayed));
        game = std::make_unique<GameRun>(player);
        game->EnterHub();
        EXPECT_EQ(FindShown("Calendar").Present(), hasPlayed);
        if (hasPlayed) game->Play("tap Calendar\nuntil CalendarScreen 3");
        // The game is a member and would outlive the folder of this round, so it is ended here.
        game.reset();
    }
}

TEST_F(CalendarScreenTest, MarksTodayAndTheChosenDay) {
    Start("", "2026-03-18");
    auto days = FindShown("CalendarScreen")->GetAllDown<CalendarDayCell>();
    ASSERT_EQ(days[0]->Day(), 1); // a Sunday
    // Both days are clicked in turn, and only the last one may keep the frame.
    for (const auto& day : {days[2], days[3]}) day->ClickOnCell();
    EXPECT_FALSE(days[2]->Host().Find("Body/Frame")->IsSwitchedOn());
    EXPECT_TRUE(days[3]->Host().Find("Body/Frame")->IsSwitchedOn());
    // Reads the sprite anew on each call, so the same cells can be compared again after the month
    // was turned. Today looks different only while its own month is shown.
    auto look = [&](std::size_t day) { return days[day - 1]->Button()->Get<Image>()->sprite; };
    EXPECT_NE(look(18), look(17));
    game->Play("tap Earlier\nwait 0.5");
    EXPECT_EQ(look(18), look(17));
}

TEST_F(CalendarScreenTest, ALevelThatIsLeftStaysOpen) {
    Start(R"("CurrentDailyLevel":6,"LevelListIndex":6)");
    game->Play("tap Play\nuntil DailyGameScreen 10\nwait 1");
    GUIController::Instance()->FoundScreen<DailyGameScreen>()->Exit();
    game->Run(1);
    EXPECT_TRUE(Selected().IsTodaysDay());
    EXPECT_FALSE(Calendar()->IsDayPassed(Selected().CalendarDate()));
    // The day keeps level 6 although it was left, so the next Play opens the same one.
    EXPECT_EQ(Calendar()->GetBindedLevel(Selected().CalendarDate()), 6);
    game->Play("tap Play\nuntil DailyGameScreen 10\nwait 1");
    EXPECT_EQ(Selected().LevelListIndex(), 6);
}

TEST_F(CalendarScreenTest, AWonDayFillsTheBarAndItsLevelIsNotHandedOutAgain) {
    Start(R"("CurrentDailyLevel":6,"LevelListIndex":2,"_monthes":[{"year":2026,"month":3,)"
          R"("daysPassed":[1,2,3],"rewardsCollected":[]}])");
    // GOAT is found once before the level is left, and the loop below swipes all four words after
    // coming back.
    game->Play(
        "tap Play\nuntil DailyGameScreen 10\nwait 1.5\nswipe GOAT\nwait 0.2\ntap Gear\nwait 0.5\ntap Exit\n"
        "wait 3\ntap Play\nuntil DailyGameScreen 10\nwait 1.5");
    for (const char* word : {"GOAT", "SHEEP", "HORSE", "DUCK"})
        game->Play("swipe " + std::string(word) + "\nwait 3");
    game->Play(
        "until ScreenDailyLevelComplete 10\nwait 4\ntap ScreenDailyLevelComplete\nuntil CalendarScreen 5");
    // Winning frees the day from its level; -1 means that none is bound.
    EXPECT_EQ(Calendar()->GetBindedLevel(Selected().CalendarDate()), -1);
    auto bar = FindShown("CalendarScreen/Content/Progress/Bar")->Get<Slider>();
    EXPECT_FLOAT_EQ(bar->value, 3 / 31.f); // until the star lands
    game->Play("until Continue 10\ntap Continue\nwait 6");
    EXPECT_FLOAT_EQ(bar->value, 4 / 31.f);
    // The fourth day makes the first reward due, and Continue collects it as index 0.
    EXPECT_EQ(Calendar()->GetMonth(2026, 3)->rewardsCollected, std::vector{0});

    game->Play("tap Play\nuntil DailyGameScreen 10");
    // The save began at index 2, so the next day gets the one after it.
    EXPECT_EQ(Selected().LevelListIndex(), 3);
}

TEST_F(CalendarScreenTest, AGiftThatWasMissedIsHandedOutOnce) {
    Start(R"("_monthes":[{"year":2026,"month":1,"daysPassed":[1,2,3,4,5],"rewardsCollected":[]},)"
          R"({"year":2025,"month":12,"daysPassed":[1,2,3,4,5],"rewardsCollected":[]}])"); // no longer shown
    // Today is in March, but the calendar opens on January because a gift is waiting there.
    // December has one too, but lies outside the months that can be reached.
    EXPECT_EQ(Selected().Month(), 1);
    game->Play("until Continue 10\ntap Continue\nwait 6");
    EXPECT_EQ(Calendar()->GetMonth(2026, 1)->rewardsCollected, std::vector{0});
    EXPECT_TRUE(GUIController::Instance()->FoundScreen<CalendarScreen>()->CanUseButton());
    game->Play("tap Close\nwait 1\ntap Calendar\nwait 2");
    // With the gift collected the calendar opens on the current month again, and the second visit
    // adds no further entry to January.
    EXPECT_EQ(Selected().Month(), 3);
    EXPECT_EQ(Calendar()->GetMonth(2026, 1)->rewardsCollected.size(), 1u);
}
