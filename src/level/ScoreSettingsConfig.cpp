/*
 * Answers questions about scoring from the configured numbers: how high a level can score, how
 * that maximum is divided among the parameters in use, and what a replay costs. The lookups leave
 * the configuration unchanged and have an answer for empty lists. CalculateTestingScore runs the
 * same parameters on invented results and logs each part, so authors can try their numbers without
 * playing.
 */
#include "level/ScoreSettingsConfig.h"

#include "core/Numbers.h"
#include "engine/data/Fields.h"
#include "engine/data/Log.h"

#include <algorithm>
#include <functional>

namespace Quillmere {

void ScoreSettingsConfig::ValueBorder::Describe(TypeBuilder& type) {
    FIELDS(type, ValueBorder, _border, _value);
}

void ScoreSettingsConfig::Describe(TypeBuilder& type) {
    FIELDS(type, ScoreSettingsConfig, _use, _useTutorialDisabled, _scoreActivateConditions, _levelsScore,
           _firstPlaceRequirements, _playersPlaceRequirements, _passTimeScoreParameter,
           _extraWordScoreParameter, _comboScoreParameter, _accuracyScoreParameter, _testingMaxScore,
           _spentSeconds, _extraWordsCount, _wordsCount, _completedComboCount, _mistakesCount,
           _useLoyaltyBonus, _loyaltyPercentage, _loyaltyLevels, _useFakePercentages,
           _minFakeBetterPlayersPercentages, _maxFakeBetterPlayersPercentages,
           _minFakeWorstPlayersPercentages, _maxFakeWorstPlayersPercentages, _replayPrices, _scoreRewardBox);
}

// Picks the row with the highest border strictly below the level. With borders 0, 10 and 20, level
// 10 still uses the row of 0 and level 11 the row of 10. A level at or below the lowest border
// gets the lowest row.
int ScoreSettingsConfig::GetLevelMaxScore(int currentLevel) const {
    if (_levelsScore.empty()) return 0;
    // The loop relies on ascending borders, so a copy is sorted and the configured order stays as
    // it is.
    auto rows = _levelsScore;
    std::ranges::sort(rows, {}, &ValueBorder::_border);
    int value = rows.front()._value;
    for (const auto& row : rows)
        if (row._border < currentLevel) value = row._value;
    return value;
}

// The last one takes what is left over.
static std::vector<int> Shares(int maxScore, int count) {
    // Also keeps the division below from dividing by zero. For the rest, 100 among 3 gives 33, 33
    // and 34, so the shares add up to the maximum.
    if (count == 0) return {};
    std::vector<int> shares(static_cast<std::size_t>(count), maxScore / count);
    shares.back() = maxScore - (count - 1) * shares.front();
    return shares;
}

std::vector<int> ScoreSettingsConfig::GetParametersMaxScore(int maxScore) const {
    int count = 0;
    // Pointers to the base make the virtual call reach the override in ComboScoreParameter.
    for (const BaseScoreParameter* one :
         std::initializer_list<const BaseScoreParameter*>{&_passTimeScoreParameter, &_extraWordScoreParameter,
                                                          &_comboScoreParameter, &_accuracyScoreParameter})
        count += one->IsAchievementCondition() ? 1 : 0;
    return Shares(maxScore, count);
}

int ScoreSettingsConfig::CalculateTestingScore() const {
    constexpr int comboLength = 5;
    int total = 0;
    // The size of a share depends on how many parameters are used, so the score calls are stored
    // first and run once the count is known.
    std::vector<std::pair<std::string, std::function<int(int)>>> used;
    auto add = [&](const auto& parameter, auto... results) {
        if (parameter._useParameter)
            used.push_back(
                {parameter.Name(), [=](int share) { return parameter.GetScore(share, results...); }});
    };
    add(_passTimeScoreParameter, std::max(_spentSeconds, 10));
    add(_extraWordScoreParameter, _extraWordsCount);
    add(_comboScoreParameter, _wordsCount, comboLength, _completedComboCount);
    add(_accuracyScoreParameter, _mistakesCount);
    auto shares = Shares(_testingMaxScore, static_cast<int>(used.size()));
    for (std::size_t i = 0; i < used.size(); ++i) {
        int points = used[i].second(shares[i]);
        Log::Info("{}: {} of {}", used[i].first, points, shares[i]);
        total += points;
    }
    Log::Info("Score: {} of {}", total, _testingMaxScore);
    return total;
}

int ScoreSettingsConfig::GetLoyalPercentage(int currentLevel, int score) const {
    bool isLoyal =
        _useLoyaltyBonus && std::ranges::find(_loyaltyLevels, currentLevel) != _loyaltyLevels.end();
    // The cut is rounded down before it is subtracted: 155 with 10 percent loses 15 and leaves
    // 140.
    return isLoyal ? score - score * _loyaltyPercentage / 100 : score;
}

// Moves in a straight line from min to max: 10 and 30 with t at 0.25 give 15. A t outside 0 to 1
// counts as the nearer end.
static int Between(int min, int max, float t) {
    return RoundToEven(std::clamp(t, 0.0f, 1.0f) * static_cast<float>(max - min) + static_cast<float>(min));
}

int ScoreSettingsConfig::GetFakeBetterPlayerPercentage(float t) const {
    // Runs the other way from the worst players: t at 0 gives the maximum and t at 1 the minimum.
    return Between(_minFakeBetterPlayersPercentages, _maxFakeBetterPlayersPercentages, 1 - t);
}

int ScoreSettingsConfig::GetFakeWorstPlayerPercentage(float t) const {
    return Between(_minFakeWorstPlayersPercentages, _maxFakeWorstPlayersPercentages, t);
}

// An index past the end repeats the last price, and a negative one gives the first. The empty list
// must leave early, since clamp needs an upper bound that is not below the lower one.
int ScoreSettingsConfig::GetReplayCost(int index) const {
    if (_replayPrices.empty()) return 0;
    auto last = static_cast<int>(_replayPrices.size()) - 1;
    return _replayPrices[static_cast<std::size_t>(std::clamp(index, 0, last))];
}

} // namespace Quillmere
