#pragma once

#include "core/data/GameEnums.h"
#include "core/data/RewardEnums.h"
#include "services/analytics/AnalyticsEnums.h"

#include <string>

namespace Quillmere {

// Fixed tables between the vocabularies of rewards, boosters, purchases and analytics. Those that throw
// do so for values outside their table, which is an error of the caller.
class QMEnumConvertor {
public:
    static RewardTypeEnum GameRewardTypeToRewardType(GameRewardTypeEnum type);
    static GameRewardTypeEnum RewardTypeToGameRewardType(RewardTypeEnum type);
    static RewardTypeEnum BoosterTypeToRewardType(BoosterType type);
    static BoosterType RewardTypeToBoosterType(RewardTypeEnum type); // None is no booster
    static TypeMaterialReward RewardTypeToMaterialReward(RewardTypeEnum type);
    static Parameters RewardTypeToParameter(RewardTypeEnum type);
    static Parameters BoosterTypeToParameter(BoosterType type);

    static Parameters CurrencyTypeToParameter(CurrencyType type);      // throws
    static CurrencyType ParameterToCurrencyType(Parameters parameter); // throws
    static RewardTypeEnum CurrencyTypeToRewardType(CurrencyType type); // throws
    static CurrencyType RewardTypeToCurrencyType(RewardTypeEnum type); // throws
    static std::string GameTypeEnumToString(GameTypeEnum type);        // throws
    static std::string ChestTypeToString(ChestType type);              // throws
};

} // namespace Quillmere
