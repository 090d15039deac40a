#pragma once

#include "ui/GUIScreen.h"

namespace Quillmere {

// A story task is done.
class TaskCompleteScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<GUIScreen>(); }
    void GetAdditionalReward(const Shared<RewardBox>&) {} // shown over it
};

} // namespace Quillmere
