#pragma once

#include "minigames/raise/GameRaiseObject.h"

#include <algorithm>

namespace Quillmere {

// A thing that can only be lifted: it goes straight up, and a little to the right.
class GameRaiseObjectNightmare : public GameRaiseObject {
public:
    static void Describe(TypeBuilder& type) { type.Base<GameRaiseObject>(); }
    void SetClickAvailable() override {
        _startRaiseObjectPosition = Host().WorldPosition();
        GameRaiseObject::SetClickAvailable();
    }

protected:
    Vector2 PlaceFor(Vector2 target) const override {
        float rise = std::max(target.y - _startRaiseObjectPosition.y, 0.0f);
        return _startRaiseObjectPosition + Vector2{rise / 5, rise};
    }

private:
    Vector2 _startRaiseObjectPosition;
};

} // namespace Quillmere
