/*
 * Checks the rules by which coroutines, timers, events and observed values live and end with the
 * entities that own them. A small entity offers tasks and routines that write to a log as they
 * begin, wait and are left, and the tests step the clock and compare the log. The log outlives the
 * entity, so it also records what happens while the entity is being destroyed.
 */
#include "engine/async/Task.h"
#include "engine/TestRun.h"
#include "engine/async/AtExit.h"
#include "engine/async/Observed.h"
#include "engine/async/Scheduler.h"

#include <gtest/gtest.h>

using namespace Engine;

namespace {

struct Flow : Entity {
    std::vector<std::string>* log;
    explicit Flow(std::vector<std::string>* lines) : log(lines) {}

    Task<int> Count(int from) {
        log->push_back("begin");
        // Logs when the body is left in whatever way, by its return or by being dropped at the
        // wait.
        AtExit end([this] { log->push_back("end"); });
        co_await Seconds(0.5);
        co_return from + 1;
    }
    Task<> AskNobody() {
        AtExit end([this] { log->push_back("end"); });
        // Nobody ever completes this, so the task can end only by being dropped.
        Completion<> answer;
        co_await answer;
    }
    Task<> Fail() {
        co_await NextFrame();
        throw std::runtime_error("broken");
    }
    Routine Blink() {
        for (;;) {
            log->push_back("blink");
            co_await Seconds(0.1);
        }
    }
    Routine StopAll() {
        // Stops the routine that calls it as well, yet the code runs on until the next wait, from
        // which it does not return.
        StopRoutines(Lifetime());
        log->push_back("stopped");
        co_await NextFrame();
        log->push_back("never");
    }
};

// Turns the outcome of the inner task into a line: its value, or that it was dropped.
Task<> Await(Task<int> inner, std::vector<std::string>* log) {
    try {
        int value = co_await inner;
        log->push_back("got " + std::to_string(value));
    } catch (const TaskDropped&) {
        log->push_back("dropped");
    }
}

using Lines = std::vector<std::string>;

} // namespace

TEST(Task, RunsAtOnceUpToItsFirstWaitAndGivesItsResult) {
    TestRun run;
    Lines log;
    Flow flow(&log);
    auto waiting = Await(flow.Count(1), &log);
    EXPECT_EQ(log, Lines{"begin"});
    run.Run(0.45);
    EXPECT_EQ(log, Lines{"begin"});
    run.Run(0.05);
    EXPECT_EQ(log, (Lines{"begin", "end", "got 2"}));
    EXPECT_TRUE(waiting.Finished());
}

TEST(Task, IsDroppedWithItsEntityAndWhoeverAwaitsItGoesOn) {
    TestRun run;
    Lines log;
    auto flow = MakeOwned<Flow>(&log);
    Await(flow->Count(1), &log);
    // The task's end is logged during the destruction itself, but the one who awaits it hears of
    // it in the next frame.
    flow.reset();
    EXPECT_EQ(log, (Lines{"begin", "end"}));
    run.Frame();
    EXPECT_EQ(log, (Lines{"begin", "end", "dropped"}));
}

TEST(Task, EndsWithItsEntityAlsoWhenNobodyElseKnowsIt) {
    TestRun run;
    Lines log;
    auto flow = MakeOwned<Flow>(&log);
    flow->AskNobody();
    flow.reset();
    EXPECT_EQ(log, Lines{"end"});
}

TEST(Task, FailureReachesWhoeverAwaitsIt) {
    TestRun run;
    Lines log;
    Flow flow(&log);
    // Takes what it needs as parameters, because captures would be gone with the temporary lambda
    // while the coroutine still waits.
    [](Task<> inner, Lines* lines) -> Task<> {
        try {
            co_await inner;
        } catch (const std::runtime_error& error) {
            lines->push_back(error.what());
        }
    }(flow.Fail(), &log);
    run.Run(0.1);
    EXPECT_EQ(log, Lines{"broken"});
}

