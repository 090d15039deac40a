#pragma once

#include <optional>
#include <string>

namespace Engine {

// What can be asked of a program at its start.
struct CommandLine {
    bool headless = false, tour = false, help = false;
    std::string drive{}, data{}, now{}, scene{}, language{}, open{};
    std::optional<unsigned long long> seed{};
    int width = 0, height = 0;

    bool IsByHand() const { return !headless && !tour && drive.empty(); } // somebody sits before it
    static CommandLine Read(int argc, char** argv);                       // throws DataError
    static const char* Help();
};

} // namespace Engine
