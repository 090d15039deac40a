#pragma once

#include "core/Quillmere.h"

#include <map>
#include <string>

namespace Quillmere {

class TimerModel;

// Steps all registered countdowns once a second. Timers belong to those who made them.
class TimersManager : public Entity {
public:
    static constexpr float TIME_TICK = 1;

    ~TimersManager() override { _tick.Dispose(); }

    void Initialize(); // starts the tick anew, also after a scene was loaded again
    void RegistrateTimer(Ref<TimerModel> timer);
    void RegistrateTimer(const std::string& key, Ref<TimerModel> timer);
    Ref<TimerModel> GetTimerByKey(const std::string& key) const; // a running one
    void ResetTimer(Ref<TimerModel> timer);

    void OnTimeTick();

private:
    void OnCompleted(Ref<TimerModel> timer);
    void OnDisposed(Ref<TimerModel> timer);
    void Follow(TimerModel& timer, bool disposedToo);
    bool IsRunning(const Ref<TimerModel>& timer) const;

    std::map<std::string, Ref<TimerModel>> _timersDic, _endedTimersDic;
    std::vector<Ref<TimerModel>> _timers;
    Subscription _tick;
};

} // namespace Quillmere
