#pragma once

#include "core/Quillmere.h"
#include "engine/render/Sprite.h"

#include <string>

namespace Quillmere {

// A story task on offer.
struct GameTaskButtonInfo {
    int indexInGroup = 0;
    std::string titleText; // translated
    int cost = 0;          // in tickets
    Shared<Sprite> icon;
};

} // namespace Quillmere
