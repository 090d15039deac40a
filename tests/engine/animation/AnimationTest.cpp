/*
 * Tests tweens and animators by stepping the frame loop by hand and reading the moved objects in
 * between. Tweens are followed by a small task that adds a mark when its wait ends, so one string
 * shows the order of end calls and resumed tasks. Animators run a small controller built in code,
 * whose clip events write letters into a component. The last animator tests load the controllers
 * from the content folder and check their tracks by rule, without playing them.
 */
#include "engine/EngineTypes.h"
#include "engine/LogLines.h"
#include "engine/TestRun.h"
#include "engine/animation/Animator.h"
#include "engine/animation/Tween.h"
#include "engine/async/Scheduler.h"
#include "engine/data/DataError.h"
#include "engine/data/Files.h"
#include "engine/data/Resources.h"
#include "engine/objects/World.h"
#include "engine/ui/CanvasGroup.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <map>

using namespace Engine;

namespace {

// Receives the clip events and records them as letters, so that a test sees their number and order
// in one string.
struct Sheet : Component {
    std::string events;
    Action onOpened;
    // The methods are registered by name because clip events call them by name. Awaits declares
    // that the clip Hide has to fire Closed, which is what CheckAwaitedEvents looks for.
    static void Describe(TypeBuilder& type) {
        type.Base<Component>()
            .Method("Opened", &Sheet::Opened)
            .Method("Closed", &Sheet::Closed)
            .Awaits("Hide", "Closed");
    }
    void Opened() {
        events += 'o';
        // Does nothing unless a test has set it.
        onOpened();
    }
    void Closed() {
        events += 'c';
        // Switches the animated object off from within the animator's own step.
        Host().SetActive(false);
    }
};

// Show is entered first, fires Opened at 0, 0.1 and 0.2 and passes on to Rest; the trigger Leave
// leads from Rest to Hide, which fires Closed at 0.1. The position is relative: a box at 30 begins
// at 30 - 100 = -70 and comes back to 30. Alpha has a single key at 0.2, so it starts from
// whatever value it had. Tests reach into the states by index, so their order matters.
Shared<AnimatorController> MakeController() {
    auto controller = MakeShared<AnimatorController>();
    AnimatorLayer layer;
    AnimatorState show{"Show", 0, false, "Rest", {}, {{0, "Opened"}, {0.1f, "Opened"}, {0.2f, "Opened"}}};
    show.tracks.push_back({"", "position.y", true, {{0, -100, Easing::Linear}, {0.2f, 0, Easing::Linear}}});
    show.tracks.push_back({"", "CanvasGroup.alpha", false, {{0.2f, 1, Easing::Linear}}});
    layer.states = {show, {"Rest", 0, false, "", {}, {}}, {"Hide", 0, false, "", {}, {{0.1f, "Closed"}}}};
    layer.transitions = {{"Rest", "Hide", "Leave", "", true}};
    controller->layers = {layer};
    return controller;
}

std::map<std::string, Shared<AnimatorController>> ShippedControllers() {
    RegisterEngineTypes();
    EXPECT_TRUE(Files::Mount(TEST_FILES "/../content"));
    std::map<std::string, Shared<AnimatorController>> all;
    // Resources are asked for without the file ending, so it is cut off at the last dot.
    for (const std::string& file : Files::List("animations"))
        all[file] = Resources::Load<AnimatorController>(file.substr(0, file.rfind('.')));
    // Without files the loops over this map would pass without having checked a thing.
    EXPECT_FALSE(all.empty());
    return all;
}

// True for a scale or alpha that grows to 1 but has its first key after 0. Keys of 0 at 0.3 and 1
// at 0.5 count, since the thing would stand there in its old size until 0.3. The same track with
// its first key at 0 does not.
bool BringsLater(const AnimatorTrack& track) {
    if (track.keys.size() < 2 || (!track.field.starts_with("scale") && !track.field.ends_with("alpha")))
        return false;
    const Curve::Key& first = track.keys.front();
    bool isSqueeze = first.easing != Curve::Key().easing; // on purpose from where it was
    return first.time > 0 && !isSqueeze && first.value < 1 && track.keys.back().value == 1;
}

// By a clip that comes before.
bool IsPutAway(const AnimatorTrack& track, const AnimatorLayer& layer) {
    // Some clip of the layer must end this field on the very value at which the track begins. The
    // track itself is among those searched but cannot match: those that BringsLater picks begin
    // below 1 and end at 1. Tracks need at least one key here.
    return std::ranges::any_of(layer.states, [&](const AnimatorState& state) {
        return std::ranges::any_of(state.tracks, [&](const AnimatorTrack& other) {
            return other.path == track.path && other.field == track.field &&
                   other.keys.back().value == track.keys.front().value;
        });
    });
}

// Runs at once up to the wait, then adds its mark when the tween has ended or was killed. The
// string must live as long as the task can still resume.
Task<> Follow(Tween tween, std::string* order, char mark) {
    co_await tween;
    *order += mark;
}

} // namespace

