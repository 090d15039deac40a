/*
 * Plays the cheat window as a player would: buttons are pressed by name, then the player's data,
 * the shown objects or the current screen are compared with what the press should bring. CheatRun
 * starts the game from a prepared save and leads it to the hub, where the tests begin. The
 * parameterised tests run twice, the second time after the cheats have cleared the data and the
 * game has been led back to the same level. The order of names in a list matters, since a tab has
 * to be pressed before the buttons of its page.
 */
#include "cheats/CheatTool.h"

#include "GameRun.h"
#include "PlayerFolder.h"

#include "cheats/tabs/MiniGame.h"
#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/repositories/CoreRepository.h"
#include "daily/DailyLevelInfo.h"
#include "daily/screens/CalendarScreen.h"
#include "economy/chests/ChestDataHandler.h"
#include "engine/data/Files.h"
#include "engine/objects/Templates.h"
#include "engine/render/View.h"
#include "engine/ui/InputField.h"
#include "engine/ui/Pointer.h"
#include "level/GameController.h"
#include "renovation/Renovation.h"
#include "story/MainStory.h"
#include "ui/GUIController.h"

using namespace Quillmere;

namespace {

// The game as the cheats' own scene starts it, at the hub.
struct CheatRun : GameRun {
    // The comma expression stands the folder at the level before the base class receives it, so
    // the save is there when the game starts.
    explicit CheatRun(PlayerFolder& folder, int level = 4, bool afterClearedData = false)
        : GameRun((folder.StandAtLevel(level), folder), [](StartSettings& settings) {
              // The cheat tool is taken out of the Cheats scene's own settings, so the game runs
              // with the tool that this scene is set up with.
              auto scene = Templates::Load("scenes/Cheats");
              settings.cheatTool = scene->GetDown<ZampUnifiedCreator>()->settings.cheatTool;
          }) {
        EnterHub();
        PassTutorials();
        // Comes last, because clearing starts with a press on the Cheats button, which needs the
        // hub and no tutorial in the way.
        if (afterClearedData) ClearDataAndComeBack(level);
    }
    // Clearing drops the save that the folder was given, so the level and the marks of an
    // experienced player are put back by hand. The way back leads through the chosen level itself
    // and then by its exit to the hub.
    void ClearDataAndComeBack(int level) {
        Press({"Cheats", "CheatClear"});
        Play("until FirstWord 20");
        CheatTool::Instance()->ShowPanel();
        Run(0.1);
        Press({"FIND WORDS", "LevelField"});
        Play("write " + std::to_string(level) + "\ntap GoToLevel\ntap CheatClose\nuntil Wheel 5\nwait 2");
        PassTutorials();
        // The number written above must not stay in the field: LeadsToAnyLevel presses GoToLevel
        // before it writes anything and expects that to change nothing.
        CheatTool::Instance()->Host().GetDown<InputField>()->SetText("");
        Player().AnyDailyLevelWasCompleted = true; // he knows the calendar, as in the save of before
        DataController::Instance()->getUserData()->oldUser = true;    // and the story
        auto bonus = DataController::Instance()->GetDailyBonusData(); // and has had his daily bonus
        bonus->IsFirstDailyBonus = false;
        bonus->NextDailyBonusTime = "3000000000000000000";
        Play("tap Gear\nwait 0.5\ntap Exit\nuntil TopBar 5\nwait 2");
        // This screen may or may not come up on the way to the hub. Were it left open, it would
        // lie in the way of the presses that follow.
        if (FindShown("CoreEventInfoScreen")) Play("tap Close\nwait 1");
        PassTutorials();
    }
    // Presses tabs, and buttons of their pages.
    void Press(const std::vector<std::string>& buttons) {
        // Each press is a step of its own with a short wait, so that a tab's page is there before
        // a button on it is looked for.
        for (const auto& button : buttons) Play("tap " + button + "\nwait 0.1");
    }
    // For as long as it takes to change it.
    void Hold(const Object& held) {
        // The pointer works in screen coordinates, so the centre of the object's rectangle goes
        // from local to world to screen. The place is worked out once, and the release happens
        // where the press did.
        Vector2 place = View::ToScreen(held.ToWorld(held.LocalRect().Centre()));
        Pointer::Press(place);
        Run(2.1);
        Pointer::Release(place);
        Run(0.5);
    }
    static std::string TextOf(const std::string& label) { return FindShown(label)->Get<Text>()->text; }
    // Hands out the living data by reference, so a test that keeps the reference sees what later
    // presses change.
    static GameData& Player() { return *DataController::Instance()->GetGameData(); }
};

// Each of them also in the scene that cleared data brings.
class CheatToolPages : public ::testing::TestWithParam<bool> {};
// The empty prefix leaves the suite's name as it is, and the parameter shows in the test's name as
// AtFirst or AfterClearedData. The same parameter goes to CheatRun as afterClearedData.
INSTANTIATE_TEST_SUITE_P(, CheatToolPages, ::testing::Bool(),
                         [](auto& test) { return std::string(test.param ? "AfterClearedData" : "AtFirst"); });

} // namespace

