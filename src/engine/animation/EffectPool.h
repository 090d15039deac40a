#pragma once

#include "engine/animation/Particles.h"
#include "engine/objects/Object.h"

#include <map>

namespace Engine {

// Lends effects that end by themselves, such as sparks; a finished one is used again.
class EffectPool {
public:
    // A copy of the template's particles, played there.
    static Ref<Particles> Play(const Ref<Object>& stored, Ref<Object> parent, Vector2 world);

private:
    std::map<const Object*, std::vector<Ref<Particles>>> _effects; // by template
};

} // namespace Engine
