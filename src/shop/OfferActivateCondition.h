#pragma once

#include "core/Quillmere.h"
#include "engine/data/ValueType.h"

namespace Quillmere {

ENUM(OfferConditionType, Level, Payer, Prologue)

// Compares a value of the game with a threshold. A list of them must hold as a whole.
struct OfferActivateCondition {
    OfferConditionType _conditionType{};
    std::string _operator = ">=";
    float _value = 0;

    static void Describe(TypeBuilder& type);
    bool AchievementCondition() const;
    static bool AllHold(const std::vector<OfferActivateCondition>& conditions);
};

} // namespace Quillmere
