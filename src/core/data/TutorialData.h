/*
 * Stores completed tutorial steps as pairs of type and number, next to loose flags and counters of
 * the tutorials. The three methods work on the list alone and do not touch the other fields.
 */
#pragma once

#include "core/data/GameEnums.h"
#include "engine/data/ValueType.h"

namespace Quillmere {

// Tutorial steps that were completed.
class TutorialData : public Record {
public:
    struct TutorialSaveData : Record {
        TutorialType tutorialType{};
        int step = 0;

        TutorialSaveData() = default;
        TutorialSaveData(TutorialType type, int number) : tutorialType(type), step(number) {}
        static void Describe(TypeBuilder& type);
    };

    // Add through SetCompleteTutorial: a pair pushed directly could stand twice, and one removal
    // would leave it complete.
    std::vector<Shared<TutorialSaveData>> TutorialSaveList;
    int Step = 0;
    bool TutorialAdditioanlTaskTap = false;
    // Starts as the word itself, so a test with empty() is false for new data.
    std::string TutorialId = "empty";
    bool NeedShowTutorBuyEnergy = true, NeedShowTutorOpenFirstHome = true;
    std::vector<std::string> TypesFreeGiveOutBoosters;
    int PreviousCompletedAutoTutorialLevel = 0, IndexEventGlobalTutorialStep = 0;

    static void Describe(TypeBuilder& type);
    bool IsComplete(TutorialType tutorialType, int step) const;
    // False when it was complete already.
    bool SetCompleteTutorial(TutorialType tutorialType, int step);
    void RemoveTutorialFromCompleteList(TutorialType tutorialType, int step);
};

} // namespace Quillmere
