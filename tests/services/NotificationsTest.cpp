/*
 * Checks which local notifications are planned, for what time and under what conditions. Each test
 * fixes the clock, lets the controller register its notices, and reads them back by number from
 * the notification center. The three tests cover the daily notices, the one for full energy, and
 * those that follow a live event. Times are compared as text, so rounding shows as well.
 */
#include "services/notifications/NotificationController.h"

#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "engine/data/JsonReader.h"
#include "events/CoreEventsConfig.h"
#include "events/CoreEventsData.h"
#include "services/outside/NotificationCenter.h"

#include <map>

using namespace Quillmere;

namespace {

// Points into the pending list, or is null when the number is not planned. Look it up again after
// a new registration instead of keeping the pointer.
const LocalNotification* Find(int identifier) {
    const auto& all = Part<NotificationCenter>().pending;
    auto found = std::ranges::find(all, identifier, &LocalNotification::identifier);
    return found == all.end() ? nullptr : &*found;
}

// Stops the clock at one moment for as long as the object lives. The time is worked out once, when
// the lambda is made, and the destructor takes the clock away again.
struct ClockAt {
    explicit ClockAt(const std::string& time) {
        DateTime::SetClock([ticks = DateTime::Parse(time).ToUtc().ticks] { return ticks; });
    }
    ~ClockAt() { DateTime::SetClock({}); }
};

} // namespace

TEST(Notifications, AreDueAtTheirHoursAndOnlyForWhatIsOpen) {
    PlayerFolder folder;
    GameRun game(folder);
    auto data = DataController::Instance();
    // The puzzle notice is due at 11:59. At 10:00 that is still today, at 12:30 it moves to the
    // 24th, and it does so at 10:00 too once the 23rd has been played. At level 0 there is none.
    struct {
        const char *now, *puzzle;
        int level;
        bool isDayPassed;
    } cases[] = {{"2026-12-23T10:00", "2026-12-23T11:59:00", 30, false},
                 {"2026-12-23T12:30", "2026-12-24T11:59:00", 30, false},
                 {"2026-12-23T10:00", "2026-12-24T11:59:00", 30, true},
                 {"2026-12-23T10:00", nullptr, 0, false}};
    for (const auto& one : cases) {
        ClockAt clock(one.now);
        data->GetGameData()->CurrentLevel = one.level;
        auto month = data->GetCalendarData()->GetMonth(2026, 12);
        // The cases share one player, so a day passed in one must not reach the next.
        month->daysPassed.clear();
        if (one.isDayPassed) month->AddDayPassed(23);
        // Registers twice, so the checks below also hold for a repeat over notices that are
        // already pending.
        for (int i = 0; i < 2; ++i) NotificationController::RegisterPushNotifications();
        ASSERT_EQ(Find(4000) != nullptr, one.puzzle != nullptr) << one.now;
        ASSERT_EQ(Find(3008) != nullptr, one.level >= 9);
        if (!one.puzzle) continue;
        EXPECT_EQ(Find(4000)->when.ToText(), one.puzzle);
        EXPECT_EQ(Find(3000)->when.ToText(), "2026-12-24T09:59:00");
        EXPECT_EQ(Find(3008)->when.ToText(), "2027-01-01T09:59:00");
        // No two neighbours among the nine puzzle notices may say the same.
        for (int id = 4001; id <= 4008; ++id) EXPECT_NE(Find(id)->body, Find(id - 1)->body);
        EXPECT_EQ(Find(4001)->group.id, Find(4000)->group.id);
        EXPECT_NE(Find(4000)->group.id, Find(3000)->group.id);
    }
}

TEST(Notifications, TellWhenEnergyIsFull) {
    PlayerFolder folder;
    GameRun game(folder);
    ClockAt clock("2026-12-23T10:00");
    auto data = DataController::Instance()->GetGameData();
    data->CurrentEnergy = 88; // 12 periods of 5 minutes short of 100
    NotificationController::RegisterAllNotifications();
    EXPECT_EQ(Find(2000)->when.ToText(), "2026-12-23T11:00:00");
    data->CurrentEnergy = 100;
    // Registering again has to take back the notice planned above, as there is nothing left to
    // fill.
    NotificationController::RegisterAllNotifications();
    EXPECT_FALSE(Find(2000));
}

TEST(Notifications, FollowALiveEvent) {
    PlayerFolder folder;
    GameRun game(folder);
    ReadJson(R"({"_use":true,"_eventTime":{"_days":7},"_delayReplayTime":{"_days":1},"_events":[{"_use":true,
                 "_id":"moths","_notificationsSettings":{"_notificationTitleKey":"start.play"}}]})",
             *RepositoryBase::ConfigRepository().CoreEvents, "test");
    auto& events = *RepositoryBase::CoreRepository().CoreEventData;
    // The event is put in order first, then lined up and made active under a clock of its own.
    // That moment, 10:00 on the 21st, is the start from which its seven days run.
    events.AddEventToOrder("moths");
    {
        ClockAt clock("2026-12-21T10:00");
        events.AddEventToActivation("moths");
        events.AddActiveEvent();
    }
    // The event ends at 10:00 on the 28th. 5003 falls on its half, 84 of 168 hours, 5004 on three
    // quarters, 126 hours, and 5005 an hour before the end. 5002 comes an hour after the present
    // with the seconds dropped, so 10:10:30 gives 11:10:00. At 09:20 on the last day even 5005 is
    // past and the plan is empty.
    struct {
        const char* now;
        std::map<int, std::string> plan;
    } cases[] = {
        {"2026-12-23T10:00",
         {{5002, "2026-12-23T11:00:00"},
          {5003, "2026-12-24T22:00:00"},
          {5004, "2026-12-26T16:00:00"},
          {5005, "2026-12-28T09:00:00"}}},
        // not shown yet, then shown
        {"2026-12-23T10:10:30",
         {{5002, "2026-12-23T11:10:00"},
          {5003, "2026-12-24T22:00:00"},
          {5004, "2026-12-26T16:00:00"},
          {5005, "2026-12-28T09:00:00"}}},
        {"2026-12-26T15:30", {{5005, "2026-12-28T09:00:00"}}},
        {"2026-12-28T09:20", {}},
    };
    auto plan = [](const char* now) {
        ClockAt clock(now);
        // Starts from an empty center, and the whole map is compared, so a notice too many fails
        // as surely as a missing one.
        Part<NotificationCenter>().RemoveAll();
        NotificationController::RegisterEventNotification();
        std::map<int, std::string> found;
        for (const auto& one : Part<NotificationCenter>().pending) found[one.identifier] = one.when.ToText();
        return found;
    };
    for (const auto& one : cases) EXPECT_EQ(plan(one.now), one.plan) << one.now;
    {
        ClockAt clock("2026-12-28T10:00");
        events.CompleteEvent();
    }
    // The replay is due one day after the completion at 10:00, not after the registration at
    // 10:30.
    EXPECT_EQ(plan("2026-12-28T10:30"), (std::map<int, std::string>{{5001, "2026-12-29T10:00:00"}}));
}
