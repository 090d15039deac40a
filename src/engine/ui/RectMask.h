#pragma once

#include "engine/ui/Visual.h"

namespace Engine {

// Cuts what is below it off at its rectangle, which must stand upright.
class RectMask : public Visual {
public:
    static void Describe(TypeBuilder& type);
    void Shape(DrawContext& context) override;
};

} // namespace Engine
