/*
 * Plays a copy of a template's particles, taking one whose object is switched off before it makes
 * another.
 */
#include "engine/animation/EffectPool.h"

#include "engine/base/App.h"

#include <algorithm>

namespace Engine {

Ref<Particles> EffectPool::Play(const Ref<Object>& stored, Ref<Object> parent, Vector2 world) {
    auto& effects = Part<EffectPool>()._effects[stored.Find()];
    std::erase(effects, nullptr); // gone with their scene
    auto idle = std::ranges::find_if(effects, [](const auto& one) { return !one->Host().IsSwitchedOn(); });
    if (idle == effects.end())
        idle = effects.insert(effects.end(), Object::Copy(stored, parent)->Get<Particles>());
    Ref<Particles> effect = *idle;
    // Makes the effect switch its object off when its last particle is gone, which is how the
    // search above finds it idle.
    effect->rests = true;
    effect->Host().SetParent(std::move(parent), false);
    effect->Host().SetWorldPosition(world);
    effect->Host().SetActive(false);
    effect->Host().SetActive(true);
    return effect;
}

} // namespace Engine
