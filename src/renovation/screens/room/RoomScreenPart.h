#pragma once

#include "core/Quillmere.h"
#include "engine/objects/Object.h"

namespace Quillmere {

class RoomScreen;

// One job of the room's screen. Each stands beside it, on the same object.
class RoomScreenPart : public Component {
protected:
    void OnCreate() override;

    Ref<RoomScreen> _screen;
};

} // namespace Quillmere
