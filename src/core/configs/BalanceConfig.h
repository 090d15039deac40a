/*
 * Holds the adjustable numbers of the game as records with defaults, gathered under BalanceConfig.
 * The shared parts directly under it are created along with it, so they exist even before any data
 * is read in. Reward boxes are handed out by methods that clone them, which lets a caller alter a
 * box without altering the balance. Lookups that depend on a level or chapter stand beside the
 * data they read.
 */
#pragma once

#include "core/data/GameEnums.h"
#include "core/data/RewardBox.h"
#include "core/data/RewardItemInfo.h"

#include <string>
#include <vector>

namespace Quillmere {

// Declared only, to keep their headers out of this one; the source file includes the full types.
class OfferActivateCondition;
class WelcomeBackBonusSettings;

// An extra reward within a chapter, tied to one of its tasks and separate from the chapter's own
// box.
struct AdditionalChapterRewardBalance : Record {
    int taskIndex = 0; // after which the reward is paid
    Shared<RewardBox> _rewardBox;
    static void Describe(TypeBuilder& type);
    Shared<RewardBox> GetRewardBox() const { return CloneOf(_rewardBox); }
};

struct ChapterBalance : Record {
    // The type is qualified because the method RewardBox below takes over that name inside this
    // struct.
    Shared<Quillmere::RewardBox> rewardBox;
    std::vector<Shared<AdditionalChapterRewardBalance>> additionalRewards;
    static void Describe(TypeBuilder& type);
    Shared<Quillmere::RewardBox> RewardBox() const { return CloneOf(rewardBox); }
};

struct EpisodeBalance : Record {
    std::string lineNameEditor = "Эпизод";
    Shared<RewardBox> episodeRewardBox;
    // The order is the numbering: moving an entry gives its rewards to another chapter.
    std::vector<Shared<ChapterBalance>> chapterRewardBox;
    static void Describe(TypeBuilder& type);
    Shared<RewardBox> EpisodeRewardBox() const { return CloneOf(episodeRewardBox); }
    Shared<ChapterBalance> GetChapterReward(int chapterId) const; // chapters count from 1
    Shared<RewardBox> GetChapterRewardBox(int chapterId) const;
};

// Replaces the general recovery amount for the levels in its list.
struct EnergyRecoverySetting {
    // Written in the form that IsInLevelList reads; an empty text fits no level, so such a setting
    // has no effect.
    std::string _gameLevels;
    int _recoveryEnergyCount = 0;
    static void Describe(TypeBuilder& type);
};

struct EnergyBalance : Record {
    // Here recoveryEnergyCount is the amount for levels that none of the settings below covers.
    int maxEnergy = 100, startEnergyCount = 100, recoveryTimer = 300, recoveryEnergyCount = 1;
    int addEnergyForTutorial = 200;
    Array<EnergyRecoverySetting> _energyRecoverySettings;
    static void Describe(TypeBuilder& type);
    int GetRecoveryEnergy(int currentLevel) const;
};

// Rewards for the levels it lists. GetLevelReward also uses this type to hand out the general
// defaults.
struct LevelReward : Record {
    int wordRewardValue = 0;
    float percentRewardComplete = 0;
    int comboPrizeMoney = 0;
    std::string levels; // such as "1-5,8"
    static void Describe(TypeBuilder& type);
};

struct RewardInformation : Record {
    std::vector<Shared<LevelReward>> levelRewards;
    // This value, ComboReward and PercentRewardComplete are what GetLevelReward copies for a level
    // that no entry lists.
    int WordGetRewardMoney = 2;
    Quillmere::RewardTypeEnum rewardTypeEnum = RewardTypeEnum::Diamond;
    int ComboReward = 640;
    float PercentRewardComplete = 2;
    static void Describe(TypeBuilder& type);
    // The first whose levels hold it, else the defaults.
    Shared<LevelReward> GetLevelReward(int currentLevel) const;
};

// From which level features open, and the rules of the combo.
struct GameFeature : Record {
    int openStoryMissionsLevel = 0, openDailyBonusLevel = 9;
    bool _includeCurrencyInLevel = false, useHideSymbols = false;
    int openCombo = 10, showingComboAfterCollectingWords = 2, comboNValueToCalculateComboMax = 1;
    // _comboRestoreUse is the main switch for restoring a combo; _scoreActivateConditions can only
    // restrict it further.
    bool _comboRestoreUse = false, _useAdsIfCurrencyNotEnough = false;
    // Each GameFeature gets a price object of its own, so changing one doesn't affect another.
    Shared<RewardItemInfo> _comboRestorePrice = MakeShared<RewardItemInfo>(RewardTypeEnum::Diamond, 10);
    int _comboCountToEnableRecover = 1;
    Array<OfferActivateCondition> _scoreActivateConditions;
    int openRenovationsLevel = 2;
    static void Describe(TypeBuilder& type);
    bool IsRestoreComboFeatureEnable() const;
};

ENUM(FlyCoinsType, CoinsFly, CoinsShowCountsAndFly, CoinsFlyToBigCoin)

struct BonusGameSettings : Record {
    // _useBonusLevels governs all languages; for Russian _useBonusLevelsForRussian has to be on as
    // well.
    bool _useBonusLevels = false, _useBonusLevelsForRussian = false, _needEnergy = true;
    // Entries are one lower than the current level at which they apply. Their position becomes the
    // bonus level index, so reordering the list changes which index a level gets.
    std::vector<int> _levelsWithBonuses;
    bool _lockGiveMoney = false;
    int _coinCellCost = 0;
    bool _checkDiagonalBySelectWords = false;
    FlyCoinsType _flyCoinsType{};
    bool _checkExtraWordsAsNew = true;
    static void Describe(TypeBuilder& type);
    // Writes bonusLevelIndex in every case: a position in _levelsWithBonuses when true, -1 when
    // false.
    bool IsNeedShow(int currentLevel, LanguageTypeEnum language, const std::vector<int>& completedBonusLevels,
                    int& bonusLevelIndex) const;
};

struct RateUsReward : Record {
    int levelShow = 25;
    Shared<RewardBox> rewardBox;
    static void Describe(TypeBuilder& type);
    Shared<RewardBox> GetRewardBox() const { return CloneOf(rewardBox); }
};

// The wheel's hint for a player who rests.
struct LetterWheelHintFeatureSettings : Record {
    struct Range {
        int _min = 0, _max = 0;
        static void Describe(TypeBuilder& type);
        // Both ends belong to the range: 3 to 5 holds 3, 4 and 5. With _min above _max it holds
        // nothing.
        bool InRange(int value) const { return _min <= value && value <= _max; }
    };
    bool _use = false, _useForLevelsOutOfRange = false;
    float _durationBeforeHintEnabled = 0;
    std::vector<Range> _ranges;
    static void Describe(TypeBuilder& type);
    bool IsLevelInRange(int level) const;
};

// The balance of the whole game.
class BalanceConfig : public Record {
public:
    // The position is the episode id, so an entry inserted in the middle shifts the ids after it.
    std::vector<Shared<EpisodeBalance>> episodeBalances;
    bool useInteractiveStory = false;
    StartStoryType screenAfterInteractiveStory{};
    int _startingGameCost = 0; // in energy
    Shared<LetterWheelHintFeatureSettings> _letterWheelHintFeatureSettings =
        MakeShared<LetterWheelHintFeatureSettings>();
    int DefaultStars = 0, DefaultMoney = 10000, DefaultDiamond = 50, DefaultTickets = 0;
    Shared<EnergyBalance> energyBalance = MakeShared<EnergyBalance>();
    Shared<RewardInformation> RewardInfo = MakeShared<RewardInformation>();
    Shared<WelcomeBackBonusSettings> welcomeBackBonus;
    Shared<GameFeature> gameFeatureInfo = MakeShared<GameFeature>();
    Shared<BonusGameSettings> bonusGameSettings = MakeShared<BonusGameSettings>();
    Shared<RateUsReward> rateUsReward = MakeShared<RateUsReward>();
    // At 0.018 a line of 100 letters takes 1.8 seconds.
    float speed = 0.018f; // seconds a letter of a dialog
    bool useAutoSkip = false;

    BalanceConfig();
    static void Describe(TypeBuilder& type);
    Shared<EpisodeBalance> GetEpisodeBalance(int episodeId) const; // episodes count from 0
};

} // namespace Quillmere
