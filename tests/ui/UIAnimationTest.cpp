/*
 * Checks that animations of a tile reach their values and leave nothing behind.
 */
#include "ui/UIMonoBehaviour.h"

#include "engine/TestRun.h"
#include "ui/UIAnimation.h"

#include <gtest/gtest.h>

using namespace Quillmere;

namespace {

struct UIAnimationTest : ::testing::Test {
    TestRun run;
    Ref<Object> tile = Object::New("tile");
};

} // namespace

TEST_F(UIAnimationTest, AGroupAddedForAFadeGoesWithIt) {
    UIAnimation::Alpha(tile, 0, 0.1f)->Play();
    ASSERT_TRUE(tile->Get<CanvasGroup>());
    // The group exists just for the fade, so it must not catch touches meanwhile.
    EXPECT_FALSE(tile->Get<CanvasGroup>()->blocksTouches);
    run.Run(0.2);
    EXPECT_FALSE(tile->Get<CanvasGroup>());
    EXPECT_FALSE(tile->Get<UIAnimation>());

    // A group that was there before the fade has to outlive it.
    auto own = tile->Add<CanvasGroup>();
    UIAnimation::Alpha(tile, 0, 0)->Play();
    run.Run(0.1);
    EXPECT_TRUE(own);
    EXPECT_EQ(own->alpha, 0);
}

TEST_F(UIAnimationTest, OnePropertyHasOneAnimationWhichCanLoopWaitAndStop) {
    auto first = UIAnimation::PositionX(tile, 0, 100, 1);
    // The second call returns the same animation with the new range. Looping back and forth over 0
    // to 10, it is at 5 after 1.5 seconds on the way back and after 2.5 on the way out.
    EXPECT_EQ(UIAnimation::PositionX(tile, 0, 10, 1), first);
    first->loopType = UIAnimationLoop::Reverse;
    first->Play();
    run.Run(1.5);
    EXPECT_NEAR(tile->AnchoredPosition().x, 5, 0.3);
    run.Run(1);
    EXPECT_NEAR(tile->AnchoredPosition().x, 5, 0.3);

    first->id = "sway";
    first->startDelay = 0.5f;
    first->Play();
    UIAnimation::StopAllById(tile, "sway"); // while it waits
    float place = tile->AnchoredPosition().x;
    run.Run(1);
    EXPECT_EQ(tile->AnchoredPosition().x, place);
    EXPECT_FALSE(first->IsPlaying());
}

TEST_F(UIAnimationTest, AShakeGoesToBothSidesAndBack) {
    tile->Add<UIMonoBehaviour>()->Shake(0, 2, 10, 0.05f, 0);
    float least = 0, most = 0;
    for (int i = 0; i < 15; ++i) {
        run.Frame();
        least = std::min(least, tile->AnchoredPosition().x);
        most = std::max(most, tile->AnchoredPosition().x);
    }
    EXPECT_NEAR(least, -10, 0.01);
    EXPECT_NEAR(most, 10, 0.01);
    // Exactly 0, with no tolerance: the shake must not leave the tile displaced.
    EXPECT_EQ(tile->AnchoredPosition().x, 0);
}
