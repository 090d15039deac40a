#pragma once

#include "engine/data/Enum.h"
#include "engine/data/Record.h"

#include <vector>

namespace Engine {

class TypeBuilder;

ENUM(Easing, Linear, InSine, OutSine, InOutSine, InQuad, OutQuad, InOutQuad, InCubic, OutCubic, InOutCubic,
     InQuart, OutQuart, InOutExpo, InBack, OutBack, InOutBack, OutElastic, OutBounce)

// Progress from 0 to 1, bent.
float Ease(Easing easing, float t);

// An authored course through points in the order of their time.
struct Curve {
    struct Key {
        float time = 0, value = 0;
        Easing easing = Easing::InOutSine; // on the way to this key
        static void Describe(TypeBuilder& type);
    };
    std::vector<Key> keys;

    static void Describe(TypeBuilder& type);
    float At(float time) const; // without keys, the time itself
    static float At(const std::vector<Key>& keys, float time);
};

} // namespace Engine
