#include "MiniGameTest.h"

#include "engine/LogLines.h"

#include <set>

using namespace Quillmere;

static std::set<std::string> Names() {
    std::set<std::string> names;
    for (const auto& file : std::filesystem::directory_iterator(TEST_FILES "/../content/minigames"))
        names.insert(file.path().stem().string());
    return names;
}

// None misses anything that its template names, and each can be left.
TEST_F(MiniGameTest, EachStartsAndIsSkipped) {
    for (const std::string& name : Names()) {
        SCOPED_TRACE(name);
        LogLines log;
        int before = ended;
        Start(name);
        game->Play("tap Skip\nwait 0.1");
        EXPECT_EQ(ended, before + 1);
        EXPECT_EQ(log.All(), "");
    }
}

TEST_F(MiniGameTest, TheStoryGoesOnWithoutAGameThatHasNoScreen) {
    controller->Init(MakeShared<MiniGameConfig>());
    controller->StartMiniGame(Action::Free([this] { ++ended; }));
    EXPECT_EQ(ended, 1);
    EXPECT_FALSE(controller->IsActiveGame);
    EXPECT_FALSE(controller->CurrentMiniGameConfig());
    game->Play("wait 1\ntap Play\nuntil Wheel 10"); // the hub was left as it is
}

TEST_F(MiniGameTest, ItsEndIsToldOnce) {
    Start("HotelBugs");
    game->Play("tap Skip\nwait 0.1");
    controller->CloseMiniGame(); // as a second tap on its way out may do
    EXPECT_EQ(ended, 1);
    std::string told = Told();
    EXPECT_NE(told.find("skipped"), told.npos);
    EXPECT_EQ(told.find("mini_game_ended"), told.rfind("mini_game_ended"));
}
