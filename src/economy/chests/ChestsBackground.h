#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

// Marks the backdrop of the chest screens.
class ChestsBackground : public Component {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
};

} // namespace Quillmere
