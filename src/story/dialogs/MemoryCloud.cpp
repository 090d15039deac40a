/*
 * Shows, changes or hides the cloud for each phrase. A new Show stops the routine of the last one,
 * and _previousCloudIsView tells the next routine whether a cloud was already up.
 */
#include "story/dialogs/MemoryCloud.h"

#include "engine/async/Scheduler.h"

namespace Quillmere {

void MemoryCloud::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), MemoryCloud, _memoryCloudContainer, _memoryImg, _memoryCloudAnimator);
}

void MemoryCloud::Show(const TalkerMemoryCloud& memory, bool isDelayed) {
    _showing.Stop();
    _showing = ShowMemoryCloud(memory, isDelayed);
}

Routine MemoryCloud::ShowMemoryCloud(TalkerMemoryCloud memory, bool isDelayed) {
    if (!memory.IsUse()) {
        // Cleared before the wait, so if another Show cuts the hiding short, its cloud counts as a
        // new one.
        if (std::exchange(_previousCloudIsView, false)) {
            _memoryCloudAnimator->SetTrigger("Hide");
            co_await Seconds(0.25);
        }
        co_return _memoryCloudContainer->SetActive(false);
    }
    if (isDelayed) co_await Seconds(_TIME_WAIT_TRANSITION_MEMORY);
    // Switching off and on again lets a new cloud start afresh; one that is already up stays on
    // and only changes its picture.
    if (!std::exchange(_previousCloudIsView, true)) _memoryCloudContainer->SetActive(false); // it comes anew
    _memoryImg->sprite = memory.RememberSprite();
    _memoryCloudContainer->SetActive(true);
}

void MemoryCloud::Clear() {
    _showing.Stop();
    _memoryCloudContainer->SetActive(false);
    _previousCloudIsView = false;
}

} // namespace Quillmere
