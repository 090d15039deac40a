#pragma once

#include "core/data/ShopEnums.h"
#include "engine/data/DateTime.h"

namespace Quillmere {

struct OfferGameData;

struct InfinityOfferIterationData : Record {
    int iterationIndex = 0;
    bool isPayer = false;
    static void Describe(TypeBuilder& type);
};

// State of the standard offers and of the infinity offer.
struct OffersData : Record {
    std::vector<Shared<OfferGameData>> standardOffersData;
    std::vector<OfferProductTypeEnum> ShowedOffers;
    int infinityOfferIndex = 0;
    ShowInfinityOfferCondition typeWaitForOffer{};
    std::string timeToUnlockOffer;
    int countCompleteStoryLevelsToUnlockOffer = 0, neededGameLevelToUnlockOffer = 0;
    std::string timeToLockOffer;
    bool waitForOfferWasStartet = false, isPlayerPurchasreForInfinityOffer = false;
    std::vector<Shared<InfinityOfferIterationData>> iterationDatas;
    int currentIterationIndex = 0;
    static void Describe(TypeBuilder& type);

    // The end of a wait for the infinity offer, and of its run; now, when there was none yet.
    DateTime TimeToUnlockOffer();
    DateTime TimeToLockOffer();
    void SetTimeToUnlockOffer(const DateTime& time);
    void SetTimeToLockOffer(const DateTime& time);

    // Each pass through its chain is made for payers or not. A known pass stays as it is.
    Shared<InfinityOfferIterationData> AddIterationData(int index, bool asPayer);
    Shared<InfinityOfferIterationData> GetIteration(int index, bool autoCreate);
    bool IsIterationPayer(int index) const;
    void ClearPackData();
};

// When each kind of offer was shown.
struct SerializableOfferInfo : Record {
    OfferProductTypeEnum _offerType{};
    std::int64_t _lastShownDateBinary = 0, _firstShownDateBinary = 0;
    int _shownCount = 0;

    SerializableOfferInfo() = default;
    explicit SerializableOfferInfo(OfferProductTypeEnum type) : _offerType(type) {}
    static void Describe(TypeBuilder& type);
};

struct SerializableAdsOfferInfo : Record {
    std::string Key;
    int ShownCount = 0;
    std::int64_t FirstShownTimeBinaryFormat = 0, LastShownTimeBinaryFormat = 0;
    static void Describe(TypeBuilder& type);
};

struct SerializableOneButtonOfferInfo : Record {
    OneButtonOfferType _type{};
    std::int64_t _lastShowDateBinary = 0, _firstShowDateBinary = 0;
    int _showCount = 0;

    SerializableOneButtonOfferInfo() = default;
    explicit SerializableOneButtonOfferInfo(OneButtonOfferType type) : _type(type) {}
    static void Describe(TypeBuilder& type);
};

struct SerializableOfferPlacementInfo : Record {
    OfferPlacement _placementType{};
    std::int64_t _lastShownDateBinary = 0;

    SerializableOfferPlacementInfo() = default;
    explicit SerializableOfferPlacementInfo(OfferPlacement type) : _placementType(type) {}
    static void Describe(TypeBuilder& type);
};

} // namespace Quillmere
