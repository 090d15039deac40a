#pragma once

#include "engine/base/App.h"

#include <condition_variable>
#include <mutex>
#include <string>
#include <thread>

namespace Engine {

// Notices when the main thread stands still, and keeps a report of where it stood for the next start.
class Watchdog {
public:
    Watchdog();
    ~Watchdog() { End(); }

    static void Start(double patience = 5); // seconds; a second call changes nothing
    static void Stop() { Part<Watchdog>().End(); }
    static void Pause(bool paused);  // while the game waits on purpose, as a minimised one does
    static std::string TakeReport(); // of an earlier standstill, once; empty when there was none

private:
    void End();
    void Watch(double patience);

    std::mutex _lock;
    std::condition_variable _changed;
    std::thread _thread;
    std::string _path;
    long _frames = 0;
    bool _paused = false, _ending = false;
};

} // namespace Engine
