#pragma once

#include "engine/objects/Object.h"

namespace Engine {

// Fades a subtree as a whole and decides whether touches reach it.
class CanvasGroup : public Component {
public:
    float alpha = 1;
    bool interactable = true;  // false: buttons below do nothing
    bool blocksTouches = true; // false: touches pass through to what lies behind

    static void Describe(TypeBuilder& type);

    // Whether all groups above the object, and its own, let it be used.
    static bool Allows(const Object& object);
};

} // namespace Engine
