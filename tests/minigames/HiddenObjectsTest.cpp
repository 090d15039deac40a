/*
 * Plays a hidden-object game to its end by taps, with the loupe as a help, and checks that five
 * found things do not yet win it.
 */
#include "MiniGameTest.h"

using namespace Quillmere;

TEST_F(MiniGameTest, HiddenThingsAreFoundOneASecond) {
    Start("HogBag");
    game->Play("tap Thing1\nwait 0.3\ntap Thing2"); // the second one too soon
    game->Run(1);
    // Thing2 comes first because its early tap did not count.
    for (std::string thing : {"Thing2", "Thing3"}) {
        game->Play("tap Loupe\nwait 2");
        EXPECT_LT(Distance(PlaceOf("Gleam"), PlaceOf(thing)), 0.05f);
        game->Play("wait 4\ntap " + thing + "\nwait 1.2"); // the loupe rests
    }
    for (int i = 4; i <= 5; ++i) game->Play(fmt::format("tap Thing{}\nwait 1.2", i));
    EXPECT_EQ(ended, 0);
    game->Play("tap Thing6");
    ExpectWon();
}
