/*
 * Builds small trial components on bare objects, lets the game's time run and reads what they
 * leave behind in the log, in the clock or in their neighbours' fields. Each test or case has a
 * TestRun of its own, which has to exist before the objects do. Where a result is known from what
 * was logged, a Told listens from before the component starts.
 */
#include "engine/TestRun.h"

#include "constructor/trials/TestA.h"
#include "constructor/trials/TestFB.h"
#include "constructor/trials/TestGrid.h"
#include "constructor/trials/TestScreenShot.h"
#include "constructor/trials/TestSkeletonAnimation.h"
#include "engine/data/Log.h"
#include "engine/program/Driver.h"
#include "services/outside/SocialNetwork.h"

using namespace Quillmere;

// Everything that is logged while it lives.
struct Told {
    std::string all;
    Told() {
        // The listener holds a pointer to this object, so the destructor has to replace it before
        // the text is gone.
        Log::Listen([this](Log::Level, const std::string& line) { all += line + "\n"; });
    }
    ~Told() { Log::Listen({}); }
    bool Has(const char* text) const { return all.find(text) != all.npos; }
};

TEST(Trials, AChainOfTasksIsCancelledOnTheWay) {
    struct {
        double cancelledAt;
        const char *last, *object;
    } cases[] = {{2.9, "Test Cancel", ""},
                 {5, "Test var 1 complete", "cancel"},
                 {9, "Test var 1 complete", "GenerateObject"}};
    for (const auto& one : cases) {
        TestRun run;
        Told log;
        auto test = Object::New("Test")->Add<TestA>();
        test->Test();
        run.Run(one.cancelledAt);
        test->TestCancellation();
        // Each case lasts 9.2 seconds in all, so the time after cancelling is long enough for late
        // steps to show.
        run.Run(9.2 - one.cancelledAt);
        EXPECT_TRUE(log.Has(one.last)) << one.cancelledAt;
        EXPECT_TRUE(log.Has(one.object)) << one.cancelledAt;
    }
}

TEST(Trials, CellsFillTheirGrid) {
    struct {
        int columns, rows;
        bool keepSpacingZero;
        Vector2 cell, spacing;
    } cases[] = {{3, 0, true, {100.0f / 3, 50.0f / 3}, {}}, {0, 3, false, {33, 16}, {0.5f, 1}}};
    for (const auto& one : cases) {
        TestRun run;
        auto object = Object::New("Grid");
        object->SetSize({100, 50});
        auto grid = object->Add<GridLayout>();
        grid->columns = one.columns;
        grid->rows = one.rows;
        object->Add<TestGrid>()->keepSpacingZero = one.keepSpacingZero;
        run.Frame();
        EXPECT_EQ(grid->cell, one.cell);
        EXPECT_EQ(grid->spacing, one.spacing);
    }
}

TEST(Trials, PicturesOfTheScreenAreNumbered) {
    TestRun run;
    std::string files;
    // The hook takes the file names instead of a real picture being made. Two calls within one
    // frame must still get different numbers.
    Driver::GameHooks().shot = [&files](const std::string& file) { files += file + " "; };
    auto test = Object::New("Test")->Add<TestScreenShot>();
    test->ScreenShot();
    test->ScreenShot();
    run.Frame();
    EXPECT_EQ(files, "ScreenShots/screenShot_5.png ScreenShots/screenShot_6.png ");
}

TEST(Trials, TheLoginTellsWhoCame) {
    TestRun run;
    Told log;
    // Set to false so that adding the component has to initialise the network itself.
    Part<SocialNetwork>().isInitialized = false;
    auto test = Object::New("Test")->Add<TestFB>();
    EXPECT_TRUE(Part<SocialNetwork>().isInitialized);
    test->LogIn();
    run.Frame();
    EXPECT_TRUE(log.Has("User cancelled login"));
    // Without a player the login counted as cancelled; from here on the same call finds one.
    Part<SocialNetwork>().player = SocialNetwork::AccessToken{"text", "nora"};
    test->LogIn();
    run.Run(0.1);
    EXPECT_EQ(test->UserId(), "nora");
    EXPECT_TRUE(log.Has("email"));
    test->CheckLogin();
    EXPECT_TRUE(log.Has("User ID: nora"));
    // When the network hides the game, the clock has to stand still.
    Part<SocialNetwork>().GameShown.Raise(false);
    EXPECT_EQ(Clock::Scale(), 0);
}

TEST(Trials, AnAnimationIsPlayedTenTimes) {
    TestRun run;
    auto object = Object::New("Test");
    auto animator = object->Add<Animator>();
    animator->controller = MakeShared<AnimatorController>();
    auto& states = animator->controller->layers.emplace_back().states;
    states.resize(2);
    states[0].name = "Idle";
    states[1].name = "animation";
    states[1].length = 0.3f;
    auto test = object->Add<TestSkeletonAnimation>();
    auto playing = test->cr_Test(animator);
    // Ten rounds of 0.3 seconds alone would be over after 3, so the pauses between them count too:
    // the end lies between 4.9 and 5.4 seconds.
    run.Run(4.9);
    EXPECT_FALSE(playing.Finished());
    run.Run(0.5);
    EXPECT_TRUE(playing.Finished());
}
