/*
 * Works out when a run of the infinity offer ends, when the next may begin, and which picture a
 * pack's box has. Both times go through one helper, which turns a unit and a count into seconds
 * and keeps the result within bounds. Nothing here is changed or remembered; InfinityOfferCycle
 * passes in the present time and stores what comes back.
 */
#include "shop/offers/InfinityOffer.h"

#include "core/configs/SharedConfigs.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"

#include <algorithm>

namespace Quillmere {

void CustomPurchase::Describe(TypeBuilder& type) {
    FIELDS(type, CustomPurchase, _costType, _isUseBox, _rewardBoxTypePayer, _purchaseInfo);
}
void InfinityOfferPackData::Describe(TypeBuilder& type) {
    FIELDS(type, InfinityOfferPackData, _color, _payerPurchaseInfo, _nonPayerPurchaseInfo);
}
void InfinityOfferSettings::Describe(TypeBuilder& type) {
    FIELDS(type, InfinityOfferSettings, _startShowLevel, _timeType, _timeForOffer, _typeConditionReset,
           _resetLevel, _resetTimeType, _resetTime, _countOffersToShow, _countAvailableOffers, _autoOpenBoxes,
           _standartBoxSpriteKey, _greenBoxSpriteKey, _blueBoxSpriteKey, _redBoxSpriteKey);
}
void InfinityOffer::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Systems.Offers.Infinity.InfinityOffer"), InfinityOffer, _includeOffer, turn,
           _infinityOfferSettings);
}

static double SecondsOf(TimeType unit) {
    switch (unit) {
    case TimeType::Seconds: return 1;
    case TimeType::Hours: return 3600;
    case TimeType::Days: return 86'400;
    }
    // For a value outside the named units: the span is then 0 and the time stays where it began.
    return 0;
}

// 2.5 hours become 9000 seconds. A negative count gives the start itself, never a time before it.
static DateTime After(const DateTime& start, TimeType unit, float count) {
    // 315,360,000 seconds, so a count of 5000 days is cut to 3650.
    constexpr double longest = 3650 * 86'400.0;
    return start.AddSeconds(std::clamp(SecondsOf(unit) * static_cast<double>(count), 0.0, longest));
}

DateTime InfinityOffer::AddTimeOffer(const DateTime& baseTime) const {
    return After(baseTime, _infinityOfferSettings._timeType, _infinityOfferSettings._timeForOffer);
}
DateTime InfinityOffer::AddResetTime(const DateTime& baseTime) const {
    return After(baseTime, _infinityOfferSettings._resetTimeType, _infinityOfferSettings._resetTime);
}

// The player's side of the pack is chosen first, and the box type is then read from the same field
// for both, though its name speaks of payers. Whether the pack uses a box at all is not asked
// here.
Shared<Sprite> InfinityOffer::GetBoxSprite(bool isPayer, const InfinityOfferPackData& pack) const {
    auto sprites = RepositoryBase::ConfigRepository().Sprites();
    switch (pack.GetPurchaseInfo(isPayer)._rewardBoxTypePayer) {
    case RewardBoxType::Standart: return sprites->GetSprite(_infinityOfferSettings._standartBoxSpriteKey);
    case RewardBoxType::Red: return sprites->GetSprite(_infinityOfferSettings._redBoxSpriteKey);
    case RewardBoxType::Green: return sprites->GetSprite(_infinityOfferSettings._greenBoxSpriteKey);
    case RewardBoxType::Blue: return sprites->GetSprite(_infinityOfferSettings._blueBoxSpriteKey);
    // Named although it gives nothing, so that a chest is seen to be left out on purpose and ends
    // at the empty pointer below.
    case RewardBoxType::Chest: break;
    }
    return {};
}

} // namespace Quillmere
