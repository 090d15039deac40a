#include "GameRun.h"
#include "PlayerFolder.h"

#include <gtest/gtest.h>

using namespace Engine;

TEST(VeilHandover, TheDarkStaysBetweenTheLevelAndTheWindowThatComes) {
    PlayerFolder folder;
    folder.StandAtLevel(5);
    GameRun game(folder);
    game.EnterLevel();
    game.Play("tap Jar\nwait 1\ntap ExtraWordScreen/Panel/Help");
    auto level = FindShown("GameScreen");
    int framesWithIt = 0;
    for (int frame = 0; frame < 40; ++frame) {
        game.Frame();
        auto veil = FindShown("Screens/Veil"), window = FindShown("ScreenTutorialExtraWords");
        if (!veil) continue;
        ++framesWithIt;
        EXPECT_GT(veil->SiblingIndex(), level->SiblingIndex());
        EXPECT_TRUE(!window || veil->SiblingIndex() < window->SiblingIndex());
    }
    EXPECT_GT(framesWithIt, 10);
}
