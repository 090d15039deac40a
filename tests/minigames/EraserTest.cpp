/*
 * Rubs pictures free with long drags, and leaves eraser games halfway to see that they end
 * properly.
 */
#include "MiniGameTest.h"

using namespace Quillmere;

TEST_F(MiniGameTest, APictureIsRubbedFree) {
    Start("EraserFrame");
    EXPECT_TRUE(FindShown("Hint"));
    game->Play("drag Field 380 0\nwait 2"); // not enough
    EXPECT_FALSE(FindShown("Hint"));
    EXPECT_FALSE(FindShown("Continue"));
    std::string rub;
    // Nine rows, 90 apart, each rubbed to the right and back.
    for (int y = -360; y <= 360; y += 90) rub += fmt::format("drag Field 380 {0}\ndrag Field -380 {0}\n", y);
    game->Play(rub + "until Continue 5\nwait 1");
    EXPECT_TRUE(FindShown("Sheet/Picture/ScratchedLetter")); // all that was found is praised
    game->Play("tap Continue\nwait 1");
    EXPECT_EQ(ended, 1);

    Start("CustomEraserObject"); // on a new screen
    game->Play("wait 0.3\ndrag Tool 0 600\ntap Skip");
    EXPECT_EQ(ended, 2);

    Start("Eraser");
    // The finger stays down, so the rubbing sound is still there when Skip ends the game.
    Stroke({PlaceOf("Field"), PlaceOf("Field") + Vector2{1, 0}}, false);
    EXPECT_TRUE(World::FindObject("sound_CleanInMiniGame"));
    game->Play("tap Skip\nwait 1"); // with another finger
    EXPECT_FALSE(World::FindObject("sound_CleanInMiniGame"));
}
