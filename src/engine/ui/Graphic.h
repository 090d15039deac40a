#pragma once

#include "engine/ui/Visual.h"

namespace Engine {

class Painter;

// Base of all that draws. Its fields are read each frame: assigning them is all there is to do.
class Graphic : public Visual {
public:
    Color color;
    bool touchable = true; // false leaves it out when a touch looks for its target

    static void Describe(TypeBuilder& type);

    void Shape(DrawContext& context) override { context.graphics->push_back(this); }
    // In the units of its object.
    virtual void Draw(Painter& painter) = 0;
    virtual bool IsSolid() const { return false; } // nothing can be seen through its area
    // What it covers: the rectangle of its object; in the world, what it says itself.
    virtual Rect Area() const { return Host().LocalRect(); }
    virtual bool TakesTouchAt(Vector2 point) const { return Area().Contains(point); }
};

} // namespace Engine
