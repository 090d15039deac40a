#pragma once

#include "story/journal/GameTaskButton.h"

#include <optional>

namespace Quillmere {

// A place for a task on the page.
class TaskCell : public Component {
public:
    Ref<GameTaskButton> taskButton;
    std::optional<GameTaskButtonInfo> taskButtonInfo;

    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    bool IsEmpty() const { return !taskButton; }
    void Clear() {
        taskButton = {};
        taskButtonInfo.reset();
    }
};

} // namespace Quillmere
