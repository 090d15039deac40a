#pragma once

#include "engine/program/Program.h"

namespace Quillmere {

// For whoever starts the game: a program, a test, a tool.
Engine::ProgramSetup GameSetup();

} // namespace Quillmere
