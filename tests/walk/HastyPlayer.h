#pragma once

#include "GameRun.h"
#include "walk/Hand.h"

#include <deque>
#include <map>
#include <string>
#include <vector>

// A player without patience: taps and drags whatever can be touched, reads nothing, but knows every word.
// The same seed does the same in the same game.
class HastyPlayer {
public:
    explicit HastyPlayer(unsigned seed) : _chance(seed) {}

    void SitDown(GameRun& game); // at a game that has just started
    bool Act();                  // one deed, and a pause; whether all could come to rest in it
    int Pick(int count) { return static_cast<int>(_chance() % static_cast<unsigned>(count)); }

    static std::string Screen() { return Engine::Driver::GameHooks().screen(); }
    double StuckFor() const; // seconds in which nothing changed, whatever was done
    const std::string& Surroundings() const { return _surroundings; }
    std::string LastDeeds() const;

private:
    struct Thing {
        std::string path;
        Engine::Vector2 screen;
    };
    static std::vector<Thing> TouchableThings();
    void LookAround();
    void Note(const std::string& deed);
    template <class T> const T& OneOf(const std::vector<T>& list) {
        return list[static_cast<std::size_t>(Pick(static_cast<int>(list.size())))];
    }

    void TryNext();
    void TouchSomething();
    const Thing& WhatLeadsOn();
    const Thing* Wish();
    void Tap(const Thing& thing);
    void TapFromHabit(const std::string& after);
    void Drag();
    void Stroke(const std::string& deed, const std::vector<Engine::Vector2>& way);
    void Swipe(const std::string& word);
    bool SwipeAny();
    bool ConfirmTask();
    void PlayMiniGame();

    std::mt19937 _chance;
    Hand _hand{_chance};
    GameRun* _game = nullptr;
    std::vector<Thing> _things;
    std::string _surroundings;
    double _changedAt = 0;
    std::size_t _next = 0; // of what is tried in turn
    std::string _lastTap;
    std::map<std::string, Engine::Vector2> _habits; // where he tapped next after a thing
    std::deque<std::string> _deeds;
};
