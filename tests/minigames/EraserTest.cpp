#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/GameManager.h"
#include "engine/data/Resources.h"
#include "minigames/MiniGameController.h"

#include <fmt/format.h>

using namespace Quillmere;

struct MiniGameTest : testing::Test {
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;
    Ref<MiniGameController> controller;
    int ended = 0;

    MiniGameTest() {
        folder.StandAtLevel(5);
        game = std::make_unique<GameRun>(folder);
        game->EnterHub();
        controller = GameManager::Instance()->GetMiniGameController();
    }
    void Start(const std::string& name) {
        auto config = Resources::Load<MiniGameConfig>("minigames/" + name);
        controller->Init(config);
        controller->StartMiniGame(Action::Free([this] {
            ++ended;
            EXPECT_FALSE(controller->IsActiveGame);
            EXPECT_FALSE(controller->CurrentMiniGameConfig());
        }));
    }
};

TEST_F(MiniGameTest, APictureIsRubbedFree) {
    Start("Eraser");
    game->Play("wait 0.2\ndrag Field 300 0"); // too early
    EXPECT_TRUE(FindShown("Hint"));
    game->Play("wait 1\ndrag Field 380 0\nwait 2"); // not enough
    EXPECT_FALSE(FindShown("Hint"));
    EXPECT_FALSE(FindShown("Continue"));
    std::string rub;
    for (int y = -360; y <= 360; y += 90) rub += fmt::format("drag Field 380 {0}\ndrag Field -380 {0}\n", y);
    game->Play(rub + "until Continue 5\nwait 1\ntap Continue\nwait 1");
    EXPECT_EQ(ended, 1);

    Start("CustomEraserObject"); // on a new screen
    game->Play("wait 1\ndrag Tool 0 600\ntap Skip");
    EXPECT_EQ(ended, 2);
}

TEST_F(MiniGameTest, EachIsThere) {
    for (const char* name :
         {"Eraser", "EraserBox", "EraserColumn", "EraserFloor", "EraserFootprint", "EraserFrame",
          "EraserIlluminator", "EraserMosaic", "EraserNameplate", "EraserPhoto", "EraserPostament",
          "EraserPowder", "EraserSafe", "EraserShield", "EraserWall"}) {
        Start(name);
        game->Play("wait 1\ntap Skip\nwait 0.2");
    }
    EXPECT_EQ(ended, 15);
}
