#pragma once

#include "engine/data/Geometry.h"
#include "engine/objects/Object.h"

#include <cstdint>

namespace Engine {

class Graphic;

// How an object and what lies below it show, while they are gathered for drawing or for a touch.
struct DrawContext {
    bool forTouches = true;
    Matrix toWorld{};
    float alpha = 1;
    int fading = 0; // number of the outermost group above that is half faded
    float fadingAlpha = 1;
    bool touches = true; // no group above lets them through
    bool clipped = false;
    Rect clip{}; // in pixels
    std::int64_t sorting = 0;
    std::vector<Graphic*>* graphics = nullptr; // of the object itself

    void Sort(std::string_view layer, int order);
    void Clip(const Rect& area); // in units of the object
};

// Base of components that have a say in it.
class Visual : public Component {
public:
    virtual void Shape(DrawContext& context) = 0;
};

} // namespace Engine
