#pragma once

#include "minigames/cut/SwipeSensor.h"

namespace Quillmere {

// A rope that is cut by a swipe which is long enough along one axis.
class CutRope : public SwipeSensor {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<SwipeSensor>(), CutRope, ropeDistance, _isVertical);
    }
    void Init(Action cutAction) { _cutAction = std::move(cutAction); }

protected:
    void OnSwipe(Vector2 start, Vector2 end) override {
        Vector2 way = end - start;
        if (std::abs(_isVertical ? way.y : way.x) >= ropeDistance) _cutAction();
    }

private:
    float ropeDistance = 0.5f; // world units
    bool _isVertical = true;
    Action _cutAction;
};

} // namespace Quillmere
