/*
 * Checks that GeneralInfo counts calendar days with a start, kept in the user's record, under a
 * clock the test sets.
 */
#include "core/repositories/GeneralInfo.h"

#include "engine/TestRun.h"
#include "engine/async/AtExit.h"
#include "engine/data/DateTime.h"

#include <gtest/gtest.h>

using namespace Quillmere;

TEST(GeneralInfo, CountsEachDayOnWhichTheGameWasStarted) {
    TestRun run;
    AtExit clock([] { DateTime::SetClock({}); });
    auto user = MakeShared<UserData>();
    // Thirteen days between two starts add one day, and a start dated before the last one adds
    // none.
    struct {
        const char* now;
        int days;
    } starts[] = {{"2026-12-22T23:59", 1}, {"2026-12-22T12:00", 1}, {"2026-12-23T00:01", 2},
                  {"2026-12-23T18:00", 2}, {"2027-01-05T10:00", 3}, {"2026-12-30T10:00", 3}};
    for (const auto& start : starts) {
        DateTime::SetClock([now = DateTime::Parse(start.now).ToUtc().ticks] { return now; });
        EXPECT_EQ(GeneralInfo(user).DaysInGame(), start.days) << start.now;
    }
}
