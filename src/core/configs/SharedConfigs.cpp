/*
 * Lists the fields of several small configurations and answers lookups in them by position, key or
 * enumeration value. Searches run through a list in order and stop at the first match, so a
 * duplicate further down isn't reached. Without a match the result is an empty pointer, or false
 * for the offerwall. SetKeys, by contrast, writes to the records.
 */
#include "core/configs/SharedConfigs.h"

#include "core/ElementAt.h"
#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "economy/QMEnumConvertor.h"
#include "engine/data/Fields.h"
#include "engine/platform/Localization.h"

namespace Quillmere {

void ArtifactInfo::Describe(TypeBuilder& type) {
    FIELDS(type, ArtifactInfo, ArtifactNameEditor, ArtifactNameKey, ArtifactDescriptionKey, ArtifactSprite);
}
void ArtifactsInfoConfig::Describe(TypeBuilder& type) { FIELDS(type, ArtifactsInfoConfig, artifactInfoList); }
void EnergyShopInformation::Describe(TypeBuilder& type) {
    FIELDS(type, EnergyShopInformation, EnergyType, EnergyCount, EnergyCost, productIdentificatorType,
           ProductNameLocalizationKey, IconSpriteKey);
}
void EnergyShopConfig::Describe(TypeBuilder& type) {
    FIELDS(type, EnergyShopConfig, energyInfo, AdsEnergyIcon);
}
void SpritesConfig::SpriteInfo::Describe(TypeBuilder& type) { FIELDS(type, SpriteInfo, _spriteKey, _sprite); }
void SpritesConfig::Describe(TypeBuilder& type) { FIELDS(type, SpritesConfig, _sprites); }
void RewardSpritesConfig::RewardSpriteInfo::Describe(TypeBuilder& type) {
    FIELDS(type, RewardSpriteInfo, _rewardType, _rewardSprite);
}
void RewardSpritesConfig::Describe(TypeBuilder& type) { FIELDS(type, RewardSpritesConfig, _rewardSprites); }
void OfferwallSetting::OfferwallInfo::Describe(TypeBuilder& type) {
    FIELDS(type, OfferwallInfo, _usePlacement, _placementType, _levelActivated, _comment);
}
void OfferwallSetting::Describe(TypeBuilder& type) {
    FIELDS(type, OfferwallSetting, _useOfferwall, _comment, _offerwallInfos, _userCardProperty);
}

Shared<ArtifactInfo> ArtifactsInfoConfig::GetArtifactInfo(int index) const {
    // The index is a position from 0, while the numbers in the keys start at 1.
    return ElementAt(artifactInfoList, index);
}

// Compares the whole key, case included, and expects no empty entries in the list.
Shared<ArtifactInfo> ArtifactsInfoConfig::GetArtifactInfo(const std::string& nameKey) const {
    for (const auto& one : artifactInfoList)
        if (one->ArtifactNameKey == nameKey) return one;
    return {};
}

// Keys follow the position: the third artifact gets "artifact.3" and "artifact.description_3".
// Existing keys are overwritten, so reordering the list and running this again changes which
// artifact a saved key means.
void ArtifactsInfoConfig::SetKeys() {
    int number = 0;
    for (const auto& one : artifactInfoList) {
        one->ArtifactNameKey = "artifact." + std::to_string(++number);
        one->ArtifactDescriptionKey = "artifact.description_" + std::to_string(number);
        // Comes after the new name key is set, since that key is what gets translated.
        one->ArtifactNameEditor = Localization::Translate(one->ArtifactNameKey);
    }
}

Shared<EnergyShopInformation> EnergyShopConfig::GetEnergyInfo(EnergyEnumType type) const {
    for (const auto& one : energyInfo)
        if (one->EnergyType == type) return one;
    return {};
}

Shared<Sprite> SpritesConfig::GetSprite(const std::string& key) const {
    for (const auto& one : _sprites)
        if (one._spriteKey == key) return one._sprite;
    return {};
}

Shared<Sprite> RewardSpritesConfig::GetRewardSprite(RewardTypeEnum type) const {
    for (const auto& one : _rewardSprites)
        if (one._rewardType == type) return one._rewardSprite;
    return {};
}

// Converts the value and searches the same table, so both enumerations share one set of pictures.
Shared<Sprite> RewardSpritesConfig::GetRewardSprite(GameRewardTypeEnum type) const {
    return GetRewardSprite(QMEnumConvertor::GameRewardTypeToRewardType(type));
}

// The main switch comes first, then the entry for the placement, then that entry's own switch and
// level. The current level is read from the save data only once an entry has been found.
bool OfferwallSetting::UseOfferwall(OfferwallPlacementType placement) const {
    if (!_useOfferwall) return false;
    for (const auto& one : _offerwallInfos)
        if (one._placementType == placement)
            return one.UseOfferwallPlacement(DataController::Instance()->GetGameData()->CurrentLevel);
    // A placement without an entry is off, even with the main switch on.
    return false;
}

} // namespace Quillmere
