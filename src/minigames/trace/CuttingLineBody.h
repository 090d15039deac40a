#pragma once

#include "minigames/Pointer.h"

namespace Quillmere {

// A stretch of a line that the finger follows.
class CuttingLineBody : public Pointer {
public:
    static void Describe(TypeBuilder& type) { type.Base<Pointer>(); }
};

} // namespace Quillmere
