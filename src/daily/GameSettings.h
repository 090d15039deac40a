#pragma once

#include "core/Quillmere.h"
#include "engine/data/Fields.h"

namespace Quillmere {

// Timings of the letters that fly into a board.
struct WordAnimationSettings {
    float _letterFlyDelay = 0.05f, _letterFlyDuration = 0.41f;
    static void Describe(TypeBuilder& type) {
        FIELDS(type, WordAnimationSettings, _letterFlyDelay, _letterFlyDuration);
    }
};

struct GameSettings : Record {
    WordAnimationSettings WordAnimation;
    static void Describe(TypeBuilder& type) { FIELDS(type, GameSettings, WordAnimation); }
};

} // namespace Quillmere
