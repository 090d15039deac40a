#pragma once

#include "engine/async/Scheduler.h"
#include "engine/async/Task.h"

#include <condition_variable>
#include <deque>
#include <functional>
#include <memory>
#include <mutex>
#include <thread>
#include <vector>

namespace Engine {

// Work of one kind is done in the order in which it was given, of pictures several at a time.
enum class Lane { Files, Web, Pictures, Other, Count };

// Work beside the main thread. It must own all that it touches; its answer comes in a later frame.
class Background {
public:
    Background();
    ~Background(); // finishes what was given

    static void Run(Lane lane, std::function<void()> work, std::function<void()> answer = {});
    static void WaitUntilIdle();
    static void WaitUntilIdle(Lane lane);

    // The result of the work, or what it threw.
    template <class F> static auto Do(Lane lane, F work) -> Task<std::invoke_result_t<F>> {
        using Result = std::invoke_result_t<F>;
        struct State {
            std::optional<Result> result;
            std::exception_ptr error;
            bool answered = false;
        };
        auto state = std::make_shared<State>();
        Run(
            lane,
            [state, work = std::move(work)]() mutable {
                try {
                    state->result.emplace(work());
                } catch (...) {
                    state->error = std::current_exception();
                }
            },
            [state] { state->answered = true; });
        co_await Until([state] { return state->answered; });
        if (state->error) std::rethrow_exception(state->error);
        co_return std::move(*state->result);
    }

private:
    struct Job {
        std::function<void()> work, answer;
    };
    struct Worker {
        std::deque<Job> jobs;
        std::vector<std::thread> threads;
        int open = 0; // jobs that wait or run
    };
    void Work(Worker& worker);
    void Answer();

    std::mutex _lock;
    std::condition_variable _changed;
    Worker _workers[static_cast<int>(Lane::Count)];
    std::vector<std::function<void()>> _answers;
    bool _ending = false;
};

} // namespace Engine
