#pragma once

#include "ui/tutorial/Tutorial.h"

namespace Quillmere {

// Every tutorial step, in groups of one type.
struct TutorialConfigs : Record {
    struct TutorialGroup {
        TutorialType tutorialType{};
        std::vector<Shared<Tutorial>> steps;
        static void Describe(TypeBuilder& type) { FIELDS(type, TutorialGroup, tutorialType, steps); }
        void AddStep(const Shared<Tutorial>& step); // in place of the one with its index
    };
    std::vector<TutorialGroup> _standartTutorialGroups, _specialTutorialGroups;

    static void Describe(TypeBuilder& type) {
        FIELDS(type, TutorialConfigs, _standartTutorialGroups, _specialTutorialGroups);
    }
    const std::vector<Shared<Tutorial>>& GetTutorialsByType(TutorialType type, bool isStandart) const;
    Shared<Tutorial> GetTutorial(TutorialType type, int step, bool isStandart) const;
    Shared<Tutorial> GetTutorial(TutorialType type, int step) const; // special when it is no standard one
    std::vector<Shared<Tutorial>> StandartTutorials() const;
    int TutorialUsedCount() const; // standard steps that can show
    void AddStepToGroups(const Shared<Tutorial>& tutorial, bool standart);
};

} // namespace Quillmere
