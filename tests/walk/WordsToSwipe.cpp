/*
 * Tells which words can still be swiped in whatever is being played. WordsToSwipe asks for a small
 * game first, then the daily puzzle, then the level, and the first that is active decides, even if
 * its list is empty. Daily puzzles and levels leave out what is already found.
 */
#include "walk/WordsToSwipe.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "daily/GameBoardLogic.h"
#include "engine/data/Letters.h"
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
    // Small games of other kinds have no words and give an empty list.
    if (auto crossword = game.As<MiniGameWordConnectConfig>()) {
        auto level = crossword->Levels()->GetLevel(0);
        for (const auto& word : level->Words()) words.push_back(word->Word);
    }
    return words;
}

// Two that the board does not ask for: the jar takes them.
static Words ExtraWords(LevelData& level) {
    Words words;
    // In UTF-16 the first three units are three letters, also for Cyrillic, where UTF-8 takes two
    // bytes for each.
    std::u16string letters = Letters::ToUtf16(level.Letters());
    // next_permutation comes through all arrangements only if it starts from the sorted one.
    std::ranges::sort(letters);
    do {
        std::string word = Letters::ToUtf8(letters.substr(0, 3));
        if (GameManager::Instance()->IsExtraWord(word) && !level.GetLevelWordData(word))
            words.push_back(word);
        // The rest is sorted here, so reversing it gives the last arrangement with these three in
        // front, and the next step must change them: "abcde" becomes "abced" and then "abdce". A
        // letter that occurs twice gives no three twice.
        std::reverse(letters.begin() + 3, letters.end()); // on to the next three
    } while (words.size() < 2 && std::next_permutation(letters.begin(), letters.end()));
    return words;
}

static Words OfLevel(const ActiveLevel& level, bool withExtraWords) {
    // Extra words stand first in the list, and those that the save knows as found drop out below
    // like the others.
    Words words = withExtraWords ? ExtraWords(*level.levelData) : Words();
    for (const auto& word : level.levelData->Words()) words.push_back(word->Word);
    std::erase_if(words, [&](const auto& word) { return level.levelSaveData->IsFound(word); });
    return words;
}

Words WordsToSwipe(bool withExtraWords) {
    auto manager = GameManager::Instance();
    if (!manager) return {};
    if (manager->GetMiniGameController()->IsActiveGame)
        return OfMiniGame(manager->GetMiniGameController()->CurrentMiniGameConfig());
    auto daily = World::Find<GameBoardLogic>();
    // A puzzle that exists but is not active must not hide the level.
    if (daily && daily->Host().IsActiveInScene()) return OfDailyPuzzle(*daily);
    auto level = manager->GameControllerWordConnect()->CurrentActiveLevel;
    // Without the wheel on the screen there is nothing to swipe on, even if a level is loaded.
    return level && Engine::FindShown("Wheel") ? OfLevel(*level, withExtraWords) : Words();
}
