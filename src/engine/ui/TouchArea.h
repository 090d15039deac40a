#pragma once

#include "engine/ui/Graphic.h"

namespace Engine {

// Takes touches where there is no picture.
class TouchArea : public Graphic {
public:
    static void Describe(TypeBuilder& type) { type.Base<Graphic>(); }
    void Draw(Painter&) override {}
};

} // namespace Engine
