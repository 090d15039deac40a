#include "core/repositories/StoryRepository.h"

#include "core/save/DataController.h"

namespace Quillmere {

void StoryRepository::OnDataInitialized(DataController& dataController) {
    GoalInfo = MakeOwned<Quillmere::GoalInfo>(dataController.SerializableGoalData());
    dataController.AppeandSerializableData(GoalInfo.get());
}

} // namespace Quillmere
