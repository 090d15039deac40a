/*
 * Fits the tiles to the size container first, because the scale and the cell positions are derived
 * from the tile size found there.
 */
#include "daily/grid/DailyGameGridHandler.h"

#include "engine/ui/LineLayout.h"

namespace Quillmere {

void DailyGameGridHandler::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GridHandler>(), DailyGameGridHandler, _sizeContainer, _adaptiveHandlerHelper);
}

void DailyGameGridHandler::SetupGrid(bool isCreateNew) {
    FitTiles(_sizeContainer->Size(), IsBonusGame());
    // Comes before the cells, whose positions are measured from the grid container's height.
    Host().SetSize(_adaptiveHandlerHelper->Size());
    CreateCells(isCreateNew, FittingScale());
    ShowTiles();
    _sizeContainer->Get<VerticalLayout>()->Arrange();
}

} // namespace Quillmere
