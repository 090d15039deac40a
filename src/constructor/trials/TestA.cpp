/*
 * Runs a chain of timed steps, first tiles, then an object, then AIs, and logs the outcome. The
 * whole run and the object step have a cancellation source each.
 */
#include "constructor/trials/TestA.h"

#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"

namespace Quillmere {

void TestA::Test() {
    if (!_testB) _testB = Host().Add<TestB>();
    TestVar();
}

Task<> TestA::RunTestVar() {
    Log::Info("-------Test 1 -------");
    cancellationTokenForGenerateTask.emplace();
    auto result = co_await GenerateTask1({}, cancellationTokenForGenerateTask->Token());
    if (!result) {
        Log::Info("Test Cancel");
        co_return;
    }
    for (const auto& tile : result->tiles) Log::Info("{}", tile);
    if (result->objTransform) Log::Info("{}", result->objTransform->Name());
    for (const auto& ai : result->aiArray) Log::Info("{}", ai.GetName());
    Log::Info("Test var 1 complete");
}

Task<std::optional<TestA::GenerationResult>> TestA::GenerateTask1(Action onShowEffect,
                                                                  CancellationToken token) {
    co_await Seconds(3);
    // The token is looked at only here, after the wait: a cancel at second 1 takes effect at
    // second 3.
    if (token.IsCancellationRequested()) {
        Log::Info("GenerateTask 1 - cancel");
        co_return std::nullopt;
    }
    GenerationResult result;
    result.tiles = co_await _testB->GenerateTileAsync();
    cancellationTokenForTransform.emplace();
    // A cancel during this step yields an empty Ref, and the chain still goes on to the AIs.
    result.objTransform =
        co_await _testB->GenerateObjectAsync(onShowEffect, cancellationTokenForTransform->Token());
    result.aiArray = co_await _testB->GenerateAiAsync();
    Log::Info("generate tasks 1 complete");
    co_return result;
}

void TestA::TestCancellation() {
    for (auto* source : {&cancellationTokenForGenerateTask, &cancellationTokenForTransform}) {
        // The tokens share the flag, so they still see the cancel after the source is dropped.
        if (*source) (*source)->Cancel();
        source->reset();
    }
}

void TestA::TestCancellationToRestart() {
    // Has to come first, as the new run replaces the source through which the old one is
    // cancelled.
    TestCancellation();
    Log::Info("Restart Test");
    Test();
}

} // namespace Quillmere
