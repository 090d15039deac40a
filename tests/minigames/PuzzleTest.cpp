/*
 * Drags numbered pieces onto Frame and checks that the game ends only when all six lie there.
 * PlacePiece works out each drag from where the piece is now, so it also brings back one that was
 * dropped elsewhere.
 */
#include "MiniGameTest.h"
#include "core/data/Data.h"

using namespace Quillmere;

TEST_F(MiniGameTest, PiecesFallIntoTheirPlace) {
    Start("PuzzleLetter");
    game->Play("drag Piece1 900 -300\nwait 0.1"); // held inside the screen
    auto piece = FindShown("Piece1");
    Vector2 middle = piece->ToWorld(piece->LocalRect().Centre());
    EXPECT_NEAR(middle.x, 2.5f, 0.01f);
    for (int i = 1; i <= 5; ++i) PlacePiece(i);
    game->Run(4);
    EXPECT_EQ(ended, 0);
    PlacePiece(6);
    EXPECT_EQ(PlaceOf("Piece1"), PlaceOf("Frame"));
    ExpectWon();
}

TEST_F(MiniGameTest, APieceOnThePlaceOfAnotherCanBeTakenAgain) {
    Start("PuzzleLetter");
    auto wrong = FindShown("Piece2"), right = FindShown("Piece6");
    // A placed piece has the position of Frame, but its rect lies off that point. The rect's
    // centre, turned into world units, is added to get the middle of where Piece6 belongs.
    Vector2 place = PlaceOf("Frame") + right->LocalRect().Centre() / Transform::UnitsPerWorldUnit;
    Stroke({wrong->ToWorld(wrong->LocalRect().Centre()), place});
    for (int i : {1, 3, 4, 5, 6}) PlacePiece(i);
    EXPECT_EQ(ended, 0);
    PlacePiece(2);
    ExpectWon();
}

TEST_F(MiniGameTest, ALetterIsPutTogetherToo) {
    Start("FindCodeParts");
    for (int i = 1; i <= 6; ++i) PlacePiece(i);
    ExpectWon();
}

TEST_F(MiniGameTest, TheCollectedPiecesOfAPhotoAreGoneOnceItIsWhole) {
    auto& found = DataController::Instance()->GetStoryData()->ArtifactsFounded;
    // Only the first of these is no piece of the photo.
    found = {"artifact.196", "artifact.197", "artifact.198", "artifact.199", "artifact.200"};
    Start("Puzzle");
    for (int i = 1; i <= 6; ++i) PlacePiece(i);
    ExpectWon();
    EXPECT_EQ(found, std::vector<std::string>{"artifact.196"});
}
