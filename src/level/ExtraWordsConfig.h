#pragma once

#include "core/data/RewardEnums.h"
#include "engine/data/Fields.h"

#include <algorithm>

namespace Quillmere {

// How many extra words fill the jar, step by step, and what it pays.
struct ExtraWordsConfig : Record {
    std::vector<int> _extraWordsCounters;
    RewardTypeEnum _currency = RewardTypeEnum::Diamond;
    int gemsReward = 0;
    static void Describe(TypeBuilder& type) {
        FIELDS(type, ExtraWordsConfig, _extraWordsCounters, _currency, gemsReward);
    }
    int CounterAt(int step) const {
        if (_extraWordsCounters.empty()) return 1;
        auto last = static_cast<int>(_extraWordsCounters.size()) - 1;
        return _extraWordsCounters[static_cast<std::size_t>(std::clamp(step, 0, last))];
    }
};

} // namespace Quillmere
