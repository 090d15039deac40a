/*
 * Decides whether a place may open an offer by itself, from a show time kept in the saved record
 * and from a session time and a level count that Read leaves alone.
 */
#include "shop/offers/OfferPlacementInfo.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"

namespace Quillmere {

OfferPlacementInfo::OfferPlacementInfo(Shared<OfferPlacementSettings> settings,
                                       Shared<SerializableOfferPlacementInfo> record)
    : _settings(std::move(settings)) {
    Read(std::move(record));
}

// With both intervals in use either will do.
bool OfferPlacementInfo::IsIntervalPassed() const {
    if (!_settings->_useLevelInterval) return _settings->IsShowTimeIntervalPassed();
    // An unused time interval counts as passed, so it is asked only when in use. Otherwise it
    // would open the place after 1 of 3 levels.
    return _settings->IsLevelIntervalAchieved() ||
           (_settings->_useTimeInterval && _settings->IsShowTimeIntervalPassed());
}

bool OfferPlacementInfo::CanAutoShowOffer() const {
    // This skips the opening level as well as the intervals.
    return _sessionLastShownTime == DateTime() ||
           (IsIntervalPassed() && _settings->IsPlacementOpenedByLevel());
}

void OfferPlacementInfo::Read(Shared<SerializableOfferPlacementInfo> record) {
    _serializableInfo = std::move(record);
    _type = _serializableInfo->_placementType;
    _lastShownTime = DateTime::FromBinary(_serializableInfo->_lastShownDateBinary);
}

void OfferPlacementInfo::ReadRecord() { Read(DataController::Instance()->GetOfferPlacementInfo(_type)); }

void OfferPlacementInfo::Serialize() {
    _serializableInfo->_placementType = _type;
    _serializableInfo->_lastShownDateBinary = _lastShownTime.ToBinary();
}

} // namespace Quillmere
