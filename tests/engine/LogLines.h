/*
 * Keeps the engine's log lines in their order, for tests to compare.
 */
#pragma once

#include "engine/data/Log.h"

#include <string>
#include <vector>

// Collects warnings and errors while it lives.
struct LogLines {
    std::vector<std::string> lines;

    LogLines() {
        // The listener holds this, so the object must stay in place until its destructor takes the
        // listener away.
        Engine::Log::Listen([this](Engine::Log::Level level, const std::string& line) {
            if (level != Engine::Log::Level::Info) lines.push_back(line);
        });
    }
    ~LogLines() { Engine::Log::Listen({}); }
    std::string All() const {
        std::string all;
        for (const auto& line : lines) all += line + "\n";
        return all;
    }
};
