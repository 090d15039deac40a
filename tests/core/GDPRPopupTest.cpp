/*
 * Plays a fresh start up to the Play button, opens the GDPR popup there and ends it once by a tap
 * on Agree and once by Close. The task from ShowGdpr must finish both times, while the stored
 * preference differs.
 */
#include "ui/screens/GDPRPopup.h"

#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/ZampUnifiedControl.h"
#include "ui/GUIController.h"

using namespace Quillmere;

TEST(GDPRPopup, HoldsTheStartScreenUntilItIsClosedAndRemembersAnAnswerOnly) {
    struct {
        bool agrees;
        int stored;
    } cases[] = {{true, 1}, {false, -1}};
    for (const auto& one : cases) {
        PlayerFolder folder;
        GameRun game(folder);
        game.Play("until Play 10");
        auto asked = ZampUnifiedControl::Instance()->ShowGdpr();
        game.Play("until Agree 2\nwait 0.5");
        // Half a second with the popup open must not finish the task by itself.
        EXPECT_FALSE(asked.Finished());
        if (one.agrees)
            game.Play("tap Agree");
        else
            GUIController::Instance()->FoundScreen<GDPRPopup>()->Close();
        game.Run(0.1);
        EXPECT_TRUE(asked.Finished());
        EXPECT_EQ(Preferences::Int(ZampUnifiedControl::GDPR_PLAYER_PREFS_KEY), one.stored);
        auto screens = GUIController::Instance(); // whatever opens next does not lead back to it
        EXPECT_FALSE(screens->IsScreenInHistory<GDPRPopup>());
        game.Play("tap Play\nuntil Wheel 20");
    }
}
