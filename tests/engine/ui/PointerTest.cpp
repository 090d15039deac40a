#include "engine/ui/Pointer.h"
#include "engine/TestRun.h"
#include "engine/objects/World.h"
#include "engine/render/View.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Dropdown.h"
#include "engine/ui/Image.h"
#include "engine/ui/InputField.h"
#include "engine/ui/Keys.h"
#include "engine/ui/RectMask.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Slider.h"

#include <gtest/gtest.h>

using namespace Engine;

namespace {

struct Recorder : Component, IPointerDown, IPointerUp, IPointerDrag, IPointerHover {
    std::string events;
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    void OnPointerDown(const PointerEvent&) override { events += 'd'; }
    void OnPointerUp(const PointerEvent&) override { events += 'u'; }
    void OnDragBegin(const PointerEvent&) override { events += 'b'; }
    void OnDrag(const PointerEvent&) override { events += 'm'; }
    void OnDragEnd(const PointerEvent&) override { events += 'e'; }
    void OnPointerEnter(const PointerEvent&) override { events += '<'; }
    void OnPointerExit(const PointerEvent&) override { events += '>'; }
};

// A window of one pixel a unit, so that screen points are easy to read.
struct PointerTest : testing::Test {
    TestRun run;
    Ref<Object> canvas;

    PointerTest() {
        View::SetPixels(1080, 2160);
        View::SetLayers({"Default", "UI"});
        Part<Pointer>();
        canvas = Object::New("canvas");
        canvas->Add<Canvas>()->fitsScreen = true;
        run.Frame();
    }
    Ref<Object> Box(const char* name, Ref<Object> parent, Vector2 at, Vector2 size) {
        auto box = Object::New(name, parent);
        box->SetAnchoredPosition(at);
        box->SetSize(size);
        box->Add<Image>();
        return box;
    }
    static Vector2 Screen(float x, float y) { return {540 + x, 1080 - y}; }
    void Tap(Vector2 screen) {
        Pointer::Press(screen);
        run.Frame();
        Pointer::Release(screen);
        run.Frame();
    }
};

} // namespace

TEST_F(PointerTest, EnterComesFirstAndAPressedObjectKeepsItsDragAndUp) {
    auto box = Box("box", canvas, {0, 0}, {200, 200});
    auto recorder = box->Add<Recorder>();
    Pointer::Press(Screen(0, 0));
    run.Frame();
    Pointer::Move(Screen(0, 0));
    run.Frame();
    EXPECT_EQ(recorder->events, "<d"); // no drag without movement
    Pointer::Move(Screen(300, 0));
    run.Frame();
    Pointer::Release(Screen(300, 0));
    run.Frame();
    EXPECT_EQ(recorder->events, "<dbm>ue");
    box->SetAnchoredPosition({300, 0}); // below the resting pointer
    run.Frame();
    EXPECT_EQ(recorder->events, "<dbm>ue<");
}

TEST_F(PointerTest, AFingerThatLeavesAButtonDoesNotClick) {
    auto button = Box("alone", canvas, {0, 0}, {100, 100})->Add<Button>();
    int clicks = 0;
    button->clicked.Add(button.Find(), [&] { ++clicks; });
    Pointer::Press(Screen(0, 0));
    run.Frame();
    Pointer::Move(Screen(0, 180));
    run.Frame();
    Pointer::Release(Screen(0, 180));
    run.Frame();
    EXPECT_EQ(clicks, 0);
}

TEST_F(PointerTest, AListOfButtonsScrollsAndAStillFingerClicks) {
    auto list = Box("list", canvas, {0, 0}, {400, 400});
    list->Add<RectMask>();
    auto content = Object::New("content", list);
    content->SetSize({400, 1000});
    auto scroll = list->Add<ScrollView>();
    scroll->content = content;
    auto button = Box("row", content, {0, 0}, {400, 100})->Add<Button>();
    int clicks = 0;
    button->clicked.Add(button.Find(), [&] { ++clicks; });

    Pointer::Press(Screen(0, 0));
    run.Frame();
    Pointer::Move(Screen(0, 15));
    run.Frame();
    Pointer::Release(Screen(0, 15));
    run.Frame();
    EXPECT_EQ(clicks, 1);

    Vector2 before = content->AnchoredPosition();
    Pointer::Press(Screen(0, 0));
    run.Frame();
    for (float y : {15.0f, 30.0f, 60.0f}) {
        Pointer::Move(Screen(0, y));
        run.Frame();
    }
    Pointer::Release(Screen(0, 60));
    run.Frame();
    EXPECT_EQ(clicks, 1);
    EXPECT_GT(content->AnchoredPosition().y, before.y + 20);

    content->SetAnchoredPosition({0, 300}); // to its end
    run.Frame();
    Tap(Screen(0, 300)); // where the row lies, outside the mask
    EXPECT_EQ(clicks, 1);
}

