#pragma once

#include "core/Quillmere.h"
#include "engine/async/Clock.h"
#include "engine/async/Scheduler.h"

namespace Quillmere {

// Lets letters appear at an even pace, several in one frame when they are faster than that.
//     for (LetterPace pace(0.018, true); ...;) { text += letter; co_await pace.Next(); }
class LetterPace {
public:
    LetterPace(double seconds, bool real)
        : _seconds(seconds), _time(real ? Clock::RealTime() : Clock::Time()), _real(real) {}

    Waiting Next() {
        _time += _seconds;
        return Waiting({.time = _time, .real = _real}, _time <= (_real ? Clock::RealTime() : Clock::Time()));
    }

private:
    double _seconds, _time;
    bool _real;
};

} // namespace Quillmere
