#include "walk/WordsToSwipe.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "daily/GameBoardLogic.h"
#include "engine/objects/World.h"
#include "engine/program/Driver.h"
#include "level/GameControllerConnectWord.h"
#include "level/LevelData.h"
#include "level/LevelSaveData.h"
#include "level/MainConfig.h"
#include "minigames/MiniGameController.h"
#include "minigames/wordconnect/MiniGameWordConnectConfig.h"

using namespace Quillmere;

using Words = std::vector<std::string>;

static Words OfDailyPuzzle(const GameBoardLogic& board) {
    Words words;
    if (board.ActiveLevelData())
        for (const auto& word : board.ActiveLevelData()->Words())
            if (!board.IsWordFoundForKey(word) && !board.GridHandler()->WayOf(word).empty())
                words.push_back(word);
    return words;
}

static Words OfMiniGame(const Shared<MiniGameConfig>& game) {
    Words words;
    if (auto crossword = game.As<MiniGameWordConnectConfig>()) {
        auto level = crossword->Levels()->GetLevel(0);
        for (const auto& word : level->Words()) words.push_back(word->Word);
    }
    return words;
}

static Words OfLevel(const ActiveLevel& level) {
    Words words;
    for (const auto& word : level.levelData->Words())
        if (!level.levelSaveData->IsFound(word->Word)) words.push_back(word->Word);
    return words;
}

Words WordsToSwipe() {
    auto manager = GameManager::Instance();
    if (!manager) return {};
    if (manager->GetMiniGameController()->IsActiveGame)
        return OfMiniGame(manager->GetMiniGameController()->CurrentMiniGameConfig());
    auto daily = World::Find<GameBoardLogic>();
    if (daily && daily->Host().IsActiveInScene()) return OfDailyPuzzle(*daily);
    auto level = manager->GameControllerWordConnect()->CurrentActiveLevel;
    return level && Engine::FindShown("Wheel") ? OfLevel(*level) : Words();
}
