/*
 * Turns finger movement into swipe events. OnFrame follows one finger and passes its newest
 * position to DetectSwipe, which compares it with an anchor and raises OnSwipe.
 */
#include "ui/SwipeDetector.h"

#include "engine/render/View.h"
#include "engine/ui/Pointer.h"

#include <cmath>

namespace Quillmere {

void SwipeDetector::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), SwipeDetector, _detectSwipeOnlyAfterRelease, _minDistanceForSwipe);
}

void SwipeDetector::OnFrame() {
    using Phase = Pointer::TouchPhase;
    for (const auto& touch : Pointer::Touches()) {
        // Touches count y from the top, so it is flipped: on a screen 1000 pixels high, 300
        // becomes 700.
        Vector2 position{touch.screen.x, View::Pixels().y - touch.screen.y};
        if (touch.phase == Phase::Began) {
            _finger = touch.id;
            _fingerDownPosition = _fingerUpPosition = position;
        }
        bool counts =
            touch.phase == Phase::Ended || (touch.phase == Phase::Moved && !_detectSwipeOnlyAfterRelease);
        if (!counts || touch.id != _finger) continue;
        _fingerDownPosition = position;
        DetectSwipe();
    }
}

void SwipeDetector::DetectSwipe() {
    Vector2 way = _fingerDownPosition - _fingerUpPosition;
    float vertical = std::abs(way.y), horizontal = std::abs(way.x);
    // Either axis may pass the limit alone. With a limit of 20, a way of (15, -30) is a swipe
    // Down.
    if (vertical <= _minDistanceForSwipe && horizontal <= _minDistanceForSwipe) return;
    auto direction = vertical > horizontal ? (way.y > 0 ? SwipeDirection::Up : SwipeDirection::Down)
                                           : (way.x > 0 ? SwipeDirection::Right : SwipeDirection::Left);
    OnSwipe.Raise({_fingerDownPosition, _fingerUpPosition, direction});
    // The anchor moves along, so the next swipe needs the full distance again.
    _fingerUpPosition = _fingerDownPosition;
}

} // namespace Quillmere
