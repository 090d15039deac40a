#include "core/data/OfferRecords.h"

#include "engine/data/Fields.h"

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
