#include "core/GameProgram.h"
#include "engine/program/Program.h"

#include <sstream>

static std::vector<std::string> Split(const std::string& text) {
    std::vector<std::string> parts;
    std::istringstream stream(text);
    for (std::string part; std::getline(stream, part, ':');) parts.push_back(part);
    return parts;
}

int main(int argc, char** argv) {
    return Engine::RunProgram(argc, argv,
                              {.name = "quillmere",
                               .title = "Quillmere",
                               .version = GAME_VERSION,
                               .bundleId = "quillmere",
                               .icon = "art/icon",
                               .tour = "tour.txt",
                               .opening = "Opening",
                               .scene = "FirstScene",
                               .contentFolders = Split(CONTENT_FOLDERS),
                               .prepare = Quillmere::PrepareGame});
}
