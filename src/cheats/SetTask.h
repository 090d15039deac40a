#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"

namespace Quillmere {

// Gives a button this task alone. A template may leave the button out.
inline void SetTask(const Ref<Button>& button, Action task) {
    if (!button) return;
    button->clicked.RemoveAll();
    button->clicked.Add(std::move(task));
}

} // namespace Quillmere
