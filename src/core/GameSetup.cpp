/*
 * Builds the description by which the engine starts the game, and hands PrepareGame over as a
 * function to be called later, not run here.
 */
#include "core/GameSetup.h"

#include "core/GameProgram.h"
#include "core/save/DataController.h"

namespace Quillmere {

Engine::ProgramSetup GameSetup() {
    // Designated initialisers must keep the order in which ProgramSetup declares its members.
    return {.name = "quillmere",
            .title = "Quillmere",
            .version = GAME_VERSION,
            .bundleId = "quillmere",
            .icon = "art/icon",
            .opening = "Opening",
            .scene = "FirstScene",
            .contentFolders = {CONTENT_FOLDERS},
            .tours = {{"tour.txt", {}},
                      {"tour-calendar.txt", {{DataController::_JSON_DATA_NAME, "tour-calendar.json"}}}},
            .prepare = PrepareGame};
}

} // namespace Quillmere
