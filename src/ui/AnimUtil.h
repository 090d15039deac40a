#pragma once

#include "engine/animation/Animator.h"
#include "engine/animation/SpriteAnimation.h"

namespace Quillmere {

// How long clips last. Asking for one that is not there throws.
struct AnimUtil {
    using Clips = std::vector<Engine::AnimatorState>;

    static int GetClipDurationMilliseconds(const Clips& clips, std::string_view clipName);
    static float GetClipDurationSeconds(const Clips& clips, std::string_view clipName);
    static int GetClipDurationSeconds(const Engine::SpriteAnimation& player); // of its first clip, rounded
    static float GetClipDuration(const Engine::Animator& animator, std::string_view clipName);
};

} // namespace Quillmere
