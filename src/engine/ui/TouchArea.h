#pragma once

#include "engine/ui/Graphic.h"

namespace Engine {

// Takes touches where there is no picture.
class TouchArea : public Graphic {
public:
    bool round = false; // a circle as wide as its object

    static void Describe(TypeBuilder& type) { type.Base<Graphic>().Field("round", &TouchArea::round); }
    void Draw(Painter&) override {}
    bool TakesTouchAt(Vector2 point) const override {
        Rect area = Area();
        return round ? Distance(point, area.Centre()) <= area.Size().x / 2 : area.Contains(point);
    }
};

} // namespace Engine
