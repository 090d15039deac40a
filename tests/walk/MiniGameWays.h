#pragma once

#include "engine/data/Geometry.h"

#include <string>
#include <vector>

// What a small game asks a finger to do, and the points of the world that it passes.
struct MiniGameWay {
    std::string deed;
    std::vector<Engine::Vector2> points;
};

std::vector<MiniGameWay> MiniGameWays(); // in the one that shows
