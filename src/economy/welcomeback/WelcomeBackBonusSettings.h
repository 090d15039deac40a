#pragma once

#include "core/data/RewardBox.h"
#include "core/data/TimeType.h"
#include "engine/data/DateTime.h"

#include <string>
#include <utility>

namespace Quillmere {

ENUM(RewardConditionsTypeEnum, LastLoginDaysCount, LevelNumber, EnergyCount, EnergyInfinityDisable)

struct RewardConditions {
    RewardConditionsTypeEnum RewardConditionType{};
    int ConditionValue = 0;
    static void Describe(TypeBuilder& type);
};

// One gift, with a half for those who have paid and a half for all others.
class WelcomeBackBonusSetting : public Record {
public:
    static void Describe(TypeBuilder& type);
    const Array<RewardConditions>& GetConditionsPayer(bool isPayer) const {
        return isPayer ? rewardConditionsesPayer : rewardConditionsesNonPayer;
    }
    bool IncludeGetOneRewardPayer(bool isPayer) const { // at most once for each player
        return isPayer ? includeGetOneRewardPayer : includeGetOneRewardNonPayer;
    }
    Shared<RewardBox> GetRewardPayer(bool isPayer) const {
        return (isPayer ? rewardPayer : rewardNonPayer)->Clone();
    }
    bool GetUseBox(bool isPayer) const { return isPayer ? useBoxPayer : useBoxNonPayer; }
    bool UseTimer(bool isPayer) const {
        return isPayer ? _checkTimeForActionPayer : _checkTimeForActionNoPayer;
    }
    const std::string& TitleKey(bool isPayer) const { return isPayer ? _titleKeyPayer : _titleKeyNoPayer; }
    DateTime AddTime(DateTime baseTime, bool isPayer) const;

private:
    Array<RewardConditions> rewardConditionsesPayer, rewardConditionsesNonPayer;
    bool includeGetOneRewardPayer = false, includeGetOneRewardNonPayer = false;
    Shared<RewardBox> rewardPayer = MakeShared<RewardBox>(), rewardNonPayer = MakeShared<RewardBox>();
    bool useBoxPayer = false, useBoxNonPayer = false;
    bool _checkTimeForActionPayer = false, _checkTimeForActionNoPayer = false;
    TimeType timeTypePayer{}, timeTypeNonPayer{};
    float timeForPayer = 0, timeForNonPayer = 0;
    std::string _titleKeyPayer, _titleKeyNoPayer;
};

// Gifts for players who come back, the most wanted first.
class WelcomeBackBonusSettings : public Record {
public:
    struct WelcomeBackBonusData {
        Shared<RewardBox> reward;
        bool useBox = false;
    };

    static void Describe(TypeBuilder& type);
    bool UseInGame() const { return _useInGame; }
    Shared<WelcomeBackBonusSetting> Settings() const { return welcomeBackBonusConditions.at(0); }

    // Chooses a gift and remembers it in the save, which the next saving writes.
    bool TryGetWelcomeBackBonus(int currentLevel, int lastLoginDaysCount, int currentEnergy,
                                bool isActiveEnergyInfinity, bool isPayer) const;
    // Its setting may be gone since it was chosen.
    bool HasBonus(int bonusIndex) const {
        return bonusIndex >= 0 && std::cmp_less(bonusIndex, welcomeBackBonusConditions.size());
    }
    WelcomeBackBonusData GetCurrentWelcomeBackBonus(int bonusIndex, bool isPayer) const;

private:
    static void Remember(const WelcomeBackBonusSetting& setting, int index, bool isPayer);

    bool _useInGame = false;
    Array<Shared<WelcomeBackBonusSetting>> welcomeBackBonusConditions;
};

} // namespace Quillmere
