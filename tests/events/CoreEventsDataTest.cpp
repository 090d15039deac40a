#include "events/CoreEventsData.h"

#include "core/data/EventRecords.h"
#include "core/data/GameEnums.h"
#include "engine/TestRun.h"
#include "engine/data/JsonReader.h"
#include "events/GeneralEventData.h"

#include <gtest/gtest.h>

#include <set>

using namespace Quillmere;

namespace {

struct CoreEventsDataTest : ::testing::Test {
    TestRun engine;
    DateTime now = DateTime::Of(2026, 5, 20, 12);
    Shared<CoreEventsConfig> config = MakeShared<CoreEventsConfig>();
    Shared<SerializableCoreEventData> saved = MakeShared<SerializableCoreEventData>();
    Owned<CoreEventsData> data;

    CoreEventsDataTest() {
        DateTime::SetZone("UTC");
        DateTime::SetClock([this] { return now.ticks; });
        ReadJson(R"({
            "_use": true, "_eventTime": {"_days": 1, "_hours": 1, "_mins": 1, "_seconds": 1},
            "_delayReplayTime": {"_hours": 2},
            "_events": [{"_id": "moths", "_stageCount": 2, "_itemsToPassStage": [10, 5]}]})",
                 *config, "test");
        Load();
    }
    ~CoreEventsDataTest() override {
        data.reset();
        DateTime::SetClock({});
        DateTime::SetZone("");
    }
    void Load() { data = MakeOwned<CoreEventsData>(saved, config); }
    Ref<ActiveEventData> Start(const std::string& id) {
        data->AddEventToActivation(id);
        return data->AddActiveEvent();
    }
};

} // namespace

TEST_F(CoreEventsDataTest, TellsTheTimeThatIsLeft) {
    auto run = Start("moths");
    EXPECT_EQ(run->TimerText(), "1d 1h");
    engine.Run(3600 + 62); // the clock stands still, the timer does not
    EXPECT_EQ(run->TimerText(), "23:59:59");

    data->Serialize();
    now = now.AddDays(2);
    Load();
    EXPECT_EQ(data->ActiveEvent()->TimerText(), "00:00:00");
    EXPECT_EQ(data->ActiveEvent()->SecondsLeft(), 0);
}

TEST_F(CoreEventsDataTest, EachEventHasItsTurn) {
    for (auto id : {"a", "moths", "c", "d"}) data->AddEventToOrder(id);
    Start("moths");
    data->TransferActiveEventToEndOfQueue();
    EXPECT_EQ(data->EventsActivationOrder(), (std::vector<std::string>{"a", "d", "c", "moths"}));
    std::string turns;
    for (int i = 0; i < 5; ++i) {
        data->CompleteEvent();
        turns += data->GetFirstEventInOrder() + " ";
        Start(data->GetFirstEventInOrder());
        data->TransferActiveEventToEndOfQueue();
    }
    EXPECT_EQ(turns, "a d c moths a ");
    data->CompleteEvent();
    data->AddEventToActivation("a");
    EXPECT_THROW(data->AddEventToActivation("a"), std::invalid_argument);
}

TEST_F(CoreEventsDataTest, AStageTakesNoMoreThanItNeeds) {
    auto run = Start("moths");
    run->SetProgressToAdd(8);
    run->AddStageProgress(data->ItemsForStage());
    run->SetProgressToAdd(3);
    EXPECT_TRUE(data->CanStageBeCompleted());
    EXPECT_EQ(data->ItemsForStage(), 2);
    run->AddStageProgress(2);
    EXPECT_EQ(run->StageProgressToAdd(), 1);
    EXPECT_EQ(data->StageProgressPart(), 1);
}

TEST_F(CoreEventsDataTest, RewardsAreClaimedStageByStage) {
    auto run = Start("moths");
    for (int i = 0; i < 3; ++i) run->CompleteStage();
    run->IncreaseReceivedRewardIndex();
    run->IncreaseReceivedRewardIndex();
    EXPECT_FALSE(run->RewardReceived());
    run->IncreaseReceivedRewardIndex();
    EXPECT_TRUE(run->RewardReceived());
    EXPECT_EQ(run->LastReceivedRewardStage(), 3);
}

TEST_F(CoreEventsDataTest, IsTheSameAfterASave) {
    data->AddEventToOrder("moths");
    std::string uniqId = Start("moths")->UniqId();
    data->GetGeneralEventData("moths")->RewardPoolIndex = 1;
    data->Serialize();
    Load();
    EXPECT_EQ(data->ActiveEvent()->UniqId(), uniqId);
    EXPECT_EQ(data->GetGeneralEventData("moths")->RewardPoolIndex, 1);
    EXPECT_TRUE(data->IsEventInOrder("moths"));

    data->CompleteEvent();
    data->Serialize();
    Load();
    EXPECT_FALSE(data->IsEventActive());
    EXPECT_FALSE(data->CanEventBeActivated()); // a pause comes first
    now = now.AddSeconds(7200);
    EXPECT_TRUE(data->CanEventBeActivated());
}

TEST(ButterflyDataTest, CountsAnewInAnotherLevelOrRun) {
    ButterflyData data;
    auto info = data.GetButterflyInfo(GameTypeEnum::None);
    auto countAfter = [&](int level, const std::string& run) {
        info->ItemCollectedCount = 3;
        data.SetNewLevelInfo(GameTypeEnum::None, level, run);
        return info->ItemCollectedCount;
    };
    EXPECT_EQ(countAfter(7, "run"), 0);
    EXPECT_EQ(countAfter(7, "run"), 3);
    EXPECT_EQ(countAfter(7, "next"), 0);
    EXPECT_EQ(countAfter(8, "next"), 0);
}

TEST(CoreEventNotificationsSettingsTest, DrawsAnyKeyButTheLast) {
    TestRun engine;
    CoreEventNotificationsSettings settings;
    ReadJson(R"({"_startNotificationKeys": ["a", "b", "c"], "_firstNotificationKeys": ["only"]})", settings,
             "test");
    std::set<std::string> drawn;
    for (int i = 0; i < 60; ++i) drawn.insert(settings.RandomStartNotificationKey());
    EXPECT_EQ(drawn, (std::set<std::string>{"a", "b"}));
    EXPECT_EQ(settings.RandomFirstNotificationKey(), "only");
    EXPECT_EQ(settings.RandomLastHourNotificationKey(), "");
}
