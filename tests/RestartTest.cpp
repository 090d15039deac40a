/*
 * Plays the game up to a chosen moment, closes it there, opens it again on the same player folder
 * and compares what the next start holds with the expected text. A table of moments drives one
 * loop: a row gives the save to begin with, the settings to change, what to do at the hub, the
 * script and the results. The small functions before the table are its entries: some change
 * settings, some bring the game into a state, some report a part of it as text. They reach the
 * game through its global instances, so a GameRun must be alive when they are called.
 */
#include "ConfirmTask.h"
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "core/data/GameData.h"
#include "core/data/UserData.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "daily/DailyLevelsConfig.h"
#include "economy/chests/ChestDataHandler.h"
#include "economy/dailybonus/DailyBonusScreen.h"
#include "engine/data/DateTime.h"
#include "events/CoreEventsData.h"
#include "events/CoreEventsService.h"
#include "events/screens/CoreEventInfoScreen.h"
#include "level/BoosterService.h"
#include "level/ExtraWordsConfig.h"
#include "level/ScoreSettingsConfig.h"
#include "level/SessionGameBoardInfo.h"
#include "renovation/Renovation.h"
#include "shop/OfferController.h"
#include "shop/OffersConfig.h"
#include "shop/PendingPurchase.h"
#include "shop/ShopManager.h"
#include "shop/offers/InfinityOffer.h"
#include "shop/screens/BuyPiggyBankScreen.h"
#include "story/MainStory.h"
#include "story/StoryPlayer.h"
#include "story/journal/JournalScreen.h"
#include "ui/GUIController.h"

#include <fmt/format.h>

using namespace Quillmere;

