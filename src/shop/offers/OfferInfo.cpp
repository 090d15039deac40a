/*
 * Keeps the count and times of one kind of offer's shows, read from its saved record and written
 * back by Serialize, while OfferSettings judges the cap from them, finding them by kind through
 * the repository.
 */
#include "shop/offers/OfferInfo.h"

#include "core/Numbers.h"
#include "core/data/Data.h"
#include "core/save/DataController.h"

namespace Quillmere {

OfferInfo::OfferInfo(Shared<OfferSettings> showSettings, Shared<SerializableOfferInfo> record)
    : _showSettings(std::move(showSettings)) {
    Read(std::move(record));
}

void OfferInfo::TryResetShownInfo() {
    DateTime now = DateTime::Now();
    // The span runs from the first show and must be exceeded: with 3600 seconds, a first show 3600
    // seconds ago still counts. Without a cap the count is not reset here.
    if (!_showSettings->_useCap ||
        SecondsBetween(_firstShownTime, now) <= _showSettings->_capTime.TotalSeconds())
        return;
    _shownCount = 0;
    _firstShownTime = _lastShownTime = now;
}

void OfferInfo::IncreaseShownCount() {
    _lastShownTime = DateTime::Now();
    if (_firstShownTime == DateTime()) _firstShownTime = _lastShownTime;
    Increase(_shownCount);
}

bool OfferInfo::CanAutoShowOffer() const {
    // Without a cap both questions answer true, so the kind may show.
    return !_showSettings->IsCapAchieved() || _showSettings->IsCapTimePassed();
}

void OfferInfo::Read(Shared<SerializableOfferInfo> record) {
    _serializableOfferInfo = std::move(record);
    _offerType = _serializableOfferInfo->_offerType;
    _lastShownTime = DateTime::FromBinary(_serializableOfferInfo->_lastShownDateBinary);
    _firstShownTime = DateTime::FromBinary(_serializableOfferInfo->_firstShownDateBinary);
    _shownCount = _serializableOfferInfo->_shownCount;
    TryResetShownInfo();
}

void OfferInfo::ReadRecord() { Read(DataController::Instance()->GetOfferInfo(_offerType)); }

void OfferInfo::Serialize() {
    _serializableOfferInfo->_offerType = _offerType;
    _serializableOfferInfo->_lastShownDateBinary = _lastShownTime.ToBinary();
    _serializableOfferInfo->_firstShownDateBinary = _firstShownTime.ToBinary();
    _serializableOfferInfo->_shownCount = _shownCount;
}

} // namespace Quillmere
