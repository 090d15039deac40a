/*
 * Plays the first house from the map inwards: cleaning, building, paying for looks, rewards and
 * the finished house. Start puts tickets, built items and taken rewards into the data, enters the
 * hub and waits for the room. A building task then runs from Face, which takes a ticket, over
 * Confirm to the choice of a look and TakeLook. Whoever leaves that path before a look is taken
 * gets the ticket back. The tests compare both the screen and the saved data.
 */
#include "ConfirmTask.h"
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "engine/LogLines.h"
#include "engine/ui/Pointer.h"
#include "engine/ui/Text.h"
#include "renovation/Renovation.h"
#include "renovation/room/Room.h"
#include "renovation/room/VisualRoomItem.h"
#include "ui/GUIController.h"
#include "ui/screens/MainScreen.h"

using namespace Quillmere;

// From the map into the first house, and through its tasks.
struct PlayRoomTest : testing::Test {
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;

    // With a clean first room when something is built in it.
    void Start(int tickets, const std::string& built = "", int rewardsTaken = 0, bool isOldUser = false) {
        folder.StandAtLevel(12);
        game = std::make_unique<GameRun>(folder);
        game->Play("until Play 10");
        // The data is changed while the start screen waits for Play, so that the hub and the room
        // are entered with it.
        auto data = DataController::Instance();
        data->getUserData()->oldUser = isOldUser;
        data->GetGameData()->CurrentTickets = tickets;
        House()->Rooms.front()->RoomWasClean = !built.empty();
        // The index is that of the last reward taken: 0 taken gives -1, and 2 taken give 1.
        House()->RewardIndex = rewardsTaken - 1;
        // Each character is the number of one item, so "012" builds items 0, 1 and 2.
        for (char item : built) Renovation::Instance()->SetBuildRoomItemToCurrentHome(0, item - '0', true);
        game->EnterHub();
        if (isOldUser)
            Renovation::Instance()->StartRenovationTask(0); // their hub shows no map at first
        else
            game->Play("until LakeHousePin 5\nwait 1\ntap LakeHousePin/PinFace");
        game->Play("until RoomScreen 5\nwait 1.5");
    }
    void Confirm() { ConfirmTask(*game); }
    static int Tickets() { return Service<CurrencyService>()->GetCurrencyCount(RewardTypeEnum::Tickets); }
    static Shared<RenovationData::HomeData> House() {
        return DataController::Instance()->GetRenovationData()->HomesData.front();
    }
    static bool IsBuilt(int item, int look) {
        Shared<RenovationData::RoomItemData> saved;
        // saved is read only after the item was found, so the order of these checks matters. Looks
        // count from 0 here but from 1 on the screen: Look3 is look 2.
        return Renovation::Instance()->TryGetBuildedRoomItem(0, 0, item, saved) && saved->IsBuilded &&
               saved->VariantIndex == look;
    }
};

TEST_F(PlayRoomTest, TheFirstRoomIsCleanedAndFurnished) {
    Start(3);
    // The image is kept and its sprite is read again at the end, to see that cleaning has changed
    // the walls.
    auto walls = FindShown("RoomScreen")->GetDown<Room>()->Host().Find("Back")->Get<Image>();
    auto dirty = walls->sprite;
    game->Play("tap Face");
    EXPECT_EQ(Tickets(), 2);
    game->Play("wait 1");
    EXPECT_FALSE(FindShown("TakeBack")); // the first cleaning cannot be put off
    Confirm();
    EXPECT_TRUE(House()->Rooms.front()->RoomWasClean);
    // The cleaning brings a chest, which has to be closed before the next task can be tapped.
    game->Play("until NewChestScreen 5\nwait 1\ntap Continue\nuntil Face 5\nwait 1.5");
    EXPECT_NE(walls->sprite, dirty);

    game->Play("tap Face");
    Confirm();
    // No look is tapped, so the first one is taken.
    game->Play("until TakeLook 3\nwait 0.6\ntap TakeLook\nwait 4");
    EXPECT_TRUE(IsBuilt(0, 0));
    EXPECT_EQ(Tickets(), 1);
    EXPECT_EQ(DataController::Instance()->GetRenovationData()->RenovationLevel, 2);
}

