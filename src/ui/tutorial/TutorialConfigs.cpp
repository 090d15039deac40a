/*
 * Keeps tutorial steps in two lists of groups, standard and special, and finds them by type and
 * then by step index. AddStepToGroups creates a group when its type is new and leaves it to
 * AddStep to keep one step per index.
 */
#include "ui/tutorial/TutorialConfigs.h"

#include <algorithm>

namespace Quillmere {

void TutorialConfigs::TutorialGroup::AddStep(const Shared<Tutorial>& step) {
    // Adding index 2 to steps 1, 2, 3 swaps the middle one and keeps the order. A new index goes
    // to the end, so steps stand in the order of adding, unsorted.
    auto same =
        std::ranges::find_if(steps, [&](const auto& one) { return one->stepIndex == step->stepIndex; });
    if (same == steps.end())
        steps.push_back(step);
    else
        *same = step;
}

const std::vector<Shared<Tutorial>>& TutorialConfigs::GetTutorialsByType(TutorialType type,
                                                                         bool isStandart) const {
    // Static because the function returns a reference, which must stay valid when no group
    // matches.
    static const std::vector<Shared<Tutorial>> none;
    const auto& groups = isStandart ? _standartTutorialGroups : _specialTutorialGroups;
    auto found = std::ranges::find(groups, type, &TutorialGroup::tutorialType);
    return found == groups.end() ? none : found->steps;
}

Shared<Tutorial> TutorialConfigs::GetTutorial(TutorialType type, int step, bool isStandart) const {
    const auto& steps = GetTutorialsByType(type, isStandart);
    auto found = std::ranges::find_if(steps, [=](const auto& one) { return one->stepIndex == step; });
    return found == steps.end() ? Shared<Tutorial>() : *found;
}

Shared<Tutorial> TutorialConfigs::GetTutorial(TutorialType type, int step) const {
    auto standard = GetTutorial(type, step, true);
    // A standard step hides a special one with the same type and index.
    return standard ? standard : GetTutorial(type, step, false);
}

std::vector<Shared<Tutorial>> TutorialConfigs::StandartTutorials() const {
    std::vector<Shared<Tutorial>> all;
    for (const auto& group : _standartTutorialGroups)
        all.insert(all.end(), group.steps.begin(), group.steps.end());
    return all;
}

int TutorialConfigs::TutorialUsedCount() const {
    return static_cast<int>(
        std::ranges::count_if(StandartTutorials(), [](const auto& one) { return !one->isLock; }));
}

void TutorialConfigs::AddStepToGroups(const Shared<Tutorial>& tutorial, bool standart) {
    auto& groups = standart ? _standartTutorialGroups : _specialTutorialGroups;
    auto group = std::ranges::find(groups, tutorial->tutorialType, &TutorialGroup::tutorialType);
    // Inserting may move the vector's storage, so group must take the iterator that insert
    // returns.
    if (group == groups.end()) group = groups.insert(group, {tutorial->tutorialType, {}});
    group->AddStep(tutorial);
}

} // namespace Quillmere
