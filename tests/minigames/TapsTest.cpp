/*
 * Plays games that are won by tapping the right things, in the right order or until the last one
 * is found. Wrong or incomplete taps come first and must leave the game open, then the missing
 * ones win it.
 */
#include "MiniGameTest.h"
#include "core/data/Data.h"

using namespace Quillmere;

// Games in which every tap counts.
struct TapsTest : MiniGameTest {
    void ExpectOpen() {
        game->Play("wait 2");
        EXPECT_EQ(ended, 0);
    }
};

TEST_F(TapsTest, TheRightOneWins) {
    Start("Queue");
    game->Play("wait 5");
    EXPECT_TRUE(FindShown("Hint"));
    game->Play("tap Boat1\nwait 0.5");
    EXPECT_FALSE(FindShown("Hint"));
    ExpectOpen();
    game->Play("tap Boat5");
    ExpectWon();
}

TEST_F(TapsTest, SignsWantTheirOrder) {
    Start("QueueSymbols");
    game->Play("tap Sign5\ntap Sign1\ntap Sign2"); // the last one clears them
    // If Sign5 and Sign1 still counted, these two would complete the right order of 5, 1, 3, 6.
    game->Play("tap Sign3\ntap Sign6");
    ExpectOpen();
    game->Play("tap Sign5\ntap Sign1\ntap Sign3\ntap Sign6");
    ExpectWon();
}

TEST_F(TapsTest, TheLastOneIsTheOneSought) {
    struct Case {
        const char *game, *thing;
        int count;
    };
    for (const Case& one : {Case{"FelixsDocs", "Doc", 5},
                            {"Keys", "Key", 5},
                            {"Table", "Drawer", 4},
                            {"TapMasks", "Cover", 6},
                            {"Fireworks", "Rocket", 5},
                            {"HotelBugs", "Beetle", 8},
                            {"OpenPlate", "Crack", 3},
                            {"BreakMounts", "Bolt", 3}}) {
        SCOPED_TRACE(one.game);
        ended = 0;
        Start(one.game);
        // Leaves out the last one: for five docs it taps Doc1 to Doc4.
        TapEach(one.thing, one.count - 1, 0.5f);
        ExpectOpen();
        game->Play(fmt::format("tap {}{}", one.thing, one.count));
        ExpectWon(5);
    }
}

TEST_F(TapsTest, ChessPiecesGoWhereThereIsRoom) {
    Start("Chess");
    game->Play("wait 1\ntap Cell1"); // nothing is picked yet
    // Figure4 goes to Cell1, Figure3 to Cell2 and so on, so a figure is not bound to the cell of
    // its own number.
    for (int i = 1; i <= 4; ++i) game->Play(fmt::format("tap Figure{}\ntap Cell{}\nwait 0.6", 5 - i, i));
    ExpectWon();
}
