#pragma once

#include <string_view>

namespace Quillmere {

// Whether one version of the game is older than another; the first two parts count as numbers.
bool IsVersionBelow(std::string_view previous, std::string_view target);

} // namespace Quillmere
