#pragma once

#include "engine/data/Geometry.h"
#include "engine/objects/Object.h"

namespace Engine {

class Painter;

// Base of all that draws. Its fields are read each frame: assigning them is all there is to do.
class Graphic : public Component {
public:
    Color color;
    bool touchable = true; // false leaves it out when a touch looks for its target

    static void Describe(TypeBuilder& type);

    // In the units of its object.
    virtual void Draw(Painter& painter) = 0;
    // What it covers: the rectangle of its object; in the world, what it says itself.
    virtual Rect Area() const { return Host().LocalRect(); }
};

} // namespace Engine