TEST(Tween, EndsLaterThanTheCallThatStartedIt) {
    TestRun run;
    auto box = Object::New("box");
    std::string order;
    // Even a tween of no length ends in the next frame, so the caller can still attach OnEnd and
    // await it. The end call comes before the waiting task.
    Follow(Tween::Scale(box, {2, 2}, 0).OnEnd(Action(box.Find(), [&] { order += 'e'; })), &order, 'a');
    EXPECT_EQ(order, "");
    run.Frame();
    EXPECT_EQ(order, "ea");
    EXPECT_EQ(box->Scale(), (Vector2{2, 2}));
}

TEST(Tween, KillingResumesWhoAwaitsItInTheNextStepWithoutItsEnd) {
    TestRun run;
    auto box = Object::New("box");
    std::string order;
    auto end = Action(box.Find(), [&] { order += 'e'; });
    auto killed = Tween::AnchorX(box, 100, 1).Ease(Easing::Linear).OnEnd(end).Id("group");
    Follow(killed, &order, 'k');
    run.Run(0.5);
    // Half of the second has passed, so the box stays at 50 of 100. The end call is dropped, and
    // the waiting task goes on in the next frame, not inside this call.
    Tween::KillAll("group");
    EXPECT_EQ(order, "");
    run.Frame();
    EXPECT_EQ(order, "k");
    EXPECT_NEAR(box->AnchoredPosition().x, 50, 0.5);

    auto completed = Tween::AnchorX(box, 300, 1).OnEnd(end);
    // Puts the final value in place at once, before any frame; the end call is made as well.
    completed.Complete();
    EXPECT_EQ(box->AnchoredPosition().x, 300);
    run.Frame();
    EXPECT_EQ(order, "ke");

    Follow(Tween::AnchorX(box, 0, 1).OnEnd(end), &order, 'g');
    box->Destroy();
    run.Run(0.1);
    EXPECT_EQ(order, "keg"); // its target went: quietly, but nobody hangs
}

TEST(Tween, RepeatsBackAndForth) {
    TestRun run;
    auto box = Object::New("box");
    // Two loops are one way there and one back: 0.1 of delay and 0.2 of turning give 90 at 0.3,
    // and another 0.2 brings it back to 0 at 0.5.
    auto tween = Tween::Rotate(box, 90, 0.2f).Ease(Easing::Linear).Delay(0.1f).Loops(2, true);
    run.Run(0.3);
    EXPECT_NEAR(box->Rotation(), 90, 0.5);
    run.Run(0.2);
    EXPECT_NEAR(box->Rotation(), 0, 0.5);
    EXPECT_FALSE(tween.IsActive());

    Tween::Rotate(box, 90, 1).Loops(2, true).Complete();
    EXPECT_NEAR(box->Rotation(), 0, 0.5); // where it would have come to rest
}

TEST(Tween, ARunMayEndWhileATaskAwaitsOne) {
    TestRun run;
    std::string order;
    // Nothing is compared: the test is that the engine can be taken down while this tween of 10
    // seconds is still awaited.
    Follow(Tween::Scale(Object::New("box"), {2, 2}, 10), &order, 'a');
    run.Frame();
}

