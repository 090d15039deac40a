#pragma once

#include <benchmark/benchmark.h>

// How often the program has asked for memory.
long Allocations();

// Reports how often a frame does. Where nothing changes, it does not.
inline void CountAllocations(benchmark::State& state, long before) {
    state.counters["allocations"] =
        benchmark::Counter(static_cast<double>(Allocations() - before), benchmark::Counter::kAvgIterations);
}
