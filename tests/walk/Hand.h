#pragma once

#include "GameRun.h"

#include <random>
#include <vector>

// A finger as fingers are: it trembles by a pixel and rests before it drags. A second one gets in its way now
// and then.
class Hand {
public:
    explicit Hand(std::mt19937& chance) : _chance(chance) {}

    void Take(GameRun& game) {
        _game = &game;
        _other.reset();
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
    GameRun* _game = nullptr;
    std::vector<Engine::Vector2> _places;
    std::optional<Engine::Vector2> _other; // where the second finger lies
};
