/*
 * Keeps the state of offers: when they unlock and lock, how often they were shown, and the
 * iterations of the infinity offer. Times are stored as decimal text, and the getters fill an
 * empty one with the current time on first reading. Iteration records are looked up by index and
 * can be made on demand, taking the payer flag from the user data at that moment.
 */
#include "core/data/OfferRecords.h"

#include "core/data/Data.h"
#include "core/data/Dates.h"
#include "core/save/DataController.h"
#include "engine/data/Fields.h"
#include "engine/data/Log.h"

#include <algorithm>

namespace Quillmere {

void InfinityOfferIterationData::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Data.InfinityOfferIterationData"), InfinityOfferIterationData, iterationIndex,
           isPayer);
}

void OffersData::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Data.OffersData"), OffersData, standardOffersData, ShowedOffers,
           infinityOfferIndex, typeWaitForOffer, timeToUnlockOffer, countCompleteStoryLevelsToUnlockOffer,
           neededGameLevelToUnlockOffer, timeToLockOffer, waitForOfferWasStartet,
           isPlayerPurchasreForInfinityOffer, iterationDatas, currentIterationIndex);
}

// Reading has a side effect: the first call stores now, and later calls return that same moment
// instead of a moving one. That is why the method is not const.
DateTime OffersData::TimeToUnlockOffer() {
    if (timeToUnlockOffer.empty()) SetTimeToUnlockOffer(DateTime::Now());
    return DateFromText(timeToUnlockOffer);
}
// Works like TimeToUnlockOffer, so the first reading also writes a line to the log through the
// setter.
DateTime OffersData::TimeToLockOffer() {
    if (timeToLockOffer.empty()) SetTimeToLockOffer(DateTime::Now());
    return DateFromText(timeToLockOffer);
}
void OffersData::SetTimeToUnlockOffer(const DateTime& time) { timeToUnlockOffer = DateText(time); }
void OffersData::SetTimeToLockOffer(const DateTime& time) {
    Log::Info("Set time to lock offer: {}", time.ToText());
    timeToLockOffer = DateText(time);
}

// An index that is already known returns its record unchanged, and asPayer is then ignored. This
// keeps one record per index.
Shared<InfinityOfferIterationData> OffersData::AddIterationData(int index, bool asPayer) {
    // Must pass false: with true, a missing index would send GetIteration back here without end.
    if (auto known = GetIteration(index, false)) return known;
    auto added = MakeShared<InfinityOfferIterationData>();
    added->iterationIndex = index;
    added->isPayer = asPayer;
    iterationDatas.push_back(added);
    return added;
}

Shared<InfinityOfferIterationData> OffersData::GetIteration(int index, bool autoCreate) {
    for (const auto& one : iterationDatas)
        if (one->iterationIndex == index) return one;
    // An empty pointer tells the caller that the iteration is unknown.
    if (!autoCreate) return {};
    // The payer flag is fixed when the record is made. A player who pays during iteration 3 keeps
    // false there if the record already existed.
    return AddIterationData(index, DataController::Instance()->getUserData()->payer);
}

// Makes no record, so asking about an unknown index gives false and leaves the list as it was.
bool OffersData::IsIterationPayer(int index) const {
    return std::ranges::any_of(iterationDatas,
                               [=](auto& one) { return one->iterationIndex == index && one->isPayer; });
}

// Forgets the iterations only; infinityOfferIndex, the times and the shown offers remain.
void OffersData::ClearPackData() {
    iterationDatas.clear();
    currentIterationIndex = 0;
}

void SerializableOfferInfo::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Systems.Offers.SerializableOfferInfo"), SerializableOfferInfo, _offerType,
           _lastShownDateBinary, _firstShownDateBinary, _shownCount);
}

void SerializableAdsOfferInfo::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Systems.Offers.Ads.SerializableAdsOfferInfo"), SerializableAdsOfferInfo, Key,
           ShownCount, FirstShownTimeBinaryFormat, LastShownTimeBinaryFormat);
}

void SerializableOneButtonOfferInfo::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Systems.Offers.OneButtonOffer.SerializableOneButtonOfferInfo"),
           SerializableOneButtonOfferInfo, _type, _lastShowDateBinary, _firstShowDateBinary, _showCount);
}

void SerializableOfferPlacementInfo::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Systems.Offers.SerializableOfferPlacementInfo"),
           SerializableOfferPlacementInfo, _placementType, _lastShownDateBinary);
}

} // namespace Quillmere
