/*
 * Checks how far a thing must be dragged before it is out of the way, and which movements a lifted
 * thing follows.
 */
#include "MiniGameTest.h"

using namespace Quillmere;

TEST_F(MiniGameTest, ThingsAreDraggedOutOfTheWay) {
    Start("Raise");
    game->Play("wait 5");
    EXPECT_EQ(PlaceOf("Hint"), PlaceOf("Thing5")); // a finger shows it
    game->Play("drag Thing5 20 20\nwait 0.4");     // not far enough
    EXPECT_FALSE(FindShown("Hint"));
    EXPECT_TRUE(FindShown("Thing5"));
    for (int i = 5; i >= 1; --i) game->Play(fmt::format("drag Thing{} 260 100\nwait 0.4", i));
    ExpectWon();
}

TEST_F(MiniGameTest, WhatIsLiftedOnlyRises) {
    Start("RaiseNightmare2");
    auto thing = FindShown("Thing4");
    Vector2 start = thing->WorldPosition();
    // The finger stays down, so the place is read while the thing is still held.
    Stroke({start, start + Vector2{1, -2}}, false);
    EXPECT_NEAR(Distance(thing->WorldPosition(), start), 0, 0.01f);
    Stroke({start, start + Vector2{0, 1}}, false);
    // The finger goes straight up by 1, yet the thing also slides 0.2 sideways.
    EXPECT_NEAR(thing->WorldPosition().x - start.x, 0.2f, 0.02f);
    EXPECT_NEAR(thing->WorldPosition().y - start.y, 1, 0.02f);
}
