/*
 * Rebuilds the preview for a level and puts one state on all its cells, passing over the empty
 * places.
 */
#include "constructor/words/WordsBoardConstructor.h"

namespace Quillmere {

void WordsBoardConstructor::Setup(const Shared<ActiveLevel>& level) {
    Clear();
    // The board is cleared before this test, so a level without rows doesn't leave the previous
    // one standing.
    if (level->levelData->BoardRows() > 0) Build(level);
}

void WordsBoardConstructor::SetCells(WordBoardCell::State state) {
    for (const auto& row : WordBoardCells())
        for (const auto& cell : row)
            if (cell) cell->SetState(state, WordBoardCell::SelectedType::None);
}

} // namespace Quillmere
