/*
 * Settles the number of columns first, then the rows that follow from it, reports the size they
 * need and places the children from the top left, row by row.
 */
#include "engine/ui/GridLayout.h"

#include <algorithm>

namespace Engine {

void GridLayout::Describe(TypeBuilder& type) {
    type.Base<Layout>()
        .Field("cell", &GridLayout::cell)
        .Field("spacing", &GridLayout::spacing)
        .Field("columns", &GridLayout::columns)
        .Field("rows", &GridLayout::rows);
}

int GridLayout::ColumnsFor(float width, int count) const {
    if (columns > 0) return columns;
    // Rounded up, so that no child is left over: 7 children in 3 rows take 3 columns.
    if (rows > 0) return std::max((count + rows - 1) / rows, 1);
    float step = std::max(cell.x + spacing.x, 1.0f);
    // The last column has no gap after it, so one is added to the width: 320 holds 3 cells of 100
    // with gaps of 10, as 330 / 110 is 3. The hundredth makes up for rounding.
    return std::max(static_cast<int>((width + spacing.x + 0.01f) / step), 1);
}

void GridLayout::Arrange() {
    const auto& items = Items();
    Rect room = Room();
    int count = static_cast<int>(items.size()), wide = std::min(ColumnsFor(room.Size().x, count), count);
    // Without children there are no columns, and dividing by them must be avoided.
    int high = wide ? (count + wide - 1) / wide : 0;
    auto extent = [](int number, float size, float gap) {
        return static_cast<float>(number) * size + static_cast<float>(std::max(number - 1, 0)) * gap;
    };
    Vector2 needed{extent(wide, cell.x, spacing.x), extent(high, cell.y, spacing.y)};
    Need(Padding() + needed);

    Vector2 free = room.Size() - needed, part = AlignPart();
    Vector2 begin{room.min.x + free.x * part.x, room.max.y - free.y * (1 - part.y)};
    for (int i = 0; i < count; ++i) {
        Vector2 step{static_cast<float>(i % wide), static_cast<float>(i / wide)};
        // Rows go down while y goes up, and a cell is placed by its lower corner. With cells of
        // 100 and gaps of 10 in 3 columns, child 4 starts 110 right of and 210 below the
        // beginning.
        Vector2 min = begin + Vector2{step.x, -step.y} * (cell + spacing) - Vector2{0, cell.y};
        Place(*items[static_cast<std::size_t>(i)].object, {min, min + cell});
    }
}

} // namespace Engine
