/*
 * Leaves a standstill report in the player's folder before the game starts, then expects its text
 * in the event log and the file gone.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "services/analytics/DevToDevAnalytics.h"
#include "services/analytics/EventLog.h"

using namespace Quillmere;

TEST(ANRSupervisor, SendsTheReportOfAnEarlierRunOnce) {
    PlayerFolder folder;
    folder.StandAtLevel(4);
    // The unnamed stream closes at the end of this statement, so the text is written before the
    // run begins.
    std::ofstream(folder.path + "/standstill.txt") << "It stood in the hall";
    GameRun game(folder);
    game.EnterHub();
    Background::WaitUntilIdle();
    auto events = UserFiles::Read(EventLog::FileName).value_or("");
    EXPECT_NE(events.find("It stood in the hall"), events.npos);
    EXPECT_FALSE(UserFiles::Exists("standstill.txt"));
}
