#include "MiniGameTest.h"
#include "core/data/Data.h"

using namespace Quillmere;

struct PuzzleTest : MiniGameTest {
    void Place(int number) {
        std::string piece = fmt::format("Piece{}", number);
        Vector2 way = (PlaceOf("Frame") - PlaceOf(piece)) * Transform::UnitsPerWorldUnit;
        game->Play(fmt::format("drag {} {} {}\nwait 0.4", piece, way.x, way.y));
    }
};

TEST_F(PuzzleTest, PiecesFallIntoTheirPlace) {
    Start("PuzzleLetter");
    game->Play("drag Piece1 900 -300\nwait 0.1"); // held inside the screen
    auto piece = FindShown("Piece1");
    Vector2 middle = piece->ToWorld(piece->LocalRect().Centre());
    EXPECT_NEAR(middle.x, 2.5f, 0.01f);
    for (int i = 1; i <= 5; ++i) Place(i);
    game->Run(4);
    EXPECT_EQ(ended, 0);
    Place(6);
    EXPECT_EQ(PlaceOf("Piece1"), PlaceOf("Frame"));
    ExpectWon();
}

TEST_F(PuzzleTest, ALetterIsPutTogetherToo) {
    Start("FindCodeParts");
    for (int i = 1; i <= 6; ++i) Place(i);
    ExpectWon();
}
