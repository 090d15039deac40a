/*
 * Finds the marks of a small game that show on the screen and turns them into paths for a finger,
 * in world coordinates. Several ways may be offered at once, or none.
 */
#include "walk/MiniGameWays.h"

#include "engine/objects/Object.h"
#include "engine/program/Driver.h"

#include <cmath>
#include <numbers>

using namespace Engine;

static std::vector<Vector2> AlongLine() {
    std::vector<Vector2> way;
    // The order of the names is the order of the path; those that do not show are left out.
    for (const char* name :
         {"From", "To", "Knot1", "Knot2", "Knot3", "Knot4", "Pin1", "Pin2", "Pin3", "Pin4", "Pin5"})
        if (auto thing = FindShown(name)) way.push_back(thing->WorldPosition());
    return way;
}

static std::vector<Vector2> Around(Vector2 centre) {
    std::vector<Vector2> way;
    // Steps of 15 degrees; the 25th point falls on the first and closes the circle.
    for (int i = 0; i <= 24; ++i) {
        float angle = 2 * std::numbers::pi_v<float> * static_cast<float>(i) / 24;
        way.push_back(centre + Vector2{std::cos(angle), std::sin(angle)} * 1.7f);
    }
    return way;
}

static std::vector<Vector2> ToAndFro(Vector2 centre) {
    std::vector<Vector2> way;
    // Seven rows of two points each, 14 in all; halves add up exactly, so the row at 1.5 is
    // reached.
    for (float y = -1.5f; y <= 1.5f; y += 0.5f)
        for (float x : {-1.6f, 1.6f}) way.push_back(centre + Vector2{x, y});
    return way;
}

std::vector<MiniGameWay> MiniGameWays() {
    std::vector<MiniGameWay> ways;
    // A single point gives no stroke.
    if (auto line = AlongLine(); line.size() > 1) ways.push_back({"follow the line", line});
    if (auto zone = FindShown("Zone")) ways.push_back({"circle the zone", Around(zone->WorldPosition())});
    if (auto layer = FindShown("Layer")) ways.push_back({"rub", ToAndFro(layer->WorldPosition())});
    return ways;
}
