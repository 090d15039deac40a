/*
 * Decides whether an offer may be activated, by testing the player's level, spending, dates,
 * balances and other saved state. AllHold walks a list of conditions and asks each for its
 * verdict; AchievementCondition picks the test by _activateConditionType, fetches the current
 * value and, for numbers, hands it with the configured sign and threshold to Compare. The blocking
 * test is the one that also needs the offers already active, which is why there are two overloads.
 * Nothing here changes the player's data.
 */
#include "shop/OfferActivateCondition.h"

#include "core/CustomOperator.h"
#include "core/data/Data.h"
#include "core/data/Dates.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "economy/QMEnumConvertor.h"
#include "economy/energy/EnergyManager.h"
#include "engine/async/Guard.h"
#include "engine/data/Fields.h"
#include "shop/PurchaseConfig.h"
#include "shop/ShopManager.h"
#include "shop/offers/OfferBase.h"
#include "story/MainStory.h"

#include <algorithm>
#include <limits>
#include <stdexcept>

namespace Quillmere {

using Condition = OfferActivateCondition;

void Condition::ConditionOpeningGameLevel::Describe(TypeBuilder& type) {
    FIELDS(type, ConditionOpeningGameLevel, operatorCompare, _openingLevel);
}
void Condition::ConditionCheckUserPayer::Describe(TypeBuilder& type) {
    FIELDS(type, ConditionCheckUserPayer, _isUserPayer);
}
void Condition::ConditionSumRealSpending::Describe(TypeBuilder& type) {
    FIELDS(type, ConditionSumRealSpending, operatorCompare, _sumRealSpending);
}
void Condition::ConditionAverageSumRealSpending::Describe(TypeBuilder& type) {
    FIELDS(type, ConditionAverageSumRealSpending, operatorCompare, _averageSumRealSpending);
}
void Condition::ConditionDaysCountAfterLastPurchased::Describe(TypeBuilder& type) {
    FIELDS(type, ConditionDaysCountAfterLastPurchased, operatorCompare, _daysCountAfterLastPurchased);
}
void Condition::ConditionOffersBlockingType::Describe(TypeBuilder& type) {
    FIELDS(type, ConditionOffersBlockingType, _offerBlock);
}
void Condition::ConditionDaysCountAfterFirstLogin::Describe(TypeBuilder& type) {
    FIELDS(type, ConditionDaysCountAfterFirstLogin, operatorCompare, _daysCountAfterFirstLogin);
}
// Serves two members of the condition: _valueCondition reads the type as a balance,
// _conditionBoosterValue converts it to a booster.
void Condition::ConditionValue::Describe(TypeBuilder& type) {
    FIELDS(type, ConditionValue, _activeValueType, _operatorCompare, _valueCount);
}
void Condition::ConditionCheckProlog::Describe(TypeBuilder& type) {
    FIELDS(type, ConditionCheckProlog, _isPrologCompleted);
}
void Condition::ConditionShowingAdsCountForDay::Describe(TypeBuilder& type) {
    FIELDS(type, ConditionShowingAdsCountForDay, operatorCompare, _adsShowingCount);
}
// The parameter blocks of all condition types are described, though a condition uses just the one
// that its type selects.
void Condition::Describe(TypeBuilder& type) {
    FIELDS(type, OfferActivateCondition, _activateConditionType, _openingGameLevel, _checkUserPayer,
           _sumRealSpending, _averageSumRealSpending, _daysCountAfterLastPurchased, _offersBlockingType,
           _daysCountAfterFirstLogin, _valueCondition, _prologCondition, _adsShowingCountForDay,
           _conditionBoosterValue);
}

// Both sides are narrowed to float so that a threshold stored as float can equal a computed
// double: 9.99 as a double differs from 9.99f widened, but not once both are float. Whole numbers
// above 16,777,216 may be rounded by this.
static bool Compare(const std::string& sign, double value, double threshold) {
    return CustomOperator::ResultCompare(sign, static_cast<float>(value), static_cast<float>(threshold));
}

// Without a date there are no days since.
static bool CompareDays(const std::string& sign, const std::string& since, int days) {
    // An empty date fails whatever the sign is, even for "fewer days than". Otherwise seconds
    // become days: 172,800 / 86,400 = 2.
    return !since.empty() &&
           Compare(sign, SecondsBetween(DateFromText(since), DateTime::Now()) / 86'400, days);
}

static bool CompareAverageSpending(const std::string& sign, double threshold) {
    const auto& purchases = DataController::Instance()->getUserData()->purchases;
    double count = 0;
    for (const auto& one : purchases) count += one.purchaseCount;
    // The average is per purchase, not per product: one product at 5 bought 3 times and one at 10
    // bought once give 25 / 4 = 6.25. The test for an empty list comes first, so a player without
    // purchases fails before the division.
    return !purchases.empty() && Compare(sign, Condition::GetSumRealSpending() / count, threshold);
}

static int BalanceOf(RewardTypeEnum type) {
    auto data = DataController::Instance()->GetGameData();
    if (type == RewardTypeEnum::Stars) return data->CurrentStar;
    // With energy switched off, a test for little energy fails and one for enough energy passes,
    // as the balance counts as 2,147,483,647.
    if (type == RewardTypeEnum::Energy && !EnergyManager::Instance().IsEnergyActive())
        return std::numeric_limits<int>::max(); // where it does not count, none is missing
    // A null pointer means that the type has no balance. The exception then reaches the guard in
    // AllHold, and the list does not hold.
    if (int* balance = data->BalanceOf(type)) return *balance;
    throw std::invalid_argument("Unknow value type in condition.");
}

static int BoostersOf(RewardTypeEnum type) {
    auto booster = QMEnumConvertor::RewardTypeToBoosterType(type);
    return DataController::Instance()->GetGameData()->GetBoosterInfo(booster)->BoosterValue;
}

double Condition::GetSumRealSpending() {
    double sum = 0;
    // A purchase whose product is no longer found adds nothing to the sum. A count of 0 is taken
    // as one purchase: at a price of 4.99, counts of 0 and 3 add 4.99 and 14.97.
    for (const auto& one : DataController::Instance()->getUserData()->purchases)
        if (auto product = ShopManager::FindPurchase(one.productIdentificator))
            sum += RepositoryBase::ConfigRepository().Purchase->GetCustomPrice(product->priceIndentificator) *
                   (one.purchaseCount ? one.purchaseCount : 1);
    return sum;
}

bool Condition::AchievementCondition() const {
    auto data = DataController::Instance();
    auto user = data->getUserData();
    using enum OfferActivateConditionType;
    switch (_activateConditionType) {
    case GameLevel:
        return Compare(_openingGameLevel.operatorCompare, data->GetGameData()->CurrentLevel,
                       _openingGameLevel._openingLevel);
    // Works both ways: the condition can ask for a payer or for someone who has not paid.
    case UserPayer: return user->payer == _checkUserPayer._isUserPayer;
    case SumRealSpending:
        return Compare(_sumRealSpending.operatorCompare, GetSumRealSpending(),
                       static_cast<double>(_sumRealSpending._sumRealSpending));
    case AverageSumRealSpending:
        return CompareAverageSpending(_averageSumRealSpending.operatorCompare,
                                      static_cast<double>(_averageSumRealSpending._averageSumRealSpending));
    case DaysCountAfterLastPurchased:
        return CompareDays(_daysCountAfterLastPurchased.operatorCompare, user->lastPurchaseDate,
                           _daysCountAfterLastPurchased._daysCountAfterLastPurchased);
    case DaysCountAfterFirsLogin:
        return CompareDays(_daysCountAfterFirstLogin.operatorCompare, user->firstEntryDate,
                           _daysCountAfterFirstLogin._daysCountAfterFirstLogin);
    case ValueCondition:
        return Compare(_valueCondition._operatorCompare, BalanceOf(_valueCondition._activeValueType),
                       _valueCondition._valueCount);
    // The two flags have opposite senses, so the condition holds when they differ: prolog over
    // (false) and completion wanted (true), or prolog running (true) and completion not wanted
    // (false).
    case PrologCondition: return MainStory::Instance()->IsProlog() != _prologCondition._isPrologCompleted;
    case ShowingAdsCountForDay:
        return Compare(_adsShowingCountForDay.operatorCompare,
                       data->GetAdsData()->adsRewardedInfo->adsShowedCount,
                       _adsShowingCountForDay._adsShowingCount);
    case BoosterValueCondition:
        return Compare(_conditionBoosterValue._operatorCompare,
                       BoostersOf(_conditionBoosterValue._activeValueType),
                       _conditionBoosterValue._valueCount);
    // Without the list of active offers the blocking cannot be judged, so it falls through to
    // false.
    case OfferBlock: break;
    }
    return false;
}

bool Condition::AchievementCondition(const std::vector<Shared<OfferBase>>& activatedOffers) const {
    if (_activateConditionType != OfferActivateConditionType::OfferBlock) return AchievementCondition();
    const auto& blocking = _offersBlockingType._offerBlock;
    // Holds when no active offer has a blocked type, hence also when nothing is active or the
    // blocking list is empty. One match is enough to fail.
    return std::ranges::none_of(activatedOffers, [&](const auto& offer) {
        return std::ranges::find(blocking, offer->_offerConfiguration._offerProductType) != blocking.end();
    });
}

bool Condition::AllHold(const std::vector<OfferActivateCondition>& conditions,
                        const std::vector<Shared<OfferBase>>* activatedOffers) {
    // Stays false if a condition throws inside the guard, since the assignment is then not
    // reached.
    bool allHold = false;
    Guarded("activation conditions", [&] {
        // An empty list holds. The walk stops at the first condition that fails, so a later one
        // that would throw is not evaluated. With a null activatedOffers, a blocking condition
        // makes the whole list fail.
        allHold = std::ranges::all_of(conditions, [=](auto& one) {
            return activatedOffers ? one.AchievementCondition(*activatedOffers) : one.AchievementCondition();
        });
    });
    return allHold;
}

} // namespace Quillmere
