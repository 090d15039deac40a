/*
 * Takes the frame time off a counter while it is on, and reports either the time left or the
 * completion.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/async/Clock.h"
#include "engine/base/Event.h"

namespace Quillmere {

// A countdown that its owner steps once a frame.
class SimpleTimer {
public:
    Event<> OnTimerCompleted;
    Event<float> OnTimerChanged;

    float Timer() const { return _timer; }
    bool IsTimerOn() const { return _isTimerOn; }
    void SetTimerActive(bool value) { _isTimerOn = value; }
    void SetTime(float time) { _timer = time; }
    void AddTime(float time) { _timer += time; }
    void RemoveTime(float time) { _timer -= time; }

    void Update() {
        if (!_isTimerOn) return;
        _timer -= Clock::Delta();
        // With 0.01 left, a frame of 0.02 gives -0.01, which completes. The timer stays on, so its
        // owner has to switch it off or give it new time.
        if (_timer < 0)
            OnTimerCompleted.Raise();
        else if (_timer > 0)
            OnTimerChanged.Raise(_timer);
    }

private:
    float _timer = 0;
    bool _isTimerOn = false;
};

} // namespace Quillmere
