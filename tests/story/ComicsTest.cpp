/*
 * Leafs through the comics screen in a running game and checks which page is shown. Each test
 * starts from the hub, and Begin opens the screen and lets a moment pass, so a second Begin shows
 * whether it starts over.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "engine/data/Resources.h"
#include "engine/ui/Text.h"
#include "story/screens/ComicsScreen.h"
#include "ui/GUIController.h"

using namespace Quillmere;

struct ComicsTest : testing::Test {
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;

    ComicsTest() {
        folder.StandAtLevel(5);
        game = std::make_unique<GameRun>(folder);
        game->EnterHub();
    }
    void Begin() {
        GUIController::Instance()->ShowScreen<ComicsScreen>(true);
        game->Run(0.3);
    }
};

TEST_F(ComicsTest, PagesFollowEachOther) {
    Begin();
    game->Play("tap Next\nwait 0.5"); // too early
    EXPECT_TRUE(FindShown("Page1"));
    EXPECT_FALSE(FindShown("Caption/Text")->Get<Text>()->text.empty());
    game->Play("tap Next\nwait 0.2\ntap Next\nwait 0.2");
    EXPECT_TRUE(FindShown("Page3"));
    game->Play("tap Next\nwait 0.2");
    EXPECT_FALSE(FindShown("ComicsScreen"));
    Begin();
    EXPECT_TRUE(FindShown("Page1")); // anew
}

TEST_F(ComicsTest, SkippingLeadsToTheNextMiniGame) {
    auto screen = GUIController::Instance()->FoundScreen<ComicsScreen>();
    // The field is reached by its name and written through a cast that checks nothing, so its type
    // has to be exactly Shared<MiniGameConfig>. It is set before Begin so that Skip finds a game
    // on page 3.
    auto page = screen->Host().Find("Page3")->Get<ComicsPage>();
    *static_cast<Shared<MiniGameConfig>*>(
        TypeOf<ComicsPage>().FindField("_miniGameConfig")->In(page.Find())) =
        Resources::Load<MiniGameConfig>("minigames/Eraser");
    Begin();
    game->Play("wait 0.5\ntap Skip\nwait 1.5");
    EXPECT_FALSE(FindShown("ComicsScreen")); // the game has its place
    // This Skip belongs to the mini game, and leaving it leads back to the page that holds it.
    game->Play("tap Skip\nwait 1");
    EXPECT_TRUE(FindShown("Page3"));
    game->Play("tap Next\nwait 0.2");
    EXPECT_FALSE(FindShown("ComicsScreen"));
}
