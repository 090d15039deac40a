#pragma once

#include "core/Quillmere.h"
#include "engine/base/Event.h"

namespace Quillmere {

// A countdown in seconds that the timers manager steps once a second.
class TimerModel : public Entity {
public:
    Event<> Reseted;
    Event<Ref<TimerModel>> Disposed, Completed;
    Event<float> TimeChanged;

    explicit TimerModel(float seconds) : _startSeconds(seconds), _secondsLeft(seconds) {}

    float StartSeconds() const { return _startSeconds; }
    float SecondsLeft() const { return _secondsLeft; }
    bool Complete() const { return _complete; }

    void DecreaseTime(float tick);
    void SetLeftTime(float seconds); // with one step at once, so it shows one second less
    void ResetTime();
    void ForceCompleteTimer();
    void Dispose() { Disposed.Raise(this); }

private:
    float _startSeconds, _secondsLeft;
    bool _complete = false;
};

} // namespace Quillmere