TEST(Animator, EventsFireOnceEachAlsoOnLongFrames) {
    TestRun run;
    // Made switched off, so that components, start values and controller are all in place when
    // SetActive starts the animator.
    auto box = Object::New("box", {}, false);
    box->SetAnchoredPosition({0, 30});
    auto group = box->Add<CanvasGroup>();
    group->alpha = 0;
    auto dialog = box->Add<Sheet>();
    auto animator = box->Add<Animator>();
    animator->controller = MakeController();
    box->SetActive(true);
    // Switching on applies the first pose, 30 - 100 = -70, but leaves the events to the first
    // step, even the one at 0.
    EXPECT_EQ(dialog->events, "");
    EXPECT_EQ(box->AnchoredPosition().y, -70);
    // The long step counts as about 0.1, half of the clip: the events at 0 and 0.1 fire once each
    // and alpha is half way to 1.
    Part<FrameLoop>().Step(5); // clamped
    EXPECT_EQ(dialog->events, "oo");
    EXPECT_NEAR(group->alpha, 0.5f, 0.01f);
    run.Run(0.2);
    EXPECT_EQ(dialog->events, "ooo");
    EXPECT_EQ(box->AnchoredPosition().y, 30);
    EXPECT_TRUE(animator->IsIn("Rest"));
    EXPECT_EQ(animator->ClipLength("Hide"), 0.1f);

    animator->SetTrigger("Leave");
    run.Run(0.2);
    EXPECT_EQ(dialog->events, "oooc");
    box->SetActive(true); // begins anew
    EXPECT_TRUE(animator->IsIn("Show"));
}

TEST(Animator, SwitchingItselfOffInAnEventTakesNoFrameFromOthers) {
    TestRun run;
    auto controller = MakeController();
    // Begins with the clip that switches its own object off.
    controller->layers[0].entry = "Hide";
    std::vector<Ref<Sheet>> dialogs;
    for (int i = 0; i < 4; ++i) {
        auto box = Object::New("box", {}, false);
        box->Add<CanvasGroup>();
        dialogs.push_back(box->Add<Sheet>());
        box->Add<Animator>()->controller = controller;
        box->SetActive(true);
    }
    // All four leave in the same step, and none may cause its neighbour to be passed over.
    run.Run(0.1);
    for (const auto& dialog : dialogs) EXPECT_EQ(dialog->events, "c");
}

TEST(Animator, TriggersOfOneFrameAndOfEventsCount) {
    TestRun run;
    auto box = Object::New("box", {}, false);
    box->Add<CanvasGroup>();
    auto dialog = box->Add<Sheet>();
    auto animator = box->Add<Animator>();
    animator->controller = MakeController();
    box->SetActive(true);
    // A trigger set right after Play, inside an event, must still count for the state just begun.
    // One that no transition knows must not disturb it.
    dialog->onOpened = Action(animator.Find(), [&] {
        animator->Play("Rest");
        animator->SetTrigger("Leave");
        animator->SetTrigger("Unknown");
    });
    run.Frame();
    run.Frame();
    EXPECT_TRUE(animator->IsIn("Hide"));
}

TEST(Animator, AStateMayBeginAnewInItsOwnEvents) {
    TestRun run;
    auto box = Object::New("box", {}, false);
    box->Add<CanvasGroup>();
    auto dialog = box->Add<Sheet>();
    auto animator = box->Add<Animator>();
    animator->controller = MakeController();
    dialog->onOpened = Action(animator.Find(), [&] {
        // The first restart comes at the event at 0. The new run then adds three letters, and the
        // fourth is its event at 0.2, where Show would pass on to Rest; the restart asked for
        // there must win.
        if (dialog->events == "o" || dialog->events == "oooo") animator->Play("Show");
    });
    box->SetActive(true);
    run.Frame();
    EXPECT_EQ(dialog->events, "o"); // what begins in a call fires nothing inside it
    run.Run(0.2);
    EXPECT_EQ(dialog->events, "oooo");
    EXPECT_TRUE(animator->IsIn("Show")); // not what follows it
}

TEST(Animator, WhatAClipWasMovingIsNotLeftHalfWay) {
    TestRun run;
    auto controller = MakeController();
    controller->layers[0].states.push_back(
        {"Fade", 0, false, "", {{"", "CanvasGroup.alpha", false, {{0.05f, 0.5f, Easing::Linear}}}}, {}});
    // Rest moves nothing, while Fade takes over alpha but not the position. So in both cases the
    // position has to finish the way that Show began.
    for (const char* next : {"Rest", "Fade"}) {
        auto box = Object::New("box", {}, false);
        auto group = box->Add<CanvasGroup>();
        group->alpha = 0;
        auto animator = box->Add<Animator>();
        animator->controller = controller;
        box->SetActive(true);
        run.Run(0.1);
        // Half of 0.2 has passed, so y is half way from -100 to 0; another 0.05 makes it -25.
        EXPECT_NEAR(box->AnchoredPosition().y, -50, 1);
        animator->Play(next);
        run.Run(0.05);
        EXPECT_NEAR(box->AnchoredPosition().y, -25, 1); // on its way, without a jump
        run.Run(0.1);
        EXPECT_EQ(box->AnchoredPosition().y, 0);
        // Fade ends alpha on its own 0.5; after Rest it still arrives at the 1 that Show was
        // heading for.
        EXPECT_EQ(group->alpha, animator->IsIn("Fade") ? 0.5f : 1);
    }
}

