/*
 * Decides whether an offer to watch a video may be made now, and counts how often it was. The
 * settings hold the limits and the info holds the counts, which it reads from a saved record and
 * writes back to the same record in Serialize. TryResetConditions comes before
 * IsAchievementCondition, as the latter changes nothing and would go on refusing a series that is
 * used up.
 */
#include "shop/offers/AdsOfferInfo.h"

#include "core/Numbers.h"
#include "core/data/Data.h"
#include "core/data/OfferRecords.h"
#include "core/save/DataController.h"
#include "engine/platform/Device.h"
#include "engine/platform/Localization.h"
#include "services/ads/ZampAdsManager.h"

namespace Quillmere {

void AdsOfferSettings::Describe(TypeBuilder& type) {
    FIELDS(type, AdsOfferSettings, _key, _use, _titleKey, _descriptionKey, _getButtonLabelKey, _titleIconKey,
           _rewardType, _rewardCount, _conditions, _useDayLimit, _dayShowCount, _lockTime);
}

// Translated anew at each call, so no text is kept from an earlier language.
std::string AdsOfferSettings::Title() const { return Localization::Translate(_titleKey); }
std::string AdsOfferSettings::Description() const { return Localization::Translate(_descriptionKey); }
std::string AdsOfferSettings::GetButtonLabel() const { return Localization::Translate(_getButtonLabelKey); }

// Without a day limit the lock counts as over at once. With it the time must be exceeded: at
// exactly 86400 seconds the default lock still holds.
bool AdsOfferSettings::IsLockingTimePassed(const DateTime& shownTime) const {
    return !_useDayLimit || SecondsBetween(shownTime, DateTime::Now()) > static_cast<double>(_lockTime);
}

AdsOfferInfo::AdsOfferInfo(Shared<AdsOfferSettings> adsOfferSettings, Shared<SerializableAdsOfferInfo> record)
    : _adsOfferSettings(std::move(adsOfferSettings)) {
    // Read asks the settings about the lock, so they must be in place before it runs.
    Read(std::move(record));
}

// The lock is measured from the last showing here, but from the first one in Read. With a limit of
// 3, a count of 3 goes back to 0 once the last showing is longer ago than the lock.
void AdsOfferInfo::TryResetConditions() {
    if (!_adsOfferSettings->IsShownCountNotExceeded(_shownCount) &&
        _adsOfferSettings->IsLockingTimePassed(_lastShownTime))
        ResetShownCount();
}

bool AdsOfferInfo::IsAchievementCondition() const {
    return _adsOfferSettings->IsAchievementCondition() &&
           _adsOfferSettings->IsShownCountNotExceeded(_shownCount) &&
           ZampAdsManager::Instance()->IsAvailableRewarded() && Device::IsOnline();
}

void AdsOfferInfo::IncreaseShownCount() {
    _lastShownTime = DateTime::Now();
    // Must come before the count rises, as a count of 0 is what marks the first showing of a
    // series.
    if (_shownCount == 0) _firstShownTime = _lastShownTime;
    Increase(_shownCount);
    Increase(_sessionShownCount);
}

// A series whose lock is over begins anew.
void AdsOfferInfo::Read(Shared<SerializableAdsOfferInfo> record) {
    _serializableAdsOfferInfo = std::move(record);
    _firstShownTime = DateTime::FromBinary(_serializableAdsOfferInfo->FirstShownTimeBinaryFormat);
    // With a lock of 86400 seconds, a first showing 20 hours ago (72000) keeps the saved count,
    // and one 25 hours ago (90000) drops it. Without a day limit the saved count is dropped at
    // each read.
    bool goesOn = _firstShownTime != DateTime() && !_adsOfferSettings->IsLockingTimePassed(_firstShownTime);
    _lastShownTime = DateTime::FromBinary(goesOn ? _serializableAdsOfferInfo->LastShownTimeBinaryFormat : 0);
    _shownCount = goesOn ? _serializableAdsOfferInfo->ShownCount : 0;
}

void AdsOfferInfo::ReadRecord() {
    Read(DataController::Instance()->GetAdsOfferInfoByKey(_adsOfferSettings->_key));
}

// The session's count is not written, so it starts from 0 with a new object.
void AdsOfferInfo::Serialize() {
    _serializableAdsOfferInfo->ShownCount = _shownCount;
    _serializableAdsOfferInfo->FirstShownTimeBinaryFormat = _firstShownTime.ToBinary();
    _serializableAdsOfferInfo->LastShownTimeBinaryFormat = _lastShownTime.ToBinary();
}

} // namespace Quillmere
