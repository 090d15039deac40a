#pragma once

#include "core/Quillmere.h"
#include "engine/data/Fields.h"
#include "shop/OfferActivateCondition.h"

namespace Quillmere {

// Scores of won levels.
struct ScoreSettingsConfig : Record {
    bool _use = false;
    Array<OfferActivateCondition> _scoreActivateConditions;
    static void Describe(TypeBuilder& type) {
        FIELDS(type, ScoreSettingsConfig, _use, _scoreActivateConditions);
    }
    bool IsAchievementCondition() const {
        return _use && OfferActivateCondition::AllHold(_scoreActivateConditions);
    }
};

} // namespace Quillmere