TEST(CheatTool, OpensOnItsFirstTabAndStartsAnewWithClearedData) {
    PlayerFolder folder;
    CheatRun game(folder);
    // Joins the tabs' names in their order on the bar, so one comparison of texts covers both
    // which tabs there are and how they are ordered.
    auto tabs = [] {
        std::string names;
        auto bar = FindShown("Tabs");
        for (int i = 0; i < bar->ChildCount(); ++i) names += bar->ChildAt(i).Name() + ",";
        return names;
    };
    game.Press({"Cheats"});
    std::string all = tabs();
    // Compares the end of the list, so tabs that stand before these do not matter here.
    EXPECT_TRUE(all.ends_with("TESTS ANR,STATS,STORY,FIND WORDS,ADS,SCREENS,MINI GAMES,CUT SCENES,")) << all;
    game.Press({"ADS"});
    EXPECT_TRUE(FindShown("AdsPage"));
    EXPECT_FALSE(FindShown("StatsPage"));
    game.Press({"CheatClose"});
    EXPECT_FALSE(FindShown("CheatWindow"));
    game.Press({"Cheats", "CheatClear"});
    game.Play("until FirstWord 20");
    EXPECT_EQ(game.Player().CurrentLevel, 1);

    // After clearing, the game stands in its first level and not at the hub, so the panel is
    // opened by code.
    CheatTool::Instance()->ShowPanel();
    game.Run(0.1);
    EXPECT_EQ(tabs(), all);
    // A walk over the pages in the new scene. The coins and the level number are checked below;
    // for the other buttons it is enough that they are found and pressed without a failure.
    game.Press({"AddCoins", "TESTS ANR", "ThrowError", "ADS", "Banner", "ShowReward", "ShowInterstitial",
                "ShowOfferWall", "SCREENS", "CUT SCENES", "MINI GAMES", "STORY", "CompleteTask", "FIND WORDS",
                "NextLevel"});
    // A lower bound, because the new player's own coins come on top of the million.
    EXPECT_GE(game.Player().CurrentMoney, 1'000'000);
    EXPECT_EQ(game.TextOf("CurrentLevel"), "2");
}

