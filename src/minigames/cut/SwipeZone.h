#pragma once

#include "minigames/cut/SwipeSensor.h"

namespace Quillmere {

// Tells where a swipe began and ended, from its own middle.
class SwipeZone : public SwipeSensor {
public:
    static void Describe(TypeBuilder& type) { type.Base<SwipeSensor>(); }
    void Init(Callback<Vector2, Vector2> cutAction) { _cutAction = std::move(cutAction); }

protected:
    void OnSwipe(Vector2 start, Vector2 end) override {
        Vector2 middle = Host().WorldPosition();
        _cutAction(start - middle, end - middle);
    }

private:
    Callback<Vector2, Vector2> _cutAction;
};

} // namespace Quillmere
