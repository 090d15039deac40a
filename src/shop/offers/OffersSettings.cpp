/*
 * Answers whether the limits on automatic shows are met. The settings hold no counts or times of
 * shows: OfferInfo and OfferPlacementInfo have them and are looked up in the repository by kind or
 * place, so an entry must exist there when a limit is in use. Those two classes call these checks
 * in turn for their own answers.
 */
#include "shop/offers/OffersSettings.h"

#include "core/data/Data.h"
#include "core/repositories/OffersRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "shop/offers/OfferInfo.h"
#include "shop/offers/OfferPlacementInfo.h"

#include <algorithm>

namespace Quillmere {

void OfferSettings::Describe(TypeBuilder& type) {
    FIELDS(type, OfferSettings, _use, _offerType, _placements, _useCap, _shownCountCap, _capTime);
}
void OfferPlacementSettings::Describe(TypeBuilder& type) {
    FIELDS(type, OfferPlacementSettings, _use, _placement, _useOpenFeatureLevel, _openFeatureLevel,
           _useLevelInterval, _levelsCount, _useTimeInterval, _intervalTime);
}
void OffersSettings::Describe(TypeBuilder& type) {
    FIELDS(type, OffersSettings, _activationSettings, _placementSettings);
}

static bool IsPassed(const DateTime& since, const TimeProperty& time) {
    return SecondsBetween(since, DateTime::Now()) >= time.TotalSeconds();
}

bool OfferSettings::ContainPlacement(OfferPlacement placement) const {
    return std::ranges::find(_placements, placement) != _placements.end();
}

bool OfferSettings::IsCapAchieved() const {
    // An unused cap counts as achieved and its time as passed, so that OfferInfo::CanAutoShowOffer
    // gets its true from the second. With a cap of 3 the third show achieves it.
    return !_useCap ||
           RepositoryBase::OffersRepository().GetOfferInfo(_offerType)->ShownCount() >= _shownCountCap;
}

bool OfferSettings::IsCapTimePassed() const {
    return !_useCap ||
           IsPassed(RepositoryBase::OffersRepository().GetOfferInfo(_offerType)->LastShownTime(), _capTime);
}

bool OfferPlacementSettings::IsLevelIntervalAchieved() const {
    auto& offers = RepositoryBase::OffersRepository();
    return !_useLevelInterval ||
           offers.GetOfferPlacementInfo(_placement)->CompletedLevelsCount() >= _levelsCount;
}

bool OfferPlacementSettings::IsShowTimeIntervalPassed() const {
    auto& offers = RepositoryBase::OffersRepository();
    // Measured from the saved show time, so the interval goes on across restarts, while the level
    // count starts at 0 in each run.
    return !_useTimeInterval ||
           IsPassed(offers.GetOfferPlacementInfo(_placement)->LastShownTime(), _intervalTime);
}

bool OfferPlacementSettings::IsPlacementOpenedByLevel() const {
    return !_useOpenFeatureLevel ||
           DataController::Instance()->GetGameData()->CurrentLevel >= _openFeatureLevel;
}

Shared<OfferSettings> OffersSettings::GetSettings(OfferProductTypeEnum type) const {
    for (const auto& one : _activationSettings)
        if (one->_offerType == type) return one;
    // A kind without settings gives an empty pointer, and one listed twice gives its first entry.
    return {};
}

Shared<OfferPlacementSettings> OffersSettings::GetPlacementSettings(OfferPlacement placement) const {
    for (const auto& one : _placementSettings)
        if (one->_placement == placement) return one;
    return {};
}

} // namespace Quillmere