TEST_P(CheatToolPages, ChangesBalances) {
    PlayerFolder folder;
    CheatRun game(folder, 4, GetParam());
    auto& player = game.Player();
    auto balances = [&] {
        return std::tuple(player.CurrentMoney, player.CurrentDiamond, player.CurrentTickets);
    };
    // Starting from 1 tells adding from setting: 1 + 1,000,000 coins, 1 + 1,000 diamonds and 1 +
    // 500 tickets. Energy is compared with its own earlier value instead.
    player.CurrentMoney = player.CurrentDiamond = player.CurrentTickets = 1;
    int energy = player.CurrentEnergy;
    game.Press({"Cheats", "AddCoins", "AddDiamonds", "AddTickets", "AddEnergy", "FullEnergy"});
    EXPECT_EQ(balances(), std::tuple(1'000'001, 1'001, 501));
    EXPECT_GT(player.CurrentEnergy, energy);
    game.Press({"WipeDiamonds"});
    // Coins and tickets must stay, so this also shows that the two wiping buttons differ.
    EXPECT_EQ(balances(), std::tuple(1'000'001, 0, 501));
    game.Press({"WipeAll"});
    EXPECT_EQ(balances(), std::tuple(0, 0, 0));
}

TEST_P(CheatToolPages, LeadsToAnyLevel) {
    PlayerFolder folder;
    CheatRun game(folder, 2, GetParam());
    // From level 2 the empty field leaves the level alone, the first step back gives 1 and the
    // second finds nothing lower.
    game.Press(
        {"Cheats", "FIND WORDS", "GoToLevel", "PreviousLevel", "PreviousLevel"}); // no level was written
    EXPECT_EQ(game.TextOf("CurrentLevel"), "1");
    game.Press({"NextLevel", "LevelField"});
    // Zero is no level, so the page has to stay open for the second tap on the field. With 30
    // written the same button leads into the level, where the wheel appears.
    game.Play("write 0\ntap GoToLevel\nwait 0.1\ntap LevelField\nwrite 30\ntap GoToLevel\nuntil Wheel 5");
    EXPECT_EQ(game.Player().CurrentLevel, 30);
}

TEST_P(CheatToolPages, StartsEveryMiniGameAndComesBack) {
    PlayerFolder folder;
    CheatRun game(folder, 4, GetParam());
    game.Press({"Cheats", "MINI GAMES"});
    auto games = CheatTool::Instance()->Host().GetAllDown<MiniGame>();
    // Each entry in the minigames folder needs its button, so a game that is added there without
    // one fails here.
    EXPECT_EQ(games.size(), Files::List("minigames").size());
    for (const auto& one : games) {
        SCOPED_TRACE(one->Host().Name());
        // Called directly and not pressed, because after each game the window comes back with the
        // stats page. The list from before the first game serves the whole round.
        one->OnPlayMiniGameClicked();
        EXPECT_FALSE(FindShown("CheatWindow"));
        game.Play("until Skip 5\nwait 1\ntap Skip\nuntil StatsPage 8\nwait 1");
        EXPECT_EQ(Driver::GameHooks().screen(), "MainScreen");
    }
}

TEST_P(CheatToolPages, PlaysCutscenes) {
    PlayerFolder folder;
    CheatRun game(folder, 4, GetParam());
    game.Press({"Cheats", "CUT SCENES", "FarLights"});
    EXPECT_TRUE(FindShown("CutSceneStage"));
    // Looks once a second and stops as soon as the stage is gone. A cutscene that lasts longer
    // than a minute fails the check below.
    for (int i = 0; i < 60 && FindShown("CutSceneStage"); ++i) game.Run(1);
    EXPECT_FALSE(FindShown("CutSceneStage"));
}

TEST_P(CheatToolPages, CompletesTheStoryPartByPart) {
    PlayerFolder folder;
    CheatRun game(folder, 4, GetParam());
    auto story = MainStory::Instance();
    // Reads episode, chapter and level group anew at each call, so the same lambda serves after
    // every press.
    auto place = [&] {
        return std::tuple(story->currentEpisode, story->currentChapter, story->currentLevelGroup);
    };
    game.Press({"Cheats", "STORY", "CompleteEpisode"});
    EXPECT_EQ(place(), std::tuple(1, 1, 0)); // not further, though its number of chapters is the same
    EXPECT_EQ(game.TextOf("Chapter"), "1 / 5");
    game.Press({"CompleteTask"});
    EXPECT_EQ(place(), std::tuple(1, 1, 1));
    // The chapter is completed first, so the episode is then completed from a later chapter, and
    // the place still has to be the very start of episode 2.
    game.Press({"CompleteChapter", "CompleteEpisode"});
    EXPECT_EQ(place(), std::tuple(2, 1, 0));
    game.Press({"CompleteEpisode"});
    EXPECT_EQ(place(), std::tuple(2, 1, 0)); // it is the last one
    // From chapter 1 of the last episode, four chapters and one more task reach the end of the
    // story.
    game.Press({"CompleteChapter", "CompleteChapter", "CompleteChapter", "CompleteChapter", "CompleteTask"});
    EXPECT_TRUE(story->IsStoryCompleted());
}

TEST_P(CheatToolPages, CompletesHouses) {
    PlayerFolder folder;
    CheatRun game(folder, 4, GetParam());
    // The roll back comes before any completion, so the count starts from 0 and two completed
    // houses read 2/4.
    game.Press(
        {"Cheats", "GLOBAL", "Payer", "Speed1", "HOUSES", "RollBackHouse", "CompleteHouse", "CompleteHouse"});
    EXPECT_TRUE(DataController::Instance()->getUserData()->payer);
    EXPECT_EQ(Clock::Scale(), 2);
    EXPECT_EQ(game.TextOf("HousesProgress"), "2/4");
    EXPECT_EQ(Renovation::Instance()->GetRoomProgress(0, 0), 1);
    game.Press({"RollBackHouse"});
    EXPECT_EQ(game.TextOf("HousesProgress"), "1/4");
    // Rolling back takes the house count from 2 to 1 and leaves the house that is now current
    // without any progress.
    EXPECT_TRUE(game.TextOf("HouseProgress").starts_with("0/"));
    // The map button must not show while the window is open; it comes after the window is closed.
    EXPECT_FALSE(FindShown("OpenMap"));
    game.Play("tap CheatClose\nuntil OpenMap 3"); // the hub has heard of the first house's end
}

TEST_P(CheatToolPages, WinsALevelAndFillsItsBoosters) {
    PlayerFolder folder;
    CheatRun game(folder, 9, GetParam());
    game.Play("tap Play\nuntil Wheel 10\nwait 1.2");
    game.Press({"OpenLevelCheats"});
    // The panel lists one child for each word that is still to be found.
    EXPECT_EQ(FindShown("WordsLeft")->ChildCount(),
              static_cast<int>(GameManager::Instance()->GameController()->CurrentWordsCount));
    // The number at the start depends on the save, so it is read first and the ten added boosters
    // are counted from it.
    int fireworks = std::stoi(game.TextOf("BoosterCount"));
    game.Press({"AddBoosters"});
    EXPECT_EQ(game.TextOf("BoosterCount"), std::to_string(fireworks + 10));
    game.Press({"ResetBoosters", "ClearMistakes"});
    EXPECT_EQ(game.TextOf("BoosterCount"), "0");
    game.Press({"WinWithMaxScore"});
    // The reward for extra words comes before the screen of the completed level and has to be
    // tapped away, or the latter would not be reached.
    game.Play(
        "until ScreenExtraWordReward 5\nwait 2\ntap ScreenExtraWordReward\nuntil ScreenLevelCompleted 20");
    EXPECT_EQ(game.Player().CurrentLevel, 10);
}

TEST_P(CheatToolPages, ChangesTheCalendarAndWinsADailyPuzzle) {
    PlayerFolder folder;
    CheatRun game(folder, 17, GetParam());
    game.Play("tap Calendar\nuntil Days 5\nwait 1.5");
    game.PassTutorials();
    // Turns to an earlier month before the month's data is looked up below, so that the date and
    // the screen speak of the same month.
    game.Play("tap Earlier\nwait 0.3");
    auto screen = GUIController::Instance()->CurrentScreen().As<CalendarScreen>();
    auto& date = RepositoryBase::CoreRepository().DailyLevelInfo();
    auto month = DataController::Instance()->GetCalendarData()->GetMonth(date.Year(), date.Month());
    auto counts = [&] { return std::pair(month->daysPassed.size(), month->rewardsCollected.size()); };
    auto all = static_cast<std::size_t>(CalendarMonth(date.CalendarDate()).DayCount());
    auto& lastGift = *screen->Progressbar()->FinalBoxTran();
    // Index 10 is simply a cell that belongs to the shown month; its button is what gets held.
    auto& aDay = screen->Cells()[10]->Button()->Host();
    game.Hold(lastGift);
    // Holding the last gift of an unfinished month passes all its days and collects its four
    // rewards.
    EXPECT_EQ(counts(), std::pair(all, std::size_t(4)));
    game.Hold(aDay);
    // Holding a passed day takes it back. The month is then no longer whole, so one of the four
    // rewards goes with it.
    EXPECT_EQ(counts(), std::pair(all - 1, std::size_t(3)));
    // The first hold fills the month again, and the second, on a full month, empties it. The count
    // of one day at the end of the test relies on this empty month.
    game.Hold(lastGift);
    game.Hold(lastGift);
    EXPECT_EQ(counts(), std::pair(std::size_t(0), std::size_t(0)));

    game.Play("tap Play\nuntil DailyGameScreen 10\nwait 2"
              "\ntap Dark\nwait 1\nswipe GRAPE\nwait 3\ntap Dark\nwait 1\nswipe LEMON\nwait 3");
    game.Press({"OpenLevelCheats"});
    EXPECT_EQ(FindShown("WordsLeft")->ChildCount(), 2); // of four
    game.Press({"WinWithMaxScore"});
    game.Play("until ScreenDailyLevelComplete 20");
    EXPECT_EQ(month->daysPassed.size(), 1u);
    // Two words found by hand and the rest won by the cheat do not make a combo.
    EXPECT_FALSE(RepositoryBase::CoreRepository().WordConnectGameBoard->IsComboCompleted());
}

TEST_P(CheatToolPages, AddsChestsAndTakesThemAway) {
    PlayerFolder folder;
    CheatRun game(folder, 4, GetParam());
    // The window is closed again because the buttons for chests are on the screen that OpenChests
    // brings up.
    game.Press({"Cheats", "SCREENS", "OpenChests", "CheatClose"});
    auto& chests = DataController::Instance()->ChestDataHandler();
    game.Play("until AddChests 5\nwait 1\ntap AddChests\nwait 0.1");
    // A lower bound, since chests the player already had count too.
    EXPECT_GE(chests.GetAmountPlayerChest(), 6);
    EXPECT_TRUE(FindShown("Held"));
    game.Press({"WipeChests"});
    EXPECT_EQ(chests.GetAmountPlayerChest(), 0);
    EXPECT_FALSE(FindShown("Held"));
}
