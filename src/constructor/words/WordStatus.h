#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

// How a word of the shown level is to be used in the next layout.
class WordStatus : public Entity {
public:
    Event<bool> BonusStatusChanged, RewardStatusChanged;

    WordStatus(std::string word, bool bonus, bool reward)
        : _word(std::move(word)), _bonus(bonus), _reward(reward) {}
    const std::string& Word() const { return _word; }
    bool Bonus() const { return _bonus; }   // it stands apart from the crossword
    bool Reward() const { return _reward; } // it awards coins

    void ChangeBonusStatus(bool status) {
        _bonus = status;
        BonusStatusChanged.Raise(status);
    }
    void ChangeRewardStatus(bool status) {
        _reward = status;
        RewardStatusChanged.Raise(status);
    }

private:
    std::string _word;
    bool _bonus, _reward;
};

} // namespace Quillmere
