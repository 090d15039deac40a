#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

// Base of components that pass the calls of a screen's animation on.
class AnimatorScreen : public Component {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
};

} // namespace Quillmere
