#pragma once

#include "core/Quillmere.h"
#include "engine/data/ValueType.h"

#include <string>

namespace Quillmere {

// What a score is made of. Each gives a part of its share of the level's maximum.
struct BaseScoreParameter {
    bool _useParameter = true;
    std::string _nameKey;
    int _minCalculationPercent = 0; // for the worst result

    virtual ~BaseScoreParameter() = default;
    static void Describe(TypeBuilder& type);
    virtual bool IsAchievementCondition() const { return _useParameter; }
    std::string Name() const;

protected:
    int Points(int share, std::int64_t percent) const;
};

struct PassTimeScoreParameter : BaseScoreParameter {
    int _penalty = 0; // percent for each threshold that fits into the time, one after the other
    Array<int> _timePenalties;
    static void Describe(TypeBuilder& type);
    int GetScore(int share, int seconds) const;
};

struct AccuracyScoreParameter : BaseScoreParameter {
    int _penalty = 0; // percent for each mistake
    static void Describe(TypeBuilder& type);
    int GetScore(int share, int mistakes) const;
};

struct ExtraWordScoreParameter : BaseScoreParameter {
    int _extraWordWeight = 0; // percent for each extra word
    static void Describe(TypeBuilder& type);
    int GetScore(int share, int extraWords) const;
};

struct ComboScoreParameter : BaseScoreParameter {
    static void Describe(TypeBuilder& type) { type.Base<BaseScoreParameter>(); }
    bool IsAchievementCondition() const override;
    int GetScore(int share, int words, int comboLength, int completedCombos) const;
};

} // namespace Quillmere
