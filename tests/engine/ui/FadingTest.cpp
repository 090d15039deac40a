#include "engine/TestRun.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/DrawOrder.h"
#include "engine/ui/Image.h"

#include <gtest/gtest.h>

using namespace Engine;

// What lies in a half-faded popup must not show through its paper.
TEST(FadingTest, WhatLiesInAFadedGroupFadesTogether) {
    TestRun run;
    auto canvas = Object::New("Canvas");
    canvas->Add<Canvas>()->fitsScreen = true;
    auto add = [](const char* name, const Ref<Object>& parent, float alpha) {
        auto object = Object::New(name, parent);
        object->Add<Image>();
        object->Add<CanvasGroup>()->alpha = alpha;
        return object;
    };
    add("Behind", canvas, 1);
    auto popup = add("Popup", canvas, 0.5f);
    add("Button", popup, 0.4f);
    add("Other", canvas, 0.5f);
    run.Frame();

    const auto& shown = DrawOrder::Collect();
    ASSERT_EQ(shown.size(), 4);
    EXPECT_EQ(shown[0].fading, 0);
    EXPECT_NE(shown[1].fading, 0);
    EXPECT_EQ(shown[2].fading, shown[1].fading);
    EXPECT_FLOAT_EQ(shown[2].fadingAlpha, 0.5f);
    EXPECT_FLOAT_EQ(shown[2].alpha, 0.2f);
    EXPECT_NE(shown[3].fading, shown[1].fading);
}
