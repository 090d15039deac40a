#include "core/GameSetup.h"

#include "core/GameProgram.h"

namespace Quillmere {

Engine::ProgramSetup GameSetup() {
    return {.name = "quillmere",
            .title = "Quillmere",
            .version = GAME_VERSION,
            .bundleId = "quillmere",
            .icon = "art/icon",
            .tour = "tour.txt",
            .opening = "Opening",
            .scene = "FirstScene",
            .contentFolders = {CONTENT_FOLDERS},
            .prepare = PrepareGame};
}

} // namespace Quillmere
