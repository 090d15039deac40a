/*
 * Checks the economy by simulation: four kinds of player live through the first 109 levels, and
 * their average wealth must fall within set ranges. Each kind gets 20 purses, which are played
 * level by level and stopped at two points to compare coins, diamonds, boosters and unhelped
 * wishes. The random numbers start from a fixed seed, so a failure can be repeated.
 */
#include "economy/Purse.h"
#include "GameRun.h"
#include "PlayerFolder.h"

#include "engine/platform/Random.h"

using namespace Quillmere;

namespace {

// Both ends belong to the range.
struct Range {
    int from, to;
};
struct Wealth { // on reaching that level
    int level;
    Range coins, diamonds, boosters;
};
struct Player {
    const char* name;
    Habits habits;
    int unhelped; // percent of his wishes for a booster, at most
    Wealth expected[2];
};

// The ranges are for the average of the 20 lives, so a single life may fall outside them.
const Player players[] = {
    {"saves all",
     {.flawless = 1, .extraWords = 1, .boosters = 0, .slips = 0, .playsAll = true},
     0,
     {{60, {2000, 3300}, {450, 750}, {8, 22}}, {110, {4000, 6500}, {900, 1500}, {18, 40}}}},
    {"a booster every second level",
     {.flawless = 0.8, .extraWords = 1, .boosters = 0.5, .slips = 1, .playsAll = true},
     3,
     {{60, {0, 300}, {100, 320}, {1, 7}}, {110, {0, 300}, {200, 600}, {1, 8}}}},
    {"three boosters a level",
     {.flawless = 0.1, .extraWords = 0.2, .boosters = 3, .slips = 6, .playsAll = true},
     15,
     {{60, {0, 300}, {20, 120}, {0, 3}}, {110, {0, 300}, {20, 120}, {0, 3}}}},
    {"the story alone",
     {.flawless = 0.5, .extraWords = 0, .boosters = 0, .slips = 2, .playsAll = false},
     0,
     {{60, {1100, 2000}, {280, 500}, {4, 12}}, {110, {2400, 3900}, {550, 950}, {8, 20}}}}};

} // namespace

// Out of his range, a player drowns in what he wins, or finds no help when he needs it.
TEST(Purse, NobodyDrownsAndNobodyRunsDry) {
    PlayerFolder folder;
    // Must exist before the first Purse, which takes its configuration from the running game.
    GameRun game(folder);
    Random::Seed(1);
    constexpr int Lives = 20;
    for (const auto& player : players) {
        // The tasks are laid out once and copied; from then on each life has its own balances and
        // counters.
        std::vector<Purse> lives(Lives, Purse(player.habits));
        // Kept outside the loop over the checkpoints, so the second continues the same lives from
        // level 60 to 109.
        int level = 1;
        auto expect = [&](const char* what, const Range& range, auto count) {
            // The average is cut to a whole number: a sum of 66'019 gives 3300 and still passes an
            // upper end of 3300.
            int sum = 0;
            for (const auto& life : lives) sum += count(life);
            EXPECT_TRUE(range.from <= sum / Lives && sum / Lives <= range.to)
                << player.name << ", level " << level << ": " << sum / Lives << " " << what << ", not "
                << range.from << " to " << range.to;
        };
        for (const auto& wealth : player.expected) {
            // Stops short of the checkpoint: for 60, the last level played is 59.
            for (; level < wealth.level; ++level)
                for (auto& life : lives) life.Play(level);
            expect("coins", wealth.coins, [](auto& life) { return life.Count(RewardTypeEnum::Money); });
            expect("diamonds", wealth.diamonds,
                   [](auto& life) { return life.Count(RewardTypeEnum::Diamond); });
            expect("boosters", wealth.boosters, [](auto& life) { return life.Boosters(); });
            expect("% of wishes unhelped", {0, player.unhelped}, [](auto& life) { return life.Unhelped(); });
        }
    }
}