TEST_F(PointerTest, AButtonUnderTheFingerKeepsItsEdgeAndItsScale) {
    auto box = Box("box", canvas, {0, 0}, {200, 200});
    auto button = box->Add<Button>();
    int clicks = 0;
    button->clicked.Add(button.Find(), [&] { ++clicks; });
    for (float x : {0.0f, 99.0f}) {
        Pointer::Press(Screen(x, 0));
        run.Run(0.1);
        if (x == 0) box->SetScale(1); // as an animation does
        run.Run(0.1);
        Pointer::Release(Screen(x, 0));
        run.Run(1);
        EXPECT_EQ(box->Scale(), (Vector2{1, 1}));
    }
    EXPECT_EQ(clicks, 2);
}

TEST_F(PointerTest, AShortTouchIsSeenAndAFingerThatLeftIsNowhere) {
    auto recorder = Box("box", canvas, {0, 0}, {200, 200})->Add<Recorder>();
    Pointer::Press(Screen(0, 0), 7);
    Pointer::Release(Screen(0, 0), 7);
    std::string phases;
    for (int i = 0; i < 3; ++i) {
        run.Frame();
        for (const auto& touch : Pointer::Touches())
            phases += touch.phase == Pointer::TouchPhase::Began ? 'b' : 'e';
    }
    EXPECT_EQ(phases, "be");
    EXPECT_EQ(recorder->events, "<du>");
}

TEST_F(PointerTest, AllPartsOfTheNearestObjectThatTakeATouchGetIt) {
    auto list = Box("list", canvas, {0, 0}, {400, 400});
    auto outer = list->Add<Recorder>();
    auto box = Box("box", list, {0, 0}, {200, 200});
    box->Add<Button>();
    auto beside = box->Add<Recorder>();
    Tap(Screen(0, 0));
    EXPECT_EQ(beside->events, "<du");
    beside->SetEnabled(false);
    Pointer::Press(Screen(0, 0));
    run.Frame();
    Pointer::Move(Screen(0, 50));
    run.Frame();
    EXPECT_EQ(outer->events, "bm"); // goes on to the next that takes drags
}

TEST_F(PointerTest, ListsStopUnderAFingerAndShortOnesStandAtTheirBeginning) {
    auto list = Box("list", canvas, {0, 0}, {400, 400});
    auto content = Object::New("content", list);
    content->SetSize({400, 4000});
    auto scroll = list->Add<ScrollView>();
    scroll->content = content;
    Box("row", content, {0, 0}, {400, 4000})->Add<Button>();
    Pointer::Press(Screen(0, -100));
    for (float y : {-50.0f, 0.0f, 50.0f, 100.0f}) {
        run.Frame();
        Pointer::Move(Screen(0, y));
    }
    run.Frame();
    Pointer::Release(Screen(0, 100));
    run.Frame();
    float released = content->AnchoredPosition().y;
    run.Run(0.1);
    EXPECT_GT(content->AnchoredPosition().y, released + 50);
    Pointer::Press(Screen(0, 0));
    run.Frame();
    float held = content->AnchoredPosition().y;
    run.Run(0.2);
    EXPECT_EQ(content->AnchoredPosition().y, held);
    Pointer::Release(Screen(0, 0));

    content->SetSize({100, 100});
    scroll->horizontal = true;
    run.Run(2);
    EXPECT_NEAR(Distance(content->LocalPosition(), {-150, 150}), 0, 0.5);
}

TEST_F(PointerTest, WidgetsObeyTheirGroupsAndBarsLetTouchesThrough) {
    auto box = Box("box", canvas, {0, 0}, {200, 100});
    auto button = box->Add<Button>();
    int clicks = 0;
    button->clicked.Add(button.Find(), [&] { ++clicks; });
    auto slider = Box("slider", box, {0, 0}, {200, 100})->Add<Slider>();
    slider->max = 10;
    slider->whole = true;
    auto group = canvas->Add<CanvasGroup>();
    for (bool allowed : {false, true}) {
        group->interactable = allowed;
        slider->interactable = true;
        Pointer::Press(Screen(0, 0));
        run.Frame();
        Pointer::Move(Screen(52, 0));
        run.Frame();
        EXPECT_EQ(slider->value, allowed ? 8 : 0);
        Pointer::Release(Screen(300, 0));
        run.Frame();
        EXPECT_EQ(slider->value, allowed ? 10 : 0);
        EXPECT_EQ(clicks, 0);
        slider->interactable = false; // a bar that only shows, on a button
        Tap(Screen(0, 0));
        EXPECT_EQ(clicks, allowed ? 1 : 0);
    }
}

TEST_F(PointerTest, WhatLiesOnTopIsHitFirst) {
    auto below = Box("below", canvas, {0, 0}, {200, 200}), above = Box("above", canvas, {0, 0}, {200, 200});
    EXPECT_EQ(Pointer::Hit(Screen(0, 0)), above);
    auto lifted = below->Add<Canvas>();
    lifted->layer = "UI";
    EXPECT_EQ(Pointer::Hit(Screen(0, 0)), below);
    Object::DestroyComponent(lifted);
    run.Frame();
    EXPECT_EQ(Pointer::Hit(Screen(0, 0)), above);
    above->Get<Image>()->touchable = false;
    EXPECT_EQ(Pointer::Hit(Screen(0, 0)), below);
    below->Add<CanvasGroup>()->blocksTouches = false;
    EXPECT_EQ(Pointer::Hit(Screen(0, 0)), nullptr);
    above->Get<Image>()->touchable = true;
    above->SetScale(0);
    EXPECT_EQ(Pointer::Hit(Screen(0, 0)), nullptr);
}