namespace {

// Closed here, opened again: what a moment gave must be there afterwards. A line for each moment; whatever
// room grants something adds its own.
struct Moment {
    const char* name;
    // Used only when story is null. A story's save stands at level 6 by itself, so those rows
    // repeat 6 here.
    int level;                       // where the player stands
    // The game closes as soon as this has been played, so the last wait decides how far an
    // animation has come.
    const char* script;              // up to the moment at which the game is closed
    // Compared letter by letter with what Balances() gives.
    const char* balances;            // in the hub of the next start
    // Null leaves out this second check, and then expected is not read.
    std::string (*more)() = nullptr; // what else is there
    const char* expected = "";
    void (*prepare)() = nullptr;       // changes settings of both runs
    void (*inHub)(GameRun&) = nullptr; // what is done there before the script, instead of entering the level
    // Goes into the save as it stands, so it must be a whole JSON object. When it is set, the save
    // is made by StandInStory with nine tickets.
    const char* story = nullptr;       // what is done of it, of a player who has its tasks on the hub
    // Read only together with story.
    int tasksInChapter = 0;
};

// One string for all four counters, so that a row needs a single literal and a failure shows them
// side by side.
std::string Balances() {
    const auto& game = *DataController::Instance()->GetGameData();
    return fmt::format("level {}, {} coins, {} diamonds, {} tickets", game.CurrentLevel, game.CurrentMoney,
                       game.CurrentDiamond, game.CurrentTickets);
}

// Goes back to 0 once a full jar has paid. With 55 diamonds instead of 50 beside it, that shows
// the reward was kept and the jar begun anew.
std::string WordsInJar() {
    return std::to_string(RepositoryBase::CoreRepository().WordConnectGameBoard->RewardExtraWordCount());
}

// The day is the plain index: ShowChestDay sets 3, claiming moves it on, and "day 4" is expected.
std::string Chests() {
    auto data = DataController::Instance();
    return fmt::format("{} chests, day {}", data->ChestDataHandler().GetAmountPlayerChest(),
                       data->GetDailyBonusData()->DailyBonusIndex);
}

std::string InPiggyBank() {
    return std::to_string(DataController::Instance()->GetGameData()->CurrentPiggyBankGems);
}

// Replaces all the steps of the jar by a single one of one word, so the first extra word fills it.
void FillJarWithOneWord() { RepositoryBase::ConfigRepository().ExtraWords->_extraWordsCounters = {1}; }

// Asks the stored board and not the screen, so it also works at the hub, where the second run of a
// moment stays.
std::string WordsFound() {
    return std::to_string(RepositoryBase::CoreRepository().WordConnectGameBoard->FoundsWordCount());
}

std::string Combo() {
    return std::to_string(RepositoryBase::CoreRepository().WordConnectGameBoard->ComboValue());
}

void GiveFireworks() { Service<BoosterService>()->CheckAndAddCount(BoosterType::Fireworks, 1); }

// With no conditions left, nothing holds the score back at the low level where these rows play.
void ShowScoreAtOnce() { RepositoryBase::ConfigRepository().ScoreSettings->_scoreActivateConditions.clear(); }

// The lowest percent of time, accuracy and extra words is raised to 100, so the pace of the script
// cannot lower the score. The list names the base type because the three parameters are handled
// through it.
void ReachHighestScore() {
    ShowScoreAtOnce();
    auto& settings = *RepositoryBase::ConfigRepository().ScoreSettings;
    settings._levelsScore = {{0, 300}};
    for (BaseScoreParameter* one : std::initializer_list<BaseScoreParameter*>{
             &settings._passTimeScoreParameter, &settings._accuracyScoreParameter,
             &settings._extraWordScoreParameter})
        one->_minCalculationPercent = 100;
}

// The save puts the next daily bonus far into the future, so the screen has to be opened by hand.
// The index is set first, as the screen must find the day of the chest.
void ShowChestDay(GameRun&) {
    DataController::Instance()->GetDailyBonusData()->DailyBonusIndex = 3;
    GUIController::Instance()->ShowScreen<DailyBonusScreen>(false);
}

// Reads as episode.chapter.group, then the artifacts: "1.1.0, 0 found" becomes "1.1.3, 1 found"
// when the third group's task is done.
std::string Story() {
    auto story = MainStory::Instance();
    return fmt::format("{}.{}.{}, {} found", story->currentEpisode, story->currentChapter,
                       story->currentLevelGroup,
                       DataController::Instance()->GetStoryData()->ArtifactsFounded.size());
}

void DoTask(GameRun& game) { StoryPlayer(game).StartTask(); }

// Saves while the task still waits for its icon to be dragged. That save must not hold the price,
// so both rows that use this expect all nine tickets, whether the game closes here or the task is
// taken back first.
void SaveBeforeATaskIsConfirmed(GameRun& game) {
    // A lesson needs some frames to appear. PassTutorials returns at once when none is shown, so
    // without this wait it could miss one.
    game.Run(0.5f);
    game.PassTutorials();
    game.Play("tap TaskFace\nuntil Mark 3\nwait 0.6");
    DataController::Instance()->Save();
}

// The screen is a template argument because inHub is a plain function pointer that takes the game
// alone; each screen thus gets a function of its own that fits the table.
template <const char* Screen> void DoTaskUpTo(GameRun& game) {
    DoTask(game);
    StoryPlayer(game).GoOnUntil(Screen);
}
// Named arrays, since a string literal cannot be a template argument.
constexpr char TaskComplete[] = "TaskCompleteScreen", ChapterComplete[] = "ScreenChapterComplete",
               Gift[] = "ScreenAdditionalReward";

// The same task as in DoTask, reached by another road, with the same result expected. Confirming
// happens on the hub, so MainScreen must be back before it.
void StartFromJournal(GameRun& game) {
    GUIController::Instance()->ShowScreen<JournalScreen>(true);
    game.Play("wait 2");
    game.PassTutorials();
    game.Play("tap GameTaskButton/Start\nuntil MainScreen 5");
    StoryPlayer(game).Confirm();
}

// Looked up anew at each call, as the data belongs to the running game. Do not keep the reference
// beyond that run.
Renovation::HomeData& House() { return *DataController::Instance()->GetRenovationData()->HomesData.front(); }

// A clean room when something stands in it.
void StartTask(GameRun& game, int built) {
    // Five to begin with, so a task that was paid for leaves the 4 tickets that the rows expect.
    DataController::Instance()->GetGameData()->CurrentTickets = 5;
    DataController::Instance()->getUserData()->oldUser = false;
    House().Rooms.front()->RoomWasClean = built > 0;
    // The index of the last reward given, -1 for none. With six items built it is 1, so two
    // rewards are behind the player and finishing the house brings the third.
    House().RewardIndex = built > 2 ? 1 : -1;
    // Fills places 0 to built - 1 of the first room. This comes before the task is started, so
    // that the task finds them taken.
    for (int i = 0; i < built; ++i) Renovation::Instance()->SetBuildRoomItemToCurrentHome(0, i, true);
    Renovation::Instance()->StartRenovationTask(0);
    game.Play("until Face 5\nwait 1.5\ntap Face");
    ConfirmTask(game);
}

// Adding one turns the index of the last reward into a count: -1 reads as "0 rewards".
std::string BuiltItems() {
    return fmt::format("{} built, {} rewards, {}, {} chests", House().GetCompletedRoomItemsCount(),
                       House().RewardIndex + 1, House().IsComplete ? "complete" : "in work",
                       DataController::Instance()->ChestDataHandler().GetAmountPlayerChest());
}

// Leaves the event just before its last payment, and then opens the screen that carries it out.
// The progress and the transition are set before the screen is shown, so that it finds them.
void FillLastStage(GameRun&) {
    RepositoryBase::CoreRepository().CoreEventData->AddEventToActivation("moths");
    auto run = Service<CoreEventsService>()->ActivateEvent();
    // Each stage before 5 is completed and its reward marked as received, so only the last one is
    // still to be paid.
    for (; run->Stage() < 5; run->IncreaseReceivedRewardIndex()) run->CompleteStage();
    run->SetProgressToAdd(20);
    run->EnableTransitionToNextStage();
    GUIController::Instance()->ShowScreen<CoreEventInfoScreen>(false);
}

std::string ItemsOfLevel() {
    auto items = DataController::Instance()->ModifierData()->butterflyData;
    return std::to_string(items->GetButterflyInfo(GameTypeEnum::None)->ItemCollectedCount);
}

// The event is activated before the level is entered, so that the level can carry its item.
void CollectItem(GameRun& game) {
    RepositoryBase::CoreRepository().CoreEventData->AddEventToActivation("moths");
    Service<CoreEventsService>()->ActivateEvent();
    game.Play("tap Play\nuntil Wheel 10\nwait 3");
    game.PassTutorials();
    auto items = DataController::Instance()->ModifierData()->butterflyData;
    // The game picks the word that carries the item, so it is read here once the level is open,
    // instead of standing in the table.
    game.Play("swipe " + items->GetButterflyInfo(GameTypeEnum::None)->SelectedWord);
}

// "over" needs an event that is still kept and has expired. Without an active event the answer is
// "runs".
std::string EventState() {
    auto run = RepositoryBase::CoreRepository().CoreEventData->ActiveEvent();
    return run && run->Expired() ? "over" : "runs";
}

// Empty when no purchase is pending. Otherwise each reward ends with a space, hence "720 Diamond "
// in the table.
std::string Owed() {
    std::string owed;
    if (PendingPurchase::Exists())
        for (const auto& one : PendingPurchase::Record()->PurchaseRewards)
            owed += fmt::format("{} {} ", one->rewardValue, NameOf(one->rewardType));
    return owed;
}

// Makes the first box of the chain cost real money, so that taking it goes through a purchase.
void OfferBoxForMoney() {
    RepositoryBase::ConfigRepository().Offers->_infinityOffer->turn.at(0)->_nonPayerPurchaseInfo = {
        CostType::Real, true, RewardBoxType::Red, ShopManager::FindPurchase("shop_item_002")};
}

// The amount is set before the screen opens. After the restart it must be found as owed, while the
// balance still shows 50 diamonds.
void FillPiggyBank(GameRun&) {
    DataController::Instance()->GetGameData()->CurrentPiggyBankGems = 720;
    GUIController::Instance()->ShowScreen<BuyPiggyBankScreen>(false);
}

// Does nothing, but is not null, and so keeps the loop from entering the level.
void StayAtHub(GameRun&) {}

std::string DaysOfCalendar() {
    DateTime today = DateTime::Today();
    auto month = DataController::Instance()->GetCalendarData()->GetMonth(today.Year(), today.Month());
    return fmt::format("{} days, {} gifts", month->daysPassed.size(), month->rewardsCollected.size());
}

// Changes every month, so the result does not depend on when the test runs.
void GiveCoinsForFourDays() {
    for (auto& month : RepositoryBase::ConfigRepository().DailyLevels()->_calendarInfo._englishMonthsInfoList)
        month->_monthProgressReward.front() = {
            // Due after four days, which is just what PassFourDays marks; the 70 coins return in
            // the row's balance.
            4, RewardItemInfo(RewardTypeEnum::Money, 70).Clone()->ToRewardBox()};
}

// Marks days 1 to 4 of the current month, whatever today's date is.
void PassFourDays(GameRun&) {
    DateTime today = DateTime::Today();
    auto month = DataController::Instance()->GetCalendarData()->GetMonth(today.Year(), today.Month());
    for (int day = 1; day <= 4; ++day) month->AddDayPassed(day);
}

// Tutorials are not passed here, as the loop does so for each row.
constexpr const char* IntoTheLevel = "tap Play\nuntil Wheel 10\nwait 1.2\n";

// The fields are filled by position, so nullptr and "" hold the place of what a row leaves out. At
// level 3, BAT alone gives 1 coin and all three words 3; closed 0.1 seconds after the last word
// the level is still 3, but 3 seconds after it the level is 4 and a ticket has come. In the story
// rows nine tickets less a price of two leave 7.
const Moment moments[] = {
    // level: BOAT BAT OAT
    {"the letters of a word fly", 3, "swipe BAT\nwait 0.1", "level 3, 1 coins, 50 diamonds, 0 tickets"},
    {"the diamonds of a coin word fly", 5, "swipe SPOT\nwait 0.1",
     "level 5, 1 coins, 54 diamonds, 0 tickets"},
    {"the last word was found", 3, "swipe BAT\nwait 1\nswipe OAT\nwait 1\nswipe BOAT\nwait 0.1",
     "level 3, 3 coins, 50 diamonds, 0 tickets"},
    {"the level is won", 3, "swipe BAT\nwait 1\nswipe OAT\nwait 1\nswipe BOAT\nwait 3",
     "level 4, 3 coins, 50 diamonds, 1 tickets"},
    // TRAIN RAIN ANT TIN ART, whose combo pays
    {"a word of the combo flies", 12, "swipe TRAIN\nwait 1\nswipe RAIN\nwait 1\nswipe ANT\nwait 0.1",
     "level 12, 3 coins, 50 diamonds, 0 tickets", Combo, "1"},
    {"the level is won without a mistake", 12,
     "swipe TRAIN\nwait 1\nswipe RAIN\nwait 1\nswipe ANT\nwait 1\nswipe TIN\nwait 1\nswipe ART\nwait 3.5",
     "level 13, 5 coins, 53 diamonds, 1 tickets"},
    {"the level is won, and the piggy bank gets its share", 19,
     "swipe LETTER\nwait 1\nswipe TREE\nwait 1\nswipe REEL\nwait 1\nswipe LET\nwait 1\nswipe EEL\nwait 3.5",
     "level 20, 5 coins, 53 diamonds, 1 tickets", InPiggyBank, "10"},
    {"fireworks reveal a word", 12, "tap FireworksSlot\nwait 0.1",
     "level 12, 1 coins, 50 diamonds, 0 tickets", WordsFound, "1", GiveFireworks},
    {"the jar is full", 5, "swipe OPTS\nuntil ScreenExtraWordReward 3\nwait 0.5",
     "level 5, 0 coins, 55 diamonds, 0 tickets", WordsInJar, "0", FillJarWithOneWord},
    {"the score cannot be higher", 3,
     "swipe BAT\nwait 1\nswipe OAT\nwait 1\nswipe BOAT\nuntil ScoreScreen 5\nwait 0.5",
     "level 4, 3 coins, 53 diamonds, 1 tickets", nullptr, "", ReachHighestScore},
    {"a replay is paid for", 3,
     "swipe BAT\nwait 1\nswipe OAT\nwait 1\nswipe BOAT\nuntil Replay 9\nwait 0.5\ntap Replay\nwait 1.2",
     "level 3, 0 coins, 50 diamonds, 1 tickets", nullptr, "", ShowScoreAtOnce},
    {"the daily bonus is a chest", 3, "until Claim 10\nwait 0.5\ntap Claim\nuntil NewChestScreen 3",
     "level 3, 0 coins, 50 diamonds, 0 tickets", Chests, "1 chests, day 4", nullptr, ShowChestDay},
    // A task costs two tickets. It is done once its talk was heard.
    {"a task's talk is heard", 6, "wait 0.1", "level 6, 0 coins, 50 diamonds, 9 tickets", Story,
     "1.1.0, 0 found", nullptr, DoTask, R"({"EpisodeNumber":1,"ChapterNumber":1,"GroupNumber":0})"},
    {"a task waits to be confirmed when something is saved", 6, "wait 0.1",
     "level 6, 0 coins, 50 diamonds, 9 tickets", Story, "1.1.0, 0 found", nullptr, SaveBeforeATaskIsConfirmed,
     R"({"EpisodeNumber":1,"ChapterNumber":1,"GroupNumber":0})"},
    {"a task was taken back", 6, "tap TakeBack\nwait 1", "level 6, 0 coins, 50 diamonds, 9 tickets", Story,
     "1.1.0, 0 found", nullptr, SaveBeforeATaskIsConfirmed,
     R"({"EpisodeNumber":1,"ChapterNumber":1,"GroupNumber":0})"},
    {"the talk of a task from the journal is heard", 6, "wait 0.1",
     "level 6, 0 coins, 50 diamonds, 9 tickets", Story, "1.1.0, 0 found", nullptr, StartFromJournal,
     R"({"EpisodeNumber":1,"ChapterNumber":1,"GroupNumber":0})"},
    {"a task is done, and its chapter's gift is due", 6, "wait 0.1",
     "level 6, 50 coins, 50 diamonds, 7 tickets", Story, "1.1.3, 1 found", nullptr, DoTaskUpTo<TaskComplete>,
     R"({"EpisodeNumber":1,"ChapterNumber":1,"GroupNumber":2,"TaskNumbers":[0]})", 2},
    {"the chapter's gift was taken", 6, "tap Box\nuntil Claim 5\nwait 0.5\ntap Claim\nwait 0.5",
     "level 6, 50 coins, 50 diamonds, 7 tickets", Story, "1.1.3, 1 found", nullptr, DoTaskUpTo<Gift>,
     R"({"EpisodeNumber":1,"ChapterNumber":1,"GroupNumber":2,"TaskNumbers":[0]})", 2},
    {"a chapter and its episode are complete", 6, "wait 0.1", "level 6, 350 coins, 90 diamonds, 6 tickets",
     Story, "2.1.0, 0 found", nullptr, DoTaskUpTo<ChapterComplete>,
     R"({"EpisodeNumber":1,"ChapterNumber":5,"GroupNumber":4,"TaskNumbers":[0]})", 6},
    {"a room is cleaned", 12, "wait 0.1", "level 12, 0 coins, 50 diamonds, 4 tickets", BuiltItems,
     "0 built, 0 rewards, in work, 1 chests", nullptr, [](GameRun& game) { StartTask(game, 0); }},
    {"a look is being chosen when something is saved", 12, "until TakeLook 3",
     "level 12, 0 coins, 50 diamonds, 5 tickets", BuiltItems, "1 built, 0 rewards, in work, 0 chests",
     nullptr,
     [](GameRun& game) {
         StartTask(game, 1);
         // This save must not count the unfinished task: five tickets and one built item are
         // expected, as before it began.
         DataController::Instance()->Save();
     }},
    {"a look is paid for", 12, "until TakeLook 3\nwait 0.6\ntap Look3\nwait 0.2\ntap TakeLook\nwait 0.1",
     "level 12, 0 coins, 40 diamonds, 4 tickets", BuiltItems, "2 built, 0 rewards, in work, 0 chests",
     nullptr, [](GameRun& game) { StartTask(game, 1); }},
    {"a house's reward on the way", 12,
     "until TakeLook 3\nwait 0.6\ntap TakeLook\nuntil ScreenAdditionalReward 9",
     "level 12, 30 coins, 50 diamonds, 4 tickets", BuiltItems, "2 built, 1 rewards, in work, 0 chests",
     nullptr, [](GameRun& game) { StartTask(game, 1); }},
    {"a house is done", 12, "until TakeLook 3\nwait 0.6\ntap TakeLook\nuntil ScreenHomeComplete 9",
     "level 12, 100 coins, 60 diamonds, 4 tickets", BuiltItems, "7 built, 3 rewards, complete, 0 chests",
     nullptr, [](GameRun& game) { StartTask(game, 6); }},
    {"a box of the chain was bought", 17, "until InfinityOfferScreen 2\nwait 0.6\ntap Take\nwait 0.1",
     "level 17, 0 coins, 250 diamonds, 0 tickets", Owed, "", OfferBoxForMoney,
     [](GameRun&) { OfferController::Instance()->ShowInfinityOffer(); }},
    {"the piggy bank was opened", 20, "until Buy 5\nwait 1\ntap Buy\nwait 0.1",
     "level 20, 0 coins, 50 diamonds, 0 tickets", Owed, "720 Diamond ", nullptr, FillPiggyBank},
    {"an item of a live event flies", 12, "wait 0.1", "level 12, 1 coins, 50 diamonds, 0 tickets",
     ItemsOfLevel, "1", nullptr, CollectItem},
    {"the last stage of a live event pays", 12, "until ScreenAdditionalReward 9",
     "level 12, 200 coins, 75 diamonds, 0 tickets", EventState, "over", nullptr, FillLastStage},
    {"the last word of a daily puzzle was found", 17,
     "wait 2\ntap Calendar\nwait 2\ntap Play\nuntil DailyGameScreen 10\nwait 2\ntap Dark\nwait 1\n"
     "swipe GRAPE\nwait 3\ntap Dark\nwait 1\nswipe LEMON\nwait 3\nswipe PLUM\nwait 3\nswipe PEAR\nwait 0.1",
     "level 17, 4 coins, 50 diamonds, 0 tickets", DaysOfCalendar, "1 days, 0 gifts", nullptr, StayAtHub},
    {"the calendar's gift appears", 17, "tap Calendar\nuntil Continue 10",
     "level 17, 70 coins, 50 diamonds, 0 tickets", DaysOfCalendar, "4 days, 1 gifts", GiveCoinsForFourDays,
     PassFourDays},
};

} // namespace

