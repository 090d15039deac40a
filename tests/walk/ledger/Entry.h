#pragma once

#include "core/data/RewardEnums.h"

#include <map>
#include <string>

namespace Quillmere {
class EventData;
class RewardBox;
class RewardItemInfo;
enum class Parameters : int;
} // namespace Quillmere

// Coins, diamonds, tickets and boosters by their kind; below 0 when they were taken.
struct Things : std::map<Quillmere::RewardTypeEnum, int> {
    static Things In(const Quillmere::RewardBox& box);
    static Things Price(const Quillmere::Shared<Quillmere::RewardItemInfo>& price); // or none

    void Add(const Things& more, int times = 1); // what comes to nothing is not listed
    std::string Tell() const;
};

// What the game has told of one change of the player's things.
struct Entry {
    std::string type, source, more; // as analytics names them
    Things things;
    double time = 0; // seconds of the run

    static Entry Of(const Quillmere::EventData& event); // without things when it tells of something else
    // One package tells of its boosters and of its currencies.
    bool BelongsTo(const Entry& other) const {
        return time == other.time && type == other.type && source == other.source && more == other.more;
    }
    std::string Tell() const;
};

std::string TextOf(const Quillmere::EventData& event, Quillmere::Parameters name); // empty without it
