/*
 * Declares a component that starts a chain of tasks and can stop it part-way or start it anew.
 * Each source is empty until its stage first begins.
 */
#pragma once

#include "constructor/trials/TestB.h"

#include <optional>

namespace Quillmere {

// Tries out a chain of tasks that can be cancelled on the way.
class TestA : public Component {
public:
    struct GenerationResult {
        std::vector<std::string> tiles;
        // Empty if the object step was cancelled, so it needs a check before use.
        Ref<Object> objTransform;
        std::vector<TestB::TestAI> aiArray;
    };

    static void Describe(TypeBuilder& type) { FIELDS(type.Base<Component>(), TestA, _testB); }
    void Test();
    void TestVar() { RunTestVar(); }
    void TestCancellation();
    void TestCancellationToRestart();
    Task<std::optional<GenerationResult>> GenerateTask1(Action onShowEffect, CancellationToken token);

private:
    Task<> RunTestVar();

    Ref<TestB> _testB;
    std::optional<CancellationSource> cancellationTokenForGenerateTask, cancellationTokenForTransform;
};

} // namespace Quillmere
