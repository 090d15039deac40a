#pragma once

#include "sounds/Samples.h"

#include <span>

namespace Sounds {

// How loud the channels together sound to the ear, as a factor; pauses do not count.
double Loudness(std::span<const Samples> channels);

} // namespace Sounds
