#pragma once

#include "core/data/ShopEnums.h"
#include "core/timers/TimeProperty.h"

namespace Quillmere {

// How often a kind of offer may show by itself, and where.
struct OfferSettings : Record {
    bool _use = false;
    OfferProductTypeEnum _offerType{};
    std::vector<OfferPlacement> _placements;
    bool _useCap = false;
    int _shownCountCap = 0;
    TimeProperty _capTime;

    static void Describe(TypeBuilder& type);
    bool ContainPlacement(OfferPlacement placement) const;
    bool IsCapAchieved() const;
    bool IsCapTimePassed() const; // since the last show
};

// How often a place of the game may show an offer by itself.
struct OfferPlacementSettings : Record {
    bool _use = false;
    OfferPlacement _placement{};
    bool _useOpenFeatureLevel = false;
    int _openFeatureLevel = 0;
    bool _useLevelInterval = false;
    int _levelsCount = 0;
    bool _useTimeInterval = false;
    TimeProperty _intervalTime;

    static void Describe(TypeBuilder& type);
    bool IsLevelIntervalAchieved() const;
    bool IsShowTimeIntervalPassed() const;
    bool IsPlacementOpenedByLevel() const;
};

struct OffersSettings : Record {
    std::vector<Shared<OfferSettings>> _activationSettings;
    std::vector<Shared<OfferPlacementSettings>> _placementSettings;

    static void Describe(TypeBuilder& type);
    Shared<OfferSettings> GetSettings(OfferProductTypeEnum type) const;
    Shared<OfferPlacementSettings> GetPlacementSettings(OfferPlacement placement) const;
};

} // namespace Quillmere