// Its bubble unfolds below the finger.
TEST_F(PlayRoomTest, ASecondTapConfirmsNothing) {
    Start(3);
    LogLines log;
    // The second tap comes as soon as the bubble is there, as from a player who taps twice. It
    // must neither confirm nor log anything, and Confirm must still work afterwards.
    game->Play("tap Face\nuntil Panel/Icon 3\ntap Panel/Icon\nwait 1.5");
    EXPECT_FALSE(House()->Rooms.front()->RoomWasClean);
    EXPECT_EQ(log.All(), "");
    Confirm();
    EXPECT_TRUE(House()->Rooms.front()->RoomWasClean);
}

TEST_F(PlayRoomTest, APriceComesBack) {
    // With item 0 built the room counts as clean, and the next task is item 1.
    Start(5, "0");
    game->Play("tap Face\nwait 1");
    EXPECT_EQ(Tickets(), 4);
    game->Play("wait 0.5\ntap TakeBack\nwait 1");
    EXPECT_EQ(Tickets(), 5);

    game->Play("tap Face");
    Confirm();
    // The task was confirmed this time, but closing the looks without a choice still returns the
    // ticket.
    game->Play("until CloseLooks 3\nwait 0.6\ntap CloseLooks\nwait 1.5");
    EXPECT_EQ(Tickets(), 5);
    EXPECT_TRUE(FindShown("Face")); // the controls are there again
    EXPECT_FALSE(IsBuilt(1, 0));

    DataController::Instance()->GetGameData()->CurrentDiamond = 0; // too few for that look
    game->Play("tap Face");
    Confirm();
    // Look3 costs diamonds, so the shop opens instead. The item stays unbuilt and the ticket comes
    // back as well.
    game->Play("until TakeLook 3\nwait 0.6\ntap Look3\nwait 0.2\ntap TakeLook\nuntil ShopGemsScreen 3");
    EXPECT_EQ(Tickets(), 5);
    EXPECT_FALSE(IsBuilt(1, 2));
}

// It is paid for while the controls are still coming back from the one before.
TEST_F(PlayRoomTest, ATaskHoldsThePlayerWhileItsPriceFlies) {
    Start(5, "0");
    // The tickets go from 5 to 4, back to 5 and to 4 again, all before the controls have settled.
    game->Play("tap Face\nwait 1.5\ntap TakeBack\nwait 0.35\ntap Face\nwait 0.4");
    EXPECT_EQ(Tickets(), 4);
    // TakeBack can only turn up if the tap on Leave has not led the player out of the room.
    game->Play("tap Leave\nuntil TakeBack 2");
}

TEST_F(PlayRoomTest, ATaskStandsAtTheSamePlaceWheneverTheRoomIsEntered) {
    Start(5, "0");
    // Finds the button anew at each call, as the room is left and entered in between.
    auto place = [] { return FindShown("BuildRoomItemButton")->WorldPosition(); };
    Vector2 first = place();
    game->Play(
        "tap Leave\nuntil LakeHousePin 5\nwait 1\ntap LakeHousePin/PinFace\nuntil RoomScreen 5\nwait 1.5");
    EXPECT_LT(Distance(place(), first), 0.01f);
}

TEST_F(PlayRoomTest, WhoIsLedAwayHasChosenNothing) {
    Start(5, "0");
    game->Play("tap Face");
    Confirm();
    game->Play("until TakeLook 3\nwait 0.6");
    // Shows another screen from outside, without a tap on CloseLooks. The open task must still be
    // given up and its ticket returned.
    GUIController::Instance()->ShowScreen<MainScreen>(true);
    game->Play("wait 2");
    EXPECT_EQ(Tickets(), 5);
    Renovation::Instance()->StartRenovationTask(0);
    // A tap that opens the shop proves that the buttons work again in the room entered anew.
    game->Play("until Face 5\nwait 1.5\ntap TopBar/Panels/Diamonds\nuntil ShopGemsScreen 3");
}

