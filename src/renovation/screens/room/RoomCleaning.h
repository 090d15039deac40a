#pragma once

#include "engine/async/Task.h"
#include "renovation/screens/room/RoomScreenPart.h"

namespace Quillmere {

// The first task of a room.
class RoomCleaning : public RoomScreenPart {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    void StartClean();

private:
    Task<> EndClean();
    Task<> OnCleaningCompleted();
};

} // namespace Quillmere
