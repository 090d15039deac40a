#pragma once

#include "core/data/RewardEnums.h"
#include "renovation/screens/room/RoomScreenPart.h"

#include <optional>

namespace Quillmere {

// The chests that tasks of a room bring: saved together with the task, and shown after it.
class RoomChests : public RoomScreenPart {
public:
    static void Describe(TypeBuilder& type) { FIELDS(type.Base<Component>(), RoomChests, _place); }
    void Add(ChestType type, const char* source);
    void ShowNewThen(Action next);

private:
    Ref<Object> _place;            // of their button, which is away meanwhile
    std::optional<ChestType> _new; // and has still to be shown
};

} // namespace Quillmere
