#pragma once

#include "core/data/GameData.h"

namespace Quillmere {

// What was paid for something that the player may still refuse. No save in between counts it as spent.
class HeldPrice {
public:
    bool Pay(RewardTypeEnum type, int count, SpentSource source); // false when there is too little
    void GiveBack(RewardTypeEnum type, int count, EarnedSource source);
    void Release() { _count = 0; } // the player has what it was for

    // The balance is whole while a save is written.
    class Returned {
    public:
        Returned(HeldPrice& price, GameData& game)
            : _balance(*game.BalanceOf(price._type)), _count(price._count) {
            _balance += _count;
        }
        ~Returned() { _balance -= _count; }
        Returned(const Returned&) = delete;
        Returned& operator=(const Returned&) = delete;

    private:
        int& _balance;
        int _count;
    };

private:
    RewardTypeEnum _type = RewardTypeEnum::Tickets;
    int _count = 0;
};

} // namespace Quillmere
