#pragma once

namespace Engine {

// Game time, which can be scaled or stand still, and real time, which cannot. A test steps both.
class Clock {
public:
    static double Time();     // scaled seconds since the start
    static double RealTime(); // unscaled seconds since the start
    static float Delta();     // scaled length of this frame
    static float RealDelta(); // unscaled length of this frame
    static long Frame();      // frames since the start
    static float Scale();
    static void SetScale(float scale);

    // Long frames are clamped, so that nothing jumps after a hitch.
    void Advance(double seconds);

    static constexpr double LongestFrame = 0.1;

private:
    double _time = 0, _realTime = 0;
    float _delta = 0, _realDelta = 0, _scale = 1;
    long _frame = 0;
};

} // namespace Engine
