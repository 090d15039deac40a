#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"

namespace Quillmere {

// The cheat tool's page that tries what happens when the game stands still or fails.
class CheatTestAnrSupervisor : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), CheatTestAnrSupervisor, _callAnrSupervisor, _callAnr);
    }
    void Init();
    void TestTriggerAnr();
    void TestAnr();

private:
    Ref<Button> _callAnrSupervisor, _callAnr;
};

} // namespace Quillmere
