/*
 * Records in the story data that the first room was cleaned, then calls the given action at once.
 */
#include "renovation/BackgroundHomeSpawner.h"

#include "core/save/DataController.h"

namespace Quillmere {

void BackgroundHomeSpawner::Clean(Action endAction) {
    DataController::Instance()->GetStoryData()->StoryCleanFirstRoomWasCompleted = true;
    endAction();
}

} // namespace Quillmere
