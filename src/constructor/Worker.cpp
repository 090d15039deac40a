/*
 * Runs a job in a loop until a flag kept under a lock asks it to stop, then marks it as stopped
 * and calls OnStopped.
 */
#include "constructor/Worker.h"

#include "engine/async/Guard.h"

namespace Quillmere {

// Whoever waits for the end also learns of a job that failed.
void Worker::Run() {
    Engine::Guarded("worker", [this] {
        Begin();
        while (!Stopping()) DoWork();
    });
    Stop();
    Engine::Guarded("worker's end", [this] { SetStopped(); });
}

void Worker::Stop() {
    std::lock_guard lock(stopLock);
    stopping = true;
}

bool Worker::Stopping() const {
    std::lock_guard lock(stopLock);
    return stopping;
}

bool Worker::Stopped() const {
    std::lock_guard lock(stopLock);
    return stopped;
}

void Worker::SetStopped() {
    {
        std::lock_guard lock(stopLock);
        stopped = true;
    }
    // Called after the lock is released: stopLock isn't recursive, and a callback that asks
    // Stopped() would lock it again.
    if (OnStopped) OnStopped();
}

float Worker::Progress() const {
    std::lock_guard lock(progressLock);
    return progress;
}

void Worker::SetProgress(float value) {
    std::lock_guard lock(progressLock);
    progress = value;
}

} // namespace Quillmere
