/*
 * Declares the cloud and the state that has to last from one phrase to the next.
 */
#pragma once

#include "engine/animation/Animator.h"
#include "engine/async/Task.h"
#include "engine/ui/Image.h"
#include "story/dialogs/Dialog.h"

namespace Quillmere {

// What somebody remembers while they speak.
class MemoryCloud : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Show(const TalkerMemoryCloud& memory, bool isDelayed);
    void Clear();

private:
    static constexpr float _TIME_WAIT_TRANSITION_MEMORY = 0.5f;

    // Takes the memory by value, as it is read after a wait, when the argument of Show may be
    // gone.
    Routine ShowMemoryCloud(TalkerMemoryCloud memory, bool isDelayed);

    Ref<Object> _memoryCloudContainer;
    Ref<Image> _memoryImg;
    Ref<Animator> _memoryCloudAnimator;
    bool _previousCloudIsView = false;
    // Kept so that Show and Clear can stop a cloud that is still waiting.
    Routine _showing;
};

} // namespace Quillmere
