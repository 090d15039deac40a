#pragma once

#include "engine/async/TaskState.h"
#include "engine/base/Entity.h"

#include <optional>
#include <string_view>
#include <type_traits>

namespace Engine {

template <class T> struct TaskResult : TaskState {
    std::optional<T> value;
};
template <> struct TaskResult<void> : TaskState {};

template <class T, bool IsRoutine, class First = void> class TaskPromise;

// Work that goes on over several frames: a coroutine that runs at once up to its first real wait.
// A method's task belongs to its entity and is dropped with it; so is, in silence, whoever awaits it.
// Awaiting gives the result, or throws what the task threw. Not awaiting it is fine: the task goes on.
// It holds its arguments, as the caller's variables may be gone when it goes on:
//     Task<> Greet(std::string name);        // right
//     Task<> Greet(const std::string& name); // refused
template <class T = void> class Task {
public:
    using promise_type = TaskPromise<T, false>;

    Task() = default;
    explicit Task(std::shared_ptr<TaskResult<T>> result) : _result(std::move(result)) {}

    bool Finished() const { return !_result || _result->Finished(); }
    void Drop() const {
        if (_result) _result->Drop();
    }
    const std::shared_ptr<TaskResult<T>>& Result() const { return _result; }

    class Awaiter {
    public:
        explicit Awaiter(std::shared_ptr<TaskResult<T>> result) : _result(std::move(result)) {}
        bool await_ready() const { return !_result || _result->Finished(); }
        template <class P> void await_suspend(std::coroutine_handle<P> waiter) const {
            _result->AddWaiter(waiter.promise().State().Suspend());
        }
        T await_resume() const {
            if (_result) _result->RethrowFailure();
            if constexpr (!std::is_void_v<T>) return _result->value.value();
        }

    private:
        std::shared_ptr<TaskResult<T>> _result;
    };
    Awaiter operator co_await() const { return Awaiter(_result); }

private:
    std::shared_ptr<TaskResult<T>> _result;
};

// A task that also ends when its component's object is deactivated, and can be stopped.
class Routine : public Task<> {
public:
    using promise_type = TaskPromise<void, true>;
    using Task<>::Task;
    void Stop() const { Drop(); }
};

template <class T> class TaskReturn {
public:
    template <class V = T> void return_value(V&& value) { _result->value.emplace(std::forward<V>(value)); }

protected:
    TaskResult<T>* _result = nullptr;
};
template <> class TaskReturn<void> {
public:
    void return_void() {}

protected:
    TaskResult<void>* _result = nullptr;
};

// A view or a reference would dangle. Only the entity that a task belongs to may come as a reference, and
// a lambda that captures nothing.
template <class T>
constexpr bool OwnsItself = !std::is_reference_v<T> && !std::is_same_v<T, std::string_view>;
template <class First, class... Rest> constexpr bool OwnsItsArguments() {
    using Owner = std::remove_cvref_t<First>;
    return (OwnsItself<First> || std::is_base_of_v<Entity, Owner> || std::is_empty_v<Owner>) &&
           (OwnsItself<Rest> && ...);
}

template <class T, bool IsRoutine, class First> class TaskPromise : public TaskReturn<T> {
public:
    TaskPromise() = default;
    template <class Self, class... Rest> explicit TaskPromise(Self& self, Rest&...) {
        if constexpr (std::is_base_of_v<Entity, Self>) _owner = self.Lifetime();
    }

    auto get_return_object(std::source_location place = std::source_location::current()) {
        auto result = std::make_shared<TaskResult<T>>();
        this->_result = result.get();
        result->Begin(std::coroutine_handle<TaskPromise>::from_promise(*this), _owner, place, IsRoutine);
        return std::conditional_t<IsRoutine, Routine, Task<T>>(std::move(result));
    }
    std::suspend_never initial_suspend() noexcept { return {}; }
    auto final_suspend() noexcept {
        struct End {
            bool await_ready() noexcept { return false; }
            void await_suspend(std::coroutine_handle<TaskPromise> frame) noexcept {
                auto state = frame.promise().State().Suspend();
                frame.destroy();
                state->Finish();
            }
            void await_resume() noexcept {}
        };
        return End{};
    }
    void unhandled_exception() {
        // Checked here, where the type of a lambda is complete.
        static_assert(OwnsItsArguments<First>(), "A task belongs to an entity or to nobody");
        this->_result->Fail(std::current_exception());
    }

    TaskState& State() { return *this->_result; }

private:
    LifeRef _owner;
};

// A wait that code ends by hand, such as for the answer to a question.
template <class T = void> class Completion {
public:
    // Only the first answer counts.
    template <class... V> void Finish(V&&... value) const {
        if (_result->Finished()) return;
        if constexpr (!std::is_void_v<T>) _result->value.emplace(std::forward<V>(value)...);
        _result->Finish();
    }
    bool Finished() const { return _result->Finished(); }
    typename Task<T>::Awaiter operator co_await() const { return typename Task<T>::Awaiter(_result); }

private:
    std::shared_ptr<TaskResult<T>> _result = std::make_shared<TaskResult<T>>();
};

template <class... T> Task<> All(Task<T>... tasks) { (co_await tasks, ...); }
inline Task<> All(std::vector<Task<>> tasks) {
    for (auto& task : tasks) co_await task;
}

} // namespace Engine

template <class T, class First, class... Rest> struct std::coroutine_traits<Engine::Task<T>, First, Rest...> {
    static_assert(Engine::OwnsItsArguments<int, Rest...>(), "A task holds its arguments");
    using promise_type = Engine::TaskPromise<T, false, First>;
};
template <class First, class... Rest> struct std::coroutine_traits<Engine::Routine, First, Rest...> {
    static_assert(Engine::OwnsItsArguments<int, Rest...>(), "A routine holds its arguments");
    using promise_type = Engine::TaskPromise<void, true, First>;
};
