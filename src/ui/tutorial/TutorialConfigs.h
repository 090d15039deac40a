#pragma once

#include "ui/tutorial/Tutorial.h"

namespace Quillmere {

// Every tutorial step, in groups of one type.
struct TutorialConfigs : Record {
    struct TutorialGroup {
        TutorialType tutorialType{};
        std::vector<Shared<Tutorial>> steps;
        static void Describe(TypeBuilder& type) { FIELDS(type, TutorialGroup, tutorialType, steps); }
    };
    std::vector<TutorialGroup> _standartTutorialGroups, _specialTutorialGroups;

    static void Describe(TypeBuilder& type) {
        FIELDS(type, TutorialConfigs, _standartTutorialGroups, _specialTutorialGroups);
    }
    Shared<Tutorial> GetTutorial(TutorialType type, int step, bool isStandart) const {
        for (const auto& group : isStandart ? _standartTutorialGroups : _specialTutorialGroups)
            for (const auto& one : group.steps)
                if (group.tutorialType == type && one->stepIndex == step) return one;
        return {};
    }
    // Standard steps that can show.
    int TutorialUsedCount() const {
        int count = 0;
        for (const auto& group : _standartTutorialGroups)
            for (const auto& step : group.steps) count += step->isLock ? 0 : 1;
        return count;
    }
    // Steps that are no standard ones may be special.
    Shared<Tutorial> GetTutorial(TutorialType type, int step) const {
        auto standard = GetTutorial(type, step, true);
        return standard ? standard : GetTutorial(type, step, false);
    }
};

} // namespace Quillmere
