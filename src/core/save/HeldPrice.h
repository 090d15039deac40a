#pragma once

#include "core/data/GameData.h"

namespace Quillmere {

// What was paid for something that the player may still refuse. No save in between counts it as spent.
class HeldPrice {
public:
    void Hold(RewardTypeEnum type, int count) { _type = type, _count = count; }
    void Release() { _count = 0; }

    // The balance is whole while a save is written.
    class Returned {
    public:
        Returned(HeldPrice& price, GameData& game) : _balance(price.BalanceIn(game)), _count(price._count) {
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
    int& BalanceIn(GameData& game) const {
        return _type == RewardTypeEnum::Money     ? game.CurrentMoney
               : _type == RewardTypeEnum::Diamond ? game.CurrentDiamond
               : _type == RewardTypeEnum::Energy  ? game.CurrentEnergy
                                                  : game.CurrentTickets;
    }

    RewardTypeEnum _type = RewardTypeEnum::Tickets;
    int _count = 0;
};

} // namespace Quillmere
