/*
 * Holds the configuration of rewarded videos in three layers: limits over all points, defaults,
 * and settings for groups of entry points. RewardVideoInfo reads the common limits and the
 * progress conditions, and RewardVideoPointInfo chooses between a point's own conditions and the
 * defaults. The structs hold values and look them up, but make no decision about showing.
 */
#pragma once

#include "core/data/RewardEnums.h"
#include "core/data/ShopEnums.h"
#include "services/ads/Conditions.h"

namespace Quillmere {

// When the buttons of some entry points offer a video, and what it adds to their reward.
struct RewardVideoPointSettings : Record {
    // One group can serve several entry points, which then share all the values below.
    std::vector<RewardVideoEntryPoint> _entryPoints;
    // Off by default, so a group offers nothing until its data turns it on.
    bool _use = false;
    OpenLevelCondition _openLevelCondition;
    SessionCompletedLevelCountCondition _sessionLevelCompletedCountCondition;
    BlockLevelCondition _blockLevelCondition;
    CoolDownCondition _coolDownCondition;
    CustomTimeCapCondition _customTimeCapCondition;
    DimondsCondition _dimondsCondition;
    bool _useMultiplier = false;
    // Returned by MultiplierNumber even while _useMultiplier is off, so callers have to ask
    // UseMultiplier first. The same goes for the additional reward and its flag.
    int _multiplierNumber = 2;
    bool _useAdditionalReward = false;
    RewardTypeEnum _additionalReward{};
    int _additionalRewardCount = 0;

    static void Describe(TypeBuilder& type);
    bool ContainEntryPoint(RewardVideoEntryPoint entryPoint) const;
    bool UseMultiplier() const { return _useMultiplier; }
    int MultiplierNumber() const { return _multiplierNumber; }
    bool UseAdditionalReward() const { return _useAdditionalReward; }
    RewardTypeEnum AdditionalReward() const { return _additionalReward; }
    int AdditionalRewardCount() const { return _additionalRewardCount; }
};

// Over all entry points.
struct RewardVideoGlobalSettings {
    DailyCapCondition _dailyCap;
    PurchaseTimeBlockCondition _purchaseTimeBlock;
    static void Describe(TypeBuilder& type);
};

// For entry points whose own condition of that kind is not in use.
struct RewardVideoDefaultSettings {
    CustomTimeCapCondition _customTimeCapCondition;
    CoolDownCondition _coolDownCondition;
    static void Describe(TypeBuilder& type);
};

struct RewardVideoSettings : Record {
    RewardVideoGlobalSettings _globalSettings;
    RewardVideoDefaultSettings _defaultSettings;
    // Order matters when two groups name the same entry point, as the earlier one is taken.
    std::vector<Shared<RewardVideoPointSettings>> _pointSettings;
    std::string _userCardProperty;

    static void Describe(TypeBuilder& type);
    Shared<RewardVideoPointSettings> GetPointSettings(RewardVideoEntryPoint entryPoint) const; // or none
    bool PointHasSettings(RewardVideoEntryPoint entryPoint) const { return !!GetPointSettings(entryPoint); }
};

} // namespace Quillmere
