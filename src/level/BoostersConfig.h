#pragma once

#include "core/data/GameEnums.h"
#include "engine/platform/Device.h"

namespace Quillmere {

// One kind of booster.
struct BoosterInfo : Record {
    Quillmere::BoosterType BoosterType = Quillmere::BoosterType::None;
    Haptic vibrationType = Haptic::Light;
    std::string BoosterNameKey, BoosterDescriptionKey, BoosterDoubleUseDescriptionKey, BoosterSpriteKey;
    int BoosterDefaultValue = 0; // of a new player
    int TutorialShowLevel = 0;   // from which it is open
    bool IsFree = false, IsFreeDailyLevel = false;
    bool IsCreateBooster = false; // it has a button in the level
    static void Describe(TypeBuilder& type);
};

// What packs of a booster cost; the first one is its price on the button.
struct BuyBoosterInformation : Record {
    struct BoosterCostInfo {
        int BoosterCost = 0, BoosterCount = 0; // in diamonds
        bool IsAdsCost = false;
        static void Describe(TypeBuilder& type);
    };
    Quillmere::BoosterType BoosterType = Quillmere::BoosterType::None;
    std::vector<BoosterCostInfo> boosterCostInfoList;
    static void Describe(TypeBuilder& type);
};

// After that many mistakes a booster may be had for a video.
struct BoosterAdsSettings {
    bool _use = false;
    BoosterType _type = BoosterType::None;
    int _mistakesCount = 0;
    static void Describe(TypeBuilder& type);
};

// Names, prices and rules of the boosters.
struct BoostersConfig : Record {
    std::vector<Shared<BoosterInfo>> boosterInfo; // in the order of their buttons
    std::vector<Shared<BuyBoosterInformation>> _buyBoosterInfoList, _buyBoosterInfoListSmall;
    std::vector<BoosterAdsSettings> _boosterAdsSettings;
    bool useSmallWindow = false, _useBuyPopup = true;

    static void Describe(TypeBuilder& type);
    Shared<BoosterInfo> GetBoosterInfo(BoosterType type) const;
    const std::vector<BuyBoosterInformation::BoosterCostInfo>* GetBoosterCostInfo(BoosterType type) const;
    const BoosterAdsSettings* GetBoosterAdsSettings(BoosterType type) const;
};

} // namespace Quillmere
