#pragma once

#include "core/data/RewardEnums.h"
#include "engine/data/Fields.h"

#include <algorithm>

namespace Quillmere {

// How many extra words fill the jar, step by step, and what it pays.
struct ExtraWordsConfig : Record {
    std::vector<int> _extraWordsCounters;
    RewardTypeEnum _currency = RewardTypeEnum::Energy;
    int gemsReward = 30;
    static void Describe(TypeBuilder& type) {
        FIELDS(type, ExtraWordsConfig, _extraWordsCounters, _currency, gemsReward);
    }

    int GetRewardExtraWordsCountArrayMaxIndex() const {
        return std::max(static_cast<int>(_extraWordsCounters.size()) - 1, 0);
    }
    // Every step beyond the last is like the last.
    int GetRewardExtraWordsCount(int currentStep) const {
        if (_extraWordsCounters.empty()) return 10;
        return _extraWordsCounters[static_cast<std::size_t>(
            std::clamp(currentStep, 0, GetRewardExtraWordsCountArrayMaxIndex()))];
    }
};

} // namespace Quillmere
