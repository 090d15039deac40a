/*
 * Tries out which renovation tasks a home offers, which of them is cheapest, how a built item is
 * saved, and when renovation and single houses unlock. The fixture starts a game at level 11,
 * enters the hub and keeps the one Renovation object, whose state the helpers then change and
 * read. Write replaces the tasks and prices of home 0 with JSON made from a short table, Build
 * marks items as done, and Open and Cheapest turn the answers into plain text. Items are counted
 * from 0 when they are built but from 1 in their names, so Build({0}) finishes Item1.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "core/data/RewardItemInfo.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "engine/data/JsonReader.h"
#include "renovation/HomeConfig.h"
#include "renovation/HouseBalance.h"
#include "renovation/Renovation.h"
#include "renovation/RoomContentConfig.h"
#include "story/MainStory.h"

#include <set>

using namespace Quillmere;

// One home whose tasks and prices a test writes itself.
struct RenovationTest : testing::Test {
    // Declared before the game, so it is destroyed after it and the run keeps its folder to the
    // end.
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;
    Ref<Renovation> renovation;

    RenovationTest() {
        // The level goes into the folder first, because the run is made from that folder on the
        // next line.
        folder.StandAtLevel(11);
        game = std::make_unique<GameRun>(folder);
        game->EnterHub();
        renovation = Renovation::Instance();
    }
    // Each task is its group, its price, and what must be built before it.
    struct Task {
        int group, cost;
        // Names the item this one waits for, such as "Item3"; left empty, the task has no
        // condition.
        std::string after = {};
    };
    // The second task {0, 3} becomes "Item2" in group 0 with a price of 3 tickets. The same quoted
    // name goes into both texts, which is what ties a price to its task.
    static void Write(const std::vector<Task>& tasks) {
        std::string infos, prices;
        for (std::size_t i = 0; i < tasks.size(); ++i) {
            // The comma stands before each entry but the first, which keeps the joined list valid
            // JSON.
            std::string item = "\"Item" + std::to_string(i + 1) + "\"", comma = i ? "," : "";
            infos += comma + R"({"_itemIndex":)" + item + R"(,"_nameKey":)" + item + R"(,"_groupIndex":)" +
                     std::to_string(tasks[i].group);
            if (!tasks[i].after.empty())
                infos += R"(,"_isCanUseConditionShowItem":true,"_conditionItemBuildedIndex":[")" +
                         tasks[i].after + "\"]";
            infos += "}";
            prices += comma + R"({"_itemType":)" + item + R"(,"_currencyType":"Ticket","_cost":)" +
                      std::to_string(tasks[i].cost) + "}";
        }
        auto home = Renovation::Instance()->GetHomeConfig(0);
        ReadJson(R"({"_roomItemsInfo":[)" + infos + "]}", *home->RoomArt(0), "test");
        ReadJson(R"({"_houseItemsBalance":[)" + prices + "]}", *Renovation::Instance()->GetHouseBalance(0),
                 "test");
    }
    // Takes indexes counted from 0 and leaves the look to its default.
    void Build(std::initializer_list<int> items) const {
        for (int item : items) renovation->SetBuildRoomItemToCurrentHome(0, item, true);
    }
    // Each name is followed by a blank, so two open tasks read "Item1 Item2 " and none at all
    // reads "".
    std::string Open() const {
        std::string open;
        for (const auto& task : renovation->GetActiveTasksInCurrentHome()) open += task->NameKey() + " ";
        return open;
    }
    // The price stays null when no task is found, and then the name is returned alone. An expected
    // "" therefore means that neither a name nor a price was filled in.
    std::string Cheapest() const {
        std::string name;
        Shared<RewardItemInfo> price;
        renovation->GetLowCostRenovationTask(name, price);
        return price ? name + " " + std::to_string(price->rewardValue) : name;
    }
    static void SetTickets(int count) { DataController::Instance()->GetGameData()->CurrentTickets = count; }
};

TEST_F(RenovationTest, OffersTheLowestOpenGroup) {
    // Item3 is the cheapest but sits in group 1, so it stays hidden until both items of group 0
    // are built.
    Write({{0, 5}, {0, 3}, {1, 1}});
    EXPECT_EQ(Open(), "Item1 Item2 ");
    Build({0});
    EXPECT_EQ(Open(), "Item2 ");
    Build({1});
    EXPECT_EQ(Open(), "Item3 ");
    Build({2});
    EXPECT_EQ(Open(), "");
}

TEST_F(RenovationTest, AGroupThatWaitsHoldsBackTheNext) {
    // Item2 belongs to group 0 but waits for Item3 of group 1. Once Item1 is built, group 0 is
    // still unfinished, so Item3 is held back as well and nothing is offered.
    Write({{0, 1}, {0, 1, "Item3"}, {1, 1}});
    EXPECT_EQ(Open(), "Item1 ");
    Build({0});
    EXPECT_EQ(Open(), "");
}

TEST_F(RenovationTest, ChoosesTheCheapestTask) {
    // Item2 and Item3 both cost 3, and the earlier one is expected to win the tie.
    Write({{0, 5}, {0, 3}, {0, 3}});
    EXPECT_EQ(Cheapest(), "room_task_1_1_1 1"); // the cleaning comes first
    SetTickets(1);
    EXPECT_TRUE(renovation->IsEnoughCurrencyToAnyActiveRenovationTasks());
    // With the room clean, the items themselves are up for choice. The cheapest now costs 3, so
    // the single ticket that paid for the cleaning no longer suffices.
    renovation->CurrentHome()->Rooms.front()->RoomWasClean = true;
    EXPECT_EQ(Cheapest(), "Item2 3");
    EXPECT_FALSE(renovation->IsEnoughCurrencyToAnyActiveRenovationTasks());
    // Exactly the price is enough.
    SetTickets(3);
    EXPECT_TRUE(renovation->IsEnoughCurrencyToAnyActiveRenovationTasks());
    Build({0, 1, 2});
    EXPECT_EQ(Cheapest(), "");
    EXPECT_FALSE(renovation->IsEnoughCurrencyToAnyActiveRenovationTasks());
}

TEST_F(RenovationTest, AnItemKeepsItsLastLook) {
    // The same item is built twice with different looks. The second call has to change the saved
    // entry, not add another, or the room would hold two records of item 4.
    renovation->SetBuildRoomItemToCurrentHome(0, 4, true, 1);
    renovation->SetBuildRoomItemToCurrentHome(0, 4, true, 2);
    const auto& items = renovation->CurrentHome()->Rooms.front()->RoomItems;
    ASSERT_EQ(items.size(), 1u);
    EXPECT_EQ(items.front()->VariantIndex, 2);
}

TEST_F(RenovationTest, TheLooksOfAnItemDiffer) {
    // Homes are tried from 0 upwards until GetHomeConfig gives nothing, so a new home is covered
    // without a change here.
    for (int home = 0; auto config = renovation->GetHomeConfig(home); ++home)
        for (const auto& item : config->RoomArt(0)->GetRoomArtConfig()->Items()) {
            // A set holds each picture once. If two variants share a sprite, or two have none, it
            // ends up smaller than the list of variants.
            std::set<const Sprite*> looks;
            for (const auto& one : item->Variants()) looks.insert(one->sprite.Find());
            EXPECT_EQ(looks.size(), item->Variants().size()) << home;
        }
}

TEST_F(RenovationTest, OpensAfterItsLevel) {
    RepositoryBase::ConfigRepository().Balance->gameFeatureInfo->openRenovationsLevel = 10;
    // A reference into the game data, so each assignment in the loop changes the level the game
    // sees.
    auto& level = DataController::Instance()->GetGameData()->CurrentLevel;
    // With the threshold at 10, level 10 is locked both ways. Level 11 passes the plain check
    // only, and level 12 passes both, so the second check asks for one level more.
    struct {
        int level;
        bool isLocked, isLockedAfterLevel;
    } cases[] = {{10, true, true}, {11, false, true}, {12, false, false}};
    for (auto& one : cases) {
        level = one.level;
        EXPECT_EQ(renovation->IsRenovationLocked(), one.isLocked) << level;
        EXPECT_EQ(renovation->IsRenovationLocked_TutorialLevelComplete(), one.isLockedAfterLevel) << level;
    }
}

TEST_F(RenovationTest, AHouseWaitsForItsPlaceInTheStory) {
    // Each condition but the first asks for episode 1, chapter 2. With group 3 named, standing in
    // group 3 is too early and group 4 opens the house; chapter 3 opens it whatever the group.
    // Episode 0 stays locked even at chapter 9. Without groups the whole chapter must be over, so
    // group 9 of chapter 2 is not enough.
    struct {
        const char* condition;
        int episode, chapter, group;
        bool isUnlocked;
    } cases[] = {
        {"{}", 0, 0, 0, true},
        {R"({"_isUseGroups":true,"_gropNumber":3})", 1, 2, 3, false},
        {R"({"_isUseGroups":true,"_gropNumber":3})", 1, 2, 4, true},
        {R"({"_isUseGroups":true,"_gropNumber":3})", 1, 3, 0, true},
        {R"({"_isUseGroups":true,"_gropNumber":3})", 0, 9, 9, false},
        {R"({"_isUseGroups":false})", 1, 2, 9, false},
        {R"({"_isUseGroups":false})", 1, 3, 0, true},
    };
    auto story = MainStory::Instance();
    for (const auto& one : cases) {
        HouseUnlockStoryCondition condition;
        ReadJson(one.condition, condition, "test");
        // Reads a second text into the same object and counts on the group fields of the first
        // staying as they were. The "{}" case skips this, so its condition is not in use and the
        // house is open from the start.
        if (std::string_view(one.condition) != "{}")
            ReadJson(R"({"_isUseCondition":true,"_episodeNumber":1,"_chapterNumber":2})", condition, "test");
        story->currentEpisode = one.episode;
        story->currentChapter = one.chapter;
        story->currentLevelGroup = one.group;
        EXPECT_EQ(condition.IsHouseUnlocked(), one.isUnlocked) << one.condition << one.chapter << one.group;
    }
}
