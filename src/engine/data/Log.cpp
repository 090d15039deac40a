/*
 * Passes each line to an optional listener and then to a coloured logger on stderr.
 */
#include "engine/data/Log.h"

#include <spdlog/sinks/stdout_color_sinks.h>
#include <spdlog/spdlog.h>

#include <mutex>

namespace Engine::Log {

namespace {

std::mutex listenerLock; // workers log too
std::function<void(Level, const std::string&)> listener;

spdlog::level::level_enum LevelOf(Level level) {
    return level == Level::Error     ? spdlog::level::err
           : level == Level::Warning ? spdlog::level::warn
                                     : spdlog::level::info;
}

spdlog::logger& Logger() {
    // Made once, at first use; spdlog refuses a second logger of the same name.
    static auto logger = [] {
        auto made = spdlog::stderr_color_mt("game");
        made->set_pattern("%H:%M:%S.%e %^%l%$ %v");
        return made;
    }();
    return *logger;
}

} // namespace

void Write(Level level, const std::string& line) {
    {
        std::lock_guard lock(listenerLock);
        // Called under the lock, so a listener must not itself log or call Listen. It also gets
        // lines that ShowFrom hides.
        if (listener) listener(level, line);
    }
    // The line goes in as an argument, so braces in it are not read as a format.
    Logger().log(LevelOf(level), "{}", line);
}

void Listen(std::function<void(Level, const std::string&)> added) {
    std::lock_guard lock(listenerLock);
    listener = std::move(added);
}

void ShowFrom(Level level) { Logger().set_level(LevelOf(level)); }

} // namespace Engine::Log