// Each row gets a folder of its own, used by two games in turn. A wrong value is reported with the
// row's name and the loop goes on, but a script that fails throws and ends the test.
TEST(Restart, KeepsWhatAMomentGave) {
    for (const Moment& moment : moments) {
        // Outlives both games, as the second must find what the first has saved.
        PlayerFolder folder;
        if (moment.story)
            folder.StandInStory(moment.story, 9, moment.tasksInChapter);
        else
            folder.StandAtLevel(moment.level);
        {
            // The inner block ends this game before the next begins; its destructor flushes the
            // preferences and waits for background work.
            GameRun game(folder);
            // After the start, when the settings exist, and before the hub is entered.
            if (moment.prepare) moment.prepare();
            game.EnterHub();
            if (moment.inHub)
                moment.inHub(game);
            else
                game.Play(IntoTheLevel);
            game.PassTutorials();
            game.Play(moment.script);
        }
        GameRun game(folder);
        // Settings are not part of the player's folder, so the second game needs the same change.
        if (moment.prepare) moment.prepare();
        game.Play("until Play 10\ntap Play\nwait 3"); // something may lie over the hub
        EXPECT_EQ(Balances(), moment.balances) << moment.name;
        if (moment.more) EXPECT_EQ(moment.more(), moment.expected) << moment.name;
    }
}

// It begins without the hub.
TEST(Restart, FindsTheVeryFirstLevelAsItWasLeft) {
    // Nothing is saved here beforehand, so the tap on Play leads straight to the wheel.
    PlayerFolder folder;
    constexpr const char* enter = "until Play 10\ntap Play\nuntil Wheel 10\nwait 1.2";
    {
        GameRun game(folder);
        game.Play(enter);
        game.Play("swipe TEA\nwait 1");
    }
    GameRun game(folder);
    game.Play(enter);
    EXPECT_EQ(WordsFound(), "1");
    EXPECT_EQ(Balances(), "level 1, 201 coins, 50 diamonds, 0 tickets");
    // EAT alone must complete the level. If TEA had been lost, the level would stay open and the
    // wait would fail.
    game.Play("until SecondWord 1\nwait 1\nswipe EAT\nuntil ScreenLevelCompleted 10"); // the first is learnt
}
