/*
 * Opens a window from within a level and looks at each of the next 40 frames for the order of
 * level, veil and window among their siblings. Each parameter pairs the script that opens a window
 * with the name of that window.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include <gtest/gtest.h>

using namespace Engine;

struct VeilHandoverTest : testing::TestWithParam<std::pair<const char*, const char*>> {};

TEST_P(VeilHandoverTest, TheDarkStaysBetweenTheLevelAndTheWindowThatComes) {
    PlayerFolder folder;
    folder.StandAtLevel(5);
    GameRun game(folder);
    game.EnterLevel();
    game.Play(GetParam().first);
    auto level = FindShown("GameScreen");
    int framesWithIt = 0;
    for (int frame = 0; frame < 40; ++frame) {
        game.Frame();
        auto veil = FindShown("Screens/Veil"), window = FindShown(GetParam().second);
        if (!veil) continue;
        ++framesWithIt;
        EXPECT_GT(veil->SiblingIndex(), level->SiblingIndex());
        EXPECT_TRUE(!window || veil->SiblingIndex() < window->SiblingIndex());
    }
    // Without this count the test would pass if the veil never appeared.
    EXPECT_GT(framesWithIt, 10);
}
INSTANTIATE_TEST_SUITE_P(
    Windows, VeilHandoverTest,
    testing::Values(std::pair("tap Jar\nwait 1\ntap ExtraWordScreen/Panel/Help", "ScreenTutorialExtraWords"),
                    std::pair("tap TopBar/Panels/Diamonds\nwait 1.2\ntap ShopCurrency/Buy",
                              "ScreenPurchaseResult")));
