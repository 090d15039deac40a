#pragma once

#include "engine/async/Task.h"
#include "renovation/screens/room/RoomScreenPart.h"

namespace Quillmere {

// Puts the chosen item into the room, and leads on to the next task.
class RoomItemBuild : public RoomScreenPart {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    static void SendItemBuilded(int taskId, int choice);
    void SaveBuiltItem();
    Task<> BuildItem();

private:
    void OfferNextTask();
    void OnNewChestGettedAfterItemBuilded();
    void ShowNextTasks();
};

} // namespace Quillmere
