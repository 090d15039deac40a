/*
 * Lets TimersManager count a timer of three seconds down by the clock of TestRun, and checks what
 * its listeners hear, when its key is given free and how it is used again.
 */
#include "core/timers/TimersManager.h"

#include "core/timers/TimerModel.h"
#include "engine/TestRun.h"

#include <gtest/gtest.h>

using namespace Quillmere;

TEST(Timers, CountDownOnceASecondAndStopAtTheirEnd) {
    TestRun run;
    TimersManager timers;
    timers.Initialize();
    auto timer = MakeOwned<TimerModel>(3.f);
    std::vector<float> left;
    int completed = 0;
    timer->TimeChanged.Add(Callback<float>::Free([&](float seconds) { left.push_back(seconds); }));
    timer->Completed.Add(Callback<Ref<TimerModel>>::Free([&](Ref<TimerModel>) { ++completed; }));
    timers.RegistrateTimer("gift", timer.get());
    EXPECT_THROW(timers.RegistrateTimer("gift", timer.get()), std::exception);
    // Two seconds more than the timer has, so a tick past the end would show in left.
    run.Run(5.1);
    EXPECT_EQ(left, (std::vector<float>{2, 1, 0}));
    EXPECT_EQ(completed, 1);
    EXPECT_FALSE(timers.GetTimerByKey("gift"));

    timers.ResetTimer(timer.get());
    run.Run(1.1);
    EXPECT_EQ(timer->SecondsLeft(), 2);
    timer.reset(); // whoever made it may go first
    run.Run(2);
}
