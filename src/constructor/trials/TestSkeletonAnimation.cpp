/*
 * Plays one clip ten times in a row, pausing 0.2 seconds before each.
 */
#include "constructor/trials/TestSkeletonAnimation.h"

#include "engine/async/Scheduler.h"

namespace Quillmere {

Routine TestSkeletonAnimation::cr_Test(Ref<Animator> animator) {
    for (int i = 0; i < 10; ++i) {
        co_await Seconds(0.2);
        animator->speed = 1;
        animator->Play(Animation);
        double end = Clock::Time() + animator->ClipLength(Animation);
        // Leaving the clip early also ends the wait, and the time limit ends it for a clip that
        // loops.
        co_await Until([=] { return !animator->IsIn(Animation) || Clock::Time() >= end; });
    }
}

} // namespace Quillmere
