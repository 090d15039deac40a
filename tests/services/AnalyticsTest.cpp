/*
 * Checks what an analytics event carries, that it can be sent only once, and what three providers
 * make of it. The first test reads the event back and looks for it in the log file; the second
 * hooks into each provider and collects the kinds reported, in order, as one marked text. The log
 * is written in the background, so the file is read only after that work is idle.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/services/GlobalServiceBase.h"
#include "services/analytics/AnalyticsService.h"
#include "services/analytics/AppMetricaAnalytics.h"
#include "services/analytics/DevToDevAnalytics.h"
#include "services/analytics/EventLog.h"
#include "services/analytics/FirebaseAnalytics.h"

using namespace Quillmere;

TEST(Analytics, EventsCarryTheLevelAndAreSentOnce) {
    PlayerFolder folder;
    folder.StandAtLevel(4);
    GameRun game(folder);
    auto event = Service<AnalyticsService>()->CreateEvent(Events::WordFound);
    event.AddParameter(Parameters::Word, "TEA").AddParameter(Parameters::Word, "EAT");
    event.AddCustomParameter("As_It_Is", 3);
    EXPECT_EQ(event.GetInt(Parameters::Level), 4);
    EXPECT_EQ(event.GetString(Parameters::Word), "TEA"); // the first counts
    ASSERT_TRUE(event.GetParameter("As_It_Is"));
    EXPECT_EQ(event.GetParameter("As_It_Is")->WireName(), "As_It_Is");
    // A missing parameter gives null when it is asked for itself, but asking for its number
    // throws.
    EXPECT_EQ(event.GetParameter(Parameters::Time), nullptr);
    EXPECT_THROW(event.GetInt(Parameters::Time), std::exception);

    event.SendEvent();
    Background::WaitUntilIdle();
    auto written = UserFiles::Read(EventLog::FileName).value_or("");
    // The second sending throws, and the log must afterwards be the same to the letter.
    EXPECT_THROW(event.SendEvent(), std::exception);
    Background::WaitUntilIdle();
    EXPECT_NE(written.find("word_found"), written.npos);
    EXPECT_EQ(UserFiles::Read(EventLog::FileName), written);
}

TEST(Analytics, EachProviderHearsOfALevelInItsOwnWay) {
    PlayerFolder folder;
    GameRun game(folder);
    game.Frame();
    auto analytics = Service<AnalyticsService>();
    std::string heard;
    // Each kind a provider reports is added with that provider's mark, as in "f:level_end ". The
    // mark is copied into the callback, which is still called after this helper has returned.
    auto listen = [&](GuardedAnalytics* provider, std::string mark) {
        provider->facility.Reported.Add(Callback<std::string, AnalyticsFacility::Fields>::Free(
            [&heard, mark](const std::string& kind, const AnalyticsFacility::Fields&) {
                heard += mark + kind + " ";
            }));
    };
    listen(analytics->GetAnalyticsPlugin<DevToDevAnalytics>(), "d:");
    listen(analytics->GetAnalyticsPlugin<FirebaseAnalytics>(), "f:");
    listen(analytics->GetAnalyticsPlugin<AppMetricaAnalytics>(), "m:");
    // Returns what the three heard of this one event. The order in the expected texts counts too.
    auto send = [&](Events kind, const std::string& state, bool isDaily) {
        heard.clear();
        auto event = analytics->CreateEvent(kind);
        event.AddParameter(Parameters::State, state).AddParameter(Parameters::Time, 5);
        // Turns off the providers' own handling, so a daily level arrives under its plain name:
        // Firebase hears level_ended instead of level_end, and neither finish nor level-up is
        // reported.
        if (isDaily) event.EnableWithoutCustomEventHandler();
        event.SendEvent();
        return heard;
    };
    EXPECT_EQ(send(Events::LevelEnded, "completed", false),
              "d:progression_finish d:level_up d:level_ended f:level_end f:level_up m:level_ended ");
    // An aborted level still ends for each provider, but nobody hears of a level-up.
    EXPECT_EQ(send(Events::LevelEnded, "aborted", false),
              "d:progression_finish d:level_ended f:level_end m:level_ended ");
    EXPECT_EQ(send(Events::LevelEnded, "completed", true), "d:level_ended f:level_ended m:level_ended ");

    // One that lacks what a provider needs is lost to that provider alone.
    EXPECT_EQ(send(Events::CurrencyChanged, "", false), "m:currency_changed ");
    // One error each for the two providers that stayed silent.
    EXPECT_EQ(Part<CrashReports>().nonFatalErrors, 2);

    for (int i = 0; i < 2; ++i) {
        heard.clear();
        analytics->CreateEvent(Events::CustomTutorialStarted)
            .AddParameter(Parameters::Name, "tutorial_Combo_0")
            .SendEvent();
        EXPECT_EQ(heard.find("d:tutorial ") != heard.npos, i == 0); // each name once
    }
}
