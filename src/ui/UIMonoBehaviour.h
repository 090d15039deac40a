#pragma once

#include "core/Quillmere.h"
#include "engine/async/Task.h"
#include "engine/objects/Object.h"
#include "engine/ui/CanvasGroup.h"

namespace Quillmere {

// Base of widgets that shake, pulse and twist. Each effect runs at most once; a new one replaces it.
class UIMonoBehaviour : public Component {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }

    Ref<Object> RectT() const { return &Host(); }
    Ref<CanvasGroup> CG() { return Host().GetOrAdd<CanvasGroup>(); }

    void Shake(float origX, int shakeAmount, float shakeForce, float shakeAnimDuration, float awaitTime);
    void Pulse(Vector2 origScale, int pulseAmount, float pulseForce, float pulseAnimDuration);
    void Twist(int twistAmount, float twistForce, float twistAnimDuration);
    void StopEffects(); // it stands upright then, in the place and size of that moment
    Task<> ScaleAsync(Vector2 targetScale, float duration);

private:
    Routine ShakeRoutine(float origX, int amount, float force, float seconds, float awaitTime);
    Routine PulseRoutine(Vector2 origScale, int amount, float force, float seconds);
    Routine TwistRoutine(int amount, float force, float seconds);

    Routine _shake, _pulse, _twist;
};

} // namespace Quillmere
