#pragma once

#include "constructor/Worker.h"

#include <thread>

namespace Quillmere {

// Runs a worker beside its owner. When the owner goes, the worker is stopped and waited for.
class WorkerThread {
public:
    explicit WorkerThread(Worker& worker) : _worker(worker), _thread([&worker] { worker.Run(); }) {}
    ~WorkerThread() { _worker.Stop(); } // then the thread is joined
    WorkerThread(const WorkerThread&) = delete;
    WorkerThread& operator=(const WorkerThread&) = delete;

private:
    Worker& _worker;
    std::jthread _thread;
};

} // namespace Quillmere
