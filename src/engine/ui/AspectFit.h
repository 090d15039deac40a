#pragma once

#include "engine/ui/Layout.h"

namespace Engine {

// Gives its object the largest size of one shape that fits into its parent, or that covers it.
class AspectFit : public Layout {
public:
    float ratio = 1; // width to height
    bool cover = false;

    static void Describe(TypeBuilder& type);
    void Arrange() override;
};

} // namespace Engine
