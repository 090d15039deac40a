#pragma once

#include "core/Quillmere.h"
#include "engine/data/Fields.h"

namespace Quillmere {

// The piggy bank that fills with each level.
struct PiggyBankConfig : Record {
    int neededLevelForShowPiggyBank = 0;
    bool useFillScreen = false;
    int startReward = 0, maxCountGems = 0;
    static void Describe(TypeBuilder& type) {
        FIELDS(type, PiggyBankConfig, neededLevelForShowPiggyBank, useFillScreen, startReward, maxCountGems);
    }
};

} // namespace Quillmere
