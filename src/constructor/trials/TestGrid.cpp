/*
 * Derives cell size and spacing of a GridLayout from the size of its host. OnStart measures once
 * and sizes the cells; OnFrame repeats this after a change of size unless sizeAtStartOnly is set.
 */
#include "constructor/trials/TestGrid.h"

#include <cmath>

namespace Quillmere {

void TestGrid::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), TestGrid, sizeAtStartOnly, keepAspectRatio, keepSpacingZero);
}

void TestGrid::OnStart() {
    glg = Get<GridLayout>();
    if (!glg) return;
    HasSizedChanged();
    // HasSizedChanged has just stored the size that this reads; a height of 0 falls back to a
    // square cell.
    cellAspectRatio = lastHeight != 0 ? lastWidth / lastHeight : 1;
    if (ConstraintCount() > 0) UpdateCellSizes();
}

void TestGrid::OnFrame() {
    if (glg && !sizeAtStartOnly && HasSizedChanged()) UpdateCellSizes();
}

bool TestGrid::HasSizedChanged() {
    Vector2 last{lastWidth, lastHeight}, size = Host().Size();
    lastWidth = size.x;
    lastHeight = size.y;
    return last != size;
}

void TestGrid::UpdateCellSizes() {
    int count = ConstraintCount();
    if (count <= 0) return;
    Vector2 size = Host().Size(), cell = size / static_cast<float>(count);
    if (cell.x == 0 || cell.y == 0) return;
    if (!keepSpacingZero) cell = {std::floor(cell.x), std::floor(cell.y)};
    if (keepAspectRatio) cell.y = cell.x / cellAspectRatio;
    glg->cell = cell;
    // A single cell has no gaps, and count - 1 would divide by 0. Otherwise the rest is shared
    // out: width 100 with 3 columns gives cells of 33 and gaps of (100 - 99) / 2 = 0.5.
    bool isTight = keepSpacingZero || count == 1;
    glg->spacing =
        isTight ? Vector2() : (size - cell * static_cast<float>(count)) / static_cast<float>(count - 1);
}

} // namespace Quillmere
