/*
 * Plays one particle effect in a place, or moves it to a target with a tween that at its end runs
 * the caller's action and then frees the effect. After a plain PlayEffect, IsUse stays false until
 * EffectDisable is called.
 */
#include "ui/ParticlePool.h"

namespace Quillmere {

void ParticlePool::PlayEffect(Vector2 position, int emitCount) {
    IsUse = false;
    effect->burst = emitCount;
    effect->Host().SetWorldPosition(position);
    effect->Host().SetActive(true);
}

void ParticlePool::PlayFlyEffect(Vector2 position, const Ref<Object>& target, float time,
                                 Action completeAction) {
    flyEndComplete = std::move(completeAction);
    PlayEffect(position, effect->burst);
    Tween::Move(&effect->Host(), target->WorldPosition(), time)
        .Ease(Easing::InOutSine)
        .OnEnd({this, [this] {
                    std::exchange(flyEndComplete, {})();
                    EffectDisable();
                }});
}

void ParticlePool::EffectDisable() {
    effect->Host().SetActive(false);
    IsUse = true;
}

} // namespace Quillmere
