#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/GameManager.h"
#include "engine/LogLines.h"

using namespace Quillmere;

TEST(GameManager, OutlivesAMainSceneThatIsLoadedAgain) {
    PlayerFolder folder;
    folder.StandAtLevel(3);
    LogLines log;
    GameRun game(folder);
    game.EnterHub();
    World::LoadScene("MainGame");
    game.Run(1);
    auto timer = MakeOwned<TimerModel>(100.f);
    GameManager::Instance()->TimersManager.RegistrateTimer(timer.get());
    game.Run(10.5);
    EXPECT_NEAR(timer->SecondsLeft(), 90, 1);
    game.Play("until MainScreen 20\ntap Play\nuntil Wheel 10\nwait 1.2\nswipe BAT\nwait 1");
    EXPECT_EQ(log.All(), "");
}
