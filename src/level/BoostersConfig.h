#pragma once

#include "core/data/GameEnums.h"
#include "engine/data/Fields.h"

namespace Quillmere {

struct BoosterInfo : Record {
    BoosterType boosterType{};
    std::string nameKey, spriteKey;
    int BoosterDefaultValue = 0, unlockLevel = 0;
    static void Describe(TypeBuilder& type) {
        FIELDS(type, BoosterInfo, boosterType, nameKey, spriteKey, BoosterDefaultValue, unlockLevel);
    }
};

// Names, prices and start amounts of the boosters.
struct BoostersConfig : Record {
    std::vector<Shared<BoosterInfo>> boosterInfo;
    static void Describe(TypeBuilder& type) { FIELDS(type, BoostersConfig, boosterInfo); }
};

} // namespace Quillmere
