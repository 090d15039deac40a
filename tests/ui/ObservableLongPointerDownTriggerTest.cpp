/*
 * Checks that a finger held down for about two seconds is reported once, however long it stays,
 * and that lifting it earlier cancels the wait.
 */
#include "ui/ObservableLongPointerDownTrigger.h"

#include "engine/TestRun.h"

#include <gtest/gtest.h>

using namespace Quillmere;

TEST(ObservableLongPointerDownTrigger, TellsOnceWhenAFingerHasRestedInRealTime) {
    TestRun run;
    auto trigger = Object::New("button")->Add<ObservableLongPointerDownTrigger>();
    int told = 0;
    trigger->OnLongPointerDownAsObservable().Add(Action::Free([&] { ++told; }));
    // With the game's clock stopped, only real time can end the wait.
    Clock::SetScale(0);
    for (auto [seconds, expected] : {std::pair(1.9, 0), {2.1, 1}, {5.0, 1}}) {
        told = 0;
        trigger->OnPointerDown({});
        run.Run(seconds);
        trigger->OnPointerUp({});
        // 1.9 seconds and this one exceed two, so a release that failed to cancel would show here.
        run.Run(1);
        EXPECT_EQ(told, expected) << seconds;
    }
}
