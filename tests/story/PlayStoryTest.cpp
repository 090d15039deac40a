/*
 * Drives the game with scripted taps, drags and waits, and checks where the story stands, what was
 * paid and what is shown. Each case writes a save into the folder first and then starts a game on
 * it, since the game is to find the player already at that point. StoryPlayer gets from one hub
 * visit to the next, while the singletons tell the tickets, coins and place. One case goes from
 * the prologue to the end; the others start at a chosen point and look at one rule.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "economy/chests/ChestsScreen.h"
#include "economy/rewards/ScreenAdditionalReward.h"
#include "engine/LogLines.h"
#include "engine/platform/Localization.h"
#include "engine/ui/Text.h"
#include "level/LevelData.h"
#include "level/MainConfig.h"
#include "story/MainStory.h"
#include "story/StoryPlayer.h"
#include "story/TaskController.h"
#include "ui/GUIController.h"
#include "ui/screens/MainScreen.h"
#include "ui/tutorial/TutorialManager.h"

using namespace Quillmere;

// The shipped story, as a player goes through it.
struct PlayStoryTest : testing::Test {
    PlayerFolder folder;
    LogLines log;
    std::unique_ptr<GameRun> game;

    // The JSON tells what is done, not where the player stands: with task 0 of group 2 done, the
    // story stands at 1.1.3. A lesson that is up gets finished here, so that the cases start with
    // a free hub.
    void Begin(const std::string& completed, int tickets) {
        folder.StandInStory(completed, tickets);
        game = std::make_unique<GameRun>(folder);
        game->EnterHub();
        if (TutorialManager::Instance()->IsShowTutorial()) TutorialManager::Instance()->CompleteCurrentStep();
        game->Run(0.5);
    }
    static int Tickets() { return DataController::Instance()->GetGameData()->CurrentTickets; }
    static std::string Place() {
        auto story = MainStory::Instance();
        return fmt::format("{}.{}.{}", story->currentEpisode, story->currentChapter,
                           story->currentLevelGroup);
    }
    static bool IsAtHub() { return StoryPlayer::IsAtHub(); }
    void Confirm() { StoryPlayer(*game).Confirm(); }
    void BackToHub() { StoryPlayer(*game).GoOnUntil(IsAtHub); }
};

// From the sixth level of a new player, with a live event, to the last word of the story, with talks, finds
// and rewards; mini-games are left. In the middle of it the player chooses another language.
struct WholeStoryTest : PlayStoryTest, testing::WithParamInterface<std::pair<std::string, std::string>> {
    std::string way;

    void Start() {
        game = std::make_unique<GameRun>(folder);
        Localization::SetLanguage(GetParam().first);
        game->Play("until Play 10\ntap Play\nwait 3");
        BackToHub();
    }
    void WinLevel() {
        game->Play("until Wheel 10\nwait 1.2");
        // The words come from the level's file in the current language, so the same steps win an
        // English and a German level. The player's count is one ahead of the file's: level 6 is
        // file 5.
        auto level = RepositoryBase::ConfigRepository().MainLevels()->GetWordConnectLevelFile(
            GameManager::Instance()->CurrentLanguageType,
            DataController::Instance()->GetGameData()->CurrentLevel - 1);
        for (const auto& word : level->Words()) {
            game->PassTutorials();
            game->Play("swipe " + word->Word + "\nwait 2");
        }
        game->Play("until ScreenLevelCompleted 10\nwait 4");
    }
    // Each of the next won levels leads a new player with a finished house to a talk of the prologue, and
    // from there to the next level.
    void BeginPrologue() {
        DataController::Instance()->GetRenovationData()->HomesData.front()->IsComplete = true;
        way = Place() + " ";
        game->Play("tap Play");
        for (int talk = 0; talk < 2; ++talk) {
            WinLevel();
            StoryPlayer(*game).GoOnUntil([] { return Driver::GameHooks().screen() == "GameScreen"; });
        }
    }
    // Each place, with the coins and diamonds paid on the way there.
    void PlayTasks() {
        way += Place();
        const auto& data = *DataController::Instance()->GetGameData();
        // The story takes 49 rounds, so 60 is only a stop for one that is stuck. A failure ends
        // the loop too, because GoOnUntil merely records it and every further task could wait
        // through its own 60 rounds.
        for (int i = 0; i < 60 && !MainStory::Instance()->IsStoryCompleted() && !HasFailure(); ++i) {
            // After 20 tasks the story stands at 1.3.5, in the middle of a chapter, and the rest
            // is played in the second language. Its name serves both as the button to tap here and
            // as what Localization must report at the end.
            if (i == 20)
                game->Play(std::string("tap OpenSettings\nwait 0.8\ntap ChangeLanguage\nwait 0.6\ntap ") +
                           GetParam().second + "\nwait 1\ntap Close\nwait 1\ntap Close\nwait 2");
            // The reference follows the live data, so the amounts from before the task have to be
            // copied; what remains after the subtraction was paid on the way.
            int coins = data.CurrentMoney, diamonds = data.CurrentDiamond;
            StoryPlayer(*game).StartTask();
            BackToHub();
            way += " " + Place();
            coins = data.CurrentMoney - coins;
            diamonds = data.CurrentDiamond - diamonds;
            if (coins || diamonds) way += fmt::format("+{}+{}", coins, diamonds);
        }
    }
};

TEST_P(WholeStoryTest, LeadsToItsLastWord) {
    folder.SaveWithEvents(
        R"("gameData":{"CurrentVersion":"9.0","AnyDailyLevelWasCompleted":true,"CurrentLevel":6},)"
        R"("dailyBonusData":{"NextDailyBonusTime":"3000000000000000000"})");
    Start();
    BeginPrologue();
    // The old game must be gone before Start makes another. The assignment there would build the
    // new one first and only then drop the old, with both on one folder.
    game.reset();
    Start();
    DataController::Instance()->GetGameData()->CurrentTickets = 200;
    int coins = DataController::Instance()->GetGameData()->CurrentMoney, gifts = 0;
    auto gift = GUIController::Instance()->FoundScreen<ScreenAdditionalReward>();
    gift->Closed.Add(Action::Free([&] { ++gifts; }));
    PlayTasks();
    // Pay stands at the place it led to, so 1.2.0+100+10 is for the end of chapter 1.1. A place
    // that comes twice had a task left after the first, and 1.1.2 is missing because the player
    // passes it without a stop at the hub. The coins add up to the 1700 below.
    EXPECT_EQ(way, "0.1.0 0.1.1 0.1.2 "
                   "1.1.0+50+0 1.1.1 1.1.3 1.1.3+50+0 1.1.4 "
                   "1.2.0+100+10 1.2.1 1.2.2 1.2.3+50+0 1.2.4 1.2.5 1.2.6+0+5 1.2.7 "
                   "1.3.0+100+10 1.3.1 1.3.2 1.3.3+50+0 1.3.4 1.3.5 "
                   "1.4.0+100+10 1.4.1 1.4.2 1.4.2+50+0 1.4.3 1.4.4 "
                   "1.5.0+100+10 1.5.1 1.5.1 1.5.2+50+0 1.5.3 1.5.4+0+5 1.5.5 "
                   "2.1.0+350+40 2.1.1 2.1.2 2.1.3+50+0 2.1.4 "
                   "2.2.0+100+5 2.2.1 2.2.1 2.2.2+50+0 2.2.3 "
                   "2.3.0+100+5 2.3.1 2.3.2 2.3.3+0+5 2.3.4 "
                   "2.4.0+350+30");
    EXPECT_TRUE(FindShown("StoryEnd"));
    EXPECT_EQ(Localization::Language(), GetParam().second);
    EXPECT_EQ(gifts, 10) << "between tasks";
    EXPECT_EQ(Tickets(), 95); // what the tasks cost, and what chapters and episodes pay
    EXPECT_EQ(DataController::Instance()->GetGameData()->CurrentMoney - coins, 1700);
    EXPECT_EQ(log.All(), "");
}
INSTANTIATE_TEST_SUITE_P(InTwoLanguages, WholeStoryTest,
                         testing::Values(std::pair("English", "Russian"), std::pair("German", "Turkish")));

// A task costs 2 tickets, taken when its face is tapped and not when the icon reaches the mark.
// The player starts with exactly 2, so the second try below can be paid only if the first was
// given back.
TEST_F(PlayStoryTest, ThePriceComesBackWhenThePlayerBacksOut) {
    Begin(R"({"EpisodeNumber":1,"ChapterNumber":1,"GroupNumber":2,"TaskNumbers":[0]})", 2);
    game->Play("tap TaskFace\nuntil Mark 3\nwait 0.6");
    EXPECT_EQ(Tickets(), 0);
    // The way from icon to mark in world units, turned into those of the drag command. The drag
    // follows TakeBack at once and must no longer start the task.
    Vector2 way = (FindShown("Mark")->WorldPosition() - FindShown("Panel/Icon")->WorldPosition()) *
                  Transform::UnitsPerWorldUnit;
    game->Play(fmt::format("tap TakeBack\ndrag Panel/Icon {} {}\nwait 1", way.x, way.y)); // too late
    EXPECT_EQ(Tickets(), 2);
    EXPECT_TRUE(IsAtHub());
    EXPECT_FALSE(TaskController::Instance()->IsStartingTask());
    EXPECT_EQ(Place(), "1.1.3");

    // This try is paid and played, which leaves no tickets. The place stays 1.1.3 because that
    // group has a second task, and the third tap cannot pay for it.
    game->Play("tap TaskFace");
    Confirm();
    BackToHub();
    game->Play("tap TaskFace\nuntil TicketsHintScreen 2"); // it has none left
    EXPECT_EQ(Place(), "1.1.3");
    EXPECT_FALSE(TaskController::Instance()->IsStartingTask());
}

TEST_F(PlayStoryTest, ThePriceComesBackWhenAnotherScreenComesUp) {
    Begin(R"({"EpisodeNumber":1,"ChapterNumber":1,"GroupNumber":4,"TaskNumbers":[0]})", 5); // someone talks
    // The second pass also relies on the first: it needs all 5 tickets back and a hub that can be
    // used again.
    for (const char* moment : {"wait 0.2", "until Mark 3\nwait 0.6"}) { // on its way, and before the answer
        game->Play(std::string("tap TaskFace\n") + moment);
        EXPECT_EQ(Tickets(), 3);
        GUIController::Instance()->ShowScreen<ChestsScreen>(true);
        game->Run(1.5);
        EXPECT_EQ(Tickets(), 5) << moment;
        GUIController::Instance()->ShowScreen<MainScreen>(true);
        game->Run(2);
        game->PassTutorials();
        EXPECT_TRUE(IsAtHub());
    }
    EXPECT_EQ(log.All(), "");
}

TEST_F(PlayStoryTest, ATaskCostsTheSameAfterALevel) {
    Begin(R"({"EpisodeNumber":1,"ChapterNumber":1,"GroupNumber":0})", 5);
    DataController::Instance()->GetGameData()->CurrentLevel = 3;
    game->Play("tap Play\nuntil Wheel 10\nwait 1.2");
    game->PassTutorials();
    game->Play(
        "swipe BAT\nwait 1\nswipe OAT\nwait 1\nswipe BOAT\nuntil TaskButton 10\nwait 2\ntap TaskButton");
    game->Play("until MainScreen 5");
    Confirm();
    BackToHub();
    // 5 + 1 - 2 = 4, the same price of 2 as for a task taken on the hub.
    EXPECT_EQ(Tickets(), 4); // the level has brought one
    EXPECT_NE(Place(), "1.1.0");
}

TEST_F(PlayStoryTest, TellsOfNewTasks) {
    Begin(R"({"EpisodeNumber":1,"ChapterNumber":1,"GroupNumber":0})", 5);
    EXPECT_FALSE(FindShown("NewTask0"));
    game->Play("tap TaskFace");
    Confirm();
    game->Play("tap Skip\nuntil DialogScreen 5\nwait 0.5\ntap Skip"); // the bowl, and the talk
    game->Play("until Continue 5\nwait 1\ntap Continue\nuntil NewTask0/Card 10");
    EXPECT_EQ(FindShown("NewTask0/Card/Words")->Get<Text>()->text, "Search Grandmother’s desk");
    EXPECT_TRUE(IsAtHub()) << "it keeps nobody from going on";
    // The card goes by itself while the next task's bubble stays open.
    game->Play("tap TaskFace\nuntil Mark 3\nwait 4");
    EXPECT_FALSE(FindShown("NewTask0/Card"));
    EXPECT_TRUE(FindShown("Mark"));
}

TEST_F(PlayStoryTest, ACodeShowsTheLettersFoundSoFar) {
    Begin(R"({"EpisodeNumber":1,"ChapterNumber":2,"GroupNumber":3,"TaskNumbers":[0]})", 5);
    EXPECT_EQ(FindShown("CodeLetter0")->Get<Text>()->text, "B");
    EXPECT_EQ(FindShown("CodeLetter1")->Get<Text>()->text, "");
    EXPECT_FALSE(FindShown("CodeLetter2"));
    EXPECT_EQ(FindShown("CodeStrip")->Size().x, 320);

    game->Play("tap OpenSettings\nwait 0.8\ntap ChangeLanguage\nwait 0.6\ntap German\nwait 0.6\n"
               "tap Close\nwait 0.6\ntap Close\nwait 1");
    // The letter shown follows the language, so the B from above becomes an S.
    EXPECT_EQ(FindShown("CodeLetter0")->Get<Text>()->text, "S");
    EXPECT_EQ(FindShown("CodeTitle")->Get<Text>()->text, Localization::Translate("task.1.2.5"));
    game->Play("tap CodeFace\nuntil Skip 5");
}

TEST_F(PlayStoryTest, ATalkThatWasBrokenOffIsHeardBeforeTheHub) {
    // Begin would wait for the hub, but here the talk has to come before it, so the save is
    // written directly.
    folder.Save(
        R"("gameData":{"AnyDailyLevelWasCompleted":true,"CurrentLevel":6},"userData":{"oldUser":true},)"
        R"("dailyBonusData":{"NextDailyBonusTime":"3000000000000000000"},"storyData":{"StoryCompletedData":)"
        R"({"EpisodeNumber":1,"ChapterNumber":1,"GroupNumber":1,"TaskNumbers":[0]}})");
    game = std::make_unique<GameRun>(folder);
    game->Play("until Play 10\ntap Play\nuntil DialogScreen 20\nwait 1");
    EXPECT_FALSE(FindShown("MainScreen"));
    game->Play("tap Skip\nwait 1");
    EXPECT_TRUE(FindShown("ScreenNewLocation"));
    BackToHub();
    EXPECT_EQ(Place(), "1.1.3");
    EXPECT_EQ(log.All(), "");
}
