/*
 * Checks which values a counting tween tells, and where it ends.
 */
#include "ui/SmoothIntTween.h"

#include "engine/TestRun.h"

#include <gtest/gtest.h>

using namespace Quillmere;

TEST(SmoothIntTween, CountsEachValueOnceAndStopsAtItsEnd) {
    TestRun run;
    auto tween = MakeOwned<SmoothIntTween>();
    std::vector<int> told;
    tween->ValueChanged.Add(Callback<int>::Free([&](int value) { told.push_back(value); }));

    auto count = tween->ChangeValueAsync(3, 0, 0.5f);
    run.Run(0.6);
    EXPECT_TRUE(count.Finished());
    EXPECT_EQ(told, (std::vector{2, 1, 0}));
    tween->Stop(); // nothing runs
    EXPECT_EQ(told.size(), 3u);

    // A float of this size moves in steps of 128, so the exact end cannot come from float
    // arithmetic.
    tween->ChangeValue(0, 2'000'000'011, 0.1f);
    run.Run(0.2);
    EXPECT_EQ(told.back(), 2'000'000'011);

    tween->ChangeValue(10, 20, 1);
    run.Run(0.1);
    EXPECT_LT(told.back(), 13);
    // Stopping midway jumps to the end value, 20.
    tween->Stop();
    EXPECT_EQ(told.back(), 20);
}
