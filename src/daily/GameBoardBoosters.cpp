/*
 * Spends a booster on the current board: a flashlight uncovers one letter, a rocket a whole word,
 * and other types are refused. A false result means that nothing was revealed.
 */
#include "daily/GameBoardBoosters.h"

#include "daily/GameBoardLogic.h"
#include "daily/grid/GridHandler.h"
#include "engine/data/Log.h"

#include <algorithm>

namespace Quillmere {

bool GameBoardBoosters::TryUseBooster(BoosterType type, const SelectableWords& selectableWords,
                                      SelectableWords& foundedWords) {
    if (type == BoosterType::Flashlight) return ShowTileHint();
    if (type == BoosterType::Rocket) return BoosterHammer(selectableWords, foundedWords);
    return false;
}

// The next letter that does not show already.
bool GameBoardBoosters::ShowTileHint() {
    Shared<SelectableWord> word;
    int index = 0;
    auto logic = GameBoardLogic::Current();
    // Asks for hint after hint until one really uncovers a tile, or until SelectHint has none left
    // and the booster fails.
    while (logic->SelectHint(logic->ActiveLevelSaveData()->tileHints, word, index, false, false))
        if (logic->GridHandler()->ShowHint(*word, index)) return true;
    return false;
}

bool GameBoardBoosters::BoosterHammer(const SelectableWords& selectableWords, SelectableWords& foundedWords) {
    Log::Info("Hammer");
    auto word = std::ranges::find_if(selectableWords, [&](const auto& one) {
        return std::ranges::find(foundedWords, one) == foundedWords.end();
    });
    if (word == selectableWords.end()) return false;
    // Only the first word not yet founded is tried. If no letter of it was uncovered, it stays off
    // the list and the booster reports failure.
    if (GameBoardLogic::Current()->ShowWord(**word) == 0) return false;
    foundedWords.push_back(*word);
    return true;
}

} // namespace Quillmere
