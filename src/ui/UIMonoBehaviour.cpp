/*
 * Builds shakes, pulses and twists out of short UIAnimation moves, played one after the other by a
 * routine that waits as long as each move lasts. Each effect keeps its routine in a field, and a
 * new request stops the old one before it starts its own.
 */
#include "ui/UIMonoBehaviour.h"

#include "engine/async/Scheduler.h"
#include "ui/UIAnimation.h"

namespace Quillmere {

void UIMonoBehaviour::Shake(float origX, int shakeAmount, float shakeForce, float shakeAnimDuration,
                            float awaitTime) {
    // An object that is not active in the scene ignores the request, and a shake begun earlier is
    // left alone.
    if (!Host().IsActiveInScene()) return;
    _shake.Stop();
    _shake = ShakeRoutine(origX, shakeAmount, shakeForce, shakeAnimDuration, awaitTime);
}

Routine UIMonoBehaviour::ShakeRoutine(float origX, int amount, float force, float seconds, float awaitTime) {
    co_await Seconds(awaitTime);
    for (int i = 0; i < amount; ++i) {
        // With origX 100, force 10 and amount 3 it goes to 90, 110 and 90, and the move after the
        // loop brings it back to 100.
        UIAnimation::PositionX(&Host(), origX + (i % 2 == 0 ? -force : force), seconds)->Play();
        co_await Seconds(seconds);
    }
    UIAnimation::PositionX(&Host(), origX, seconds)->Play();
}

void UIMonoBehaviour::Pulse(Vector2 origScale, int pulseAmount, float pulseForce, float pulseAnimDuration) {
    if (!Host().IsActiveInScene()) return;
    _pulse.Stop();
    _pulse = PulseRoutine(origScale, pulseAmount, pulseForce, pulseAnimDuration);
}

Routine UIMonoBehaviour::PulseRoutine(Vector2 origScale, int amount, float force, float seconds) {
    for (int i = 0; i < amount; ++i) {
        co_await ScaleAsync(origScale * force, seconds / 2);
        co_await ScaleAsync(origScale, seconds / 2);
    }
}

void UIMonoBehaviour::Twist(int twistAmount, float twistForce, float twistAnimDuration) {
    if (!Host().IsActiveInScene()) return;
    _twist.Stop();
    _twist = TwistRoutine(twistAmount, twistForce, twistAnimDuration);
}

Routine UIMonoBehaviour::TwistRoutine(int amount, float force, float seconds) {
    float angle = 0;
    // The last angle is kept as the start of the next turn. Force 5 and amount 2 give 0, -5, 5, -5
    // and 0.
    auto turnTo = [&](float to) {
        UIAnimation::RotationZ(&Host(), angle, to, seconds)->Play();
        angle = to;
        return Seconds(seconds);
    };
    co_await turnTo(-force);
    for (int i = 0; i < amount; ++i) co_await turnTo(i % 2 == 0 ? force : -force);
    co_await turnTo(0);
}

void UIMonoBehaviour::StopEffects() {
    // The routines go first, or one of them could play a new animation after the others were
    // destroyed.
    for (const Routine& effect : {_shake, _pulse, _twist}) effect.Stop();
    UIAnimation::DestroyAllAnimations(&Host());
    Host().SetRotation(0);
}

Task<> UIMonoBehaviour::ScaleAsync(Vector2 targetScale, float duration) {
    UIAnimation::ScaleX(&Host(), targetScale.x, duration)->Play();
    UIAnimation::ScaleY(&Host(), targetScale.y, duration)->Play();
    co_await Seconds(duration);
}

} // namespace Quillmere
