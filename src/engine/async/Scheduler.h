#pragma once

#include "engine/async/TaskState.h"
#include "engine/base/Callback.h"
#include "engine/base/Event.h"

#include <concepts>
#include <functional>

namespace Engine {

// Resumes waiting tasks, each in the frame in which its wait ends, in the order in which they began.
class Scheduler {
public:
    Scheduler();
    ~Scheduler();

    struct Wait {
        std::shared_ptr<TaskState> task = {};
        double time = 0; // scaled or real, see `real`
        bool real = false;
        std::function<bool()> condition = {}; // in place of a time
        bool Over() const;
    };
    static void Add(Wait wait);
    static void AddEndOfFrame(std::shared_ptr<TaskState> task);
    // Runs in the next step, not inside the call that asks for it.
    static void Soon(std::function<void()> call);

private:
    void StepTasks();
    void StepEndOfFrame();

    std::vector<Wait> _waits;
    std::vector<std::shared_ptr<TaskState>> _endOfFrame;
    std::vector<std::function<void()>> _soon;
};

// What a task can await besides other tasks.
class Waiting {
public:
    explicit Waiting(Scheduler::Wait wait, bool ready = false) : _wait(std::move(wait)), _ready(ready) {}
    bool await_ready() const { return _ready; }
    template <class P> void await_suspend(std::coroutine_handle<P> task) {
        _wait.task = task.promise().State().Suspend();
        Scheduler::Add(std::move(_wait));
    }
    void await_resume() const {}

private:
    Scheduler::Wait _wait;
    bool _ready;
};

struct EndOfFrameWaiting {
    bool await_ready() const { return false; }
    template <class P> void await_suspend(std::coroutine_handle<P> task) {
        Scheduler::AddEndOfFrame(task.promise().State().Suspend());
    }
    void await_resume() const {}
};

Waiting Seconds(double seconds);
Waiting Seconds(std::same_as<float> auto seconds) { return Seconds(static_cast<double>(seconds)); }
Waiting RealSeconds(double seconds);
Waiting NextFrame();
Waiting Until(std::function<bool()> condition); // at once when it holds already
inline EndOfFrameWaiting EndOfFrame() { return {}; }

// Calls again and again, first after one interval of game time, until disposed or its owner is gone.
Subscription Every(double seconds, Action call);

} // namespace Engine
