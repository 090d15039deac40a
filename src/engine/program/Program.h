#pragma once

#include "engine/program/CommandLine.h"

#include <functional>
#include <map>
#include <string>
#include <vector>

namespace Engine {

// A script that --tour plays. It begins at the first start of the game, unless it brings files of a player
// who has come further: by their names in his folder.
struct Tour {
    std::string script;
    std::map<std::string, std::string> playerFiles;
};

// What a game tells the engine of itself.
struct ProgramSetup {
    std::string name; // also of the player's folder
    std::string title, version, bundleId;
    std::string icon;    // resource path
    std::string opening; // a scene of the engine's own components, which shows while all else is read
    std::string scene;   // the first one
    std::vector<std::string> contentFolders;
    std::vector<Tour> tours;       // one after another; all their files are shipped
    std::function<void()> prepare; // before the first scene: types, fonts, layers, languages
};

// Leads a new App to its first scene. Who steps its frames by himself, such as a test, goes on from there.
void BeginRun(const CommandLine& line, const ProgramSetup& setup, bool window);

// Runs the game as the command line asks, and gives the exit status.
int RunProgram(int argc, char** argv, const ProgramSetup& setup);

// Ends the run after this frame. With a reason, which the player reads, it has failed.
void QuitProgram(std::string reason = {});

} // namespace Engine
