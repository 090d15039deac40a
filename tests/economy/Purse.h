#pragma once

#include "core/configs/BalanceConfig.h"
#include "core/data/RewardBox.h"
#include "core/repositories/ConfigRepository.h"
#include "story/configs/EpisodeInformation.h"

#include <map>
#include <vector>

// How someone plays; all but the first are counted by the level.
struct Habits {
    double flawless; // part of the levels
    double extraWords, boosters;
    int slips;
    bool playsAll; // chests, puzzles and live events, not the story alone
};

// What one player owns who lives by the shipped configuration, level by level. He pays for nothing with
// money, does each task as soon as he has its tickets, and buys chests when he uses boosters.
class Purse {
public:
    explicit Purse(const Habits& habits);
    void Play(int level);

    int Count(Quillmere::RewardTypeEnum kind) const { return _owned.contains(kind) ? _owned.at(kind) : 0; }
    int Boosters() const;
    int Unhelped() const { return _wished ? 100 * _unhelped / _wished : 0; } // percent of his wishes

private:
    static constexpr int LevelsADay = 4;
    static constexpr int WordsOfPuzzle = 5, EventItemsOfLevel = 3; // as counted in play

    struct Task {
        int price;
        std::vector<Engine::Shared<Quillmere::RewardBox>> gifts;
    };

    void PlanHouse();
    void PlanChapter(int episode, const Quillmere::ChaptersInformation& chapter);
    void Take(const Engine::Shared<Quillmere::RewardBox>& box);
    void OpenChest(Quillmere::ChestType size);
    bool Spend(Quillmere::RewardTypeEnum kind, int price);
    void BeginDay(int level);
    void Win(int level);
    void FillJar();
    void CollectItems();
    void UseBoosters();
    void UseBooster();

    Habits _habits;
    Quillmere::ConfigRepository* _configs;
    Engine::Shared<Quillmere::BalanceConfig> _balance;
    std::map<Quillmere::RewardTypeEnum, int> _owned;
    std::vector<Task> _tasks; // the first house, then the story
    std::size_t _task = 0;
    int _day = 0, _gifts = 0, _puzzles = 0, _jars = 0, _videos = 0, _wished = 0, _unhelped = 0;
    int _event = -1, _eventBegan = 0, _stage = 1, _items = 0;
    double _extraWords = 0, _wishes = 0;
};
