#include "GameRun.h"
#include "PlayerFolder.h"

#include "engine/platform/Device.h"
#include "services/DLCManager.h"

using namespace Quillmere;

TEST(Loading, DownloadsAMissingBundleOnceTheNetworkIsThere) {
    PlayerFolder folder;
    GameRun game(folder);
    bool online = false;
    Part<Device>().isOnline = [&] { return online; };
    game.Play("until Play 10");
    DLCManager::Instance()->missing.insert("episode_0");
    game.Play("tap Play\nuntil NoNetwork 2");
    online = true;
    game.Run(1.2);
    online = false; // it breaks off midway
    game.Run(2);
    EXPECT_FALSE(DLCManager::Instance()->IsDLCDownloaded("episode_0"));
    online = true;
    game.Play("until FirstWord 20");
    EXPECT_TRUE(DLCManager::Instance()->IsDLCDownloaded("episode_0"));
}
