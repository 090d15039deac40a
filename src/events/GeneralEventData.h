#pragma once

#include "core/data/EventRecords.h"

namespace Quillmere {

// What a live event remembers from one run to the next.
struct GeneralEventData : Record {
    std::string Id;
    int RewardPoolIndex = 0; // pays the present or next run
    int ShowedCount = 0;     // runs started

    explicit GeneralEventData(std::string id) : Id(std::move(id)) {}
    explicit GeneralEventData(const SerializableGeneralEventData& saved)
        : Id(saved._id), RewardPoolIndex(saved._rewardPoolIndex), ShowedCount(saved._showedCount) {}
};

} // namespace Quillmere