TEST(View, TheSafeAreaFitsWholeInEveryWindow) {
    TestRun run;
    for (auto [width, height] : {std::pair(540, 1080), {540, 900}, {300, 1200}, {1920, 1080}}) {
        View::SetPixels(width, height);
        Vector2 visible = View::VisibleSize();
        EXPECT_GE(visible.x, 1079.9f);
        EXPECT_GE(visible.y, 2159.9f);
        EXPECT_LE(visible.x, visible.y * 0.751f);                // what is wider has dark sides
        Vector2 corner = View::ToScreen({1080 / 216.0f / 2, 5}); // upper right one of the safe area
        EXPECT_GE(corner.y, -0.1f);
        EXPECT_LE(corner.x, static_cast<float>(width) + 0.1f);
        EXPECT_NEAR(Distance(View::ToWorld(corner), {2.5f, 5}), 0, 1e-4);
    }
}

TEST_F(PointerTest, AFieldIsWrittenWhileItHasTheFocus) {
    auto field = Box("field", canvas, {0, 0}, {200, 100})->Add<InputField>();
    field->digitsOnly = true;
    field->maxLength = 3;
    std::string ended;
    field->ended.Add(field.Find(), [&ended](std::string text) { ended = text; });
    auto write = [this](const char* text) {
        Keys::FeedText(text);
        run.Frame();
    };
    write("1");
    EXPECT_EQ(field->text, "");
    Tap(Screen(0, 0));
    write("4x2");
    write("\b\b\b7890");
    EXPECT_EQ(field->text, "789");
    Tap(Screen(300, 300));
    EXPECT_EQ(ended, "789");
    write("\b");
    EXPECT_EQ(field->text, "789");
}

TEST_F(PointerTest, WhatIsDraggedFollowsOneFingerAndThenTheNext) {
    auto recorder = Box("box", canvas, {0, 0}, {200, 200})->Add<Recorder>();
    auto heard = [&] {
        run.Frame();
        std::erase_if(recorder->events, [](char event) { return event == '<' || event == '>'; });
        return std::exchange(recorder->events, "");
    };
    Pointer::Press(Screen(0, 0), 1);
    EXPECT_EQ(heard(), "d");
    for (int thumb : {2, 3}) { // one that comes too early, and one that touches it in between
        Pointer::Press(Screen(50, 0), thumb);
        run.Frame();
        Pointer::Move(Screen(60, 0), thumb);
    }
    EXPECT_EQ(heard(), "");
    Pointer::Release(Screen(60, 0), 3);
    Pointer::Move(Screen(10, 0), 1);
    EXPECT_EQ(heard(), "bm");
    Pointer::Release(Screen(10, 0), 1);
    EXPECT_EQ(heard(), "ue");
    Pointer::Move(Screen(70, 0), 2);
    EXPECT_EQ(heard(), "dbm");
    Pointer::ReleaseAll(); // another window has the focus
    EXPECT_EQ(heard(), "ue");
    Pointer::Move(Screen(80, 0), 2);
    EXPECT_EQ(heard(), "");
}

TEST_F(PointerTest, ARestingThumbLeavesTheListToTheOtherOne) {
    auto list = Box("list", canvas, {0, 0}, {400, 400});
    auto content = Object::New("content", list);
    content->SetSize({400, 4000});
    list->Add<ScrollView>()->content = content;
    run.Frame();
    float before = content->AnchoredPosition().y;
    Pointer::Press(Screen(-190, 0), 1);
    Pointer::Press(Screen(0, 0), 2);
    run.Frame();
    Pointer::Move(Screen(0, 50), 2);
    run.Frame();
    Pointer::Move(Screen(-190, 50), 1); // both at once move it no further
    run.Frame();
    EXPECT_NEAR(content->AnchoredPosition().y, before + 50, 0.1f);
}

TEST_F(PointerTest, TheSecondOfTwoTapsIsNotForWhatComesUpThere) {
    int closed = 0, bought = 0;
    auto cross = Box("cross", canvas, {0, 0}, {100, 100})->Add<Button>();
    cross->clicked.Add(cross.Find(), [&] { ++closed; });
    Tap(Screen(0, 0));
    Tap(Screen(5, 0));
    EXPECT_EQ(closed, 2);
    auto offer = Box("offer", canvas, {0, 0}, {400, 400})->Add<Button>();
    offer->clicked.Add(offer.Find(), [&] { ++bought; });
    Tap(Screen(0, 10));
    EXPECT_EQ(bought, 0);
    Tap(Screen(150, 0)); // elsewhere it is meant
    EXPECT_EQ(bought, 1);
    run.Run(1);
    Tap(Screen(0, 0));
    EXPECT_EQ(bought, 2);
}
