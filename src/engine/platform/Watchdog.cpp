/*
 * Watches the main thread from a second one. The frame loop raises a counter in its Input phase,
 * and the watching thread looks at intervals whether it has moved. If it has not for ten rounds, a
 * report is begun and a signal makes the main thread add its own call stack, which TakeReport
 * hands out later. The counter and the flags for pausing and ending are shared under one lock.
 */
#include "engine/platform/Watchdog.h"

#include "engine/async/FrameLoop.h"
#include "engine/base/App.h"
#include "engine/platform/UserFiles.h"

#include <execinfo.h>
#include <fcntl.h>
#include <fmt/format.h>
#include <pthread.h>
#include <unistd.h>

#include <atomic>
#include <cerrno>
#include <chrono>
#include <csignal>
#include <utility>

namespace Engine {

namespace {

constexpr const char* ReportFile = "standstill.txt";
constexpr int AskWhere = SIGURG; // does no harm where nobody listens

// Hands the open file from the watching thread to the signal handler; -1 means none. The handler
// takes it by exchange, so a stray signal writes nothing.
std::atomic<int> report = -1;
pthread_t mainThread;

// Runs on the main thread, wherever that stands, so it only calls what a signal may.
void TellWhere(int) {
    // The interrupted code may be just about to read errno, so it gets its value back.
    int error = errno;
    void* calls[64];
    if (int file = report.exchange(-1); file >= 0) {
        backtrace_symbols_fd(calls, backtrace(calls, 64), file);
        ::close(file);
    }
    errno = error;
}

void Report(const std::string& path, double seconds) {
    int file = ::open(path.c_str(), O_WRONLY | O_CREAT | O_TRUNC | O_CLOEXEC, 0600);
    if (file < 0) return;
    std::string title = fmt::format("The main thread stood still for {:.0f} s\n", seconds);
    if (::write(file, title.data(), title.size()) < 0) return void(::close(file));
    // Must be set before the signal goes out, or the handler finds no file.
    report = file;
    pthread_kill(mainThread, AskWhere);
}

} // namespace

Watchdog::Watchdog() {
    Part<FrameLoop>().Add(Phase::Input, [this] {
        std::lock_guard lock(_lock);
        ++_frames;
    });
}

void Watchdog::End() {
    {
        std::lock_guard lock(_lock);
        _ending = true;
    }
    _changed.notify_all();
    if (_thread.joinable()) _thread.join();
}

// Call it on the main thread: the calling thread is the one that gets watched and signalled.
void Watchdog::Start(double patience) {
    auto& self = Part<Watchdog>();
    if (self._thread.joinable()) return;
    void* first = nullptr;
    backtrace(&first, 1); // the first call loads what later ones need
    struct sigaction action{};
    action.sa_handler = TellWhere;
    action.sa_flags = SA_RESTART;
    sigaction(AskWhere, &action, nullptr);
    mainThread = pthread_self();
    self._path = UserFiles::PathOf(ReportFile);
    self._ending = false;
    self._thread = std::thread([&self, patience] { self.Watch(patience); });
}

void Watchdog::Pause(bool paused) {
    auto& self = Part<Watchdog>();
    std::lock_guard lock(self._lock);
    self._paused = paused;
}

// Counts its own rounds, not the clock: a machine that slept did not stand still. One report a standstill.
void Watchdog::Watch(double patience) {
    constexpr int rounds = 10;
    std::unique_lock lock(_lock);
    long seen = _frames;
    for (int still = 0; !_changed.wait_for(lock, std::chrono::duration<double>(patience / rounds),
                                           [this] { return _ending; });) {
        // With a patience of 5 s a round lasts 0.5 s. A pause or a new frame sets the count to 0;
        // past 10 it goes on to 11, so the report is not repeated.
        still = _paused || std::exchange(seen, _frames) != _frames ? 0 : still + 1;
        if (still == rounds) Report(_path, patience);
    }
}

std::string Watchdog::TakeReport() {
    std::string text = UserFiles::Read(ReportFile).value_or("");
    if (!text.empty()) UserFiles::Delete(ReportFile);
    return text;
}

} // namespace Engine
