#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "core/data/GameData.h"
#include "core/repositories/RepositoryBase.h"

#include <fmt/format.h>

using namespace Quillmere;

namespace {

// Closed here, opened again: what a moment gave must be there afterwards. A line for each moment; whatever
// room grants something adds its own.
struct Moment {
    const char* name;
    int level;                       // where the player stands
    const char* script;              // up to the moment at which the game is closed
    const char* balances;            // in the hub of the next start
    std::string (*more)() = nullptr; // what else is there
    const char* expected = "";
    void (*prepare)() = nullptr; // changes settings of both runs
};

std::string Balances() {
    const auto& game = *DataController::Instance()->GetGameData();
    return fmt::format("level {}, {} coins, {} diamonds, {} tickets", game.CurrentLevel, game.CurrentMoney,
                       game.CurrentDiamond, game.CurrentTickets);
}

constexpr const char* IntoTheLevel = "tap Play\nuntil Wheel 10\nwait 1.2\n";

const Moment moments[] = {
    // level: BOAT BAT OAT
    {"the letters of a word fly", 3, "swipe BAT\nwait 0.1", "level 3, 2 coins, 50 diamonds, 0 tickets"},
    {"the last word was found", 3, "swipe BAT\nwait 1\nswipe OAT\nwait 1\nswipe BOAT\nwait 0.1",
     "level 3, 6 coins, 50 diamonds, 0 tickets"},
    {"the level is won", 3, "swipe BAT\nwait 1\nswipe OAT\nwait 1\nswipe BOAT\nwait 3",
     "level 4, 6 coins, 50 diamonds, 1 tickets"},
    // TRAIN RAIN ANT TIN ART, whose combo pays
    {"the level is won without a mistake", 12,
     "swipe TRAIN\nwait 1\nswipe RAIN\nwait 1\nswipe ANT\nwait 1\nswipe TIN\nwait 1\nswipe ART\nwait 3.5",
     "level 13, 15 coins, 60 diamonds, 1 tickets"},
};

} // namespace

TEST(Restart, KeepsWhatAMomentGave) {
    for (const Moment& moment : moments) {
        PlayerFolder folder;
        folder.StandAtLevel(moment.level);
        {
            GameRun game(folder);
            if (moment.prepare) moment.prepare();
            game.EnterHub();
            game.Play(IntoTheLevel);
            game.PassTutorials();
            game.Play(moment.script);
        }
        GameRun game(folder);
        if (moment.prepare) moment.prepare();
        game.EnterHub();
        EXPECT_EQ(Balances(), moment.balances) << moment.name;
        if (moment.more) EXPECT_EQ(moment.more(), moment.expected) << moment.name;
    }
}
