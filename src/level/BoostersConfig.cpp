/*
 * Lists the fields of the booster records for the TypeBuilder and looks records up by booster
 * type. The lookups scan from the front, so the first match wins, and a missing type gives null,
 * which callers must expect.
 */
#include "level/BoostersConfig.h"

#include <algorithm>

namespace Quillmere {

void BoosterInfo::Describe(TypeBuilder& type) {
    FIELDS(type, BoosterInfo, BoosterType, vibrationType, BoosterNameKey, BoosterDescriptionKey,
           BoosterDoubleUseDescriptionKey, BoosterSpriteKey, BoosterDefaultValue, TutorialShowLevel, IsFree,
           IsFreeDailyLevel, IsCreateBooster);
}
void BuyBoosterInformation::BoosterCostInfo::Describe(TypeBuilder& type) {
    FIELDS(type, BoosterCostInfo, BoosterCost, BoosterCount, IsAdsCost);
}
void BuyBoosterInformation::Describe(TypeBuilder& type) {
    FIELDS(type, BuyBoosterInformation, BoosterType, boosterCostInfoList);
}
void BoosterAdsSettings::Describe(TypeBuilder& type) {
    FIELDS(type, BoosterAdsSettings, _use, _type, _mistakesCount);
}
void BoostersConfig::Describe(TypeBuilder& type) {
    FIELDS(type, BoostersConfig, boosterInfo, _buyBoosterInfoList, _buyBoosterInfoListSmall,
           _boosterAdsSettings, useSmallWindow, _useBuyPopup);
}

Shared<BoosterInfo> BoostersConfig::GetBoosterInfo(BoosterType type) const {
    auto found = std::ranges::find_if(boosterInfo, [=](auto& one) { return one->BoosterType == type; });
    return found == boosterInfo.end() ? Shared<BoosterInfo>() : *found;
}

// useSmallWindow decides which of the two price lists is searched, with no fallback to the other.
// The pointer leads into the config's own record, so it must not outlive that.
const std::vector<BuyBoosterInformation::BoosterCostInfo>*
BoostersConfig::GetBoosterCostInfo(BoosterType type) const {
    for (const auto& one : useSmallWindow ? _buyBoosterInfoListSmall : _buyBoosterInfoList)
        if (one->BoosterType == type) return &one->boosterCostInfoList;
    return nullptr;
}

// An entry with _use switched off is returned too, so the caller has to look at that flag.
const BoosterAdsSettings* BoostersConfig::GetBoosterAdsSettings(BoosterType type) const {
    auto found = std::ranges::find(_boosterAdsSettings, type, &BoosterAdsSettings::_type);
    return found == _boosterAdsSettings.end() ? nullptr : &*found;
}

} // namespace Quillmere
