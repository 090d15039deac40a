#include "PlayerFolder.h"
#include "story/StoryPlayer.h"

#include "core/data/Data.h"
#include "engine/LogLines.h"
#include "engine/platform/Device.h"
#include "engine/platform/Localization.h"
#include "engine/ui/Text.h"
#include "story/MainStory.h"
#include "walk/WordsToSwipe.h"

using namespace Quillmere;

namespace {

// Someone who follows wherever the game leads, from the first start on.
struct NewPlayerTest : testing::Test {
    PlayerFolder folder;
    LogLines log;
    GameRun game;

    explicit NewPlayerTest(const char* systemLanguage = "en")
        : game(folder, [systemLanguage](auto&) {
              Part<Device>().applicationVersion = "2.0";
              Preferences::KeepLanguage(systemLanguage);
          }) {}

    // Whatever leads on, the first that shows.
    static constexpr const char* Onward[] = {"Continue", "Next", "Go",    "Play", "Claim",
                                             "Skip",     "Tap",  "Close", "Dark"};

    static std::string Screen() { return Driver::GameHooks().screen(); }
    static int Level() { return DataController::Instance()->GetGameData()->CurrentLevel; }
    static int Tickets() { return DataController::Instance()->GetGameData()->CurrentTickets; }

    bool Tap(const std::string& object) {
        if (!FindShown(object)) return false;
        try {
            game.Play("tap " + object + "\nwait 0.8");
            return true;
        } catch (const std::exception&) { // it is covered
            return false;
        }
    }
    void GoOn() {
        if (std::ranges::none_of(Onward, [this](const char* button) { return Tap(button); })) game.Run(1);
    }
    void SolveLevel() {
        for (std::size_t i = 0; i < 50 && Screen() == "GameScreen"; ++i) {
            auto words = WordsToSwipe();
            if (words.empty()) break;
            Tap("Dark");
            // A lesson may take a swipe, or wait for another word.
            game.Play("swipe " + words[i % words.size()] + "\nwait 0.8");
        }
        game.Run(2);
    }
    void Furnish() {
        StoryPlayer player{game};
        while (Tickets() > 0 && Screen() == "RoomScreen" && FindShown("Face")) {
            game.Play("tap Face");
            player.Confirm();
            game.Run(1);
            Tap("TakeLook");
            game.Run(3); // a gift may follow
            player.GoOnUntil([] {
                return Screen() == "GameScreen" || // the room is done
                       (Screen() == "RoomScreen" &&
                        GUIController::Instance()->CurrentScreen()->CanUseButton());
            });
        }
    }
};

// With no more than the game gives, in the language of the player's system.
struct WholeGameTest : NewPlayerTest, testing::WithParamInterface<const char*> {
    WholeGameTest() : NewPlayerTest(GetParam()) {}

    // Gives the levels before which the room was worked on.
    std::vector<int> BuildFirstRoom() {
        std::vector<int> visits;
        for (int i = 0; i < 150 && !MainStory::Instance()->IsPrologueBegun(); ++i) {
            if (Screen() == "GameScreen") {
                SolveLevel();
            } else if (Screen() == "RoomScreen" && Tickets() > 0) {
                visits.push_back(Level());
                Furnish();
            } else {
                GoOn();
            }
        }
        return visits;
    }
    static bool CanPayForTask() {
        for (const char* price : {"TaskCost", "TaskPriceTag/TaskPrice", "CodePrice"})
            if (auto shown = FindShown(price)) return std::stoi(shown->Get<Text>()->text) <= Tickets();
        return false;
    }
    void FollowStory() {
        StoryPlayer player{game};
        for (int i = 0; i < 2000 && !MainStory::Instance()->IsStoryCompleted() && !HasFailure(); ++i) {
            if (Screen() == "GameScreen") {
                SolveLevel();
            } else if (StoryPlayer::IsAtHub() && CanPayForTask()) {
                game.Run(0.5); // a lesson may come
                player.StartTask();
                player.GoOnUntil(StoryPlayer::IsAtHub);
            } else if (!CanPayForTask() || !Tap("Hub")) {
                GoOn();
            }
        }
    }
};

} // namespace

TEST_P(WholeGameTest, LeadsFromTheFirstStartToTheLastWordOfTheStory) {
    game.Play("until Play 10\ntap Play\nuntil Wheel 20\nwait 1.5");
    EXPECT_EQ(BuildFirstRoom(), (std::vector{3, 5, 7, 9}));
    EXPECT_TRUE(DataController::Instance()->GetRenovationData()->HomesData.front()->IsComplete);

    // A talk after each of the next two levels, and a level after each talk.
    for (int i = 0; i < 100 && !StoryPlayer::IsAtHub(); ++i) {
        EXPECT_FALSE(FindShown("Buttons/Continue") && FindShown("TaskButton")); // one way on
        if (Screen() == "GameScreen")
            SolveLevel();
        else if (!Tap("Hub"))
            GoOn();
    }
    EXPECT_TRUE(FindShown("TaskFace"));
    EXPECT_TRUE(FindShown("OpenMap")); // both roads are open

    FollowStory();
    EXPECT_TRUE(FindShown("StoryEnd"));
    game.Play("tap OpenMap\nwait 0.5");
    EXPECT_FALSE(FindShown("StoryEnd")); // houses stand there
    EXPECT_EQ(Level(), 115);             // each before it has paid a ticket
    EXPECT_EQ(Localization::Language(), Localization::NameOf(GetParam()));
    EXPECT_EQ(log.All(), "");
}
INSTANTIATE_TEST_SUITE_P(InTwoLanguages, WholeGameTest, testing::Values("en", "ru"));

TEST_F(NewPlayerTest, LearnsAtTheHubWhatTicketsAreFor) {
    game.Play("until Play 10");
    DataController::Instance()->GetGameData()->CurrentLevel = 3;
    DataController::Instance()->GetGameData()->CurrentTickets = 1;
    game.EnterHub();
    EXPECT_TRUE(FindShown("CityStep"));
    game.Play("tap LakeHousePin/PinFace/HouseBelow\nuntil RoomScreen 5\nwait 1.5");
    Furnish();
    EXPECT_EQ(Tickets(), 0);
}
