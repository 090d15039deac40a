#pragma once

#include "core/data/RewardEnums.h"
#include "core/data/ShopEnums.h"
#include "engine/data/ValueType.h"

namespace Quillmere {

struct OfferBase;

ENUM(OfferActivateConditionType, GameLevel, OfferBlock, UserPayer, SumRealSpending, AverageSumRealSpending,
     DaysCountAfterLastPurchased, DaysCountAfterFirsLogin, ValueCondition, PrologCondition,
     ShowingAdsCountForDay, BoosterValueCondition)

// One test of the player's state. Of its parameters only those of its type count. A list of conditions must
// hold as a whole.
class OfferActivateCondition {
public:
    struct ConditionOpeningGameLevel {
        std::string operatorCompare;
        int _openingLevel = 0;
        static void Describe(TypeBuilder& type);
    };
    struct ConditionCheckUserPayer {
        bool _isUserPayer = false;
        static void Describe(TypeBuilder& type);
    };
    struct ConditionSumRealSpending {
        std::string operatorCompare;
        float _sumRealSpending = 0; // dollars
        static void Describe(TypeBuilder& type);
    };
    struct ConditionAverageSumRealSpending {
        std::string operatorCompare;
        float _averageSumRealSpending = 0;
        static void Describe(TypeBuilder& type);
    };
    struct ConditionDaysCountAfterLastPurchased {
        std::string operatorCompare;
        int _daysCountAfterLastPurchased = 0;
        static void Describe(TypeBuilder& type);
    };
    struct ConditionOffersBlockingType {
        Array<OfferProductTypeEnum> _offerBlock;
        static void Describe(TypeBuilder& type);
    };
    struct ConditionDaysCountAfterFirstLogin {
        std::string operatorCompare;
        int _daysCountAfterFirstLogin = 0;
        static void Describe(TypeBuilder& type);
    };
    struct ConditionValue { // a balance, or how many there are of a booster
        RewardTypeEnum _activeValueType{};
        std::string _operatorCompare;
        int _valueCount = 0;
        static void Describe(TypeBuilder& type);
    };
    struct ConditionCheckProlog {
        bool _isPrologCompleted = false;
        static void Describe(TypeBuilder& type);
    };
    struct ConditionShowingAdsCountForDay {
        std::string operatorCompare;
        int _adsShowingCount = 0;
        static void Describe(TypeBuilder& type);
    };

    OfferActivateConditionType _activateConditionType{};
    ConditionOpeningGameLevel _openingGameLevel;
    ConditionCheckUserPayer _checkUserPayer;
    ConditionSumRealSpending _sumRealSpending;
    ConditionAverageSumRealSpending _averageSumRealSpending;
    ConditionDaysCountAfterLastPurchased _daysCountAfterLastPurchased;
    ConditionOffersBlockingType _offersBlockingType;
    ConditionDaysCountAfterFirstLogin _daysCountAfterFirstLogin;
    ConditionValue _valueCondition;
    ConditionCheckProlog _prologCondition;
    ConditionShowingAdsCountForDay _adsShowingCountForDay;
    ConditionValue _conditionBoosterValue;

    static void Describe(TypeBuilder& type);

    bool AchievementCondition() const; // never holds when it tells which offers block
    bool AchievementCondition(const std::vector<Shared<OfferBase>>& activatedOffers) const;
    // A list with a condition that cannot be judged does not hold. Only standard offers know of others.
    static bool AllHold(const std::vector<OfferActivateCondition>& conditions,
                        const std::vector<Shared<OfferBase>>* activatedOffers = nullptr);
    static double GetSumRealSpending(); // of the player, in dollars
};

} // namespace Quillmere
