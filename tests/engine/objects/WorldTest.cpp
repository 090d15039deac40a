/*
 * Checks the life of objects and components: the order of hooks, activation, destruction at the
 * end of a frame, copies, parents and layout. Probes append a letter and their object's name to
 * one shared record, and tests compare that record after driving frames by hand. Reading the
 * record empties it, so each comparison covers only what happened since the last one. Coroutines
 * are checked by counters that rise each time they are resumed.
 */
#include "engine/objects/World.h"
#include "engine/TestRun.h"
#include "engine/async/Scheduler.h"

#include <gtest/gtest.h>

using namespace Engine;

namespace {

std::string hooks;

// The flags make single hooks misbehave. A test sets them from outside, before the hook in
// question runs.
struct Probe : Component {
    Ref<Probe> other;
    int value = 0;
    bool fails = false, stays = false, insists = false;

    static void Describe(TypeBuilder& type) {
        type.Base<Component>().Field("other", &Probe::other).Field("value", &Probe::value);
    }
    // On an object named "1", the hook letter 'c' adds "c1 " to the record.
    void Say(char hook) { hooks += std::string{hook} + Host().Name() + " "; }
    void OnCreate() override {
        Say('c');
        if (stays) Host().KeepOnSceneChange();
    }
    void OnEnable() override {
        Say('e');
        // Thrown after the letter is recorded, so the call shows even though the hook fails.
        if (fails) throw std::runtime_error("enable");
    }
    void OnStart() override { Say('s'); }
    void OnFrame() override { Say('f'); }
    void OnDisable() override {
        Say('d');
        if (insists) Host().SetActive(true);
    }
    void OnDestroy() override { Say('x'); }
    Routine Blink(int* count) {
        // The count rises in the loop's step, after the wait, so it tells how often the routine
        // was resumed and stays 0 until the first frame.
        for (;; ++*count) co_await NextFrame();
    }
    // The host is switched off from within the routine itself. The '!' would appear only if the
    // routine outlived that.
    Routine SwitchOff() {
        Host().SetActive(false);
        co_await EndOfFrame();
        Say('!');
    }
    Task<> Work(int* count) {
        for (;; ++*count) co_await NextFrame();
    }
};

struct WorldTest : testing::Test {
    TestRun run;
    WorldTest() { hooks.clear(); }

    // Hands out the record and leaves it empty for the next comparison.
    std::string Hooks() { return std::exchange(hooks, {}); }
    // An inactive object runs no hooks yet, which leaves time to set the probe's flags.
    Ref<Probe> Make(std::string name, Ref<Object> parent = {}, bool active = true) {
        return Object::New(std::move(name), std::move(parent), active)->Add<Probe>();
    }
};

} // namespace

TEST_F(WorldTest, HooksRunInsideActivationParentsFirstAndNotBeforeIt) {
    auto parent = Make("1", {}, false);
    auto child = Make("2", &parent->Host());
    run.Frame();
    EXPECT_EQ(Hooks(), "");
    parent->Host().SetActive(true);
    // All creation hooks come before the first enabling one, so a component can rely on the others
    // being created when it is enabled.
    EXPECT_EQ(Hooks(), "c1 c2 e1 e2 ");
    run.Frame();
    EXPECT_EQ(Hooks(), "s1 s2 f1 f2 ");
    parent->Host().SetActive(false);
    EXPECT_EQ(Hooks(), "d1 d2 ");
    parent->Host().SetActive(true);
    run.Frame();
    // Creation and start happen once in a lifetime; a second activation repeats neither 'c' nor
    // 's'.
    EXPECT_EQ(Hooks(), "e1 e2 f1 f2 ");
}