TEST(Animator, ItsControllerAndWhatItMovesMayChange) {
    TestRun run;
    auto box = Object::New("box", {}, false);
    auto group = box->Add<CanvasGroup>();
    auto animator = box->Add<Animator>();
    animator->controller = MakeController();
    group->alpha = 0;
    box->SetActive(true);
    // Taken away while Show is fading it; the track has lost its target and the animator must go
    // on.
    Object::DestroyComponent(group);
    run.Frame();
    run.Frame();
    EXPECT_TRUE(box->IsSwitchedOn()); // the fading concerned the group alone

    auto other = MakeController();
    other->layers[0].entry = "Rest";
    // Replaced while running: the animator starts over from the new controller's entry.
    animator->controller = other;
    run.Frame();
    EXPECT_TRUE(animator->IsIn("Rest"));
}

TEST(Animator, AMissingAwaitedEventIsReported) {
    TestRun run;
    auto box = Object::New("box", {}, false);
    box->Add<Sheet>();
    // The sheet awaits Closed, but there is no animator that could fire it.
    EXPECT_THROW(Animator::CheckAwaitedEvents(*box), DataError);
    auto animator = box->Add<Animator>();
    animator->controller = MakeController();
    EXPECT_NO_THROW(Animator::CheckAwaitedEvents(*box));
    // Now no transition leads to Hide, so its event would never come.
    animator->controller->layers[0].transitions[0].to = "Gone";
    EXPECT_THROW(Animator::CheckAwaitedEvents(*box), DataError);
    // A fresh controller, so that the missing event is tested apart from the broken transition.
    animator->controller = MakeController();
    animator->controller->layers[0].states[2].events.clear();
    EXPECT_THROW(Animator::CheckAwaitedEvents(*box), DataError);
}

TEST(Animator, ASwitchWaitsForItsKey) {
    TestRun run;
    auto box = Object::New("box", {}, false);
    auto sheet = Object::New("page", box);
    auto controller = MakeShared<AnimatorController>();
    // A switch does not blend: at 0.08 the page is still off though the time is nearly up, and it
    // comes on once the key at 0.1 is passed.
    AnimatorTrack page{"page", "active", false, {{0, 0}, {0.1f, 1}}};
    controller->layers = {{"", {{"Turn", 0, false, "Rest", {page}, {}}, {"Rest", 0, false, "", {}, {}}}, {}}};
    box->Add<Animator>()->controller = controller;
    box->SetActive(true);
    run.Run(0.08);
    EXPECT_FALSE(sheet->IsSwitchedOn());
    run.Run(0.04);
    EXPECT_TRUE(sheet->IsSwitchedOn());
}

TEST(Animator, ShippedControllersHoldTogether) {
    TestRun run;
    for (const auto& [file, controller] : ShippedControllers()) EXPECT_NO_THROW(controller->Check()) << file;
}

// Until its first key a thing comes from where it was, so that what grows later would be seen whole before.
TEST(Animator, WhatShippedClipsBringLaterIsNotThereBefore) {
    TestRun run;
    for (const auto& [file, controller] : ShippedControllers())
        for (const AnimatorLayer& layer : controller->layers)
            for (const AnimatorState& state : layer.states)
                for (const AnimatorTrack& track : state.tracks)
                    EXPECT_TRUE(!BringsLater(track) || IsPutAway(track, layer))
                        << file << ": " << state.name << " lacks a key at 0 for " << track.path << ' '
                        << track.field;
}

TEST(Tween, MayBeStoppedInItsOwnCall) {
    TestRun run;
    auto box = Object::New("box");
    int calls = 0, ends = 0;
    // The function refers to the variable being set here, which works because it uses it only in
    // its third call, long after the assignment. Killing from inside must stop further calls and
    // leave out the end.
    Tween tween = Tween::Value(box.Find(), 0, 1, 1, [&](float) {
        if (++calls == 3) tween.Kill();
    });
    tween.OnEnd(Action(box.Find(), [&] { ++ends; }));
    run.Run(0.5);
    EXPECT_EQ(calls, 3);
    EXPECT_EQ(ends, 0);
}
