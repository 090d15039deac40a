/*
 * Turns raw counts of a level into points, up to the share given to each parameter. The time,
 * accuracy and extra word kinds work out a percentage and leave limits and rounding to Points;
 * combos do both themselves, with a fractional percentage.
 */
#include "level/ScoreParameters.h"

#include "core/Numbers.h"
#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "engine/data/Fields.h"
#include "engine/platform/Localization.h"

#include <algorithm>

namespace Quillmere {

void BaseScoreParameter::Describe(TypeBuilder& type) {
    FIELDS(type, BaseScoreParameter, _useParameter, _nameKey, _minCalculationPercent);
}
void PassTimeScoreParameter::Describe(TypeBuilder& type) {
    FIELDS(type.Base<BaseScoreParameter>(), PassTimeScoreParameter, _penalty, _timePenalties);
}
void AccuracyScoreParameter::Describe(TypeBuilder& type) {
    FIELDS(type.Base<BaseScoreParameter>(), AccuracyScoreParameter, _penalty);
}
void ExtraWordScoreParameter::Describe(TypeBuilder& type) {
    FIELDS(type.Base<BaseScoreParameter>(), ExtraWordScoreParameter, _extraWordWeight);
}

std::string BaseScoreParameter::Name() const { return Localization::Translate(_nameKey); }

int BaseScoreParameter::Points(int share, std::int64_t percent) const {
    // The floor comes before the cap, so even a floor above 100 gives no more than the full share.
    // A share of 50 at 75 percent gives 37, as the division drops the rest.
    if (percent < _minCalculationPercent) percent = _minCalculationPercent;
    return static_cast<int>(share * std::min<std::int64_t>(percent, 100) / 100);
}

int PassTimeScoreParameter::GetScore(int share, int seconds) const {
    auto thresholds = _timePenalties;
    std::ranges::sort(thresholds);
    std::int64_t passed = 0;
    for (int threshold : thresholds) {
        if (seconds < threshold) break;
        // Each threshold is measured from the one before. With 30 and 60, 100 seconds pass both:
        // 100 - 30 = 70, then 70 - 60 = 10.
        seconds -= threshold;
        ++passed;
    }
    return Points(share, 100 - passed * _penalty);
}

int AccuracyScoreParameter::GetScore(int share, int mistakes) const {
    return Points(share, 100 - std::int64_t{mistakes} * _penalty);
}

int ExtraWordScoreParameter::GetScore(int share, int extraWords) const {
    return Points(share, std::int64_t{extraWords} * _extraWordWeight);
}

bool ComboScoreParameter::IsAchievementCondition() const {
    int openCombo = RepositoryBase::ConfigRepository().Balance->gameFeatureInfo->openCombo;
    return _useParameter && DataController::Instance()->GetGameData()->CurrentLevel >= openCombo;
}

int ComboScoreParameter::GetScore(int share, int words, int comboLength, int completedCombos) const {
    int groups = comboLength > 0 ? words / comboLength : 0;
    // Too few words for one whole group: a completed combo still earns the full share.
    if (groups <= 0) return completedCombos > 0 ? share : 0;
    // 17 words with a length of 5 make 3 groups; 2 combos are 66.7 percent, so a share of 50 gives
    // 33.
    double percent = 100.0 * completedCombos / groups;
    percent = std::min(std::max(percent, static_cast<double>(_minCalculationPercent)), 100.0);
    return RoundToEven(percent * share / 100);
}

} // namespace Quillmere