TEST_F(WorldTest, ObjectsThatLeaveTheirSceneWhileTheyAreCreatedHaveAllHooks) {
    auto scene = Make("1", {}, false);
    auto staying = Make("2", &scene->Host());
    auto below = Make("3", &staying->Host());
    staying->stays = true;
    scene->Host().SetActive(true);
    run.Frame();
    // Object 2 leaves its parent during its own creation hook and takes 3 along. Both still get
    // the whole sequence, but from enabling onwards they come before 1, where they no longer
    // belong.
    EXPECT_EQ(Hooks(), "c1 c2 c3 e2 e3 e1 s2 s3 s1 f2 f3 f1 ");
}

TEST_F(WorldTest, DestroyedObjectsStayUntilTheFrameEnds) {
    auto probe = Make("1");
    auto never = Make("2", {}, false);
    run.Frame();
    Hooks();
    probe->Host().Destroy();
    never->Host().Destroy();
    EXPECT_TRUE(probe);
    EXPECT_EQ(World::Find<Probe>(), probe);
    run.Frame();
    // The destroyed object takes part in one more frame before it is disabled and destroyed. The
    // second object was never active, so it has no hooks to run, not even the last one.
    EXPECT_EQ(Hooks(), "f1 d1 x1 ");
    EXPECT_FALSE(probe);
    EXPECT_THROW(probe->value = 1, AbsentReference);
    EXPECT_EQ(World::Find<Probe>(), nullptr);
}

TEST_F(WorldTest, AFailingHookIsLoggedAndTheOthersRun) {
    auto first = Make("1", {}, false);
    first->fails = true;
    auto second = Make("2", &first->Host());
    first->Host().SetActive(true);
    run.Frame();
    // The probe that threw while being enabled still starts and gets its frames, as does its
    // child.
    EXPECT_EQ(Hooks(), "c1 c2 e1 e2 s1 s2 f1 f2 ");
}

TEST_F(WorldTest, DeactivationEndsRoutinesButNotTasks) {
    auto probe = Make("1");
    int blinks = 0, work = 0;
    probe->Blink(&blinks);
    probe->Work(&work);
    run.Frame();
    probe->Host().SetActive(false);
    run.Frame();
    // Both were resumed in the first frame. The second frame, with the object switched off,
    // resumes only the task.
    EXPECT_EQ(blinks, 1);
    EXPECT_EQ(work, 2);
    probe->Host().Destroy();
    run.Frame();
    run.Frame();
    // The task runs in the frame that ends with the destruction, which makes 3, and not in the one
    // after it.
    EXPECT_EQ(work, 3);
}

TEST_F(WorldTest, CopiesLeadInnerReferencesToTheCopies) {
    auto outside = Make("o"), parent = Make("p"), child = Make("c", &parent->Host());
    parent->other = child;
    child->other = outside;
    child->value = 7;
    auto copy = Object::Copy(parent);
    auto copiedChild = copy->Host().Find("c")->Get<Probe>();
    // The child was copied along with its parent, so the reference follows it. The object "o" lies
    // outside the copied tree, so that reference stays as it was.
    EXPECT_EQ(copy->other, copiedChild);
    EXPECT_NE(copiedChild, child);
    EXPECT_EQ(copiedChild->other, outside);
    EXPECT_EQ(copiedChild->value, 7);
}

TEST_F(WorldTest, ReparentingKeepsTheWorldPlaceWhenAsked) {
    auto room = Object::New("room"), shelf = Object::New("shelf", room), box = Object::New("box", room);
    shelf->SetAnchoredPosition({10, 20});
    shelf->SetScale(2);
    shelf->SetRotation(90);
    box->SetAnchoredPosition({30, 40});
    box->SetSize({8, 6});
    box->SetParent(shelf);
    EXPECT_NEAR(Distance(box->WorldPosition(), {30, 40}), 0, 1e-3);
    // The new parent is scaled by 2, so the box needs a scale of 0.5 of its own to look unchanged.
    EXPECT_NEAR(box->Scale().x, 0.5f, 1e-5);
    EXPECT_EQ(box->Parent(), shelf);
    // With false the local values stay as they are: the -90 degrees that balanced the shelf's 90
    // now turn the box itself.
    box->SetParent(room, false);
    EXPECT_NEAR(box->Rotation(), -90, 1e-3);
    // The shelf already lies below the room, so this would close a circle.
    EXPECT_THROW(room->SetParent(shelf), std::logic_error);
    box->SetSiblingIndex(0);
    EXPECT_EQ(room->Child(0), box);
}

