/*
 * Plane geometry on copies of its vectors, with angles taken and given in degrees.
 */
#pragma once

#include "engine/data/Geometry.h"

#include <cmath>

namespace Quillmere {

struct Vector2Extension {
    static Engine::Vector2 Rotate(Engine::Vector2 v, float degrees) { // counter-clockwise
        float r = degrees * 0.0174532924f;
        return {v.x * std::cos(r) - v.y * std::sin(r), v.x * std::sin(r) + v.y * std::cos(r)};
    }
    static Engine::Vector2 Normalize(Engine::Vector2 v) { // nothing of what is nearly nothing
        float length = v.Length();
        // The threshold keeps a zero vector from being divided by its length.
        return length > 0.00001f ? v / length : Engine::Vector2();
    }
    static float Cross(Engine::Vector2 a, Engine::Vector2 b) { return a.x * b.y - a.y * b.x; }
    static float Angle(Engine::Vector2 a, Engine::Vector2 b) { // from 0 to 180 degrees
        // Needs no unit vectors: (2, 0) and (0, 3) give atan2(6, 0), which is 90 degrees.
        return std::abs(std::atan2(Cross(a, b), a.x * b.x + a.y * b.y)) * 57.29578f;
    }
};

} // namespace Quillmere
