#pragma once

#include "core/data/ChestRecords.h"

namespace Quillmere {

// Decides what is in a chest at the moment it is opened.
class ChestReward {
public:
    using ChestRewardItem = Quillmere::ChestRewardItem;
    Array<Shared<ChestRewardItem>> GetReward(ChestType chestType) const; // each kind once
};

} // namespace Quillmere
