#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/services/GlobalServiceBase.h"
#include "services/analytics/AnalyticsService.h"
#include "services/analytics/DevToDevAnalytics.h"

using namespace Quillmere;

TEST(Analytics, EventsCarryTheLevelAndAreSentOnce) {
    PlayerFolder folder;
    folder.StandAtLevel(4);
    GameRun game(folder);
    auto event = Service<AnalyticsService>()->CreateEvent(Events::WordFound);
    event.AddParameter(Parameters::Word, std::string("TEA"))
        .AddParameter(Parameters::Word, std::string("EAT"));
    event.AddCustomParameter("As_It_Is", 3);
    EXPECT_EQ(event.GetInt(Parameters::Level), 4);
    EXPECT_EQ(event.GetString(Parameters::Word), "TEA"); // the first counts
    ASSERT_TRUE(event.GetParameter("As_It_Is"));
    EXPECT_EQ(event.GetParameter("As_It_Is")->WireName(), "As_It_Is");
    EXPECT_EQ(event.GetParameter(Parameters::Time), nullptr);
    EXPECT_THROW(event.GetInt(Parameters::Time), std::exception);

    event.SendEvent();
    Background::WaitUntilIdle();
    auto written = UserFiles::Read(DevToDevAnalytics::FileName).value_or("");
    EXPECT_THROW(event.SendEvent(), std::exception);
    Background::WaitUntilIdle();
    EXPECT_NE(written.find("word_found"), written.npos);
    EXPECT_EQ(UserFiles::Read(DevToDevAnalytics::FileName), written);
}
