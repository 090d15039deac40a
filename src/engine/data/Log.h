#pragma once

#include <fmt/format.h>

#include <functional>
#include <string>

namespace Engine::Log {

enum class Level { Info, Warning, Error };

void Write(Level level, const std::string& line);

template <class... Args> void Info(fmt::format_string<Args...> format, Args&&... args) {
    Write(Level::Info, fmt::format(format, std::forward<Args>(args)...));
}
template <class... Args> void Warning(fmt::format_string<Args...> format, Args&&... args) {
    Write(Level::Warning, fmt::format(format, std::forward<Args>(args)...));
}
template <class... Args> void Error(fmt::format_string<Args...> format, Args&&... args) {
    Write(Level::Error, fmt::format(format, std::forward<Args>(args)...));
}

// Sees every line before it is written; one at a time, none to stop.
void Listen(std::function<void(Level, const std::string&)> listener);

// Lines below this level are not written: long runs without a window stay readable.
void ShowFrom(Level level);

} // namespace Engine::Log
