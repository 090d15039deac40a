#pragma once

#include "core/Quillmere.h"
#include "engine/render/Sprite.h"

namespace Quillmere {

// The pictures of a location; what it lacks isn't shown.
struct LocationItemConfig : Record {
    Shared<Sprite> locationBackSprite, mirrorsSprite, ray1Sprite, ray2Sprite, ray3Sprite, ray4Sprite;
    float AspectRatio = 0.5625f;

    static void Describe(TypeBuilder& type) {
        FIELDS(type, LocationItemConfig, locationBackSprite, mirrorsSprite, ray1Sprite, ray2Sprite,
               ray3Sprite, ray4Sprite, AspectRatio);
    }
};

} // namespace Quillmere
