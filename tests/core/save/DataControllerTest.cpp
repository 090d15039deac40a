/*
 * Checks how DataController carries a player's save through starts of the game, old and damaged
 * files, wrong clocks and a copy in the cloud. A test writes a file into PlayerFolder or fills the
 * CloudStore part, starts a GameRun on it, changes records through DataController and calls Save;
 * a later GameRun on the same folder then shows what was kept. The first game must be gone before
 * the next begins, hence the inner scopes. Tests of clocks use GameAt, and put the real clock back
 * at their end.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/Version.h"
#include "core/data/Data.h"
#include "core/data/Dates.h"
#include "core/repositories/AdsRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "economy/chests/ChestDataHandler.h"
#include "economy/energy/EnergyManager.h"
#include "engine/LogLines.h"
#include "engine/async/AtExit.h"
#include "engine/data/JsonReader.h"
#include "engine/data/JsonWriter.h"
#include "events/CoreEventsData.h"
#include "services/ads/RewardVideoInfo.h"
#include "services/cloud/FacebookManager.h"
#include "services/outside/CloudStore.h"
#include "services/outside/CloudSuite.h"
#include "services/outside/SocialNetwork.h"

#include <limits>

using namespace Quillmere;

namespace {

// Binary is the file the game writes now; Legacy is the JSON one, read when no binary save stands
// beside it.
constexpr const char* Binary = DataController::_TXT_DATA_NAME;
constexpr const char* Legacy = DataController::_JSON_DATA_NAME;

// The copy that another device would have written.
std::string CloudCopy(int level, int episode, int money) {
    Data copy;
    copy.userData->userId = "from the cloud";
    copy.gameData->CurrentLevel = level;
    copy.gameData->CurrentMoney = money;
    copy.dailyBonusData->NextDailyBonusTime = DateText(DateTime::Now().AddDays(365)); // by its clock
    copy.serializableRewardVideoInfo->_showCount = 3;
    copy.storyData->StoryCompletedData->EpisodeNumber = episode;
    return WriteJson(copy);
}

// The clock shows that when the game starts, and stands still.
struct GameAt : GameRun {
    // Set runs as an argument of the base class, so the clock shows the given time before the game
    // starts.
    GameAt(const PlayerFolder& folder, const std::string& now) : GameRun(Set(folder, now)) {}
    static const std::string& Set(const PlayerFolder& folder, const std::string& now) {
        DateTime::SetClock([ticks = DateTime::Parse(now).ToUtc().ticks] { return ticks; });
        return folder;
    }
};

DateTime NextGift() {
    return DateFromText(DataController::Instance()->GetDailyBonusData()->NextDailyBonusTime);
}
CoreEventsData& Events() { return *RepositoryBase::CoreRepository().CoreEventData; }

} // namespace

TEST(DataController, GivesANewPlayerTheBalances) {
    PlayerFolder folder;
    {
        GameRun game(folder);
        auto data = DataController::Instance();
        EXPECT_EQ(data->GetGameData()->CurrentLevel, 1);
        EXPECT_EQ(data->GetGameData()->CurrentMoney, 200);
        EXPECT_EQ(data->GetGameData()->BoosterData.size(), 7u);
        EXPECT_FALSE(data->getUserData()->userId.empty());
        // 7 differs from the 200 of a new player, so the second start shows whether it loaded the
        // save.
        data->GetGameData()->CurrentMoney = 7;
        data->Save();
    }
    GameRun game(folder);
    EXPECT_EQ(DataController::Instance()->GetGameData()->CurrentMoney, 7);
}

TEST(DataController, ConvertsAnOldSaveOnce) {
    PlayerFolder folder;
    folder.StandAtLevel(9);
    {
        GameRun game(folder);
        EXPECT_EQ(DataController::Instance()->GetGameData()->CurrentLevel, 9);
        EXPECT_FALSE(UserFiles::Exists(Legacy));
    }
    folder.StandAtLevel(3); // beside a binary save it does not count
    GameRun game(folder);
    EXPECT_EQ(DataController::Instance()->GetGameData()->CurrentLevel, 9);
    EXPECT_TRUE(UserFiles::Exists(Legacy));
}

TEST(DataController, AnOldSaveStaysUntilTheNewOneStands) {
    PlayerFolder folder;
    folder.StandAtLevel(9);
    std::filesystem::create_directory(folder.path + "/" + Binary + ".new"); // nothing can be written there
    GameRun game(folder);
    // The JSON save is still read; it may be deleted only after a binary one could be written,
    // which fails here.
    EXPECT_EQ(DataController::Instance()->GetGameData()->CurrentLevel, 9);
    EXPECT_TRUE(UserFiles::Exists(Legacy));
}

TEST(DataController, AClockThatIsBehindForSomeStartsEndsNothing) {
    // Puts the real clock back even when the test leaves early, or later tests would run at a
    // false time.
    AtExit clock([] { DateTime::SetClock({}); });
    // The true starts are at 12-22T10:00 and 12-24T09:00, and the gift falls due between them.
    // Each list holds the starts in between, by a clock that is behind; a pair 20 minutes apart
    // shows one that goes on from there.
    for (std::vector<std::string> lies : {std::vector<std::string>{"2000-01-01"},
                                          {"2020-06-01", "2020-06-01T00:20", "2000-01-01"},
                                          {"2026-12-21T10:00", "2026-12-21T10:20"}}) {
        PlayerFolder folder;
        folder.Save(R"("gameData":{"CurrentLevel":20},"dailyBonusData":{"NextDailyBonusTime":")" +
                    DateText(DateTime::Parse("2026-12-23T09:59")) + "\"}");
        double eventLeft = 0;
        {
            GameAt game(folder, "2026-12-22T10:00");
            Events().AddEventToActivation("moths");
            eventLeft = Events().AddActiveEvent()->SecondsLeft();
            DataController::Instance()->Save();
        }
        for (const auto& lie : lies) {
            GameAt game(folder, lie);
            EXPECT_GT(NextGift(), DateTime::Now()) << lie;
            DataController::Instance()->Save();
        }
        GameAt game(folder, "2026-12-24T09:00");
        // The time is back to the minute at which it was set: corrections for the false starts
        // must not add up.
        EXPECT_EQ(NextGift().ToText(), "2026-12-23T09:59:00") << lies.front();
        // From the 22nd at 10:00 to the 24th at 09:00 are 47 hours, which the event has used up,
        // however many false starts lay between.
        EXPECT_NEAR(Events().ActiveEvent()->SecondsLeft(), eventLeft - 47 * 3600, 60) << lies.front();
    }
}

// It is set while the game runs, and may show another time at the next starts.
TEST(DataController, AClockThatRanAheadForAWhileLocksNothing) {
    AtExit clock([] { DateTime::SetClock({}); });
    for (std::vector<std::string> lies : {std::vector<std::string>{"2026-12-24T10:00"},
                                          {"2027-01-20T10:00"},
                                          {"2026-12-28T10:00", "2026-12-28T10:20"},
                                          {"2027-02-10T10:00", "2027-02-13T10:00", "2027-02-13T10:20"},
                                          {"2036-01-01T10:00", "2036-01-01T10:20"},
                                          {"2027-02-10T10:00", "2036-01-01T10:00"}}) {
        PlayerFolder folder;
        folder.Save(R"("gameData":{"CurrentLevel":20})");
        for (const auto& lie : lies) {
            // The first lie begins while the game runs, so that game starts at the true time;
            // later lies are there from the start. Texts are compared, so the first must not come
            // twice in a list.
            GameAt game(folder, lie == lies.front() ? "2026-12-22T10:00" : lie);
            auto data = DataController::Instance();
            if (lie == lies.front()) {
                GameAt::Set(folder, lie);
                data->LastPurchaseTime = DateTime::Parse("2026-12-20"); // the clock was right then
                // Tomorrow at 09:36 by the false clock, as 0.4 days are 9.6 hours: for the lie of
                // 2036 that is 2036-01-02.
                data->GetDailyBonusData()->NextDailyBonusTime = DateText(DateTime::Today().AddDays(1.4));
                data->GetOffersData()->SetTimeToUnlockOffer(DateTime::Now().AddDays(3));
                data->ChestDataHandler().AddPlayerChest(ChestType::middle, false);
                data->ChestDataHandler().SetActivateChest(ChestType::middle);
                Events().CompleteEvent();
            }
            data->Save();
        }
        {
            // One start under the true clock has to be enough to bring the times back; the next
            // start reads them from its save.
            GameAt game(folder, "2026-12-22T12:00");
            DataController::Instance()->Save();
        }
        // Three days and two hours after the locks were truly set: gift, chest and replay delay
        // must be over, and the offer, locked for three days, may wait two more at most.
        GameAt game(folder, "2026-12-25T12:00");
        auto data = DataController::Instance();
        EXPECT_EQ(data->LastPurchaseTime.ToText(), "2026-12-20T00:00:00") << lies.front();
        EXPECT_LE(NextGift(), DateTime::Now()) << lies.front();
        EXPECT_LE(data->GetOffersData()->TimeToUnlockOffer(), DateTime::Now().AddDays(2)) << lies.front();
        EXPECT_EQ(data->ChestDataHandler().CheckChestTime(), 0) << lies.front();
        EXPECT_TRUE(Events().IsReplayDelayTimePassed()) << lies.front();
    }
}

TEST(DataController, ASaveFromElsewhereLocksNothing) {
    // Until when its clock, which ran ahead, was seen, and until when its gift waits.
    std::pair<double, double> days[] = {{0, 365}, {0.4, 365}, {3, 2.9}, {3, 3.9}, {20, 19.9}, {20, 20.9}};
    // With {3, 3.9} the save was last used three days ahead and its gift waits 0.9 days longer,
    // which looks sound by its own clock; by ours it must come within two days.
    for (auto [login, gift] : days) {
        PlayerFolder folder;
        folder.Save(R"("gameData":{"CurrentLevel":20,"LastLoginDateTime":")" +
                    DateText(DateTime::Now().AddDays(login)) +
                    R"("},"dailyBonusData":{"NextDailyBonusTime":")" +
                    DateText(DateTime::Now().AddDays(gift)) + "\"}");
        GameRun game(folder);
        EXPECT_LE(NextGift(), DateTime::Now().AddDays(2)) << login << " " << gift;
    }
}

TEST(DataController, WhatIsStillToComeOutlivesARestart) {
    PlayerFolder folder;
    folder.StandAtLevel(9);
    // 31, 35 and 40 days are real spans here, and must not be cut like the far dates of a wrong
    // clock.
    const DateTime nextMonth = DateTime::Now().AddDays(31);
    auto lock = [] { return DataController::Instance()->GetLockTimeInfo("sale"); };
    {
        GameRun game(folder);
        lock()->unlockTime = nextMonth;
        EnergyManager::Instance().SetIsInfinityEnergy(40 * 86'400);
        // Changed before the event is activated, as the event takes its length from there.
        ReadJson(R"({"_eventTime":{"_days":35}})", *RepositoryBase::ConfigRepository().CoreEvents, "test");
        Events().AddEventToActivation("moths");
        Events().AddActiveEvent();
        DataController::Instance()->Save();
    }
    GameRun game(folder);
    EXPECT_NEAR(SecondsBetween(lock()->unlockTime, nextMonth), 0, 2);
    EXPECT_NEAR(EnergyManager::Instance().GetCurrentInfinityTimer(), 40 * 86'400, 60);
    EXPECT_NEAR(Events().ActiveEvent()->SecondsLeft(), 35 * 86'400, 60);
}

TEST(DataController, KeepsADamagedSaveAndBeginsAnew) {
    PlayerFolder folder;
    // The stream is a temporary and closes at the end of the line, so the game finds the whole
    // text on disk.
    std::ofstream(folder.path + "/" + Binary) << "half a sa";
    GameRun game(folder);
    auto data = DataController::Instance();
    EXPECT_EQ(data->GetGameData()->CurrentLevel, 1);
    EXPECT_EQ(data->GetGameData()->CurrentMoney, 200);
    EXPECT_EQ(UserFiles::Read(std::string(Binary) + ".damaged-1"), "half a sa");
}

// Also what a record cannot be without, such as a level.
TEST(DataController, StartsWithASaveThatLacksParts) {
    // Each part is a JSON piece with null, a level below 1 or a list entry of nothing where the
    // game needs a record.
    for (std::string part : {R"("userData":null)", R"("gameData":{"CurrentLevel":-3,"BoosterData":[null]})",
                             R"("storyData":{"StoryCompletedData":null})", R"("serializableGoalData":null)",
                             R"("tutorialData":{"TutorialSaveList":[null,{"step":1}]})"}) {
        PlayerFolder folder;
        std::ofstream(folder.path + "/" + Legacy) << R"({"data":{)" << part << "}}";
        LogLines log;
        GameRun game(folder);
        game.Play("until Play 10\ntap Play\nuntil Wheel 20"); // the first level
        EXPECT_EQ(log.All(), "") << part;
    }
}

TEST(DataController, ComparesVersions) {
    // 1.10 is not below 1.7, so the second part counts as a number. The third does not: 1.7.1 is
    // not below 1.7.0031, though 1 is less than 31.
    struct {
        const char *previous, *target;
        bool below;
    } cases[] = {{"1.6.9", "1.7.0031", true},   {"1.7.0031", "1.7.0031", false}, {"1.7.1", "1.7.0031", false},
                 {"1.10.0", "1.7.0031", false}, {"1.7.0030", "1.7.0031", true},  {"2.0", "1.7.0031", false}};
    for (const auto& one : cases)
        EXPECT_EQ(IsVersionBelow(one.previous, one.target), one.below) << one.previous;
}

TEST(DataController, AdoptsACloudCopyThatIsAhead) {
    // A copy at the same level is adopted, one level less is refused, and an episode of -1 refuses
    // even level 9 against 5.
    struct {
        int local, level, episode, money;
        bool adopted;
    } cases[] = {{5, 6, 0, 900, true},
                 {5, 5, 0, 900, true},
                 {5, 4, 0, 900, false},
                 {5, 9, -1, 900, false},
                 {1, 6, 0, 900, true}}; // on a new device
    for (const auto& one : cases) {
        PlayerFolder folder;
        if (one.local > 1) folder.StandAtLevel(one.local);
        GameRun game(folder);
        auto data = DataController::Instance();
        Part<CloudStore>().nodes["me"] = CloudCopy(one.level, one.episode, one.money);
        std::optional<bool> answer;
        data->ConnectBaseData(Callback<bool>::Free([&](bool adopted) { answer = adopted; }), "face", "me");
        game.Run(0.5);
        EXPECT_EQ(answer, one.adopted) << one.level;
        EXPECT_EQ(data->GetGameData()->CurrentMoney == one.money, one.adopted) << one.level;
        if (one.adopted) EXPECT_LE(NextGift(), DateTime::Now().AddDays(2));
        // The user record takes over the id even when the game data of the copy is refused.
        EXPECT_EQ(data->getUserData()->userId, "from the cloud");
        int videos = RepositoryBase::AdsRepository().RewardVideoInfo->ShowCount();
        EXPECT_EQ(videos, one.adopted ? 3 : 0); // runtime objects follow
        EXPECT_EQ(data->SerializableRewardVideoInfo()->_showCount, videos);
    }
}

TEST(DataController, ClearedDataServesTheRunningGame) {
    PlayerFolder folder;
    folder.StandAtLevel(5);
    GameRun game(folder);
    auto data = DataController::Instance();
    data->RemoveOldData();
    EXPECT_EQ(data->GetGameData()->CurrentLevel, 1);
    // 200 of a new player and 5 earned: a service that still held the old record would change that
    // one instead.
    Service<CurrencyService>()->EarnCurrency(RewardTypeEnum::Money, 5, EarnedSource::Gift);
    EXPECT_EQ(data->GetGameData()->CurrentMoney, 205);
}

TEST(DataController, NumbersAtTheEndOfTheirRangeCanBeCountedOn) {
    PlayerFolder folder;
    folder.StandAtLevel(std::numeric_limits<int>::max());
    GameRun game(folder);
    // One more than the greatest int would be undefined, so loading has to leave room above the
    // level, yet keep it past two billion.
    EXPECT_GT(++DataController::Instance()->GetGameData()->CurrentLevel, 2'000'000'000);
}

TEST(DataController, UploadsOnceInThreeSecondsAndOnlyWithFocus) {
    PlayerFolder folder;
    GameRun game(folder);
    auto data = DataController::Instance();
    Part<SocialNetwork>().token = {"token", "face"};
    data->ConnectBaseData({}, "face", "me");
    game.Run(0.1);
    // The second save uploads. The one a second later is too soon, and the next comes 1 + 2.1 =
    // 3.1 seconds after the upload, past the pause of three.
    struct {
        double secondsLater;
        bool focused, uploaded;
    } saves[] = {{0, false, false}, {0, true, true}, {1, true, false}, {2.1, true, true}};
    for (const auto& save : saves) {
        game.Run(save.secondsLater);
        World::TellFocus(save.focused);
        // Emptied before each save, so me is there only if this save put it there.
        Part<CloudStore>().nodes.clear();
        data->Save();
        EXPECT_EQ(Part<CloudStore>().nodes.contains("me"), save.uploaded) << save.secondsLater;
    }
}

TEST(DataController, NeverWritesOverACloudCopyThatItCouldNotRead) {
    PlayerFolder folder;
    struct {
        std::string copy;
        bool isReachable, isReady; // its services may come after the player has logged in
    } cases[] = {{R"({"gameData":null})", true, true},
                 {CloudCopy(9, 0, 900), false, true},
                 {CloudCopy(9, 0, 900), true, false}};
    for (const auto& [copy, isReachable, isReady] : cases) {
        GameRun game(folder, [&](StartSettings&) { Part<CloudSuite>().isAvailable = isReady; });
        auto& cloud = Part<CloudStore>();
        cloud.nodes["me"] = copy;
        cloud.isReachable = isReachable;
        Part<SocialNetwork>().token = {"token", "face"};
        std::optional<bool> adopted;
        DataController::Instance()->ConnectBaseData(
            Callback<bool>::Free([&](bool answer) { adopted = answer; }), "face", "me");
        game.Run(0.5);
        EXPECT_EQ(adopted, false);
        // Now an upload could go out; it must still hold back, for the copy has not been read.
        if (!isReady) FacebookManager::Instance()->FirebaseInit();
        DataController::Instance()->Save();
        // Longer than the pause between uploads, so that one put off would come to light.
        game.Run(4);
        EXPECT_EQ(cloud.nodes["me"], copy);
    }
}

// Of a login that is remembered. What the cloud holds is looked at again in each run.
TEST(DataController, AKnownPlayersCloudCopySurvivesEachStart) {
    struct {
        int local, cloud;
        bool isReachable, isAfterPlay;
        int played, kept;                      // levels on this device and in the cloud after a save
    } cases[] = {{1, 60, true, false, 60, 60}, // a new save, or one that was damaged
                 {4, 60, true, false, 60, 60}, // another device
                 {60, 4, true, false, 60, 60}, // behind, so written over
                 {4, 60, false, false, 4, 60}, // no answer
                 {4, 60, true, true, 4, 60}};  // the answer comes when he plays
    for (const auto& one : cases) {
        PlayerFolder folder;
        if (one.local > 1) folder.StandAtLevel(one.local);
        // The hook fills the parts before the game starts, for the remembered login asks the cloud
        // during the start.
        GameRun game(folder, [&](StartSettings&) {
            Part<SocialNetwork>().token = {"token", "face"};
            auto& cloud = Part<CloudStore>();
            cloud.accounts["token"] = "me";
            cloud.nodes["me"] = CloudCopy(one.cloud, 0, 900);
            cloud.isReachable = one.isReachable;
        });
        auto data = DataController::Instance();
        // Tells the controller that play has begun before the cloud answered: level 4 stays here,
        // and the 60 up there is not written over.
        if (one.isAfterPlay) data->LoadStoryDataAfterStartedApplication();
        game.Run(0.5);
        data->Save();
        EXPECT_EQ(data->GetGameData()->CurrentLevel, one.played) << one.local;
        Data kept;
        DataController::ReadCopy(Part<CloudStore>().nodes["me"], kept);
        EXPECT_EQ(kept.gameData->CurrentLevel, one.kept) << one.local;
    }
}

TEST(DataController, ACloudCopyChangesWhatIsInTheSaveButNotWhoseItIs) {
    PlayerFolder folder;
    GameRun game(folder);
    auto data = DataController::Instance();
    // Held across both copies: objects that keep the record must see it change in place, not be
    // replaced.
    auto calendar = data->GetCalendarData();
    const std::string copy = R"({"gameData":{"CurrentLevel":9},"calendarData":"x"})"; // a text is no record
    for (const std::string& one : {copy, CloudCopy(9, 0, 900)}) {
        Part<CloudStore>().nodes["me"] = one;
        data->ConnectBaseData({}, "face", "me");
        game.Run(0.5);
        // The first copy fails at its calendar and is refused whole, so its level 9 does not get
        // in.
        EXPECT_EQ(data->GetGameData()->CurrentLevel, one == copy ? 1 : 9);
        EXPECT_EQ(data->GetCalendarData(), calendar);
        // Both ids come from the login, though the copy brings a user record of its own.
        EXPECT_EQ(data->getUserData()->firebaseId, "me");
        EXPECT_EQ(data->getUserData()->facebookId, "face");
    }
}