TEST_F(PlayRoomTest, ALookIsPaidForAndProgressIsRewarded) {
    Start(5, "0");
    int diamonds = Service<CurrencyService>()->GetCurrencyCount(RewardTypeEnum::Diamond);
    game->Play("tap Face");
    Confirm();
    // The looks must ignore this tap. Had it counted, the first look would be built and Look3
    // could no longer be chosen below.
    game->Play("until TakeLook 3\nwait 0.15\ntap TakeLook"); // too early
    auto look = FindShown("Look1/Look")->Get<Image>();
    EXPECT_TRUE(FindShown("Look3/CostTag"));
    EXPECT_LE(look->Area().Size().y, look->Host().Size().y + 1); // in its frame
    game->Play("wait 0.6\ntap Look3\nwait 0.2\ntap TakeLook\nwait 3");
    EXPECT_TRUE(IsBuilt(1, 2));
    EXPECT_EQ(Service<CurrencyService>()->GetCurrencyCount(RewardTypeEnum::Diamond), diamonds - 10);
    game->Play("until ScreenAdditionalReward 5\nuntil Continue 5\nwait 0.5\ntap Continue\nuntil Claim "
               "3\nwait 0.5\ntap Claim\nwait 4");
    // This was the second item of the room, and it brought the first reward: the index went from
    // -1 to 0.
    EXPECT_EQ(House()->RewardIndex, 0);
    EXPECT_TRUE(GUIController::Instance()->CurrentScreen()->CanUseButton());

    // Leaves and comes back, so that the look is checked in a room entered anew and not just where
    // it was chosen.
    game->Play("tap Leave\nuntil LakeHousePin 5\nwait 1\ntap LakeHousePin/PinFace\nuntil Face 5");
    EXPECT_TRUE(FindShown("HouseBox1/Done"));
    auto items = GUIController::Instance()->CurrentScreen()->Host().GetAllDown<VisualRoomItem>(false);
    auto chosen = std::ranges::find(items, 1, &VisualRoomItem::Index);
    ASSERT_NE(chosen, items.end());
    EXPECT_EQ((*chosen)->Sprite(), (*chosen)->OwnVariants().at(2)) << "at the next visit";
}

TEST_F(PlayRoomTest, TheLastItemCompletesTheHouse) {
    // The room has seven items and 0 to 5 are built, so one task is left.
    Start(5, "012345", 2);
    game->Play("tap Face");
    Confirm();
    game->Play("until TakeLook 3\nwait 0.6\ntap TakeLook\nuntil ScreenHomeComplete 6");
    EXPECT_TRUE(House()->IsComplete);
    EXPECT_EQ(Renovation::Instance()->CurrentHomeIndex(), 1);
}

// Closed before that, it is completed at the next visit.
TEST_F(PlayRoomTest, AFullRoomCompletesItsHouse) {
    // All seven items are built but the house is not marked complete. There is no ticket and
    // nothing is tapped, so entering the room has to complete it.
    Start(0, "0123456", 2);
    game->Play("until ScreenHomeComplete 6");
    EXPECT_TRUE(House()->IsComplete);
    EXPECT_EQ(Service<CurrencyService>()->GetCurrencyCount(RewardTypeEnum::Money), 100);
}

TEST_F(PlayRoomTest, WithoutTicketsALevelIsStartedFromTheRoom) {
    Start(0, "0");
    game->Play("tap Face\nuntil TicketsHintScreen 3\nwait 1\ntap PlayLevel\nuntil Wheel 10");
}

TEST_F(PlayRoomTest, PlayersOfTheOldBalanceTalkAndGetChests) {
    Start(5, "", 0, true);
    EXPECT_FALSE(FindShown("HouseTrack")); // the others have a bar with rewards
    game->Play("tap Face");
    Confirm();
    game->Play("until Said 3\nwait 0.3\ntap Talk\nwait 0.4\ntap Talk");
    game->Play(
        "until NewChestScreen 3\nwait 1\ntap Continue\nuntil Face 5\nwait 1.5\ntap Info\nuntil PartText 2");
    // The room has been cleaned by now, but no item is built, and cleaning alone adds nothing to
    // the progress.
    EXPECT_EQ(FindShown("PartText")->Get<Text>()->text, "0%");
}

TEST_F(PlayRoomTest, TheChestOfAHouseSaysWhatItIsFor) {
    Start(0, "0123456", 2, true);
    game->Play("until NewChestScreen 6\nwait 0.5");
    EXPECT_EQ(FindShown("NewChestScreen/Title")->Get<Text>()->text, "The house is done!");
}

TEST_F(PlayRoomTest, AFingerPointsAtPlayWhileThereAreLevels) {
    Start(0, "0");
    for (int level : {12, 301}) {
        DataController::Instance()->GetGameData()->CurrentLevel = level;
        // The hint from level 12 has to go before level 301 is tried, so each round begins with a
        // touch away from it. The 2 seconds after it leave time for a new hint to come.
        Pointer::Press({20, 500});
        game->Frame();
        Pointer::Release({20, 500});
        game->Run(2);
        EXPECT_EQ(!!FindShown("PlayHint"), level == 12) << level;
    }
}
