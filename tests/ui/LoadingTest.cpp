/*
 * Checks how the game gets an episode bundle that is missing: it asks again after failures, leads
 * back when there is nothing to ask for, and keeps a bundle for the version it was loaded with.
 * Server makes the prologue a download and answers for the network and the web. GameRun is given
 * it as a callback on the start settings; std::ref lets game and test share one Server, so the
 * test can switch the network on and count requests while the game runs.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "engine/data/Files.h"
#include "engine/platform/Device.h"
#include "services/dlc/DLCConfig.h"
#include "services/dlc/DLCManager.h"
#include "story/configs/EpisodesConfig.h"
#include "story/screens/ScreenEpisodeComplete.h"
#include "ui/GUIController.h"

using namespace Quillmere;

namespace {

// A zip file of one small file, as it stands.
std::string ZipOf(const std::string& name, const std::string& content) {
    // Writes the low byte first: 300 in two bytes becomes 2C 01.
    auto number = [](std::size_t value, int bytes) {
        std::string out;
        for (int i = 0; i < bytes; ++i) out += static_cast<char>(value >> (8 * i));
        return out;
    };
    // The part that both headers have in common. The size stands there twice because the content
    // is not compressed. The length 14 has to be given, since the literal would otherwise end at
    // its first zero.
    std::string facts = std::string("\x0a\0\0\0\0\0\0\0\0\0\0\0\0\0", 14) + number(content.size(), 4) +
                        number(content.size(), 4) + number(name.size(), 2) + number(0, 2);
    std::string local = "PK\3\4" + facts + name + content;
    // The last four of these zeros are the offset of the local header, which does begin at byte 0.
    std::string entry = "PK\1\2" + number(10, 2) + facts + std::string(14, '\0') + name;
    return local + entry + "PK\5\6" + number(0, 4) + number(1, 2) + number(1, 2) + number(entry.size(), 4) +
           number(local.size(), 4) + number(0, 2);
}

// The prologue must be downloaded, and a server answers for it.
struct Server {
    bool isOnline = true;
    int failures = 0, requests = 0;
    std::string failure; // what it answers instead; empty for an error
    std::string bundle = ZipOf("episode_0/First.json", R"({"StoryLevel":{}})");

    // The answers capture this, so a Server must outlive its game; the tests declare it first.
    void operator()(StartSettings&) {
        Resources::Load<DLCConfig>("configs/dlcConfig")->dlcList = {{"episode_0"}};
        auto prologue = MakeShared<EpisodesContent>();
        prologue->IsDLC = true;
        Resources::Load<EpisodesConfig>("configs/EpisodesConfig")->_prologContent = prologue;
        Part<Device>().isOnline = [this] { return isOnline; };
        Part<Web>().answer = [this](const std::string&, Web::Progress&) {
            // With failures at 2, the first two requests fail and the third gets the bundle.
            if (++requests > failures) return WebAnswer{200, bundle, {}};
            return WebAnswer{failure.empty() ? 500 : 200, failure, {}};
        };
    }
};

} // namespace

TEST(Loading, DownloadsAMissingBundleOnceTheNetworkIsThere) {
    PlayerFolder folder;
    Server server;
    server.isOnline = false;
    server.failures = 2; // it breaks off midway
    {
        GameRun game(folder, std::ref(server));
        game.Play("until Play 10\nwait 0.5\ntap Play\nuntil NoNetwork 2");
        server.isOnline = true;
        game.Play("until FirstWord 20");
        // Two that failed and one that was served; none was spent while the network was away.
        EXPECT_EQ(server.requests, 3);
        auto bundles = DLCManager::Instance();
        EXPECT_TRUE(bundles->GetStoryLevel("First"));
        EXPECT_FALSE(bundles->GetRoomArtConfig("episode_0", "First"));
        EXPECT_FALSE(bundles->GetRoomArtConfig("episode_7", "First"));
    }
}

// A network that wants a login first answers everything with its own page.
TEST(Loading, WhatIsNoBundleIsAskedForAgain) {
    PlayerFolder folder;
    Server server;
    server.failures = 2;
    server.failure = "<html>Welcome to the lakeside inn</html>";
    GameRun game(folder, std::ref(server));
    game.Play("until Play 10\nwait 0.5\ntap Play\nuntil NoNetwork 2\nuntil FirstWord 20");
    EXPECT_EQ(server.requests, 3);
}

TEST(Loading, ABundleChangesNothingOfTheGame) {
    for (std::string foreign : {"scenes/MainGame.json", "configs/New.json", "a//b.json"}) {
        PlayerFolder folder;
        Server server;
        server.bundle = ZipOf(foreign, "{}");
        GameRun game(folder, std::ref(server));
        game.Play("until Play 10\nwait 0.5\ntap Play\nuntil FirstWord 20");
        EXPECT_TRUE(DLCManager::Instance()->IsDLCDownloaded("episode_0"));
        // The bundle's own file holds two bytes, so a size above 1000 shows that it did not
        // replace the game's scene.
        EXPECT_GT(Files::Read("scenes/MainGame.json").size(), 1000u);
        EXPECT_EQ(Files::Find("configs/New.json"), "");
    }
}

// Nobody waits for what no catalogue names.
TEST(Loading, LeadsBackFromABundleThatCannotBeHad) {
    PlayerFolder folder;
    Server server;
    GameRun game(folder, [&](StartSettings& settings) {
        // The server fills the catalogue, so it can be emptied only after this call.
        server(settings);
        Resources::Load<DLCConfig>("configs/dlcConfig")->dlcList.clear();
    });
    game.Play("until Play 10\nwait 0.5\ntap Play\nuntil Back 2\nwait 1\ntap Back\nuntil Play 1");
    EXPECT_FALSE(FindShown("Wheel"));
}

TEST(Loading, LeadsToTheHubWhileTheNextEpisodeIsMissing) {
    PlayerFolder folder;
    folder.StandInStory(R"({"EpisodeNumber":2,"ChapterNumber":1})", 0);
    GameRun game(folder);
    game.EnterHub();
    // Set once the hub stands, so that the episode is found missing only on the way out of the
    // finished one.
    RepositoryBase::ConfigRepository().Episodes()->GetEpisodeContent(2)->IsDLC = true;
    GUIController::Instance()->ShowScreen<ScreenEpisodeComplete>(false);
    game.Play("wait 2\ntap Box\nuntil Claim 5\nwait 0.5\ntap Claim\nuntil Back 6\nwait 1\ntap Back\n"
              "until MainScreen 3\nwait 1\ntap Play\nuntil Wheel 10");
}

TEST(Loading, KeepsBundlesForTheVersionTheyWereMadeFor) {
    PlayerFolder folder;
    Server server;
    struct {
        const char* version;
        bool losesFile;
        int requests;
    } starts[] = {{"1", false, 1}, {"1", false, 1}, {"2", false, 2}, {"2", true, 3}};
    // The starts share one folder and one count, so the requests are running sums: none for the
    // same version, one more for a new version, and one more when the file is lost.
    for (const auto& start : starts) {
        if (start.losesFile) std::filesystem::remove(folder.path + "/dlc/episode_0");
        GameRun game(folder, [&](StartSettings& settings) {
            server(settings);
            Part<Device>().applicationVersion = start.version;
        });
        game.Play("until Play 10\ntap Play\nuntil Wheel 20");
        EXPECT_EQ(server.requests, start.requests) << start.version;
    }
}
