/*
 * Runs jobs on threads of their own lane and brings their answers back to the frame loop. Run
 * queues a job, Work takes it and puts its answer aside, and Answer calls what has gathered once a
 * frame. One lock guards the queues, counts and answers, and one condition variable tells of every
 * change to them.
 */
#include "engine/async/Background.h"

#include "engine/async/FrameLoop.h"
#include "engine/async/Guard.h"
#include "engine/base/App.h"

namespace Engine {

Background::Background() {
    Part<FrameLoop>().Add(Phase::Answers, [this] { Answer(); });
}

Background::~Background() {
    {
        std::lock_guard lock(_lock);
        _ending = true;
    }
    _changed.notify_all();
    // Joined without the lock, as the workers need it to finish their queues.
    for (Worker& worker : _workers)
        for (std::thread& thread : worker.threads) thread.join();
}

void Background::Run(Lane lane, std::function<void()> work, std::function<void()> answer) {
    auto& background = Part<Background>();
    Worker& worker = background._workers[static_cast<int>(lane)];
    {
        std::lock_guard lock(background._lock);
        worker.jobs.push_back({std::move(work), std::move(answer)});
        ++worker.open;
        std::size_t most = lane == Lane::Pictures ? 3 : 1;
        // Threads are started by the first jobs of a lane. A single thread keeps the order of the
        // jobs; the three for pictures may finish out of order.
        if (worker.threads.size() < most) worker.threads.emplace_back([&] { background.Work(worker); });
    }
    background._changed.notify_all();
}

void Background::Work(Worker& worker) {
    std::unique_lock lock(_lock);
    for (;;) {
        _changed.wait(lock, [&] { return _ending || !worker.jobs.empty(); });
        // Looks at the queue and not at _ending, so jobs already given are still done at shutdown.
        if (worker.jobs.empty()) return;
        Job job = std::move(worker.jobs.front());
        worker.jobs.pop_front();
        lock.unlock();
        Guarded("background work", job.work);
        job.work = nullptr; // what it owns goes on its own thread
        lock.lock();
        // Queued before the count drops, so after WaitUntilIdle the answers are waiting but may
        // not have been called yet.
        if (job.answer) _answers.push_back(std::move(job.answer));
        --worker.open;
        // Wakes all, because idle waiters and the workers of other lanes share the variable and a
        // single wake could reach the wrong one.
        _changed.notify_all();
    }
}

void Background::WaitUntilIdle() {
    for (int lane = 0; lane < static_cast<int>(Lane::Count); ++lane) WaitUntilIdle(static_cast<Lane>(lane));
}

void Background::WaitUntilIdle(Lane lane) {
    auto& background = Part<Background>();
    Worker& worker = background._workers[static_cast<int>(lane)];
    std::unique_lock lock(background._lock);
    background._changed.wait(lock, [&] { return worker.open == 0; });
}

void Background::Answer() {
    std::vector<std::function<void()>> answers;
    {
        std::lock_guard lock(_lock);
        // Taken out under the lock and called without it, so that an answer can call Run itself.
        answers.swap(_answers);
    }
    for (auto& answer : answers) Guarded("answer of background work", answer);
}

} // namespace Engine
