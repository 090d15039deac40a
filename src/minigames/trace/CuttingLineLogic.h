#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

// Marks the line in a template; what it does is its screen's.
class CuttingLineLogic : public Component {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
};

} // namespace Quillmere
