#pragma once

#include "engine/data/Geometry.h"

#include <random>
#include <vector>

// A finger as fingers are: it trembles by a pixel and rests before it drags. A second one gets in its way now
// and then.
class Hand {
public:
    explicit Hand(std::mt19937& chance) : _chance(chance) {}

    void Take() {
        _other.reset();
        constexpr int rates[] = {20, 30, 30, 60}; // of phones that are old, warm, or neither
        _framesASecond = rates[Pick(std::size(rates))];
    }
    // Where the second finger may come down.
    void Reach(std::vector<Engine::Vector2> places) { _places = std::move(places); }

    void Tap(Engine::Vector2 screen);
    void Draw(const std::vector<Engine::Vector2>& way); // through these points of the world
    void Pause(double from, double to);                 // in seconds

private:
    static constexpr int Second = 1;

    int Pick(int count) { return static_cast<int>(_chance() % static_cast<unsigned>(count)); }
    void Frame();
    void MoveOther();
    void HoldAt(Engine::Vector2 screen, int frames);
    Engine::Vector2 Trembling(Engine::Vector2 screen);

    std::mt19937& _chance;
    int _framesASecond = 60;
    std::vector<Engine::Vector2> _places;
    std::optional<Engine::Vector2> _other; // where the second finger lies
};
