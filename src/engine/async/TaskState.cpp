/*
 * Carries a coroutine from Begin through turns of Suspend and Resume to one end, Finish or Drop.
 * Either end unlinks it from its owner and wakes its waiters, Finish at once and Drop through the
 * scheduler's next step. A failure is kept until an awaiter rethrows it or, with none by then, it
 * is logged.
 */
#include "engine/async/TaskState.h"

#include "engine/async/Guard.h"
#include "engine/async/Scheduler.h"

#include <fmt/format.h>

namespace Engine {

TaskState::~TaskState() {
    if (_frame) Drop();
}

void TaskState::Begin(std::coroutine_handle<> frame, const LifeRef& owner, std::source_location place,
                      bool routine) {
    _frame = frame;
    _place = place;
    _routine = routine;
    _running = true;
    if (owner.Known()) LinkTo(owner);
}

std::shared_ptr<TaskState> TaskState::Suspend() {
    _running = false;
    // Put off because the coroutine is still inside await_suspend; after the final suspension,
    // Finish comes first and this Drop does nothing.
    if (_dropOnSuspend) Scheduler::Soon([state = shared_from_this()] { state->Drop(); });
    return shared_from_this();
}

void TaskState::Resume() {
    if (!_frame || _running || _dropOnSuspend) return;
    auto keep = shared_from_this();
    _running = true;
    _frame.resume();
}

void TaskState::Finish() {
    _frame = nullptr;
    _running = false;
    _finished = true;
    Unlink();
    auto waiters = std::exchange(_waiters, {});
    if (_error && waiters.empty())
        Scheduler::Soon([state = shared_from_this()] { state->LogUnlessSeen(); }); // it may be awaited yet
    for (auto& waiter : waiters) waiter->Resume();
}

void TaskState::LogUnlessSeen() const {
    if (_seen) return;
    // Rethrown inside Guarded so that it is logged with the place where the task began.
    Guarded(fmt::format("{}:{} {}", _place.file_name(), _place.line(), _place.function_name()),
            [&] { std::rethrow_exception(_error); });
}

void TaskState::Fail(std::exception_ptr error) { _error = std::move(error); }

void TaskState::Drop() {
    if (_finished) return;
    // A running frame cannot be destroyed under itself, so the drop waits for its next Suspend.
    if (_running) {
        _dropOnSuspend = true;
        return;
    }
    // Null when the destructor calls this, where shared_from_this would throw.
    auto keep = weak_from_this().lock(); // the frame may hold the last one that holds this
    // Set before the frame goes, so that a Drop reached from the destructors of its locals returns
    // at once.
    _finished = true;
    _error = std::make_exception_ptr(TaskDropped());
    Unlink();
    if (auto frame = std::exchange(_frame, nullptr)) frame.destroy();
    for (auto& waiter : std::exchange(_waiters, {})) Scheduler::Soon([waiter] { waiter->Resume(); });
}

void TaskState::RethrowFailure() {
    // Keeps the check that Finish queued from logging a failure that an awaiter has received.
    _seen = true;
    if (_error) std::rethrow_exception(_error);
}

// Listed first, as dropping one may end others, and one that runs now stays until it waits.
void StopRoutines(const LifeRef& owner) {
    std::vector<std::shared_ptr<TaskState>> routines;
    for (LifeLink* link = LifeLink::First(owner); link; link = link->Next())
        if (auto* state = dynamic_cast<TaskState*>(link); state && state->IsRoutine())
            routines.push_back(state->shared_from_this());
    for (const auto& routine : routines) routine->Drop();
}

} // namespace Engine
