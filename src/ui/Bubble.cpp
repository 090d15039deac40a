/*
 * Runs a bubble's growing, waiting and shrinking, stopping the old tweens before new ones start.
 */
#include "ui/Bubble.h"

#include "engine/ui/Pointer.h"

namespace Quillmere {

Tween Bubble::Grow(float seconds, float wait) {
    Stop();
    // The wait covers the growth too: 0.5 to grow and 2 to stay call Hide after 2.5 seconds.
    _wait = Tween::Wait(this, seconds + wait, [this] { Hide(); });
    return _scale = Tween::Scale(&Host(), _startScale, seconds);
}

Tween Bubble::Shrink(float seconds) {
    Stop();
    return _scale = Tween::Scale(&Host(), {0, 0}, seconds);
}

void Bubble::Stop() {
    _scale.Kill();
    _wait.Kill();
}

void Bubble::OnFrame() {
    if (_wait.IsActive() && Pointer::AnyPress()) Hide();
}

void Bubble::OnDisable() {
    Stop();
    Host().SetScale(0);
}

} // namespace Quillmere
