/*
 * Checks the rules that the records of a save keep by themselves, with no game running: lookups
 * that add what is missing, a calendar that binds levels to days, and counts of rooms and tasks.
 */
#include "core/data/Data.h"

#include <gtest/gtest.h>

using namespace Quillmere;

TEST(Data, LookupsMakeWhatIsMissingOnce) {
    Data data;
    auto hammer = data.gameData->GetBoosterInfo(BoosterType::Hammer);
    EXPECT_EQ(hammer->BoosterValue, 0);
    EXPECT_EQ(data.gameData->GetBoosterInfo(BoosterType::Hammer), hammer);
    EXPECT_EQ(data.adsData->GetEntityInfo("gift"), data.adsData->GetEntityInfo("gift"));

    data.userData->AddPurchase(ProductIdentificatorType::no_ads);
    data.userData->AddPurchase(ProductIdentificatorType::no_ads);
    EXPECT_TRUE(data.userData->payer);
    EXPECT_EQ(data.userData->GetProductPurchasingCount(ProductIdentificatorType::no_ads), 2);
    EXPECT_EQ(data.userData->GetProductPurchasingCount(ProductIdentificatorType::piggy_bank), 0);

    EXPECT_TRUE(data.tutorialData->SetCompleteTutorial(TutorialType::Combo, 1));
    // False tells that the step was complete already; no second entry may be added.
    EXPECT_FALSE(data.tutorialData->SetCompleteTutorial(TutorialType::Combo, 1));
    EXPECT_EQ(data.tutorialData->TutorialSaveList.size(), 1u);
}

TEST(Data, TheCalendarForgetsOldMonthsAndFreesTheirLevels) {
    CalendarData calendar;
    DateTime november = DateTime::Of(2024, 11, 30), december = DateTime::Of(2024, 12, 1);
    for (auto [year, month] : {std::pair(2024, 11), {2024, 12}, {2025, 1}}) calendar.AddMonth(year, month);
    calendar.BindLevel(november, 7);
    calendar.BindLevel(december, 8);
    calendar.BindLevel(december, 7); // is bound already
    EXPECT_EQ(calendar.GetBindedLevel(november), 7);
    // -1 means that no level has become free, as all months still exist.
    EXPECT_EQ(calendar.GetUnbindedLevel(), -1);

    calendar.RemoveAllBehindMonth(2024, 12);
    // Of three months the one before December goes, and its level 7 is free again.
    ASSERT_EQ(calendar.MonthCount(), 2);
    EXPECT_TRUE(calendar.Monthes()[0]->SameMonth(2024, 12));
    EXPECT_EQ(calendar.GetUnbindedLevel(), 7);
    EXPECT_EQ(calendar.GetBindedLevel(december), 8);

    calendar.GetMonth(2024, 12)->AddDayPassed(1);
    EXPECT_TRUE(calendar.IsDayPassed(december));
    EXPECT_FALSE(calendar.IsDayPassed(november)); // whose month is made anew
    // The question about November added its month to December and January.
    EXPECT_EQ(calendar.MonthCount(), 3);
    // In 2036 each month here is long past, yet a jump this far must not clear the calendar.
    calendar.RemoveAllBehindMonth(2036, 1); // by a clock that is wrong
    EXPECT_TRUE(calendar.IsDayPassed(december));
}

TEST(Data, AHomeCountsItsDoneRoomsAndTheFirstOpenOne) {
    RenovationData::HomeData home;
    for (bool complete : {true, false, false}) {
        auto room = home.Rooms.emplace_back(MakeShared<RenovationData::RoomData>());
        room->IsComplete = complete;
        for (int item = 0; item < 3; ++item)
            room->RoomItems.push_back(MakeShared<RenovationData::RoomItemData>(item, 0, item == 0));
    }
    // The complete room counts all 3 items, the open ones just their first: 3 + 1 + 1 = 4. A
    // complete home counts 3 * 3, whatever its rooms say.
    EXPECT_EQ(home.GetCompletedRoomItemsCount(), 4);
    home.IsComplete = true;
    EXPECT_EQ(home.GetCompletedRoomItemsCount(), 9);
}

TEST(Data, ANewGroupOfStoryTasksStartsItsListAnew) {
    StoryData::StoryCompleted story;
    story.AddCompletedLevel(1, 2, 3, 10, false);
    story.AddCompletedLevel(1, 2, 3, 11, false);
    EXPECT_EQ(story.TaskNumbers, (std::vector{10, 11}));
    // The third number changes from 3 to 4, so 10 and 11 are dropped.
    story.AddCompletedLevel(1, 2, 4, 12, true);
    EXPECT_EQ(story.TaskNumbers, std::vector{12});
    EXPECT_EQ(story.StoryLevel, 3);
}
