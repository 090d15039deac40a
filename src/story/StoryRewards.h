#pragma once

#include "core/Quillmere.h"
#include "engine/data/ValueType.h"

namespace Quillmere {

class RewardBox;
struct StoryLevelInfo;

// What a finished task gives, takes and pays. It happens with the task, so that one save holds all of it; the
// screens that follow only show it.
struct StoryRewards {
    static void Keep(const StoryLevelInfo& task); // what was found; what was given away or used is gone

    // The gift that the chapter has for this many tasks; none once it was given.
    static Shared<RewardBox> PayStep();
    static void PayChapter(); // the one that has just ended, and its episode when that has ended too
    static Shared<RewardBox> OfChapter();
    static Shared<RewardBox> OfEpisode();
    static bool IsEpisodeShown(); // the prologue ends as a chapter only
};

} // namespace Quillmere
