#include "daily/BoardCreator.h"

#include <benchmark/benchmark.h>

using namespace Quillmere;

// As many words as a daily puzzle may have: a twentieth of a millisecond.
static void LayOutDailyBoard(benchmark::State& state) {
    const BoardCreator::Words words{"PENCIL", "RULER", "CHALK", "DESK", "BOOK", "MAP", "GLUE"};
    unsigned seed = 0;
    for (auto _ : state) benchmark::DoNotOptimize(BoardCreator::Create(words, 7, 8, ++seed, 2, 2));
}
BENCHMARK(LayOutDailyBoard)->Unit(benchmark::kMicrosecond);
