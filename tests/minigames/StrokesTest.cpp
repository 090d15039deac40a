/*
 * Plays games in which the path of a finger decides: circles, lines, ropes, a cord and a lever. A
 * test first makes a stroke that falls short, sees with ExpectOpen that nothing has ended, then
 * makes the right one. Where one test plays several games, it sets the count of ends back to zero
 * before the next Start.
 */
#include "MiniGameTest.h"
#include "core/data/Data.h"

using namespace Quillmere;

// Games that a finger plays in one stroke.
struct StrokesTest : MiniGameTest {
    // Gives a wrong win 2 seconds to show before it looks.
    void ExpectOpen() {
        game->Play("wait 2");
        EXPECT_EQ(ended, 0);
    }
};

TEST_F(StrokesTest, AFullCircleWinsEitherWay) {
    for (float direction : {1.0f, -1.0f}) {
        ended = 0;
        Start(direction > 0 ? "Sign" : "Bowl");
        Vector2 middle = PlaceOf("Zone");
        // 0.85 of a turn is 306 degrees, which is not enough.
        Stroke(Around(middle, 0.85f, direction));
        ExpectOpen();
        Stroke(Around(middle, 1, direction));
        ExpectWon();
    }
}

TEST_F(StrokesTest, ALineIsFollowedFromEitherEnd) {
    for (const char* name : {"CuttingLine", "Board", "OpenMail"}) {
        SCOPED_TRACE(name);
        ended = 0;
        Start(name);
        Vector2 from = PlaceOf("From"), to = PlaceOf("To");
        Stroke({from, Lerp(from, to, 0.8f)}); // let go too early
        ExpectOpen();
        if (std::string(name) == "Board") { // that one goes one way only
            Stroke({to, from});
            ExpectOpen();
            // After the swap the shared stroke below runs from From to To. The other two games are
            // won there in the opposite direction.
            std::swap(from, to);
        }
        Stroke({to, from});
        ExpectWon();
    }
}

TEST_F(StrokesTest, AWayOfSeveralStretchesIsOneStroke) {
    Start("TieRope");
    std::vector<Vector2> way{PlaceOf("Knot1"), PlaceOf("Knot2"), PlaceOf("Knot3"), PlaceOf("Knot4")};
    Stroke({way[0], way[1]});
    ExpectOpen();
    Stroke({way.rbegin(), way.rend()});
    ExpectWon();

    ended = 0;
    Start("CuttingLinePolice");
    way.clear();
    for (int i = 1; i <= 5; ++i) way.push_back(PlaceOf(fmt::format("Pin{}", i)));
    Stroke(way);
    ExpectWon();
}

TEST_F(StrokesTest, RopesAreCutAcross) {
    Start("CutRope"); // the first one tells how
    Vector2 middle = PlaceOf("Zone");
    EXPECT_TRUE(FindShown("CutStep"));
    Stroke({middle + Vector2{0, 1}, middle - Vector2{0, 1}});
    ExpectOpen();
    Stroke({middle - Vector2{1, 0}, middle + Vector2{1, 0}});
    ExpectWon();

    ended = 0;
    Start("CutRopeBox");
    EXPECT_FALSE(FindShown("CutStep"));
    Stroke({middle - Vector2{2, 0}, middle + Vector2{0.5f, 0}}); // two at once
    ExpectOpen();
    Stroke({middle + Vector2{2, 0}, middle});
    ExpectWon();

    ended = 0;
    Start("CutRopeLetter");
    Vector2 corners[] = {{1, 1}, {1, -1}, {-1, -1}, {-1, 1}};
    Stroke({corners[0], corners[2]}); // through the knot: nothing
    for (int i = 0; i < 4; ++i) {
        // Stands before the stroke, so in the first round it checks the diagonal, and later the
        // sides cut so far. The fourth side, from the last corner back to the first, has to win.
        ExpectOpen();
        Stroke({corners[i], corners[(i + 1) % 4]});
    }
    ExpectWon();

    ended = 0;
    Start("CutTape");
    float width = FindShown("Tape")->Size().x;
    for (const char* end : {"LeftEnd", "RightEnd"}) {
        ExpectOpen();
        Stroke({PlaceOf(end) + Vector2{0, 1}, PlaceOf(end) - Vector2{0, 1}});
        game->Play("wait 0.1");
        EXPECT_GT(FindShown("Tape")->Rotation(), 1) << "it still hangs as before";
    }
    EXPECT_EQ(FindShown("Tape")->Size().x, width - 80);
    ExpectWon();
}

TEST_F(StrokesTest, ACordAndALeverArePulled) {
    Start("Lamp");
    game->Play("drag Cord 200 -120\nwait 2");
    EXPECT_EQ(ended, 0);
    game->Play("drag Cord 0 -300");
    ExpectWon(5);

    ended = 0;
    Start("Bush");
    Vector2 pivot = PlaceOf("Lever");
    // Zero degrees is straight up from the pivot, at a distance of 2.2. For 30 degrees the angle
    // becomes 60, which gives a point 1.1 to the right and about 1.9 up.
    auto at = [&](float degrees) { // from above, to the right
        float angle = (90 - degrees) * std::numbers::pi_v<float> / 180;
        return pivot + Vector2{std::cos(angle), std::sin(angle)} * 2.2f;
    };
    Stroke({at(-33), at(-60)}); // the wrong way
    // Rotation counts to the left, so 33 is the same direction as at(-33): the lever has not
    // moved.
    EXPECT_NEAR(FindShown("Lever")->Rotation(), 33, 0.1f);
    Stroke({at(-33), at(0)});
    ExpectOpen();
    Stroke({at(0), at(30), at(50)});
    ExpectWon();
}
