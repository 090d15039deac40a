/*
 * Moves fingers over a detector and compares the directions it tells.
 */
#include "ui/SwipeDetector.h"

#include "engine/TestRun.h"
#include "engine/ui/Pointer.h"

#include <gtest/gtest.h>

using namespace Quillmere;

TEST(SwipeDetector, TellsTheDirectionsOfOneFinger) {
    TestRun run;
    Part<Pointer>();
    std::string told;
    auto detector = Object::New("journal")->Add<SwipeDetector>();
    detector->OnSwipe.Add(Callback<SwipeData>::Free(
        [&](SwipeData swipe) { told += std::string(NameOf(swipe.Direction)) + " "; }));

    using Way = std::vector<Vector2>; // from the place of the press, y up
    // At 20 on both axes nothing is told yet, while a tie at 25 counts as Right. After a swipe the
    // measuring starts anew: -30 tells the first Left and -60 the second.
    for (const auto& [way, expected] : std::vector<std::pair<Way, std::string>>{
             {{{20, 20}}, ""},
             {{{21, 25}}, "Up "},
             {{{25, 25}}, "Right "},
             {{{-15, 0}, {-30, 0}, {-45, 0}, {-60, 0}}, "Left Left "},
             {{{0, -100}, {0, -50}}, "Down Up "},
         }) {
        // Screen y grows downwards, so the step {21, 25} ends at {221, 475}.
        auto at = [](Vector2 step) { return Vector2{200 + step.x, 500 - step.y}; };
        told.clear();
        Pointer::Press(at({}));
        run.Frame();
        for (Vector2 step : way) {
            Pointer::Move(at(step));
            run.Frame();
        }
        Pointer::Release(at(way.back()));
        run.Frame();
        EXPECT_EQ(told, expected) << way.front().x << ", " << way.front().y;
    }

    told.clear();
    // The fingers lie 300 apart on each axis, which must not be taken for a way that one of them
    // went.
    Pointer::Press({100, 100}, 1);
    Pointer::Press({400, 400}, 2);
    run.Frame();
    Pointer::Move({105, 100}, 1);
    run.Frame();
    EXPECT_EQ(told, "");
}
