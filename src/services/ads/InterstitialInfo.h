#pragma once

#include "engine/data/Enum.h"
#include "services/ads/AdsInfo.h"

namespace Quillmere {

ENUM(GameLevelsType, Level, Story, Renovation)

// Interstitials of this run, and what was completed since the last one of each kind. The counters begin
// below zero, so that the first check of a run finds its interval reached.
class InterstitialInfo : public AdsInfo {
public:
    int LevelsInRow = -1, StoryTasksInRow = -1, RenovationTasksInRow = -1;

    void IncreaseLevelsInRow() { ++LevelsInRow; }
    void IncreaseStoryInRow() { ++StoryTasksInRow; }
    void IncreaseRenovationInRow() { ++RenovationTasksInRow; }
    void ResetLevelsInRow() { LevelsInRow = 0; }
    void ResetStoryTasksInRow() { StoryTasksInRow = 0; }
    void ResetRenovationTasksInRow() { RenovationTasksInRow = 0; }
    void Reset() { StoryTasksInRow = RenovationTasksInRow = 0; }

    int* InRow(GameLevelsType type) {
        switch (type) {
        case GameLevelsType::Level: return &LevelsInRow;
        case GameLevelsType::Story: return &StoryTasksInRow;
        case GameLevelsType::Renovation: return &RenovationTasksInRow;
        }
        return nullptr;
    }
};

} // namespace Quillmere
