#include "shop/OfferActivateCondition.h"

#include "core/CustomOperator.h"
#include "core/save/DataController.h"
#include "engine/data/Fields.h"

#include <algorithm>

namespace Quillmere {

void OfferActivateCondition::Describe(TypeBuilder& type) {
    FIELDS(type, OfferActivateCondition, _conditionType, _operator, _value);
}

bool OfferActivateCondition::AchievementCondition() const {
    auto data = DataController::Instance();
    auto compare = [&](int value) {
        return CustomOperator::ResultCompare(_operator, static_cast<float>(value), _value);
    };
    switch (_conditionType) {
    case OfferConditionType::Level: return compare(data->GetGameData()->CurrentLevel);
    case OfferConditionType::Payer: return compare(data->getUserData()->payer);
    case OfferConditionType::Prologue:
        return compare(data->GetStoryData()->StoryCompletedData->EpisodeNumber == 0);
    }
    return false;
}

bool OfferActivateCondition::AllHold(const std::vector<OfferActivateCondition>& conditions) {
    return std::ranges::all_of(conditions, &OfferActivateCondition::AchievementCondition);
}

} // namespace Quillmere
