/*
 * Times the game at level twelve: frames with and without flying letters, building the word board,
 * loading extra words and saving. Each benchmark first makes its own level, which prepares a
 * player's folder, starts the game on it and enters the level, all outside the timed loop.
 */
#include "Allocations.h"
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "level/ExtraWordSet.h"
#include "level/GameControllerConnectWord.h"
#include "level/MainConfig.h"

#include <benchmark/benchmark.h>

using namespace Quillmere;

namespace {

struct Level {
    PlayerFolder folder{"bench"};
    // The folder must stay declared above the game: members are initialised in order, and this one
    // already calls on the folder.
    GameRun game{AtLevelTwelve()};

    const std::string& AtLevelTwelve() const {
        folder.StandAtLevel(12);
        return folder;
    }
    Level() { game.EnterLevel(); }
};

} // namespace

// The game's share of a frame while letters fly: under 1 ms.
static void FrameWithFlyingLetters(benchmark::State& state) {
    Level level;
    int frame = 0;
    for (auto _ : state) {
        // Frames 0, 60, 120 and so on start a new swipe, 20 times in the 1200 iterations. The
        // clock stands still meanwhile, so replaying and swiping are not counted as frame time.
        if (frame++ % 60 == 0) {
            state.PauseTiming();
            World::Find<GameControllerConnectWord>()->Replay();
            level.game.Run(0.5);
            level.game.Play("swipe TRAIN");
            state.ResumeTiming();
        }
        level.game.Frame();
    }
}
BENCHMARK(FrameWithFlyingLetters)->Unit(benchmark::kMillisecond)->Iterations(1200);

static void FrameAtRest(benchmark::State& state) {
    Level level;
    // Gives what entering the level set going two seconds to settle before allocations are
    // counted.
    level.game.Run(2);
    long before = Allocations();
    for (auto _ : state) level.game.Frame();
    CountAllocations(state, before);
}
BENCHMARK(FrameAtRest)->Unit(benchmark::kMillisecond);

// Under 5 ms.
static void BuildingALevel(benchmark::State& state) {
    Level level;
    auto controller = World::Find<GameControllerConnectWord>();
    auto active = controller->CurrentActiveLevel;
    // The same level goes onto the same grid each time, so iterations after the first start from a
    // grid that was already set up.
    for (auto _ : state) controller->GetWordBoardGrid()->Setup(active);
}
BENCHMARK(BuildingALevel)->Unit(benchmark::kMillisecond);

// Under 30 ms for 100,000 words.
static void LoadingExtraWords(benchmark::State& state) {
    Level level;
    auto levels = RepositoryBase::ConfigRepository().MainLevels();
    for (auto _ : state)
        benchmark::DoNotOptimize(levels->GetExtraWordsCollection(LanguageTypeEnum::Portuguese));
}
BENCHMARK(LoadingExtraWords)->Unit(benchmark::kMillisecond);

// What a save takes of its frame; the disk is waited for elsewhere.
static void Saving(benchmark::State& state) {
    // Held for its lifetime: the game it started stays up until the loop is done.
    Level level;
    for (auto _ : state) DataController::Instance()->Save();
}
BENCHMARK(Saving)->Unit(benchmark::kMillisecond);
