#pragma once

#include "minigames/Pointer.h"

namespace Quillmere {

// The cord of a lamp.
class LineLampMiniGame : public Pointer {
public:
    static void Describe(TypeBuilder& type) { type.Base<Pointer>(); }
};

} // namespace Quillmere
