/*
 * Describes the player's balances, boosters, offers and purchase results, and gives access to two
 * of them by type. BalanceOf maps a reward type to the counter that holds it, and GetBoosterInfo
 * finds or makes the record of a booster. PurchaseResultData keeps the rewards of a purchase from
 * SetReward until Clear.
 */
#include "core/data/GameData.h"

#include "engine/data/Fields.h"

namespace Quillmere {

void BoosterGameData::Describe(TypeBuilder& type) {
    FIELDS(type, BoosterGameData, BoosterType, BoosterValue);
}

void OfferGameData::Describe(TypeBuilder& type) {
    FIELDS(type, OfferGameData, offerIdentificator, offerPurchaseIndex, offerStartTime, offerClosed,
           isLastChance);
}

void WelcomeBackBonusData::Describe(TypeBuilder& type) {
    FIELDS(type, WelcomeBackBonusData, CanShowWelcomeBackBonus, TimeEndWelcomeBackBonus,
           IsCurrentBonusUnlimited, CurrentTitleKey, CurrentBonusIndex);
}

void PurchaseResultData::Describe(TypeBuilder& type) {
    FIELDS(type, PurchaseResultData, ProductId, NeedGivePurchaseReward, PurchaseRewards);
}

// Replaces whatever was pending before; rewards of an earlier purchase are not merged in.
void PurchaseResultData::SetReward(std::string productId, std::vector<Shared<RewardItemInfo>> rewards) {
    ProductId = std::move(productId);
    NeedGivePurchaseReward = true;
    PurchaseRewards = std::move(rewards);
}

// ProductId stays, so NeedGivePurchaseReward is what tells whether something is pending.
void PurchaseResultData::Clear() {
    NeedGivePurchaseReward = false;
    PurchaseRewards.clear();
}

void GameData::Describe(TypeBuilder& type) {
    FIELDS(type, GameData, CurrentStar, CurrentEnergy, CurrentDiamond, CurrentTickets, CurrentMoney,
           CurrentPiggyBankMoney, CurrentPiggyBankGems, CurrentLevel, TimeEndInfinityEnergy,
           EnergyStartTimerDataSave, IsFirstShowPiggyBank, IsFirstExtraWordOpen, RateAsWasRated,
           LevelsWithShownRateUs, BonusGameCompleteList, BoosterData, StartGameOffer, LastLoginDateTime,
           AdditionalOneRewardList, GivedStoryAdditionalRewardList, LevelsPassedUseEnergyInfinity,
           CurrentBonusGameLevel, CompletedBonusLevels, CurrentVersion, CurrentDlcVersion, ComicsWasShowed,
           MiniGameRaiseWasShowed, AnyDailyLevelWasCompleted, WelcomeBackBonusData, PurchaseResultData);
}

// Points straight at the field, so writing through it changes the balance with no range check. It
// is valid only as long as this GameData lives. Callers must test for null, which other reward
// types give.
int* GameData::BalanceOf(RewardTypeEnum type) {
    switch (type) {
    case RewardTypeEnum::Money: return &CurrentMoney;
    case RewardTypeEnum::Diamond: return &CurrentDiamond;
    case RewardTypeEnum::Tickets: return &CurrentTickets;
    case RewardTypeEnum::Energy: return &CurrentEnergy;
    default: return nullptr;
    }
}

// Null entries in the list are skipped. A new record starts with BoosterValue 0 and is stored in
// the list, so changes to the returned object are kept.
Shared<BoosterGameData> GameData::GetBoosterInfo(BoosterType type) {
    for (const auto& one : BoosterData)
        if (one && one->BoosterType == type) return one;
    auto added = MakeShared<BoosterGameData>();
    added->BoosterType = type;
    BoosterData.push_back(added);
    return added;
}

} // namespace Quillmere
