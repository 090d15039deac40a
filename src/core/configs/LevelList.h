#pragma once

#include <string_view>

namespace Quillmere {

// Whether a text such as "1-5,8" holds the level. An item that is no number is logged and left out.
bool IsInLevelList(std::string_view list, int level);

} // namespace Quillmere
