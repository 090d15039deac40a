/*
 * Chooses which gift a returning player gets and puts the choice into the save data.
 * TryGetWelcomeBackBonus goes down the list and takes the first setting whose conditions hold for
 * the player's half, payer or not. Remember then stores its index, and GetCurrentWelcomeBackBonus
 * turns an index back into a reward. The save holds the index and not the setting, so reordering
 * the list changes which gift a saved index means.
 */
#include "economy/welcomeback/WelcomeBackBonusSettings.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "engine/data/Fields.h"

#include <algorithm>

namespace Quillmere {

void RewardConditions::Describe(TypeBuilder& type) {
    FIELDS(type, RewardConditions, RewardConditionType, ConditionValue);
}

void WelcomeBackBonusSetting::Describe(TypeBuilder& type) {
    FIELDS(type, WelcomeBackBonusSetting, rewardConditionsesPayer, rewardConditionsesNonPayer,
           includeGetOneRewardPayer, includeGetOneRewardNonPayer, rewardPayer, rewardNonPayer, useBoxPayer,
           useBoxNonPayer, _checkTimeForActionPayer, _checkTimeForActionNoPayer, timeTypePayer,
           timeTypeNonPayer, timeForPayer, timeForNonPayer, _titleKeyPayer, _titleKeyNoPayer);
}

void WelcomeBackBonusSettings::Describe(TypeBuilder& type) {
    FIELDS(type, WelcomeBackBonusSettings, _useInGame, welcomeBackBonusConditions);
}

// With Hours, a time of 1.5 adds 1.5 * 3600 = 5400 seconds. A unit outside the three cases leaves
// the base time as it is.
DateTime WelcomeBackBonusSetting::AddTime(DateTime baseTime, bool isPayer) const {
    double time = static_cast<double>(isPayer ? timeForPayer : timeForNonPayer);
    switch (isPayer ? timeTypePayer : timeTypeNonPayer) {
    case TimeType::Seconds: return baseTime.AddSeconds(time);
    case TimeType::Hours: return baseTime.AddSeconds(time * 3600);
    case TimeType::Days: return baseTime.AddDays(time);
    }
    return baseTime;
}

bool WelcomeBackBonusSettings::TryGetWelcomeBackBonus(int currentLevel, int lastLoginDaysCount,
                                                      int currentEnergy, bool isActiveEnergyInfinity,
                                                      bool isPayer) const {
    auto holds = [&](const RewardConditions& condition) {
        switch (condition.RewardConditionType) {
        case RewardConditionsTypeEnum::LastLoginDaysCount:
            return lastLoginDaysCount >= condition.ConditionValue;
        case RewardConditionsTypeEnum::LevelNumber: return currentLevel >= condition.ConditionValue;
        // Energy is a ceiling where the level is a floor: a value of 5 admits an energy of 5 or
        // less, but a level of 5 or more.
        case RewardConditionsTypeEnum::EnergyCount: return currentEnergy <= condition.ConditionValue;
        case RewardConditionsTypeEnum::EnergyInfinityDisable: return !isActiveEnergyInfinity;
        }
        return true;
    };
    for (int index = 0; std::cmp_less(index, welcomeBackBonusConditions.size()); ++index) {
        const auto& setting = *welcomeBackBonusConditions[static_cast<std::size_t>(index)];
        // A setting without conditions passes, since all_of holds for an empty list. It hides the
        // settings after it unless the one-time check below skips it.
        if (!std::ranges::all_of(setting.GetConditionsPayer(isPayer), holds)) continue;
        if (setting.IncludeGetOneRewardPayer(isPayer) &&
            !DataController::Instance()->TryGetAdditionalReward(index))
            continue;
        Remember(setting, index, isPayer);
        return true;
    }
    return false;
}

// A gift for a long absence needs a new absence to come again.
void WelcomeBackBonusSettings::Remember(const WelcomeBackBonusSetting& setting, int index, bool isPayer) {
    auto data = DataController::Instance();
    // With the count back at 0, a condition of 3 days fails until the count has grown to 3 again.
    if (std::ranges::count(setting.GetConditionsPayer(isPayer), RewardConditionsTypeEnum::LastLoginDaysCount,
                           &RewardConditions::RewardConditionType))
        data->LastLoginDaysCount = 0;
    if (setting.IncludeGetOneRewardPayer(isPayer)) data->SetAdditionalOneReward(index);
    auto bonus = data->GetGameData()->WelcomeBackBonusData;
    bonus->CurrentBonusIndex = index;
    bonus->CanShowWelcomeBackBonus = true;
    // A gift without a timer has no end. With one, the time runs from this choice, not from when
    // the gift is shown.
    bonus->IsCurrentBonusUnlimited = !setting.UseTimer(isPayer);
    if (setting.UseTimer(isPayer))
        data->TimeEndWelcomeBackBonus = setting.AddTime(DateTime::Now(), isPayer);
    else
        bonus->CurrentTitleKey = setting.TitleKey(isPayer);
}

WelcomeBackBonusSettings::WelcomeBackBonusData
WelcomeBackBonusSettings::GetCurrentWelcomeBackBonus(int bonusIndex, bool isPayer) const {
    // A negative index would become a huge one in the cast, so ask HasBonus first.
    auto setting = welcomeBackBonusConditions.at(static_cast<std::size_t>(bonusIndex));
    return {setting->GetRewardPayer(isPayer), setting->GetUseBox(isPayer)};
}

} // namespace Quillmere
