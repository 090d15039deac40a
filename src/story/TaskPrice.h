#pragma once

#include "core/data/RewardEnums.h"

namespace Quillmere {

struct StoryLevelInfo;

// Wherever a story task is started, it is paid here. The price is saved with what the task does, or given
// back: it isn't lost when the game closes in between.
struct TaskPrice {
    static bool CanPay(const StoryLevelInfo& task);
    static bool Pay(const StoryLevelInfo& task, SpentSource source);
    static void GiveBack(RewardTypeEnum currency, int cost); // of a start that came to nothing
};

} // namespace Quillmere
