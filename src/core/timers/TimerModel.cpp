/*
 * Counts seconds down and tells listeners; TimeChanged comes before Completed, so the last step
 * still reports 0.
 */
#include "core/timers/TimerModel.h"

namespace Quillmere {

void TimerModel::DecreaseTime(float tick) {
    // Stops at zero: 0.4 left and a tick of 1 give 0, not -0.6.
    _secondsLeft = _secondsLeft < tick ? 0 : _secondsLeft - tick;
    TimeChanged.Raise(_secondsLeft);
    constexpr float tolerance = 1e-6f;
    if (_secondsLeft > tolerance) return;
    _complete = true;
    Completed.Raise(this);
}

void TimerModel::SetLeftTime(float seconds) {
    _secondsLeft = seconds;
    DecreaseTime(1);
}

void TimerModel::ResetTime() {
    _complete = false;
    _secondsLeft = _startSeconds;
    Reseted.Raise();
}

void TimerModel::ForceCompleteTimer() {
    _secondsLeft = 0;
    _complete = true;
    Completed.Raise(this);
}

} // namespace Quillmere
