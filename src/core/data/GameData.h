/*
 * Holds what the player owns and has reached: currencies, energy, the current level, boosters and
 * flags for things that happen once. Smaller records for offers, the welcome-back bonus and
 * purchases hang off GameData by shared pointer. Some of those pointers are null at first, so they
 * need a test before use.
 */
#pragma once

#include "core/data/GameEnums.h"
#include "core/data/RewardItemInfo.h"

#include <string>
#include <vector>

namespace Quillmere {

struct BoosterGameData : Record {
    // The namespace is needed because the field has the same name as its type; the field hides the
    // enumeration inside the struct.
    Quillmere::BoosterType BoosterType{};
    int BoosterValue = 0;
    static void Describe(TypeBuilder& type);
};

struct OfferGameData : Record {
    std::string offerIdentificator;
    int offerPurchaseIndex = 0;
    std::string offerStartTime;
    bool offerClosed = false, isLastChance = false;
    static void Describe(TypeBuilder& type);
};

struct WelcomeBackBonusData : Record {
    bool CanShowWelcomeBackBonus = false;
    std::string TimeEndWelcomeBackBonus;
    bool IsCurrentBonusUnlimited = false;
    std::string CurrentTitleKey;
    // Starts below 0, the first index of a list, so a fresh record points at no entry.
    int CurrentBonusIndex = -1;
    static void Describe(TypeBuilder& type);
};

// A bought product whose contents have not been confirmed yet.
struct PurchaseResultData : Record {
    std::string ProductId;
    bool NeedGivePurchaseReward = false;
    std::vector<Shared<RewardItemInfo>> PurchaseRewards;
    static void Describe(TypeBuilder& type);
    void SetReward(std::string productId, std::vector<Shared<RewardItemInfo>> rewards);
    void Clear();
};

// Balances, level and one-time flags.
class GameData : public Record {
public:
    // A new player starts with 50 diamonds and nothing else. GameData::BalanceOf hands out
    // pointers to four of these fields; CurrentStar is not among them.
    int CurrentStar = 0, CurrentEnergy = 0, CurrentDiamond = 50, CurrentTickets = 0, CurrentMoney = 0;
    int CurrentPiggyBankMoney = 0, CurrentPiggyBankGems = 0;
    int CurrentLevel = 0; // the one to play next
    std::string TimeEndInfinityEnergy, EnergyStartTimerDataSave;
    bool IsFirstShowPiggyBank = false, IsFirstExtraWordOpen = false, RateAsWasRated = false;
    std::vector<int> LevelsWithShownRateUs, BonusGameCompleteList;
    std::vector<Shared<BoosterGameData>> BoosterData;
    // Null until an offer is stored, and GetLastOffer passes that null on.
    Shared<OfferGameData> StartGameOffer;
    std::string LastLoginDateTime;
    std::vector<int> AdditionalOneRewardList, GivedStoryAdditionalRewardList;
    int LevelsPassedUseEnergyInfinity = 0, CurrentBonusGameLevel = 0;
    std::vector<int> CompletedBonusLevels;
    std::string CurrentVersion, CurrentDlcVersion;
    bool ComicsWasShowed = false, MiniGameRaiseWasShowed = false, AnyDailyLevelWasCompleted = false;
    Shared<Quillmere::WelcomeBackBonusData> WelcomeBackBonusData =
        MakeShared<Quillmere::WelcomeBackBonusData>();
    // Has no initial object, unlike the bonus above, so a new player has null here until a
    // purchase result is assigned.
    Shared<Quillmere::PurchaseResultData> PurchaseResultData;

    static void Describe(TypeBuilder& type);
    int* BalanceOf(RewardTypeEnum type);                      // null for what is no balance
    Shared<BoosterGameData> GetBoosterInfo(BoosterType type); // made when it is missing
    Shared<OfferGameData> GetLastOffer() const { return StartGameOffer; }
};

} // namespace Quillmere
