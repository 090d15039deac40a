#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

// Marks the board that tasks hang on; no screen has one yet.
class TasksBoard : public Component {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
};

} // namespace Quillmere
