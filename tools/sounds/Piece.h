#pragma once

#include "sounds/Samples.h"

#include <string>

namespace Sounds {

// The music that a score describes, left and right; its end leads into its beginning.
std::vector<Samples> PlayPiece(const std::string& score);

} // namespace Sounds
