#include "GameRun.h"
#include "PlayerFolder.h"

#include "engine/LogLines.h"
#include "engine/ui/Text.h"
#include "story/MainStory.h"
#include "story/hub/CrackCodePanel.h"
#include "ui/GUIController.h"

using namespace Quillmere;

// The shipped story, as a player goes through it.
struct PlayStoryTest : testing::Test {
    PlayerFolder folder;
    LogLines log;
    std::unique_ptr<GameRun> game;

    void Begin(const std::string& completed, int tickets) {
        folder.Save(
            R"("gameData":{"AnyDailyLevelWasCompleted":true,"CurrentLevel":6,"CurrentTickets":)" +
            std::to_string(tickets) +
            R"(},"userData":{"oldUser":true},"dailyBonusData":{"NextDailyBonusTime":"3000000000000000000"},)" +
            R"("storyData":{"StoryCompletedData":)" + completed + "}");
        game = std::make_unique<GameRun>(folder);
        game->EnterHub();
        game->PassTutorials();
    }
    static int Tickets() { return DataController::Instance()->GetGameData()->CurrentTickets; }
    static std::string Place() {
        auto story = MainStory::Instance();
        return fmt::format("{}.{}.{}", story->currentEpisode, story->currentChapter,
                           story->currentLevelGroup);
    }
    static bool IsAtHub() {
        auto screen = GUIController::Instance()->CurrentScreen();
        return FindShown("MainScreen") && screen && screen->CanUseButton() && !screen->isFlyingNewTask;
    }
    // Draws the task's icon to its ring.
    void Confirm() {
        game->Play("until Mark 3\nwait 0.6");
        Vector2 way = (FindShown("Mark")->WorldPosition() - FindShown("Panel/Icon")->WorldPosition()) *
                      Transform::UnitsPerWorldUnit;
        game->Play(fmt::format("drag Panel/Icon {} {}\nwait 1", way.x, way.y));
    }
    // Taps on whatever wants to go on.
    void BackToHub() {
        for (int i = 0; i < 60 && !IsAtHub(); ++i) {
            for (const char* button : {"Skip", "Claim", "Continue", "NewDiaryNoteScreen", "Dark", "Tap"})
                if (FindShown(button)) try {
                        game->Play(std::string("tap ") + button);
                        break;
                    } catch (const std::exception&) { // it is covered
                    }
            game->Run(1);
        }
        EXPECT_TRUE(IsAtHub()) << ReadableName(typeid(*GUIController::Instance()->CurrentScreen()));
    }
};

TEST_F(PlayStoryTest, LeadsThroughItsChapters) {
    Begin("{}", 40);
    std::string way = Place();
    for (int i = 0; i < 20 && !MainStory::Instance()->IsStoryCompleted(); ++i) {
        bool isCode = !!FindShown("CodeFace");
        game->Play(isCode ? "tap CodeFace" : "tap TaskFace");
        if (!isCode) Confirm();
        BackToHub();
        if (HasFailure()) break;
        way += " " + Place();
    }
    EXPECT_EQ(
        way,
        "0.1.0 0.1.0 1.1.0 1.1.1 1.1.3 1.1.3 1.1.4 1.2.0 1.2.1 1.2.2 1.2.3 1.2.4 1.2.5 1.2.6 1.2.7 1.3.0");
    EXPECT_TRUE(FindShown("StoryEnd"));
    EXPECT_EQ(log.All(), "");
}
