/*
 * Keeps the press point and gives it to OnSwipe with the release point, however short the swipe;
 * the trail is optional and runs in between.
 */
#include "minigames/cut/SwipeSensor.h"

namespace Quillmere {

void SwipeSensor::OnPointerDown(const PointerEvent& event) {
    _startCutPosition = event.world;
    if (!_trailEffectPrefab) return;
    _currentTrailEffect = Object::Copy(_trailEffectPrefab, &Host());
    _currentTrailEffect->StartTrail(event.world);
}

void SwipeSensor::OnPointerUp(const PointerEvent& event) {
    if (_currentTrailEffect) _currentTrailEffect->StopTrail();
    OnSwipe(_startCutPosition, event.world);
}

} // namespace Quillmere
