#pragma once

#include "core/Quillmere.h"
#include "core/data/ShopEnums.h"
#include "engine/data/DateTime.h"
#include "engine/data/ValueType.h"

namespace Quillmere {

// When an ad may show again; the dates mirror the stored numbers.
struct AdsEntityInfo : Record {
    std::string Key;
    std::int64_t UnlockTimeBinaryFormat = 0, ResetTimeBinaryFormat = 0;
    int ShowCount = 0;
    DateTime UnlockTime, ResetTime;

    static void Describe(TypeBuilder& type);
    void Initialize();
    void FixData();
};

// Rewarded videos of one day.
struct AdsRewardedInfo : Record {
    int adsShowedCount = 0;
    std::int64_t startedAdsDate = 0;

    static void Describe(TypeBuilder& type);
    void Initialize() { TryUpdateDay(); }
    void TryUpdateDay(); // a new day begins with none
    void IncrementAdsShowed();
    void Reset();
};

// Pacing of ads, and whether they were bought off.
class AdsData : public Record {
public:
    Array<Shared<AdsEntityInfo>> EntityInfo;
    Shared<AdsRewardedInfo> adsRewardedInfo;
    std::string LastPurchaseTime;
    bool NoAdsBuyed = false;

    static void Describe(TypeBuilder& type);
    void Initialize();
    void Save();
    void AddEntityInfo(const std::string& key);
    Shared<AdsEntityInfo> GetEntityInfo(const std::string& key); // made when it is missing
};

// Pacing of rewarded videos.
struct SerializableRewardVideoPointInfo : Record {
    RewardVideoEntryPoint _entryPoint{};
    std::int64_t _lastShowTimeBinaryFormat = 0;
    int _showCount = 0;
    static void Describe(TypeBuilder& type);
};

struct SerializableRewardVideoInfo : Record {
    std::vector<Shared<SerializableRewardVideoPointInfo>> _points;
    std::int64_t _lastShowTimeBinaryFormat = 0, _firstShowTimeBinaryFormat = 0;
    int _showCount = 0;
    static void Describe(TypeBuilder& type);
};

} // namespace Quillmere
