#pragma once

#include "core/Quillmere.h"
#include "engine/objects/Object.h"

namespace Quillmere {

// Tells for a moment from which level a booster is open. Its clip ends it.
class BoosterLockPanel : public Component {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>().Method("End", &BoosterLockPanel::End); }
    void SetLevel(int level); // else it says only that it will open
    void Appearance() { Host().SetActive(true); }
    void End() { Host().Destroy(); }
};

} // namespace Quillmere