TEST(Task, RoutineStopsByHand) {
    TestRun run;
    Lines log;
    Flow flow(&log);
    auto blink = flow.Blink();
    // Blinks at 0, 0.1 and 0.2; the long run after Stop must add none.
    run.Run(0.25);
    blink.Stop();
    run.Run(1);
    EXPECT_EQ(log.size(), 3u);
}

TEST(Task, RoutineThatStopsAllEndsAtItsNextWait) {
    TestRun run;
    Lines log;
    Flow flow(&log);
    flow.Blink();
    flow.StopAll();
    run.Run(1);
    EXPECT_EQ(log, (Lines{"blink", "stopped"}));
}

TEST(Task, WaitsOfAFrameEndInTheOrderInWhichTheyBegan) {
    TestRun run;
    std::string order;
    auto wait = [](std::string* out, char name, int kind) -> Task<> {
        if (kind == 0)
            co_await EndOfFrame();
        else if (kind == 1)
            co_await NextFrame();
        else
            co_await Seconds(0.001);
        *out += name;
    };
    // A frame of 1/60 also covers the 0.001 seconds, so b and c end together in the order in which
    // they began, though they wait differently. The waits for the end of the frame come after
    // them, a before d.
    wait(&order, 'a', 0);
    wait(&order, 'b', 2);
    wait(&order, 'c', 1);
    wait(&order, 'd', 0);
    run.Frame();
    EXPECT_EQ(order, "bcad");
}

TEST(Task, RepeatedCallKeepsItsPaceAndEndsWithItsOwner) {
    TestRun run;
    auto owner = std::make_unique<Entity>();
    int calls = 0;
    auto first = Every(1, Action(owner.get(), [&] { ++calls; }));
    // Calls fall at 1, 2 and 3 seconds; without its owner the repetition falls silent.
    run.Run(3.5);
    EXPECT_EQ(calls, 3);
    owner.reset();
    run.Run(2);
    EXPECT_EQ(calls, 3);
}

TEST(Callback, MayReplaceItselfWhileItRuns) {
    TestRun run;
    int calls = 0;
    Action action;
    auto counter = std::make_shared<int>(1);
    action = Action::Free([&action, &calls, counter] {
        // Replaces the function that is running, yet the next line still reads a captured value.
        // So the callback must keep its function alive until the call returns. The second call
        // then finds an empty action and does nothing.
        action = {};
        calls += *counter;
    });
    action();
    action();
    EXPECT_EQ(calls, 1);
}

TEST(Event, CallsThosePresentAtItsStartButNotTheGone) {
    std::string order;
    auto first = std::make_unique<Entity>(), second = std::make_unique<Entity>();
    Event<> event;
    event.Add(first.get(), [&] {
        order += 'a';
        // The second owner dies before its turn, so b is left out of the same round. The d added
        // here waits for the next round, which is why the second Raise gives a single d although
        // another is added during it.
        second.reset();
        event.Add(first.get(), [&] { order += 'd'; });
    });
    event.Add(second.get(), [&] { order += 'b'; });
    auto third = event.Add(first.get(), [&] { order += 'c'; });
    event.Raise();
    EXPECT_EQ(order, "ac");
    third.Dispose();
    order.clear();
    event.Raise();
    EXPECT_EQ(order, "ad");
}

TEST(Event, RemovesOneOfEqualMethods) {
    struct Counter : Entity {
        int calls = 0;
        void Count() { ++calls; }
    } counter;
    Event<> event;
    event.Add(&counter, &Counter::Count);
    event.Add(&counter, &Counter::Count);
    // Takes away one of the two equal entries, not both.
    event.Remove(&counter, &Counter::Count);
    event.Raise();
    EXPECT_EQ(counter.calls, 1);
}

TEST(Observed, TellsItsCurrentValueAndEachChange) {
    Entity owner;
    std::vector<int> seen;
    Observed<int> value(3);
    // Calls the listener at once with the 3. Setting 3 again is no change and stays silent, so 5
    // is the next value heard.
    value.Add(&owner, [&](int now) { seen.push_back(now); });
    value.Set(3);
    value.Set(5);
    EXPECT_EQ(seen, (std::vector{3, 5}));
}
