#pragma once

#include "core/data/RewardBoxType.h"
#include "core/data/ShopEnums.h"
#include "core/data/TimeType.h"
#include "engine/data/DateTime.h"
#include "engine/render/Sprite.h"
#include "shop/PurchaseInfo.h"

namespace Quillmere {

ENUM(OfferColor, Violet, Blue, Yellow)
ENUM(CostType, Free, Real)

// What a pack of the chain gives, and whether it costs real money.
struct CustomPurchase {
    CostType _costType{};
    bool _isUseBox = false; // the reward comes in a box of this type
    RewardBoxType _rewardBoxTypePayer{};
    Shared<PurchaseInfo> _purchaseInfo = MakeShared<PurchaseInfo>();
    static void Describe(TypeBuilder& type);
};

struct InfinityOfferPackData : Record {
    OfferColor _color{};
    CustomPurchase _payerPurchaseInfo, _nonPayerPurchaseInfo;
    static void Describe(TypeBuilder& type);
    const CustomPurchase& GetPurchaseInfo(bool isPayer) const {
        return isPayer ? _payerPurchaseInfo : _nonPayerPurchaseInfo;
    }
};

struct InfinityOfferSettings {
    int _startShowLevel = 10; // opens the first run
    TimeType _timeType{};
    float _timeForOffer = 0;                          // length of a run
    ShowInfinityOfferCondition _typeConditionReset{}; // what the next run waits for
    int _resetLevel = 0;                              // story tasks, or levels from then on
    TimeType _resetTimeType{};
    float _resetTime = 0;
    int _countOffersToShow = 3, _countAvailableOffers = 1;
    TypeOpenBox _autoOpenBoxes = TypeOpenBox::TapOpenBox_AutoFly;
    std::string _standartBoxSpriteKey, _greenBoxSpriteKey, _blueBoxSpriteKey, _redBoxSpriteKey;
    static void Describe(TypeBuilder& type);
};

// An endless chain of packs, free and bought ones, on offer for some time now and then.
struct InfinityOffer : Record {
    bool _includeOffer = false;
    std::vector<Shared<InfinityOfferPackData>> turn; // begins anew after its last
    InfinityOfferSettings _infinityOfferSettings;

    static void Describe(TypeBuilder& type);
    DateTime AddTimeOffer(const DateTime& baseTime) const;
    DateTime AddResetTime(const DateTime& baseTime) const;
    Shared<Sprite> GetBoxSprite(bool isPayer, const InfinityOfferPackData& pack) const; // none for a chest
};

} // namespace Quillmere
