#pragma once

namespace Quillmere {

// Makes types, fonts, layers and languages of the game known to the engine, before the first scene.
void PrepareGame();

} // namespace Quillmere
