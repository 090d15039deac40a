#include "daily/GameBoardBoosters.h"

#include "core/GameManager.h"
#include "daily/GameBoardLogic.h"
#include "daily/grid/GridHandler.h"
#include "engine/data/Log.h"
#include "level/GameController.h"

#include <algorithm>

namespace Quillmere {

GameBoardLogic& GameBoardBoosters::GameLogic() {
    return *GameManager::Instance()->GameController()->CurrentGameLogic();
}

bool GameBoardBoosters::TryUseBooster(BoosterType type, const SelectableWords& selectableWords,
                                      SelectableWords& foundedWords) {
    if (type == BoosterType::Flashlight) return ShowTileHint();
    if (type == BoosterType::Rocket) return BoosterHammer(selectableWords, foundedWords);
    return false;
}

bool GameBoardBoosters::ShowTileHint() {
    Shared<SelectableWord> word;
    int index = 0;
    auto& hints = GameLogic().ActiveLevelSaveData()->tileHints;
    return GameLogic().SelectHint(hints, word, index, false, false) &&
           GameLogic().GridHandler()->ShowHint(*word, index);
}

bool GameBoardBoosters::BoosterHammer(const SelectableWords& selectableWords, SelectableWords& foundedWords) {
    Log::Info("Hammer");
    auto word = std::ranges::find_if(selectableWords, [&](const auto& one) {
        return std::ranges::find(foundedWords, one) == foundedWords.end();
    });
    if (word == selectableWords.end()) return false;
    if (GameLogic().ShowWord(**word) == 0) return false;
    foundedWords.push_back(*word);
    return true;
}

} // namespace Quillmere
