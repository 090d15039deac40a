#pragma once

#include "core/data/GameEnums.h"
#include "daily/SelectableWord.h"

namespace Quillmere {

// Boosters that reveal letters of the daily board.
class GameBoardBoosters : public Component {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    // Whether it revealed anything. The founded words were revealed whole, and it may add one.
    bool TryUseBooster(BoosterType type, const SelectableWords& selectableWords,
                       SelectableWords& foundedWords);

private:
    bool ShowTileHint();
    bool BoosterHammer(const SelectableWords& selectableWords, SelectableWords& foundedWords);
};

} // namespace Quillmere
