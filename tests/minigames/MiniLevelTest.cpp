/*
 * Solves a three-word crossword by swipes, first as a player at level 5 and then as a newcomer who
 * is shown the first word. It also starts the game with no levels in it.
 */
#include "MiniGameTest.h"

#include "core/data/Data.h"
#include "minigames/wordconnect/MiniGameWordConnectConfig.h"

using namespace Quillmere;

TEST_F(MiniGameTest, ASmallCrosswordIsSolved) {
    Start("WordConnect");
    // BEACON is swiped twice, and the repeat must not count as the third word.
    game->Play("swipe KAB\nwait 0.5\nswipe BEACON\nwait 0.1\nswipe BECKON\nwait 1.5\nswipe BEACON\nwait 1");
    EXPECT_EQ(ended, 0);
    game->Play("swipe OCEAN");
    ExpectWon();
    std::string told = Told();
    for (const char* what :
         {"mini_level_started", "mini_level_ended", "mini_level_find_ocean", "mini_game_ended"})
        EXPECT_NE(told.find(what), told.npos) << what;

    auto config = Resources::Load<MiniGameConfig>("minigames/WordConnect");
    EXPECT_TRUE(config->IsStartMiniGameReady());
    // Start loads the config by the same name and has to get this emptied object.
    dynamic_cast<MiniGameWordConnectConfig&>(*config).levelsContainer.clear();
    EXPECT_FALSE(config->IsStartMiniGameReady());
    Start("WordConnect"); // the story goes on without it
    EXPECT_EQ(ended, 2);
}

TEST_F(MiniGameTest, ANewcomerIsLedOverTheFirstWord) {
    DataController::Instance()->GetGameData()->CurrentLevel = 1;
    Start("WordConnect");
    game->Play("until Word0 2\nswipe BECKON\nwait 0.5"); // not the one that is shown
    EXPECT_TRUE(FindShown("Word0"));
    game->Play("swipe BEACON\nwait 1");
    EXPECT_FALSE(FindShown("Word0"));
    game->Play("swipe BECKON\nwait 1\nswipe OCEAN");
    ExpectWon();
}
