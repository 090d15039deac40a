#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "engine/data/JsonWriter.h"
#include "engine/platform/Device.h"
#include "services/cloud/FacebookManager.h"
#include "services/outside/CloudStore.h"
#include "services/outside/SocialNetwork.h"

using namespace Quillmere;

namespace {

// With a test player who can log in, and his game at level 9 in the cloud.
void PreparePlayer(StartSettings& settings) {
    // The ids here must match those in the copy, and the cloud node is filed under the same id as
    // _testFirebaseUid; otherwise the login would not lead to this save.
    settings.useFacebookConnect = settings._testConnectToFacebook = true;
    settings._testFacebookId = "nora";
    settings._testFirebaseUid = "node";
    Part<Device>().isOnline = [] { return true; };
    Data copy;
    copy.userData->userId = "from the cloud";
    copy.userData->facebookId = "nora";
    copy.userData->firebaseId = "node";
    copy.gameData->CurrentLevel = 9;
    Part<CloudStore>().nodes["node"] = WriteJson(copy);
}

} // namespace

TEST(SocialLogin, BringsTheGameFromTheCloudBeforePlay) {
    PlayerFolder folder;
    folder.StandAtLevel(4);
    GameRun game(folder, PreparePlayer);
    game.Play("until LoadSave 10\ntap LoadSave\nuntil Waiting 1\nuntil Play 5\nwait 0.5");
    auto data = DataController::Instance();
    // The folder says 4 and the cloud 9, so 9 shows that the cloud copy has replaced the local
    // game.
    EXPECT_EQ(data->GetGameData()->CurrentLevel, 9);
    EXPECT_EQ(data->getUserData()->facebookId, "nora");
    EXPECT_EQ(data->getUserData()->firebaseId, "node");
    EXPECT_TRUE(FacebookManager::Instance()->IsFacebookConnected());
    EXPECT_FALSE(FindShown("LoadSave"));
    game.Play("tap Play\nuntil DailyBonusScreen 20");
}

TEST(SocialLogin, ConnectsAndDisconnectsInTheSettings) {
    PlayerFolder folder;
    folder.StandAtLevel(4);
    GameRun game(folder, PreparePlayer);
    game.EnterHub();
    // With no player in the network the attempt fails. The player is kept aside, to be put back
    // for the second try.
    auto player = std::exchange(Part<SocialNetwork>().player, {}); // he closes the form
    const std::string connect = "wait 0.5\ntap Account\nwait 1\n";
    game.Play("tap OpenSettings\n" + connect +
              "tap Continue\nuntil ScreenSettings 1"); // he reads that it failed
    EXPECT_FALSE(FacebookManager::Instance()->IsFacebookConnected());

    Part<SocialNetwork>().player = player;
    game.Play(connect + "until Continue 3\nwait 0.5\ntap Continue\nuntil Play 3\nwait 1");
    EXPECT_EQ(DataController::Instance()->GetGameData()->CurrentLevel, 9);

    // The first round is answered with No and must leave the connection as it was. The second
    // leaves the question open, and the next script goes on from there with Yes.
    const std::string ask = "wait 0.5\ntap Account\nuntil ScreenFacebookConfirmation 2\nwait 0.5\n";
    game.Play("tap OpenSettings\n" + ask + "tap No\nuntil ScreenSettings 2\n" + ask);
    EXPECT_TRUE(FacebookManager::Instance()->IsFacebookConnected());
    game.Play("tap Yes\nuntil ScreenFacebookDisconnect 2\nwait 0.5\ntap Continue\nuntil ScreenSettings 2");
    EXPECT_FALSE(FacebookManager::Instance()->IsFacebookConnected());
    EXPECT_EQ(Part<CloudStore>().signedIn, "");
    game.Play("wait 0.5\ntap Close\nwait 1\ntap Play\nuntil Wheel 10");
}

TEST(SocialLogin, AnAttemptThatWasGivenUpAnswersNobody) {
    PlayerFolder folder;
    folder.StandAtLevel(4);
    GameRun game(folder, PreparePlayer);
    auto login = FacebookManager::Instance();
    // The callbacks write here by reference, so this has to outlive the runs in which they may
    // answer.
    std::string answers;
    auto tellAs = [&](const char* name) {
        return FacebookManager::ConnectAction::Free(
            [&answers, name](bool, std::string, std::string) { answers += name; });
    };
    login->FacebookLogIn(tellAs("first "));
    // One frame sets the first attempt going without letting it finish. The second then takes its
    // place, and half a second later just the second has answered.
    game.Frame();
    login->FacebookLogIn(tellAs("second "));
    game.Run(0.5);
    EXPECT_EQ(answers, "second ");

    login->FirebaseInit(); // signs a known player in
    // Logs out before the sign-in has had a frame to finish. Were its answer still taken, the
    // level would jump from 4 to 9.
    login->FacebookLogOut();
    game.Run(0.5);
    EXPECT_FALSE(login->IsFacebookConnected());
    EXPECT_EQ(DataController::Instance()->GetGameData()->CurrentLevel, 4);
}
