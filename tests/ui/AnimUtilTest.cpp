/*
 * Checks how the length of an animation clip is worked out and rounded, and that an unknown clip
 * name throws.
 */
#include "ui/AnimUtil.h"

#include "engine/TestRun.h"

#include <gtest/gtest.h>

using namespace Quillmere;

TEST(AnimUtil, RoundsHalvesToTheEvenNeighbour) {
    TestRun run;
    auto player = Engine::Object::New("player")->Add<Engine::SpriteAnimation>();
    player->first = "walk";
    // At 2 pictures a second, 5 last 2.5 seconds and give 2, while 7 last 3.5 and give 4.
    for (auto [pictures, seconds] : {std::pair(5u, 2), {7u, 4}, {6u, 3}}) {
        player->clips = {{"walk", std::vector<Engine::Shared<Engine::Sprite>>(pictures), 2}};
        EXPECT_EQ(AnimUtil::GetClipDurationSeconds(*player), seconds) << pictures;
    }
    AnimUtil::Clips clips{{"Show", 1, false, "", {}, {}}, {"Hide", 0.25f, false, "", {}, {}}};
    EXPECT_EQ(AnimUtil::GetClipDurationMilliseconds(clips, "Hide"), 250);
    EXPECT_THROW(AnimUtil::GetClipDurationSeconds(clips, "hide"), std::invalid_argument);
}
