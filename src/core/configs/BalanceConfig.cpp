/*
 * Lists the fields of the balance records for the type builder and answers what applies to a given
 * level, chapter or episode. Lookups by level go through the entries in order, take the first that
 * fits and otherwise fall back to the record's general values. Chapters and episodes are found by
 * position instead.
 */
#include "core/configs/BalanceConfig.h"

#include "core/ElementAt.h"
#include "core/configs/LevelList.h"
#include "core/data/RewardItemInfo.h"
#include "economy/welcomeback/WelcomeBackBonusSettings.h"
#include "engine/data/Fields.h"
#include "shop/OfferActivateCondition.h"

#include <algorithm>

namespace Quillmere {

void AdditionalChapterRewardBalance::Describe(TypeBuilder& type) {
    FIELDS(type, AdditionalChapterRewardBalance, taskIndex, _rewardBox);
}
void ChapterBalance::Describe(TypeBuilder& type) {
    FIELDS(type, ChapterBalance, rewardBox, additionalRewards);
}
void EpisodeBalance::Describe(TypeBuilder& type) {
    FIELDS(type, EpisodeBalance, lineNameEditor, episodeRewardBox, chapterRewardBox);
}
void EnergyRecoverySetting::Describe(TypeBuilder& type) {
    FIELDS(type, EnergyRecoverySetting, _gameLevels, _recoveryEnergyCount);
}
void EnergyBalance::Describe(TypeBuilder& type) {
    FIELDS(type, EnergyBalance, maxEnergy, startEnergyCount, recoveryTimer, recoveryEnergyCount,
           addEnergyForTutorial, _energyRecoverySettings);
}
void LevelReward::Describe(TypeBuilder& type) {
    FIELDS(type, LevelReward, wordRewardValue, percentRewardComplete, comboPrizeMoney, levels);
}
void RewardInformation::Describe(TypeBuilder& type) {
    FIELDS(type, RewardInformation, levelRewards, WordGetRewardMoney, rewardTypeEnum, ComboReward,
           PercentRewardComplete);
}
void GameFeature::Describe(TypeBuilder& type) {
    FIELDS(type, GameFeature, openStoryMissionsLevel, openDailyBonusLevel, _includeCurrencyInLevel,
           useHideSymbols, openCombo, showingComboAfterCollectingWords, comboNValueToCalculateComboMax,
           _comboRestoreUse, _useAdsIfCurrencyNotEnough, _comboRestorePrice, _comboCountToEnableRecover,
           _scoreActivateConditions, openRenovationsLevel);
}
void BonusGameSettings::Describe(TypeBuilder& type) {
    FIELDS(type, BonusGameSettings, _useBonusLevels, _useBonusLevelsForRussian, _needEnergy,
           _levelsWithBonuses, _lockGiveMoney, _coinCellCost, _checkDiagonalBySelectWords, _flyCoinsType,
           _checkExtraWordsAsNew);
}
void RateUsReward::Describe(TypeBuilder& type) { FIELDS(type, RateUsReward, levelShow, rewardBox); }
void LetterWheelHintFeatureSettings::Range::Describe(TypeBuilder& type) { FIELDS(type, Range, _min, _max); }
void LetterWheelHintFeatureSettings::Describe(TypeBuilder& type) {
    FIELDS(type, LetterWheelHintFeatureSettings, _use, _useForLevelsOutOfRange, _durationBeforeHintEnabled,
           _ranges);
}
// Created here because the header only declares WelcomeBackBonusSettings, and making one needs the
// full type.
BalanceConfig::BalanceConfig() : welcomeBackBonus(MakeShared<WelcomeBackBonusSettings>()) {}
void BalanceConfig::Describe(TypeBuilder& type) {
    FIELDS(type, BalanceConfig, episodeBalances, useInteractiveStory, screenAfterInteractiveStory,
           _startingGameCost, _letterWheelHintFeatureSettings, DefaultStars, DefaultMoney, DefaultDiamond,
           DefaultTickets, energyBalance, RewardInfo, welcomeBackBonus, gameFeatureInfo, bonusGameSettings,
           rateUsReward, speed, useAutoSkip);
}

Shared<EpisodeBalance> BalanceConfig::GetEpisodeBalance(int episodeId) const {
    return ElementAt(episodeBalances, episodeId);
}

Shared<ChapterBalance> EpisodeBalance::GetChapterReward(int chapterId) const {
    // Chapter 1 sits at index 0, so chapter 3 is read from index 2.
    return ElementAt(chapterRewardBox, chapterId - 1);
}

Shared<RewardBox> EpisodeBalance::GetChapterRewardBox(int chapterId) const {
    auto chapter = GetChapterReward(chapterId);
    // A chapter that isn't found gives an empty box pointer, so callers have to check the result.
    return chapter ? chapter->RewardBox() : Shared<RewardBox>();
}

// Where lists overlap, the earlier setting wins. With "1-5" giving 3 and "4-9" giving 2, level 4
// gets 3; level 12 is in neither and gets the general recoveryEnergyCount.
int EnergyBalance::GetRecoveryEnergy(int currentLevel) const {
    for (const auto& setting : _energyRecoverySettings)
        if (IsInLevelList(setting._gameLevels, currentLevel)) return setting._recoveryEnergyCount;
    return recoveryEnergyCount;
}

// A match is the configured record itself, not a copy, so changing it would change the balance for
// later callers. The fallback is built anew on each call, with its levels left empty.
Shared<LevelReward> RewardInformation::GetLevelReward(int currentLevel) const {
    for (const auto& reward : levelRewards)
        if (IsInLevelList(reward->levels, currentLevel)) return reward;
    auto standard = MakeShared<LevelReward>();
    standard->wordRewardValue = WordGetRewardMoney;
    standard->percentRewardComplete = PercentRewardComplete;
    standard->comboPrizeMoney = ComboReward;
    return standard;
}

bool GameFeature::IsRestoreComboFeatureEnable() const {
    // The switch is tested first; while it is off, the conditions aren't evaluated.
    return _comboRestoreUse && OfferActivateCondition::AllHold(_scoreActivateConditions);
}

// Both lists are searched for currentLevel - 1. With bonuses at 4 and 9, current level 10 looks
// for 9 and yields index 1, unless 9 is also among the completed ones.
bool BonusGameSettings::IsNeedShow(int currentLevel, LanguageTypeEnum language,
                                   const std::vector<int>& completedBonusLevels, int& bonusLevelIndex) const {
    // Set before the first check, so every early return leaves -1 behind.
    bonusLevelIndex = -1;
    if (!_useBonusLevels || (language == LanguageTypeEnum::Russian && !_useBonusLevelsForRussian))
        return false;
    auto found = std::ranges::find(_levelsWithBonuses, currentLevel - 1);
    if (found == _levelsWithBonuses.end() ||
        std::ranges::find(completedBonusLevels, currentLevel - 1) != completedBonusLevels.end())
        return false;
    // The position within the list, not the level number.
    bonusLevelIndex = static_cast<int>(found - _levelsWithBonuses.begin());
    return true;
}

// Looks at the ranges alone: _use and _useForLevelsOutOfRange are left for the caller to weigh.
// Without ranges the answer is false.
bool LetterWheelHintFeatureSettings::IsLevelInRange(int level) const {
    return std::ranges::any_of(_ranges, [=](const Range& range) { return range.InRange(level); });
}

} // namespace Quillmere
