#pragma once

#include "engine/base/Life.h"

#include <coroutine>
#include <exception>
#include <memory>
#include <source_location>
#include <vector>

namespace Engine {

// What resumes a task that awaited one which was dropped, unless it catches this: scope guards run, and
// nothing is logged.
class TaskDropped : public std::exception {
public:
    const char* what() const noexcept override { return "The awaited task was dropped"; }
};

// The part of a task that outlives its coroutine. It is held by whoever may resume or await it;
// when nobody can any more, the coroutine goes.
class TaskState : public LifeLink, public std::enable_shared_from_this<TaskState> {
public:
    ~TaskState() override;

    void Begin(std::coroutine_handle<> frame, const LifeRef& owner, std::source_location place, bool routine);
    std::shared_ptr<TaskState> Suspend();
    void Resume();
    void Finish();
    void Fail(std::exception_ptr error);
    void Drop();

    bool Finished() const { return _finished; }
    bool IsRoutine() const { return _routine; }
    void AddWaiter(std::shared_ptr<TaskState> waiter) { _waiters.push_back(std::move(waiter)); }
    void RethrowFailure();

    void OnLifeEnd() override { Drop(); }

private:
    void LogUnlessSeen() const;

    std::coroutine_handle<> _frame;
    std::vector<std::shared_ptr<TaskState>> _waiters;
    std::exception_ptr _error;
    std::source_location _place;
    bool _running = false;
    bool _dropOnSuspend = false;
    bool _finished = false;
    bool _seen = false; // its failure has reached somebody
    bool _routine = false;
};

// Ends the routines of a component, as the deactivation of its object does.
void StopRoutines(const LifeRef& owner);

} // namespace Engine
