/*
 * Makes the general story record in the first pass and the goal record from the save in the
 * second.
 */
#include "core/repositories/StoryRepository.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "story/GeneralStoryInfo.h"
#include "story/GoalInfo.h"

namespace Quillmere {

StoryRepository::StoryRepository() = default;
StoryRepository::~StoryRepository() = default;

void StoryRepository::Initialize() { GeneralStoryInfo = MakeOwned<Quillmere::GeneralStoryInfo>(); }

void StoryRepository::OnDataInitialized(DataController& dataController) {
    GoalInfo = MakeOwned<Quillmere::GoalInfo>(dataController.SerializableGoalData());
    // Registered by bare pointer, so GoalInfo must stay in place while saves are written.
    dataController.AppeandSerializableData(GoalInfo.get());
}

} // namespace Quillmere
