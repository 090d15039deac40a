#pragma once

#include "core/sound/ClipType.h"
#include "story/locations/MapTransitionAppearanceEffect.h"

namespace Quillmere {

// One backdrop of a way to another place, with its sound.
class MapTransitionAnimBack : public Component {
public:
    Ref<MapTransitionAppearanceEffect> appearanceEffect;

    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), MapTransitionAnimBack, appearanceEffect, soundClip);
    }
    ClipType SoundClip() const { return soundClip; }

private:
    ClipType soundClip{};
};

} // namespace Quillmere
