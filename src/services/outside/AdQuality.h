#pragma once

#include "engine/base/Callback.h"

#include <string>

namespace Quillmere {

// Watches what the lent ads show. This one is local, and starts as it is told.
struct AdQuality {
    std::string failure; // why it does not start

    void Start(const Engine::Callback<std::string>& started) const { started(failure); }
};

} // namespace Quillmere
