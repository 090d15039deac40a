/*
 * Bends linear progress by a chosen easing and reads lists of keys through it. Curve::At finds the
 * two keys around a time, turns the position between them into progress from 0 to 1 and hands that
 * to Ease with the easing of the later key. Both are pure calculations without shared state, so
 * the order of calls does not matter.
 */
#include "engine/animation/Easing.h"

#include "engine/data/TypeRegistry.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace Engine {

namespace {

constexpr float Pi = std::numbers::pi_v<float>;

float InPower(float t, int power) {
    float result = 1;
    for (int i = 0; i < power; ++i) result *= t;
    return result;
}

float OutBounce(float t) {
    // Four parabolas that meet at 1. At t = 1 / d the first gives 7.5625 / 7.5625 = 1, and the
    // second, moved by 1.5 / d, gives 0.25 + 0.75 = 1.
    constexpr float n = 7.5625f, d = 2.75f;
    if (t < 1 / d) return n * t * t;
    if (t < 2 / d) return t -= 1.5f / d, n * t * t + 0.75f;
    if (t < 2.5f / d) return t -= 2.25f / d, n * t * t + 0.9375f;
    return t -= 2.625f / d, n * t * t + 0.984375f;
}

// Every easing is its "in" form, that form turned round, or both halves of it.
template <class In> float InOut(const In& in, float t) {
    // The halves meet at 0.5. With a square as "in", t = 0.75 gives 1 - 0.25 / 2 = 0.875.
    return t < 0.5f ? in(2 * t) / 2 : 1 - in(2 - 2 * t) / 2;
}

} // namespace

float Ease(Easing easing, float t) {
    auto sine = [](float x) { return 1 - std::cos(x * Pi / 2); };
    auto back = [](float x) { return 2.70158f * x * x * x - 1.70158f * x * x; };
    // Zero is set by hand, as the power alone would start at 2^-10, about 0.001.
    auto exponential = [](float x) { return x <= 0 ? 0.0f : std::pow(2.0f, 10 * x - 10); };
    auto power = [](int n) { return [n](float x) { return InPower(x, n); }; };
    switch (easing) {
    case Easing::Linear: return t;
    case Easing::InSine: return sine(t);
    case Easing::OutSine: return 1 - sine(1 - t);
    case Easing::InOutSine: return InOut(sine, t);
    case Easing::InQuad: return InPower(t, 2);
    case Easing::OutQuad: return 1 - InPower(1 - t, 2);
    case Easing::InOutQuad: return InOut(power(2), t);
    case Easing::InCubic: return InPower(t, 3);
    case Easing::OutCubic: return 1 - InPower(1 - t, 3);
    case Easing::InOutCubic: return InOut(power(3), t);
    case Easing::InQuart: return InPower(t, 4);
    case Easing::OutQuart: return 1 - InPower(1 - t, 4);
    case Easing::InOutExpo: return InOut(exponential, t);
    case Easing::InBack: return back(t);
    case Easing::OutBack: return 1 - back(1 - t);
    case Easing::InOutBack: return InOut(back, t);
    case Easing::OutElastic:
        // The formula alone would end near 1.0005, so the ends are set exactly.
        if (t <= 0 || t >= 1) return t <= 0 ? 0.0f : 1.0f;
        return std::pow(2.0f, -10 * t) * std::sin((t * 10 - 0.75f) * 2 * Pi / 3) + 1;
    case Easing::OutBounce: return OutBounce(t);
    }
    return t;
}

void Curve::Key::Describe(TypeBuilder& type) {
    type.Field("time", &Key::time).Field("value", &Key::value).Field("easing", &Key::easing);
}

void Curve::Describe(TypeBuilder& type) { type.Field("keys", &Curve::keys); }

float Curve::At(float time) const { return keys.empty() ? time : At(keys, time); }

// The keys must be sorted by time and must not be empty, since front() is read without a check;
// the member above sees to the empty case.
float Curve::At(const std::vector<Key>& keys, float time) {
    // The first key later than the time, so from.time <= time < next->time and the division below
    // never meets zero, even when two keys share a time.
    auto next = std::ranges::upper_bound(keys, time, {}, &Key::time);
    if (next == keys.begin()) return keys.front().value;
    if (next == keys.end()) return keys.back().value;
    const Key& from = *std::prev(next);
    float progress = (time - from.time) / (next->time - from.time);
    // Linear from 10 at time 0 to 20 at time 2, time 0.5 gives progress 0.25 and the value 12.5.
    return from.value + (next->value - from.value) * Ease(next->easing, progress);
}

} // namespace Engine
