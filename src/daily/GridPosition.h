#pragma once

#include <compare>
#include <vector>

namespace Quillmere {

// A cell of the daily puzzle: rows count from the bottom, columns from the left.
struct GridPosition {
    int row = 0, col = 0;
    auto operator<=>(const GridPosition&) const = default;
};
using GridPositions = std::vector<GridPosition>;

} // namespace Quillmere
