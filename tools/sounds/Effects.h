#pragma once

#include <functional>
#include <map>
#include <string>

namespace Sounds {

class Effect;

// The game's short sounds by the names of their files. They keep to C, D, E, G and A, which suit every piece.
const std::map<std::string, std::function<Effect()>>& Effects();

} // namespace Sounds
