/*
 * Starts a whole set of particle effects with one call.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Particles.h"

namespace Quillmere {

// The burst of a broken combo.
class ComboFailEffect : public Component {
public:
    static void Describe(TypeBuilder& type) { FIELDS(type.Base<Component>(), ComboFailEffect, particles); }
    void Play() {
        // Empty entries are skipped, so one unassigned effect does not stop the others from
        // playing.
        for (const auto& one : particles)
            if (one) one->Play();
    }

private:
    std::vector<Ref<Particles>> particles;
};

} // namespace Quillmere
