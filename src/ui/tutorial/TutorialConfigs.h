#pragma once

#include "ui/tutorial/Tutorial.h"

namespace Quillmere {

// Every tutorial step, in groups of one type; a step stands at its own index.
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
            if (group.tutorialType == type)
                return step < static_cast<int>(group.steps.size())
                           ? group.steps[static_cast<std::size_t>(step)]
                           : Shared<Tutorial>();
        return {};
    }
    // Standard steps that can show.
    int TutorialUsedCount() const {
        int count = 0;
        for (const auto& group : _standartTutorialGroups)
            for (const auto& step : group.steps) count += step && !step->isLock ? 1 : 0;
        return count;
    }
    // Steps that are no standard ones may be special.
    Shared<Tutorial> GetTutorial(TutorialType type, int step) const {
        auto standard = GetTutorial(type, step, true);
        return standard ? standard : GetTutorial(type, step, false);
    }
};

} // namespace Quillmere
