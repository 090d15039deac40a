#pragma once

#include "engine/data/Geometry.h"
#include "engine/objects/Object.h"

#include <vector>

namespace Engine {

class Graphic;
class Painter;
struct DrawContext;

// One graphic as it shows in this frame.
struct Shown {
    Graphic* graphic; // for the moment of the frame only
    Matrix toWorld;
    float alpha;
    int fading; // see DrawContext
    float fadingAlpha;
    bool touches; // no group above it lets touches through
    bool clipped;
    Rect clip; // in pixels
    std::int64_t key;

    const Rect* Clip() const { return clipped ? &clip : nullptr; }
    bool CanBeSeen() const; // it is not faded out, nor shrunk to nothing, nor out of the picture
};

// All that shows, in drawing order. Drawing walks it forwards, touches backwards, so that what
// lies on top is hit first.
class DrawOrder {
public:
    enum class For { Touches, Drawing }; // buttons give way under a finger only to the eye
    static const std::vector<Shown>& Collect(For use = For::Touches);
    static void Draw(Painter& painter);
    static Rect PlaceOf(const Object& object); // in pixels, with all that lies below it

private:
    void Walk(const Object& object, DrawContext context);

    std::vector<Shown> _shown;
    std::vector<Graphic*> _graphics; // of one object
};

} // namespace Engine
