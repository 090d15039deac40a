#pragma once

#include "engine/objects/Object.h"

namespace Engine {

// Cuts what is below it off at its rectangle, which must stand upright.
class RectMask : public Component {
public:
    static void Describe(TypeBuilder& type);
};

} // namespace Engine
