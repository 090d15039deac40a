#pragma once

#include <string_view>

namespace Engine {

// Logs the exception being handled, with the place it left; a dropped task is no error.
void LogEscaped(std::string_view place);

// Runs game code: what it throws is logged with its place, and the game runs on.
template <class Call> void Guarded(std::string_view place, const Call& call) {
    try {
        call();
    } catch (...) {
        LogEscaped(place);
    }
}

} // namespace Engine
