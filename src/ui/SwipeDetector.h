#pragma once

#include "core/Quillmere.h"
#include "ui/SwipeData.h"

namespace Quillmere {

// Tells in which direction a finger moves, wherever on the screen. A long way can tell several swipes.
class SwipeDetector : public Component {
public:
    Event<SwipeData> OnSwipe;

    static void Describe(TypeBuilder& type);

protected:
    void OnFrame() override;

private:
    void DetectSwipe();

    bool _detectSwipeOnlyAfterRelease = false;
    float _minDistanceForSwipe = 20; // pixels
    Vector2 _fingerDownPosition, _fingerUpPosition;
    int _finger = 0; // a second one takes over, as the way between two fingers is no swipe
};

} // namespace Quillmere
