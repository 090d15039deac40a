/*
 * Plays a timed collecting event through the running game, by scripts of taps, swipes and waits,
 * and checks both what the player sees and what the event's data holds. The fixture brings the
 * game to the event's info window, so a test starts by tapping Go or Close there. SetItemsOfStages
 * rewrites the live event config at any point, which lets a test make a stage cheap or dear after
 * the run has begun. SolveLevel builds on EnterLevel, and both clear lessons away, as these would
 * stand between the finger and the board. Config, event and layout are reached through singletons,
 * so the order of changes and scripted steps decides the outcome.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/data/EventRecords.h"
#include "core/data/UserData.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "engine/data/JsonReader.h"
#include "engine/render/View.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Pointer.h"
#include "engine/ui/Slider.h"
#include "engine/ui/Text.h"
#include "events/CoreEventsData.h"
#include "events/CoreEventsService.h"
#include "events/screens/HubCoreEventButton.h"
#include "level/GameControllerConnectWord.h"
#include "level/WordBoardCell.h"
#include "services/analytics/EventLog.h"
#include "ui/GUIController.h"
#include "ui/screens/MainScreen.h"
#include "ui/tutorial/TutorialManager.h"

#include <fmt/format.h>

using namespace Quillmere;

namespace {

// Members are destroyed in reverse order: the game goes first, and the folder it was started on
// outlives it.
struct PlayEventTest : ::testing::Test {
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;

    // The save is written before the game starts on it, and the event is configured before Play is
    // tapped, which then leads to the info window instead of the board.
    PlayEventTest() {
        folder.SaveWithEvents(
            R"("gameData":{"CurrentLevel":6},"dailyBonusData":{"NextDailyBonusTime":"3000000000000000000"})");
        game = std::make_unique<GameRun>(folder);
        SetItemsOfStages("1, 2");
        game->Play("until Play 10\ntap Play\nuntil CoreEventInfoScreen 20\nwait 1");
    }
    // Reads into the live config object, so a run in progress meets the new numbers. The argument
    // is pasted in as a JSON list and needs two numbers, one for each of the two stages. The
    // rewards stay the same: 100 coins, then 1000.
    static void SetItemsOfStages(const std::string& items) {
        ReadJson(R"({"_use": true, "_eventTime": {"_days": 0, "_mins": 10}, "_activateConditions": [],
            "_delayReplayTime": {"_hours": 1}, "_events": [{"_use": true, "_id": "moths", "_stageCount": 2,
            "_itemsToPassStage": [)" +
                     items + R"(], "_rewardsPool": [{"_stageRewards": [
                {"rewardList": [{"rewardType": "Money", "rewardValue": 100}]},
                {"rewardList": [{"rewardType": "Money", "rewardValue": 1000}]}]}]}]})",
                 *RepositoryBase::ConfigRepository().CoreEvents, "test");
    }

    static CoreEventsData& Events() { return *RepositoryBase::CoreRepository().CoreEventData; }
    // Hands out the shared layout itself, not a copy: what a test writes here is what the game
    // goes on with.
    static ButterflyData::ButterflyInfo& Layout() {
        return *DataController::Instance()->ModifierData()->butterflyData->GetButterflyInfo(
            GameTypeEnum::None);
    }
    static Ref<GameControllerConnectWord> Level() {
        return GameManager::Instance()->GameControllerWordConnect();
    }
    // Gives the first selected cell as row and column, or -1, -1 when no cell holds the item.
    static std::pair<int, int> ItemCell() {
        for (const auto& cell : Layout().CellInfos)
            if (cell->IsSelected) return {cell->Row, cell->Col};
        return {-1, -1};
    }

    // A finished step may bring up another one, hence the loop, and the wait gives that one time
    // to show. A lesson that comes later than this is not caught.
    void PassTutorials() {
        while (TutorialManager::Instance()->IsShowTutorial()) {
            TutorialManager::Instance()->CompleteCurrentStep();
            game->Play("wait 0.6");
        }
    }
    // Go or Play has to be tapped before. The wait after the wheel lets lessons of the level's
    // start appear, so that they can be cleared.
    void EnterLevel() {
        game->Play("until Wheel 10\nwait 3");
        PassTutorials();
    }
    // The text in after is joined to the script that reaches the completed screen, so a caller can
    // act the moment it opens; without it all is left to settle.
    void SolveLevel(const std::string& after = "wait 6") {
        EnterLevel();
        for (const auto& word : Level()->CurrentActiveLevel->levelData->Words()) {
            // Asked anew before each swipe, since a word may have been found in the meantime or
            // before the level was entered.
            if (Level()->CurrentActiveLevel->levelSaveData->IsFound(word->Word)) continue;
            game->Play("swipe " + word->Word + "\nwait 2.4");
            PassTutorials();
        }
        game->Play("until ScreenLevelCompleted 10\n" + after);
    }
    // Wins a gift, and wants to go on as soon as the button is there.
    void HurryOn(const std::string& button) {
        game->Play("tap Close\nuntil EventFace 5\nwait 1\ntap EventFace\nwait 1\ntap Go");
        // Raised only after the run has begun: one item wins the first gift, while 99 keep the
        // second out of reach.
        SetItemsOfStages("1, 99");
        SolveLevel("until Skip 5\ntap Skip\nuntil " + button + " 5\nwait 0.4\ntap " + button +
                   "\nuntil ScreenAdditionalReward 5\nwait 2");
    }
    // Needs a reward on screen. The long wait at the end gives a further reward time to come up,
    // which a caller can then look for.
    void TakeReward() { game->Play("tap Continue\nuntil Claim 10\nwait 0.5\ntap Claim\nwait 6"); }
};

} // namespace

TEST_F(PlayEventTest, FromTheAnnouncementToTheLastReward) {
    game->Play("tap Close\nuntil EventFace 5\nwait 1\ntap EventFace\nwait 1\ntap Go");
    SetItemsOfStages("1, 1");
    SolveLevel(); // has items for both stages
    int rewards = 0;
    // Goes on as long as another reward offers Continue, so a missing gift and one too many both
    // show in the count.
    for (; FindShown("Continue"); ++rewards) TakeReward();
    EXPECT_EQ(rewards, 2);
    game->Play("tap Go\nwait 3");
    // The stages pay 100 + 1000 = 1100; being strictly above that takes some other coins as well.
    EXPECT_GT(DataController::Instance()->GetGameData()->CurrentMoney, 1100);
    EXPECT_FALSE(Events().IsEventActive());
    game->Play("tap Hub\nuntil Play 10\nwait 1");
    EXPECT_FALSE(FindShown("EventFace"));
    EXPECT_FALSE(FindShown("CoreEventInfoScreen")); // the next one comes after a pause
}

TEST_F(PlayEventTest, AGiftComesBeforeTheNextLevelToAQuickFingerToo) {
    HurryOn("Next");
    TakeReward();
    // The first tap on Next brought the gift, so the button has to be tapped again to reach the
    // level.
    game->Play("tap Go\nuntil Next 5\nwait 0.5\ntap Next\nuntil GameScreen 5\nuntil EventCount 5");
    // Three items came from the level: one filled the first stage, and two are carried into the
    // second.
    EXPECT_EQ(FindShown("EventCount")->Get<Text>()->text, "2/99");
}

TEST_F(PlayEventTest, AGiftComesBeforeTheRoomThatNewcomersAreLedTo) {
    DataController::Instance()->getUserData()->oldUser = false;
    DataController::Instance()->GetGameData()->CurrentTickets = 2;
    HurryOn("Buttons/Continue");
    TakeReward();
    // As with Next, the first tap went to the gift and only this one leads to the room.
    game->Play("tap Go\nuntil Buttons/Continue 5\nwait 0.5\ntap Buttons/Continue\nuntil RoomScreen 5");
}

TEST_F(PlayEventTest, TheItemStaysOnItsWord) {
    game->Play("tap Go");
    EnterLevel();
    auto cell = ItemCell();
    auto word = Level()->CurrentActiveLevel->levelData->GetLevelWordData(Layout().SelectedWord);
    // An assertion that stops the test, because word is dereferenced below.
    ASSERT_TRUE(word && word->Covers(cell.first, cell.second));

    // A word runs along one row or one column, so one difference is 0 and the sum is the letter's
    // index. In a word that starts at row 4, column 3, the cell at row 4, column 5 gives 0 + 2 =
    // 2.
    int letter = cell.first - word->BoardRowStartIndex + cell.second - word->BoardColStartIndex;
    Level()->BoosterHintShowed.Raise(word, letter); // makes way for the letter
    auto next = ItemCell();
    EXPECT_NE(next, cell);
    EXPECT_TRUE(word->Covers(next.first, next.second));

    game->Play("wait 1\ntap Gear\nwait 0.5\ntap Exit\nuntil Play 10\nwait 1");
    PassTutorials();
    game->Play("tap Play");
    EnterLevel();
    // Coming back must restore the cell that the item had moved to, not choose a new one.
    EXPECT_EQ(ItemCell(), next);
}

TEST_F(PlayEventTest, TheItemGoesWithItsEvent) {
    game->Play("tap Go");
    EnterLevel();
    // Copied, so that the word is still known after the event has ended, whatever becomes of the
    // layout.
    std::string word = Layout().SelectedWord;
    ASSERT_FALSE(word.empty());
    Events().CompleteEvent();
    game->Play("swipe " + word + "\nwait 2.4");
    EXPECT_EQ(Layout().ItemCollectedCount, 0);
    EXPECT_TRUE(Level()->CurrentActiveLevel->levelSaveData->IsFound(word));
}

TEST_F(PlayEventTest, LessonsComeOneAfterTheOther) {
    game->Play("tap Go");
    EnterLevel();
    game->Play("swipe " + Layout().SelectedWord + "\nwait 1\nswipe RID\nwait 3"); // the first extra word
    EXPECT_TRUE(FindShown("EventItemTakenStep"));
    EXPECT_FALSE(FindShown("ExtraWordsStep"));
    auto lit = Level()->GetWordBoardGrid()->GetDown<WordBoardCell>()->Host().WorldPosition();
    // Asks what a tap at the cell's place would hit: the lesson's cover has to lie above the
    // board.
    EXPECT_EQ(Pointer::Hit(View::ToScreen(lit))->Name(), "Dark"); // a tap on the board goes on, too
    game->Play("tap Dark\nwait 1");
    EXPECT_FALSE(FindShown("EventItemTakenStep"));
    EXPECT_TRUE(FindShown("ExtraWordsStep"));
    EXPECT_FALSE(Level()->GetWordBoardGrid()->Host().Get<Canvas>()); // it would lie over all windows
}

TEST_F(PlayEventTest, NoLessonComesWhileAWordIsSpelled) {
    game->Play("tap Go");
    EnterLevel();
    // The finger goes down shortly after the word, before the lesson is due, and stays down.
    game->Play("swipe " + Layout().SelectedWord + "\nwait 0.3\nhold RID\nwait 3");
    EXPECT_FALSE(TutorialManager::Instance()->IsShowTutorial());
    game->Play("release\nwait 0.2");
    // The lesson was put off, not dropped: it follows soon after the release.
    EXPECT_TRUE(FindShown("EventItemTakenStep"));
}

// The event's button may be tapped as it comes in.
TEST_F(PlayEventTest, ItemsEnterTheStageOnce) {
    // More than a level gives, so no stage is passed and the progress stays to be compared.
    SetItemsOfStages("50, 50");
    game->Play("tap Go");
    SolveLevel("until EventFace 10\nwait 0.25\ntap EventFace\nwait 6");
    EXPECT_TRUE(FindShown("CoreEventInfoScreen"));
    EXPECT_GT(Events().ActiveEvent()->StageProgress(), 0);
    EXPECT_EQ(Events().ActiveEvent()->StageProgressToAdd(), 0);
    // The log is read only when background work is done, or the last entries might not be in the
    // file yet.
    Background::WaitUntilIdle();
    std::string told = UserFiles::Read(EventLog::FileName).value_or("");
    EXPECT_NE(told.find(fmt::format("butterfly_modifier: (int) {}", Events().ActiveEvent()->StageProgress())),
              told.npos);
}

TEST_F(PlayEventTest, ItemsEnterTheStageAfterEachLevel) {
    SetItemsOfStages("50, 50");
    game->Play("tap Go");
    for (int i = 0; i < 2; ++i) {
        SolveLevel();
        EXPECT_EQ(Events().ActiveEvent()->StageProgressToAdd(), 0);
        game->Play("tap Next");
    }
}

TEST_F(PlayEventTest, ATapWhileItemsFlyCountsOnceTheyHaveLanded) {
    SetItemsOfStages("50, 50");
    game->Play("tap Go");
    // Go is tapped while the items are still on their way. The window must stay for now and then
    // close without a second tap.
    SolveLevel("until EventFace 10\nwait 1\ntap EventFace\nuntil Go 3\nwait 0.3\ntap Go");
    EXPECT_TRUE(FindShown("CoreEventInfoScreen"));
    game->Play("wait 3");
    EXPECT_FALSE(FindShown("CoreEventInfoScreen"));
}

TEST_F(PlayEventTest, ItemsOfLevelsAddUp) {
    SetItemsOfStages("50, 50");
    game->Play("tap Go");
    auto run = Events().ActiveEvent();
    run->SetProgressToAdd(7); // of levels before, whose player was in a hurry
    // Stops before the items enter the stage, so that the sum still to be added can be seen.
    SolveLevel("wait 0.1");
    EXPECT_GT(run->StageProgressToAdd(), 7);
    // Takes off only what this level brought: the 7 of earlier levels remain.
    Service<CoreEventsService>()->TakeBackLevel();
    EXPECT_EQ(run->StageProgressToAdd(), 7);
    Layout().ItemCollectedCount = 2; // of one that was left
    // The two leftover items must not be booked, which would make 7 + 2 = 9.
    Service<CoreEventsService>()->CompleteActiveEventStage();
    EXPECT_EQ(run->StageProgressToAdd(), 7);
}

TEST_F(PlayEventTest, AGiftWaitsForWhoIsInTheShop) {
    game->Play("tap Go");
    SolveLevel("until EventFace 10\nwait 0.25\ntap Diamonds\nwait 6");
    EXPECT_TRUE(FindShown("ShopGemsScreen"));
    EXPECT_FALSE(FindShown("CoreEventInfoScreen"));
    game->Play("tap ShopGemsScreen/Panel/Close\nuntil CoreEventInfoScreen 8");
}

TEST_F(PlayEventTest, AStageThatNeedsLessByNowPaysAtTheHub) {
    SetItemsOfStages("50, 50");
    game->Play("tap Close\nwait 2");
    PassTutorials();
    Events().ActiveEvent()->SetProgressToAdd(10);
    Events().ActiveEvent()->AddStageProgress(10);
    // The stage held 10 of 50 and now needs only 7, so it is passed without another level.
    SetItemsOfStages("7, 50");
    Service<CoreEventsService>()->OnSceneLoading();
    auto button = FindShown("EventFace")->GetUp<HubCoreEventButton>();
    // Raised by hand, as if the hub had just opened, so that the button shows the new state.
    GUIController::Instance()->FoundScreen<MainScreen>()->Opened.Raise();
    EXPECT_EQ(button->Host().GetDown<Slider>()->value, 1);
    game->Play("tap EventFace\nuntil Continue 8\nwait 0.5");
    TakeReward();
    EXPECT_EQ(Events().ActiveEvent()->Stage(), 2);
    // The 10 - 7 = 3 items too many do not show as progress of the second stage.
    EXPECT_EQ(button->Host().GetDown<Slider>()->value, 0);
}

TEST_F(PlayEventTest, TheItemComesBackWithAnotherBoard) {
    game->Play("tap Go");
    EnterLevel();
    // Moved 20 rows away and made unavailable, the cells no longer fit the board, so the restarted
    // level has to place the item anew.
    for (const auto& cell : Layout().CellInfos) cell->Row += 20, cell->IsAvailable = false; // an older one's
    Level()->CurrentActiveLevel->levelSaveData->hintIndicesUsed.clear();
    Level()->StartLevel(6);
    game->Play("wait 3");
    EXPECT_NE(ItemCell().first, -1);
}

TEST_F(PlayEventTest, ARunThatIsOverTakesItsLeave) {
    game->Play("tap Close\nwait 2");
    PassTutorials();
    // The event lasts 10 minutes, and 10 * 60 = 600 uses them up at the hub.
    game->Run(600);
    game->Play("until CoreEventInfoScreen 5\nwait 1");
    EXPECT_EQ(FindShown("Timer")->Get<Text>()->text, "Time is up");
    game->Play("tap Go\nwait 1");
    EXPECT_FALSE(Events().IsEventActive());
    // Go on a finished run leads back to the hub, not into a level.
    EXPECT_TRUE(FindShown("Play"));
}
