#pragma once

#include "engine/async/Clock.h"
#include "engine/async/FrameLoop.h"
#include "engine/base/App.h"

// A run of the engine without a window, stepped by the test.
struct TestRun {
    Engine::App app;

    void Frame() { Engine::Part<Engine::FrameLoop>().Step(1.0 / 60); }
    void Run(double seconds) {
        for (double end = Engine::Clock::RealTime() + seconds - 1e-6; Engine::Clock::RealTime() < end;)
            Frame();
    }
};
