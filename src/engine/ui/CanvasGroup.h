#pragma once

#include "engine/ui/Visual.h"

namespace Engine {

// Fades a subtree as a whole and decides whether touches reach it.
class CanvasGroup : public Visual {
public:
    float alpha = 1;
    bool interactable = true;  // false: buttons below do nothing
    bool blocksTouches = true; // false: touches pass through to what lies behind

    static void Describe(TypeBuilder& type);
    void Shape(DrawContext& context) override;

    // Whether all groups above the object, and its own, let it be used.
    static bool Allows(const Object& object);
};

} // namespace Engine
