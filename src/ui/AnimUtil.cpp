/*
 * Looks clips up by name and tells their length, in seconds or in whole milliseconds.
 */
#include "ui/AnimUtil.h"

#include <cmath>
#include <stdexcept>

namespace Quillmere {

// Returns a reference into the given list, which must outlive its use. Of several clips with the
// same name the first one counts.
template <class Clips> static const auto& ClipNamed(const Clips& clips, std::string_view name) {
    for (const auto& clip : clips)
        if (clip.name == name) return clip;
    throw std::invalid_argument("There is no clip \"" + std::string(name) + "\"");
}

// Halves go to the even neighbour.
static int Rounded(float value) { return static_cast<int>(std::lrint(value)); }

int AnimUtil::GetClipDurationMilliseconds(const Clips& clips, std::string_view clipName) {
    // A clip of 0.25 seconds gives 250.
    return Rounded(GetClipDurationSeconds(clips, clipName) * 1000);
}

float AnimUtil::GetClipDurationSeconds(const Clips& clips, std::string_view clipName) {
    return ClipNamed(clips, clipName).Length();
}

int AnimUtil::GetClipDurationSeconds(const Engine::SpriteAnimation& player) {
    const auto& clip = ClipNamed(player.clips, player.first);
    // Pictures divided by rate, then rounded to whole seconds: 5 pictures at rate 2 last 2.5 and
    // give 2, while 7 last 3.5 and give 4.
    return Rounded(static_cast<float>(clip.pictures.size()) / clip.rate);
}

float AnimUtil::GetClipDuration(const Engine::Animator& animator, std::string_view clipName) {
    auto* clip = animator.controller->Find(clipName);
    if (!clip) throw std::invalid_argument("There is no clip \"" + std::string(clipName) + "\"");
    return clip->Length();
}

} // namespace Quillmere
