#pragma once

#include "sounds/Samples.h"

#include <string>

namespace Sounds {

struct Note;

// Adds the note to the track, with what sounds after its end.
void PlayNote(const std::string& instrument, const Note& note, Samples& track);

} // namespace Sounds
