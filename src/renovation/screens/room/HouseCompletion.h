#pragma once

#include "renovation/screens/room/RoomScreenPart.h"

namespace Quillmere {

// What follows the last item of a house.
class HouseCompletion : public RoomScreenPart {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    void OnRoomCompleted();
    void CompleteHouse();
    bool IsHouseOwed() const;
};

} // namespace Quillmere
