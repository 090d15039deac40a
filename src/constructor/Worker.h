#pragma once

#include <functional>
#include <mutex>

namespace Quillmere {

// Base of a job on a thread of its own. It can be told to stop from any other one.
class Worker {
public:
    std::function<void()> OnStopped; // on the worker's thread

    virtual ~Worker() = default;
    void Run();
    void Stop();
    bool Stopping() const;
    bool Stopped() const;
    float Progress() const;
    void SetProgress(float value);

protected:
    virtual void DoWork() = 0; // again and again until stopped
    virtual void Begin() = 0;
    virtual void SetStopped();

private:
    mutable std::mutex stopLock, progressLock;
    bool stopping = false, stopped = false;
    float progress = 0;
};

} // namespace Quillmere
