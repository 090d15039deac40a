/*
 * Declares small configurations that tie a key, position or enumeration value to what is shown or
 * offered for it. Each one pairs a list of entries with a lookup over that list. Artifacts, energy
 * offers and pictures are handed out as shared pointers to the stored objects, so a change made
 * through one is seen by other holders.
 */
#pragma once

#include "core/data/RewardEnums.h"
#include "core/data/ShopEnums.h"
#include "engine/data/ValueType.h"
#include "engine/render/Sprite.h"

namespace Quillmere {

// The name and description are kept as localization keys; ArtifactNameEditor receives the
// translated name from SetKeys.
struct ArtifactInfo : Record {
    std::string ArtifactNameEditor, ArtifactNameKey, ArtifactDescriptionKey;
    Shared<Sprite> ArtifactSprite;
    static void Describe(TypeBuilder& type);
};

// Things that are found in the story.
struct ArtifactsInfoConfig : Record {
    std::vector<Shared<ArtifactInfo>> artifactInfoList;
    static void Describe(TypeBuilder& type);
    Shared<ArtifactInfo> GetArtifactInfo(int index) const;
    Shared<ArtifactInfo> GetArtifactInfo(const std::string& nameKey) const;
    void SetKeys(); // numbers the keys of all, for the editor
};

ENUM(EnergyEnumType, Energy1, Energy2, Energy3, EnergyRealPrice)

struct EnergyShopInformation : Record {
    EnergyEnumType EnergyType{};
    int EnergyCount = 0, EnergyCost = 0;
    ProductIdentificatorType productIdentificatorType{};
    std::string ProductNameLocalizationKey, IconSpriteKey;
    static void Describe(TypeBuilder& type);
};

struct EnergyShopConfig : Record {
    // Meant to hold one entry for each EnergyType, since GetEnergyInfo returns the first it meets.
    std::vector<Shared<EnergyShopInformation>> energyInfo;
    Shared<Sprite> AdsEnergyIcon;
    static void Describe(TypeBuilder& type);
    Shared<EnergyShopInformation> GetEnergyInfo(EnergyEnumType type) const;
};

// Pictures by a key that other configurations name.
struct SpritesConfig : Record {
    struct SpriteInfo {
        // Has to be unique within _sprites, as a second entry with the same key is never returned.
        std::string _spriteKey;
        Shared<Sprite> _sprite;
        static void Describe(TypeBuilder& type);
    };
    std::vector<SpriteInfo> _sprites;
    static void Describe(TypeBuilder& type);
    Shared<Sprite> GetSprite(const std::string& key) const;
};

// The picture of each kind of reward.
struct RewardSpritesConfig : Record {
    struct RewardSpriteInfo {
        RewardTypeEnum _rewardType{};
        Shared<Sprite> _rewardSprite;
        static void Describe(TypeBuilder& type);
    };
    Array<RewardSpriteInfo> _rewardSprites;
    static void Describe(TypeBuilder& type);
    Shared<Sprite> GetRewardSprite(RewardTypeEnum type) const;
    Shared<Sprite> GetRewardSprite(GameRewardTypeEnum type) const;
};

// A value added here stays off until _offerwallInfos has an entry for it.
ENUM(OfferwallPlacementType, Shop, Hub, OutOfCurrency)

struct OfferwallSetting : Record {
    struct OfferwallInfo {
        bool _usePlacement = true;
        OfferwallPlacementType _placementType{};
        int _levelActivated = 0;
        std::string _comment;
        static void Describe(TypeBuilder& type);
        // The level itself counts: with _levelActivated at 5, level 4 is refused and level 5
        // accepted.
        bool UseOfferwallPlacement(int level) const { return _usePlacement && level >= _levelActivated; }
    };
    // When false, it turns off all placements, whatever their entries say.
    bool _useOfferwall = true;
    std::string _comment;
    // By default the three placements are on from level 0. The values follow the order of the
    // members of OfferwallInfo, so a member inserted there has to be matched here.
    Array<OfferwallInfo> _offerwallInfos{{true, OfferwallPlacementType::Shop, 0, ""},
                                         {true, OfferwallPlacementType::OutOfCurrency, 0, ""},
                                         {true, OfferwallPlacementType::Hub, 0, ""}};
    std::string _userCardProperty;
    static void Describe(TypeBuilder& type);
    bool UseOfferwall(OfferwallPlacementType placement) const; // the first entry of a placement decides
};

} // namespace Quillmere
