#pragma once

#include "core/data/RewardBox.h"
#include "level/ScoreParameters.h"
#include "shop/OfferActivateCondition.h"

namespace Quillmere {

// Scores of won levels and the leaderboard around them.
struct ScoreSettingsConfig : Record {
    struct ValueBorder {
        int _border = 0, _value = 0; // the highest score of levels above the border
        static void Describe(TypeBuilder& type);
    };

    bool _use = false, _useTutorialDisabled = false;
    Array<OfferActivateCondition> _scoreActivateConditions;
    Array<ValueBorder> _levelsScore;
    std::vector<int> _firstPlaceRequirements;                          // percent of the level's highest score
    std::vector<int> _playersPlaceRequirements = std::vector<int>(30); // percent of the first place
    PassTimeScoreParameter _passTimeScoreParameter;
    ExtraWordScoreParameter _extraWordScoreParameter;
    ComboScoreParameter _comboScoreParameter;
    AccuracyScoreParameter _accuracyScoreParameter;
    int _testingMaxScore = 0, _spentSeconds = 10, _extraWordsCount = 0, _wordsCount = 0;
    int _completedComboCount = 0, _mistakesCount = 0; // of a level that authors think up
    bool _useLoyaltyBonus = false;
    int _loyaltyPercentage = 0;
    std::vector<int> _loyaltyLevels;
    bool _useFakePercentages = false;
    int _minFakeBetterPlayersPercentages = 0, _maxFakeBetterPlayersPercentages = 0;
    int _minFakeWorstPlayersPercentages = 0, _maxFakeWorstPlayersPercentages = 0;
    std::vector<int> _replayPrices;
    Shared<RewardBox> _scoreRewardBox = MakeShared<RewardBox>();

    static void Describe(TypeBuilder& type);
    bool IsAchievementCondition() const {
        return _use && OfferActivateCondition::AllHold(_scoreActivateConditions);
    }
    int GetLevelMaxScore(int currentLevel) const;
    std::vector<int> GetParametersMaxScore(int maxScore) const; // a share for each that counts
    int GetLoyalPercentage(int currentLevel, int score) const;
    int GetFakeBetterPlayerPercentage(float t) const;
    int GetFakeWorstPlayerPercentage(float t) const;
    int GetReplayCost(int index) const;
    int CalculateTestingScore() const; // tells authors what the numbers above give
    Shared<RewardBox> ScoreRewardBox() const { return CloneOf(_scoreRewardBox); }
};

} // namespace Quillmere