TEST_F(WorldTest, RectanglesFollowTheirAnchors) {
    auto panel = Object::New("panel"), label = Object::New("label", panel);
    panel->SetSize({400, 200});
    label->SetAnchors({0, 1}, {1, 1}); // along the top edge
    label->SetPivot({0.5f, 1});
    label->SetSizeDelta({-40, 50});
    label->SetAnchoredPosition({0, -10});
    // The anchors span the panel's width, so the size delta is added to it: 400 - 40 = 360.
    // Vertically they coincide, and the 50 is the height itself.
    EXPECT_EQ(label->Size(), (Vector2{360, 50}));
    // The top edge lies 100 above the panel's centre and the label hangs 10 below it, which gives
    // 90. After the resize it is 150 - 10 = 140.
    EXPECT_EQ(label->LocalPosition(), (Vector2{0, 90}));
    panel->SetSize({600, 300});
    EXPECT_EQ(label->Size(), (Vector2{560, 50}));
    EXPECT_EQ(label->LocalPosition(), (Vector2{0, 140}));
    label->SetWorldPosition({5, 6});
    EXPECT_EQ(label->WorldPosition(), (Vector2{5, 6}));
}

TEST_F(WorldTest, AnObjectThatInsistsOnItsLifeIsWholeAgainUntilItIsDestroyed) {
    auto first = Make("1");
    auto second = first->Host().Add<Probe>();
    first->insists = true;
    run.Frame();
    Hooks();
    first->Host().SetActive(false);
    run.Frame();
    // The first probe switches the object on again from its disabling hook and is enabled anew.
    // The second was never disabled, so it shows only its frame.
    EXPECT_EQ(Hooks(), "d1 e1 f1 f1 ");
    first->Host().Destroy();
    run.Frame();
    // Once the object is being destroyed, switching it on no longer brings it back.
    EXPECT_EQ(Hooks(), "f1 f1 d1 d1 x1 x1 ");
    run.Frame();
    EXPECT_FALSE(second);
}

TEST_F(WorldTest, ARoutineEndsWithTheSwitchOffThatItCaused) {
    auto probe = Make("1");
    run.Frame();
    Hooks();
    // The probe is passed as a parameter and not captured: the lambda object is gone when the
    // coroutine is resumed, while parameters live in the coroutine itself.
    [](Ref<Probe> one) -> Task<> {
        co_await NextFrame();
        one->SwitchOff();
    }(probe);
    run.Run(0.1);
    EXPECT_EQ(Hooks(), "f1 d1 ");
}

TEST_F(WorldTest, NothingIsMadeBelowWhatIsGone) {
    auto parent = Object::New("parent"), coin = Object::New("coin");
    parent->Destroy();
    run.Frame();
    EXPECT_THROW(Object::New("box", parent), AbsentReference);
    EXPECT_THROW(Object::Copy(coin, parent), AbsentReference);
    EXPECT_THROW(coin->SetParent(parent), AbsentReference);
}

TEST_F(WorldTest, AServiceMayBeLetGoByItsOwnTask) {
    struct Service : Entity {
        Owned<Service>* owner = nullptr;
        int steps = 0;
        Task<> Leave() {
            co_await NextFrame();
            auto* self = this;
            // Lets go of the service while its own task is running. The task may go on up to its
            // next wait and is not resumed after it.
            owner->reset();
            ++self->steps; // still there, as a component would be
            co_await NextFrame();
            ADD_FAILURE() << "it went on";
        }
    };
    auto service = MakeOwned<Service>();
    Ref<Service> known = service.get();
    service->owner = &service;
    service->Leave();
    run.Run(0.1);
    EXPECT_FALSE(known);
}
