/*
 * Declares the writer of sound files, which throws on failure.
 */
#pragma once

#include "sounds/Samples.h"

#include <string>
#include <vector>

namespace Sounds {

void WriteSound(const std::string& file, const std::vector<Samples>& channels);

} // namespace Sounds
