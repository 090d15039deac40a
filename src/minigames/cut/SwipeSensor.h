#pragma once

#include "engine/ui/PointerEvents.h"
#include "minigames/cut/TrailEffect.h"

namespace Quillmere {

// Takes a swipe from its press to its release, with a trail of light.
class SwipeSensor : public Component, public IPointerDown, public IPointerUp {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), SwipeSensor, _trailEffectPrefab);
    }
    void OnPointerDown(const PointerEvent& event) override;
    void OnPointerUp(const PointerEvent& event) override;

protected:
    virtual void OnSwipe(Vector2 start, Vector2 end) = 0; // world points

private:
    Ref<TrailEffect> _trailEffectPrefab;
    Ref<TrailEffect> _currentTrailEffect;
    Vector2 _startCutPosition;
};

} // namespace Quillmere
