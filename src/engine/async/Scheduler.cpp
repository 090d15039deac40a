#include "engine/async/Scheduler.h"

#include "engine/async/Clock.h"
#include "engine/async/FrameLoop.h"
#include "engine/async/Guard.h"
#include "engine/async/Task.h"
#include "engine/base/App.h"

namespace Engine {

Scheduler::Scheduler() {
    Part<FrameLoop>().Add(Phase::Tasks, [this] { StepTasks(); });
    Part<FrameLoop>().Add(Phase::EndOfFrame, [this] { StepEndOfFrame(); });
}

// Dropped by name, as a task and the one that awaits it hold each other. What goes may leave calls
// behind for others that wait.
Scheduler::~Scheduler() {
    while (!_waits.empty() || !_endOfFrame.empty() || !_soon.empty()) {
        for (auto& wait : std::exchange(_waits, {})) wait.task->Drop();
        for (auto& task : std::exchange(_endOfFrame, {})) task->Drop();
        std::exchange(_soon, {});
    }
}

bool Scheduler::Wait::Over() const {
    constexpr double rounding = 1e-6; // of summed frames
    return condition ? condition() : (real ? Clock::RealTime() : Clock::Time()) + rounding >= time;
}

void Scheduler::Add(Wait wait) { Part<Scheduler>()._waits.push_back(std::move(wait)); }

void Scheduler::AddEndOfFrame(std::shared_ptr<TaskState> task) {
    Part<Scheduler>()._endOfFrame.push_back(std::move(task));
}

void Scheduler::Soon(std::function<void()> call) {
    if (App::IsRunning()) Part<Scheduler>()._soon.push_back(std::move(call));
}

void Scheduler::StepTasks() {
    for (auto& call : std::exchange(_soon, {})) Guarded("task", call);

    // Waits that begin during this step are looked at in the next frame.
    std::size_t present = _waits.size(), kept = 0;
    for (std::size_t i = 0; i < present; ++i) {
        Wait wait = std::move(_waits[i]); // a resumed task may add waits and so move the others
        if (wait.task->Finished()) continue;
        bool over = true;
        Guarded("condition of a wait", [&] { over = wait.Over(); });
        if (over)
            wait.task->Resume();
        else
            _waits[kept++] = std::move(wait);
    }
    _waits.erase(_waits.begin() + static_cast<long>(kept), _waits.begin() + static_cast<long>(present));
}

void Scheduler::StepEndOfFrame() {
    for (auto& task : std::exchange(_endOfFrame, {})) task->Resume();
}

Waiting Seconds(double seconds) { return Waiting({.time = Clock::Time() + seconds}, seconds <= 0); }

Waiting RealSeconds(double seconds) {
    return Waiting({.time = Clock::RealTime() + seconds, .real = true}, seconds <= 0);
}

Waiting NextFrame() { return Waiting({}); }

Waiting Until(std::function<bool()> condition) {
    bool ready = condition();
    return Waiting({.condition = std::move(condition)}, ready);
}

Subscription Every(double seconds, Action call) {
    Task<> repeating = [](double interval, Action repeated) -> Task<> {
        for (double next = Clock::Time() + interval; repeated.Alive(); next += interval) {
            co_await Waiting({.time = next});
            Guarded("repeated call", repeated);
        }
    }(seconds, std::move(call));
    return Subscription([repeating] { repeating.Drop(); });
}

} // namespace Engine
