#include "ui/SmoothIntTween.h"

#include <cmath>

namespace Quillmere {

Task<> SmoothIntTween::ChangeValueAsync(int from, int to, float duration) {
    _tween.Kill();
    _endValue = to;
    // A share of the way, as a float has no room for the last digits of large numbers.
    _tween = Tween::Value(this, 0, 1, duration, [this, from, to, last = from](float part) mutable {
        double way = static_cast<double>(to) - from;
        int value = from + static_cast<int>(std::lround(way * static_cast<double>(part)));
        if (value != std::exchange(last, value)) ValueChanged.Raise(value);
    });
    co_await _tween;
}

void SmoothIntTween::Stop() {
    if (!_tween.IsActive()) return;
    _tween.Kill();
    ValueChanged.Raise(_endValue);
}

} // namespace Quillmere
