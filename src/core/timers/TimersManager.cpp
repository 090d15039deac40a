/*
 * Steps the running countdowns with one repeating tick and moves them between lists as they end. A
 * timer with a key waits in _endedTimersDic after completion, from where ResetTimer brings it back
 * under the same key; one without a key is dropped and joins _timers again on a reset. The
 * handlers on Completed and Disposed have to follow these moves, or a timer would be handled twice
 * or not at all.
 */
#include "core/timers/TimersManager.h"

#include "core/timers/TimerModel.h"
#include "engine/async/Scheduler.h"

#include <algorithm>
#include <stdexcept>

namespace Quillmere {

void TimersManager::Initialize() {
    // The earlier tick ends first, so that two never step the timers together.
    _tick.Dispose();
    _tick = Every(TIME_TICK, Action(this, &TimersManager::OnTimeTick));
}

// disposedToo is false for a timer back from _endedTimersDic, which has kept its Disposed handler.
void TimersManager::Follow(TimerModel& timer, bool disposedToo) {
    timer.Completed.Add(this, &TimersManager::OnCompleted);
    if (disposedToo) timer.Disposed.Add(this, &TimersManager::OnDisposed);
}

void TimersManager::RegistrateTimer(Ref<TimerModel> timer) {
    if (std::ranges::find(_timers, timer) != _timers.end())
        throw std::logic_error("Timer manager contain this timer");
    _timers.push_back(timer);
    Follow(*timer, true);
}

void TimersManager::RegistrateTimer(const std::string& key, Ref<TimerModel> timer) {
    if (_timersDic.contains(key)) throw std::logic_error("Timer manager contain this key");
    if (std::ranges::any_of(_timersDic, [&](auto& one) { return one.second == timer; }))
        throw std::logic_error("Timer manager contain this timer");
    _timersDic[key] = timer;
    Follow(*timer, true);
}

Ref<TimerModel> TimersManager::GetTimerByKey(const std::string& key) const {
    auto found = _timersDic.find(key);
    return found == _timersDic.end() ? Ref<TimerModel>() : found->second;
}

bool TimersManager::IsRunning(const Ref<TimerModel>& timer) const {
    return timer && (std::ranges::find(_timers, timer) != _timers.end() ||
                     std::ranges::any_of(_timersDic, [&](auto& one) { return one.second == timer; }));
}

// Those present at the start of the tick, though some leave and come while it goes on.
void TimersManager::OnTimeTick() {
    // A copy, since a completed timer leaves its list inside DecreaseTime, which would upset a
    // loop over the list itself.
    std::vector<Ref<TimerModel>> present;
    for (const auto& [key, timer] : _timersDic) present.push_back(timer);
    present.insert(present.end(), _timers.begin(), _timers.end());
    // IsRunning is asked just before the step, as a handler of an earlier timer may have taken
    // this one out.
    for (const auto& timer : present)
        if (IsRunning(timer)) timer->DecreaseTime(TIME_TICK);
    std::erase(_timers, nullptr);
    std::erase_if(_timersDic, [](auto& one) { return !one.second; });
}

void TimersManager::OnCompleted(Ref<TimerModel> timer) {
    timer->Completed.Remove(this, &TimersManager::OnCompleted);
    if (std::erase(_timers, timer)) timer->Disposed.Remove(this, &TimersManager::OnDisposed);
    for (auto one = _timersDic.begin(); one != _timersDic.end(); ++one) {
        if (one->second != timer) continue;
        _endedTimersDic[one->first] = timer;
        // Erasing makes the iterator invalid, so the loop has to end here.
        _timersDic.erase(one);
        return;
    }
}

void TimersManager::OnDisposed(Ref<TimerModel> timer) {
    timer->Disposed.Remove(this, &TimersManager::OnDisposed);
    timer->Completed.Remove(this, &TimersManager::OnCompleted);
    std::erase(_timers, timer);
    for (auto* timers : {&_timersDic, &_endedTimersDic})
        std::erase_if(*timers, [&](auto& one) { return one.second == timer; });
}

void TimersManager::ResetTimer(Ref<TimerModel> timer) {
    timer->ResetTime();
    for (auto one = _endedTimersDic.begin(); one != _endedTimersDic.end(); ++one) {
        if (one->second != timer) continue;
        _timersDic[one->first] = timer;
        _endedTimersDic.erase(one);
        return Follow(*timer, false);
    }
    // A running timer only gets its time back; its handlers are still in place.
    if (IsRunning(timer)) return;
    _timers.push_back(timer);
    Follow(*timer, true);
}

} // namespace Quillmere
