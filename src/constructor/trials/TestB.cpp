/*
 * Imitates slow work: each task waits, logs and returns fixed results. Only the object step can be
 * cancelled, and it looks at its token once, after the wait and before anything is created.
 */
#include "constructor/trials/TestB.h"

#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"

namespace Quillmere {

Task<std::vector<std::string>> TestB::GenerateTileAsync() {
    co_await Seconds(1);
    Log::Info("GenerateTile");
    co_return std::vector<std::string>{"tile_1, tile_2"};
}

Task<Ref<Object>> TestB::GenerateObjectAsync(Action onShowEffect, CancellationToken token) {
    co_await Seconds(2.5);
    if (token.IsCancellationRequested()) {
        Log::Info("Generation Object - cancel");
        co_return Ref<Object>();
    }
    auto object = Object::New("TestObject");
    // Reached only with a new object, as a cancelled step has returned by now.
    onShowEffect();
    Log::Info("GenerateObject");
    co_return object;
}

Task<std::vector<TestB::TestAI>> TestB::GenerateAiAsync() {
    co_await Seconds(2);
    Log::Info("GenerateAi");
    co_return std::vector<TestAI>{TestAI("Bot 1"), TestAI("Bot 2")};
}

} // namespace Quillmere
