#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Particles.h"
#include "engine/animation/Tween.h"

namespace Quillmere {

// One effect that is lent out: it plays in a place, or on its way to another.
class ParticlePool : public Entity {
public:
    bool IsUse = true; // it is free

    explicit ParticlePool(Ref<Particles> effect) : effect(std::move(effect)) {}
    void PlayEffect(Vector2 position, int emitCount);
    void PlayFlyEffect(Vector2 position, const Ref<Object>& target, float time, Action completeAction);
    void EffectDisable();

private:
    Ref<Particles> effect;
    Action flyEndComplete;
};

} // namespace Quillmere
