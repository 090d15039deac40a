#pragma once

namespace Quillmere {

// Of what shows and hides by itself.
enum class AnimationState { Hide, Hiding, Shown, Showing };

} // namespace Quillmere
