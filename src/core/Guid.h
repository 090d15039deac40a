#pragma once

#include "engine/platform/Random.h"

#include <string>

namespace Quillmere {

// A new identity: 32 random hexadecimal digits in five groups.
inline std::string NewGuid() {
    std::string text = "xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx";
    for (char& c : text) {
        if (c == 'x') c = "0123456789abcdef"[Engine::Random::Int(0, 15)];
        if (c == 'y') c = "89ab"[Engine::Random::Int(0, 3)];
    }
    return text;
}

} // namespace Quillmere
