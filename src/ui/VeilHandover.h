#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

// Between two screens that darken the place behind them, it does not flash up.
struct VeilHandover {
    // For a screen that begins to fade, and the seconds until the next one comes: those of most.
    static Task<> Keep(Ref<Object> veil, float seconds = 0.2f);
    // For a screen that hides and the one that follows, whatever they are.
    static void Between(const Object& leaving, const Object& coming);
};

} // namespace Quillmere
