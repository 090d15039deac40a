/*
 * Keeps scaled and real time side by side for the current App; its getters read what the last
 * Advance left.
 */
#include "engine/async/Clock.h"

#include "engine/base/App.h"

#include <algorithm>

namespace Engine {

double Clock::Time() { return Part<Clock>()._time; }
double Clock::RealTime() { return Part<Clock>()._realTime; }
float Clock::Delta() { return Part<Clock>()._delta; }
float Clock::RealDelta() { return Part<Clock>()._realDelta; }
long Clock::Frame() { return Part<Clock>()._frame; }
float Clock::Scale() { return Part<Clock>()._scale; }
// A negative scale becomes 0, so game time can stand still but not run backwards.
void Clock::SetScale(float scale) { Part<Clock>()._scale = std::max(scale, 0.0f); }

void Clock::Advance(double seconds) {
    seconds = std::clamp(seconds, 0.0, LongestFrame);
    ++_frame;
    _realDelta = static_cast<float>(seconds);
    // At scale 0.5, a frame of 0.3 s is clamped to 0.1: real time gains 0.1, game time 0.05.
    _delta = _realDelta * _scale;
    _realTime += seconds;
    _time += seconds * _scale;
}

} // namespace Engine
