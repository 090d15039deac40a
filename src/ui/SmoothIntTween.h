#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Tween.h"

namespace Quillmere {

// Counts from one whole number to another.
class SmoothIntTween : public Entity {
public:
    Event<int> ValueChanged;

    void ChangeValue(int from, int to, float duration) { ChangeValueAsync(from, to, duration); }
    Task<> ChangeValueAsync(int from, int to, float duration);
    void Stop(); // at its end value

private:
    Tween _tween;
    int _endValue = 0;
};

} // namespace Quillmere
