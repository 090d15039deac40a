#pragma once

#include "core/sound/SoundManager.h"
#include "engine/data/Log.h"

namespace Quillmere {

// Stands beside the animation of a pointing finger, which calls it at each tap.
class TutorFingerSound : public Component {
public:
    static void Describe(TypeBuilder& type) {
        type.Base<Component>().Method("PlayTutorTapSound", &TutorFingerSound::PlayTutorTapSound);
    }
    void PlayTutorTapSound() {
        Log::Info("Play tutor finger sound");
        SoundManager::PlayEffect(ClipType::TutorFingerTap);
    }
};

} // namespace Quillmere
