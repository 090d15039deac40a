#pragma once

#include "core/Quillmere.h"
#include "engine/objects/Object.h"

namespace Quillmere::Map {

// Lets a handful of diamonds fly from a gift on the map. It is a mere effect: nothing is granted.
class GiftButton : public Component {
public:
    static void Describe(TypeBuilder& type);
    void PlayMoneyAnimation();

private:
    Ref<Object> moneyIcon, endPos;
    int minReward = 0, maxReward = 0;
};

// Marks a place on the map.
class MapPoint : public Component {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
};

} // namespace Quillmere::Map
