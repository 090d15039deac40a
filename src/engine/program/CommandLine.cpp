/*
 * Turns the program's arguments into plain values and holds the help text for them. Read goes
 * through them once from left to right and carries nothing out, so the order of different options
 * does not matter; when one is repeated, the later value stands. An unknown option, a missing
 * value or a malformed number or size throws DataError.
 */
#include "engine/program/CommandLine.h"

#include "engine/data/DataError.h"

#include <charconv>
#include <cstdio>
#include <string_view>

namespace Engine {

// This text is kept apart from the choices in Read, so a new option has to be added in both.
const char* CommandLine::Help() {
    return "--headless           run without a window, as fast as it goes\n"
           "--drive FILE         play the script and end; a command that fails ends with status 1\n"
           "--tour               play the shipped tour\n"
           "--data DIR           keep the player's files there\n"
           "--seed N             make chance repeatable\n"
           "--now DATE           begin at that date, such as 2026-12-22T10:00\n"
           "--size WIDTHxHEIGHT  of the window or picture, in pixels\n"
           "--scene NAME         begin with that scene\n"
           "--language NAME      such as English\n"
           "--open ADDRESS       the link that the game is opened with\n";
}

CommandLine CommandLine::Read(int argc, char** argv) {
    CommandLine line;
    // The first argument is the program's own name.
    for (int i = 1; i < argc; ++i) {
        std::string_view option = argv[i];
        auto value = [&]() -> std::string {
            if (i + 1 >= argc) throw DataError(std::string(option) + " needs a value");
            // Moves the loop on as well, so the value is not read as an option. It is taken
            // whatever it looks like: --data --tour names a folder "--tour".
            return argv[++i];
        };
        if (option == "--headless")
            line.headless = true;
        else if (option == "--tour")
            line.tour = true;
        else if (option == "--help")
            line.help = true;
        else if (option == "--drive")
            line.drive = value();
        else if (option == "--data")
            line.data = value();
        else if (option == "--now")
            line.now = value();
        else if (option == "--scene")
            line.scene = value();
        else if (option == "--language")
            line.language = value();
        else if (option == "--open")
            line.open = value();
        else if (option == "--seed") {
            std::string text = value();
            const char* end = text.data() + text.size();
            unsigned long long seed = 0;
            // The whole text must be used up, so 12ab is refused. So is -1, as an unsigned number
            // takes no sign here.
            if (auto read = std::from_chars(text.data(), end, seed);
                read.ec != std::errc() || read.ptr != end)
                throw DataError("--seed needs a number");
            line.seed = seed;
        } else if (option == "--size") {
            // Catches anything after the size: 540x1080 fills two fields and passes, 540x1080p
            // fills three and is refused. Each number has at most five characters, which keeps it
            // within an int.
            char rest;
            if (std::sscanf(value().c_str(), "%5dx%5d%c", &line.width, &line.height, &rest) != 2 ||
                line.width < 1 || line.height < 1)
                throw DataError("--size needs a size such as 540x1080");
        } else
            throw DataError("Unknown option " + std::string(option) + "; --help lists them");
    }
    return line;
}

} // namespace Engine
