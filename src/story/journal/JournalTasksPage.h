#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

// The tasks on offer.
class JournalTasksPage : public Component {
public:
    bool IsCanUseButton = false; // a task can be tapped

    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
};

} // namespace Quillmere
