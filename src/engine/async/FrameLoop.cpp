/*
 * Runs one frame: the clock moves first, so that steps read the new time, then the phases go in
 * enum order, and entities let go are deleted last.
 */
#include "engine/async/FrameLoop.h"

#include "engine/async/Clock.h"
#include "engine/async/Guard.h"
#include "engine/base/App.h"

namespace Engine {

void FrameLoop::Add(Phase phase, std::function<void()> step) {
    _steps[static_cast<std::size_t>(phase)].push_back(std::move(step));
}

void FrameLoop::Step(double seconds) {
    Part<Clock>().Advance(seconds);
    // A step added to this phase or a later one still runs in this frame; one added to an earlier
    // phase waits for the next.
    for (auto& phase : _steps)
        for (std::size_t i = 0; i < phase.size(); ++i) {
            auto step = phase[i]; // it may add others, which moves the list
            Guarded("frame", step);
        }
    App::Current().EndFrame();
}

} // namespace Engine
