/*
 * Tries the buttons of the top bar in quick pairs on several screens, and checks that what opens
 * can be closed and that the screen below accepts taps afterwards. Each case starts a game, goes
 * from the hub to its screen and runs the pairs there one after another, so a pair has to end on
 * the screen where it began.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "ui/GUIController.h"

using namespace Quillmere;

namespace {

struct Place {
    std::string screen, way; // from the hub
    friend void PrintTo(const Place& place, std::ostream* out) { *out << place.screen; }
};

struct OpenFromBarTest : ::testing::TestWithParam<Place> {
    static constexpr const char* Buttons[] = {"Panels/Money", "Panels/Diamonds", "Panels/Tickets",
                                              "TopBar/OpenSettings"};
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;

    static std::string ScreenNow() { return Driver::GameHooks().screen(); }

    // The data is changed after loading but before the hub is entered, so that the hub comes up
    // with it. Tutorials are passed twice, once so that they do not block the way and once for
    // those of the screen it leads to.
    void Enter() {
        folder.StandAtLevel(17);
        game = std::make_unique<GameRun>(folder);
        game->Play("until Play 10");
        auto data = DataController::Instance();
        data->getUserData()->oldUser = false;
        data->GetCalendarData()->CurrentDailyLevel = 9;
        game->EnterHub();
        game->PassTutorials();
        game->Play(GetParam().way);
        game->PassTutorials();
    }
    // The second finger may come too late, or be meant for what has opened.
    void TapBoth(const std::string& first, const std::string& second) {
        game->Play("tap " + first);
        // Play throws when its script cannot be carried out; that is accepted for the second tap,
        // not for the first.
        try {
            game->Play("tap " + second);
        } catch (const std::exception&) {
        }
        game->Play("wait 1");
    }
    // Taps the Close button that belongs to the window, or the window itself where none is shown.
    void CloseWindow() {
        auto window = ScreenNow();
        bool hasButton = FindShown(window + "/Panel/Close") || FindShown(window + "/Close");
        game->Play("tap " + std::string(hasButton ? "Close" : window) + "\nwait 1.2");
    }
};

} // namespace

// By one tap or by two quick ones; and the screen below can be used.
TEST_P(OpenFromBarTest, WhateverOpensCanBeClosed) {
    Enter();
    const std::string below = GetParam().screen;
    ASSERT_EQ(ScreenNow(), below);
    for (auto* first : Buttons)
        for (auto* second : Buttons) {
            if (!FindShown(first) || !FindShown(second)) continue;
            TapBoth(first, second);
            EXPECT_NE(ScreenNow(), below) << first;
            // Each tap may have opened a window, so up to two are closed.
            for (int i = 0; i < 2 && ScreenNow() != below; ++i) CloseWindow();
            // Ends the case here, because the next pair would start from the wrong screen.
            ASSERT_EQ(ScreenNow(), below) << first << ", " << second;
            ASSERT_TRUE(GUIController::Instance()->CurrentScreen()->CanUseButton()) << first;
        }
}

// The screen also names the case, so it must be unique and hold only characters that a test name
// may have.
INSTANTIATE_TEST_SUITE_P(
    Screens, OpenFromBarTest,
    ::testing::Values(Place{"MainScreen", ""}, Place{"ChestsScreen", "tap Chests\nwait 1.5"},
                      Place{"CalendarScreen", "tap Calendar\nwait 2"},
                      Place{"DailyGameScreen",
                            "tap Calendar\nwait 2\ntap Play\nuntil DailyGameScreen 10\nwait 2"},
                      Place{"RoomScreen", "until LakeHousePin 5\nwait 1\ntap LakeHousePin/PinFace\nwait 2"},
                      Place{"GameScreen", "tap Play\nuntil GameScreen 10\nwait 1.5"}),
    [](const auto& one) { return one.param.screen; });
