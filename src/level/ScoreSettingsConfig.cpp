#include "level/ScoreSettingsConfig.h"

#include "core/Numbers.h"
#include "engine/data/Fields.h"

#include <algorithm>

namespace Quillmere {

void ScoreSettingsConfig::ValueBorder::Describe(TypeBuilder& type) {
    FIELDS(type, ValueBorder, _border, _value);
}

void ScoreSettingsConfig::Describe(TypeBuilder& type) {
    FIELDS(type, ScoreSettingsConfig, _use, _useTutorialDisabled, _scoreActivateConditions, _levelsScore,
           _firstPlaceRequirements, _playersPlaceRequirements, _passTimeScoreParameter,
           _extraWordScoreParameter, _comboScoreParameter, _accuracyScoreParameter, _useLoyaltyBonus,
           _loyaltyPercentage, _loyaltyLevels, _useFakePercentages, _minFakeBetterPlayersPercentages,
           _maxFakeBetterPlayersPercentages, _minFakeWorstPlayersPercentages, _maxFakeWorstPlayersPercentages,
           _replayPrices, _scoreRewardBox);
}

int ScoreSettingsConfig::GetLevelMaxScore(int currentLevel) const {
    if (_levelsScore.empty()) return 0;
    auto rows = _levelsScore;
    std::ranges::sort(rows, {}, &ValueBorder::_border);
    int value = rows.front()._value;
    for (const auto& row : rows)
        if (row._border < currentLevel) value = row._value;
    return value;
}

std::vector<int> ScoreSettingsConfig::GetParametersMaxScore(int maxScore) const {
    int count = 0;
    for (const BaseScoreParameter* one :
         std::initializer_list<const BaseScoreParameter*>{&_passTimeScoreParameter, &_extraWordScoreParameter,
                                                          &_comboScoreParameter, &_accuracyScoreParameter})
        count += one->IsAchievementCondition() ? 1 : 0;
    if (count == 0) return {};
    std::vector<int> shares(static_cast<std::size_t>(count), maxScore / count);
    shares.back() = maxScore - (count - 1) * shares.front();
    return shares;
}

int ScoreSettingsConfig::GetLoyalPercentage(int currentLevel, int score) const {
    bool isLoyal =
        _useLoyaltyBonus && std::ranges::find(_loyaltyLevels, currentLevel) != _loyaltyLevels.end();
    return isLoyal ? score - score * _loyaltyPercentage / 100 : score;
}

static int Between(int min, int max, float t) {
    return RoundToEven(std::clamp(t, 0.0f, 1.0f) * static_cast<float>(max - min) + static_cast<float>(min));
}

int ScoreSettingsConfig::GetFakeBetterPlayerPercentage(float t) const {
    return Between(_minFakeBetterPlayersPercentages, _maxFakeBetterPlayersPercentages, 1 - t);
}

int ScoreSettingsConfig::GetFakeWorstPlayerPercentage(float t) const {
    return Between(_minFakeWorstPlayersPercentages, _maxFakeWorstPlayersPercentages, t);
}

int ScoreSettingsConfig::GetReplayCost(int index) const {
    if (_replayPrices.empty()) return 0;
    auto last = static_cast<int>(_replayPrices.size()) - 1;
    return _replayPrices[static_cast<std::size_t>(std::clamp(index, 0, last))];
}

} // namespace Quillmere
