#pragma once

#include "engine/objects/Object.h"
#include "minigames/targets/BreakablePointer.h"

namespace Quillmere {

// A crack to break a plate at.
class PlateCrackPointer : public BreakablePointer {
public:
    static void Describe(TypeBuilder& type) { type.Base<BreakablePointer>(); }

protected:
    void Break() override { Host().SetActive(false); }
};

} // namespace Quillmere
