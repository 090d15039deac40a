#pragma once

#include "GameRun.h"

// Draws the icon of a task that is shown to its place.
inline void ConfirmTask(GameRun& game) {
    game.Play("until Icon 3\nwait 0.5");
    auto way = Engine::FindShown("Mark")->WorldPosition() - Engine::FindShown("Icon")->WorldPosition();
    way = way * Engine::Transform::UnitsPerWorldUnit;
    game.Play("drag Icon " + std::to_string(way.x) + " " + std::to_string(way.y) + "\nwait 0.8");
}
