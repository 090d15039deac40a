/*
 * Keeps the list of tutorial steps already shown: asks for a step, adds it or takes it out. A step
 * is known by its tutorial type and number together, and all three operations compare through the
 * same predicate.
 */
#include "core/data/TutorialData.h"

#include "engine/data/Fields.h"
#include "engine/data/Log.h"

#include <algorithm>

namespace Quillmere {

void TutorialData::TutorialSaveData::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Data.TutorialData+TutorialSaveData"), TutorialSaveData, tutorialType, step);
}

void TutorialData::Describe(TypeBuilder& type) {
    FIELDS(type.Name("Quillmere.Data.TutorialData"), TutorialData, TutorialSaveList, Step,
           TutorialAdditioanlTaskTap, TutorialId, NeedShowTutorBuyEnergy, NeedShowTutorOpenFirstHome,
           TypesFreeGiveOutBoosters, PreviousCompletedAutoTutorialLevel, IndexEventGlobalTutorialStep);
}

// Type and step are captured by value, so the predicate can outlive this call. The match is exact:
// with step 3 in the list, step 2 still counts as open.
static auto Matches(TutorialType type, int step) {
    return [=](const auto& one) { return one->tutorialType == type && one->step == step; };
}

bool TutorialData::IsComplete(TutorialType tutorialType, int step) const {
    return std::ranges::any_of(TutorialSaveList, Matches(tutorialType, step));
}

bool TutorialData::SetCompleteTutorial(TutorialType tutorialType, int step) {
    // Keeps each pair in the list once, which is why removal can stop at the first match.
    if (IsComplete(tutorialType, step)) return false;
    // The message is Russian for marking a step as shown.
    Log::Info("Отмечаем шаг {0} {1} как показанный", NameOf(tutorialType), step);
    TutorialSaveList.push_back(MakeShared<TutorialSaveData>(tutorialType, step));
    return true;
}

void TutorialData::RemoveTutorialFromCompleteList(TutorialType tutorialType, int step) {
    auto found = std::ranges::find_if(TutorialSaveList, Matches(tutorialType, step));
    // Erasing end() is not allowed, so a step that is not in the list leaves it unchanged.
    if (found != TutorialSaveList.end()) TutorialSaveList.erase(found);
}

} // namespace Quillmere
