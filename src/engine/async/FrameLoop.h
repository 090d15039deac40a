#pragma once

#include <array>
#include <functional>
#include <vector>

namespace Engine {

// What happens in a frame, in this order.
enum class Phase {
    Input,
    Answers, // of workers and of the network
    Tweens,
    Clips,
    Start, // first frame of components
    Frame, // every frame of components
    Tasks, // tasks, routines and repeated calls
    Layout,
    EndOfFrame,  // tasks that wait for it
    Destruction, // of what was destroyed during the frame
    Count
};

// Steps the run by one frame. Each module adds its own step to the phase it belongs to.
class FrameLoop {
public:
    int targetRate = -1; // frames a second where no screen keeps the pace; -1 leaves it to the device

    void Add(Phase phase, std::function<void()> step);
    void Step(double seconds);

private:
    std::array<std::vector<std::function<void()>>, static_cast<int>(Phase::Count)> _steps;
};

} // namespace Engine
