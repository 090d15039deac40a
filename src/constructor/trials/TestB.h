/*
 * Declares a component whose three coroutines hand back a list of strings, one object and a list
 * of TestAI values, each of these holding a name set when it is built.
 */
#pragma once

#include "constructor/trials/Cancellation.h"
#include "core/Quillmere.h"

namespace Quillmere {

// The steps of TestA's chain.
class TestB : public Component {
public:
    class TestAI {
    public:
        explicit TestAI(std::string name) : _name(std::move(name)) {}
        const std::string& GetName() const { return _name; }

    private:
        std::string _name;
    };

    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    Task<std::vector<std::string>> GenerateTileAsync();
    Task<Ref<Object>> GenerateObjectAsync(Action onShowEffect, CancellationToken token);
    Task<std::vector<TestAI>> GenerateAiAsync();
};

} // namespace Quillmere
