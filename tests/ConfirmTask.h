#pragma once

#include "GameRun.h"

#include <fmt/format.h>

// Draws the icon of a task that is shown to its ring.
inline void ConfirmTask(GameRun& game) {
    using namespace Engine;
    game.Play("until Mark 3\nwait 0.6");
    Vector2 way = (FindShown("Mark")->WorldPosition() - FindShown("Panel/Icon")->WorldPosition()) *
                  Transform::UnitsPerWorldUnit;
    game.Play(fmt::format("drag Panel/Icon {} {}\nwait 0.8", way.x, way.y));
}
