/*
 * Lays out the words to find as centred rows of letter slots and reveals them as letters land,
 * hints are given or words are found. Initialize builds the pools once; each Setup clears the old
 * list, picks a tile size and makes rows, words and slots in that order. Slots are looked up by
 * word and letter index in wordLetterCells, and the finished word that fades in over them is
 * looked up in _wordReadies. Hints from the save are put back while the slots are made.
 */
#include "daily/grid/WordListHandler.h"

#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Letters.h"
#include "engine/platform/Random.h"
#include "engine/ui/LineLayout.h"

#include <algorithm>

namespace Quillmere {

using Daily::LengthOf;

// Has to run before Setup and Clear, which use the settings and all four pools.
void WordListHandler::Initialize() {
    _settings = RepositoryBase::ConfigRepository().GameSettings;
    const auto& goal = _settings->GetWordsGoalSetting();
    SetupTileContainer();
    letterTilePool = CreatePool(&goal.GetLetterTilePrefab()->Host(), "letter_tile_pool");
    tilePlacementPool =
        CreatePool(Object::New("tile_placement_template", &Host(), false), "tile_placement_pool");
    auto row = Object::New("tile_row_template", &Host(), false);
    auto layout = row->Add<HorizontalLayout>();
    layout->align = Corner::Middle;
    layout->spacing = goal.GetSpaceLetters();
    tileRowPool = CreatePool(row, "tile_row_pool");
    auto spacer = Object::New("word_space_template", &Host(), false);
    spacer->SetSize({goal.GetSpaceWords(), 0});
    tileSpacerPool = CreatePool(spacer, "tile_spacer_pool");
}

Owned<ObjectsPool> WordListHandler::CreatePool(const Ref<Object>& original, const std::string& container) {
    return MakeOwned<ObjectsPool>(original, 1, ObjectsPool::CreatePoolContainer(&Host(), container));
}

void WordListHandler::SetupTileContainer() {
    auto layout = Host().GetOrAdd<VerticalLayout>();
    layout->align = Corner::Top;
    layout->spacing = _settings->GetWordsGoalSetting().GetSpaceRows();
}

// Fewer rows leave room for larger letters.
void WordListHandler::Setup(Shared<Daily::LevelData> levelData, Shared<Daily::LevelSaveData> levelSaveData) {
    // Comes before the new level is taken, so slots of the last one are back in their pools for
    // reuse.
    Clear();
    _levelData = std::move(levelData);
    _levelSaveData = std::move(levelSaveData);
    // A copy, so the shuffle leaves the order in the level data alone.
    auto words = _levelData->Words();
    Random::Shuffle(words);
    const auto& goal = _settings->GetWordsGoalSetting();
    // SplitIntoRows measures with tileSize, so a trial split at the size for one row comes first.
    // If that gives 3 rows, the size for 3 rows is taken and the words are split again with it.
    tileSize = goal.GetTileSizeByRows(1);
    tileSize = goal.GetTileSizeByRows(static_cast<int>(SplitIntoRows(words).size()));
    for (const auto& row : SplitIntoRows(words)) CreateRow(row);
}

void WordListHandler::Clear() {
    // The pooled pieces go back before the words are destroyed, because the placements were put
    // into the containers of those words.
    for (const auto& pool : {&letterTilePool, &tilePlacementPool, &tileRowPool, &tileSpacerPool})
        (*pool)->ReturnAllObjectsToPool();
    for (const auto& [word, ready] : _wordReadies) {
        ready->Host().SetActive(false); // or the row would keep its place until the frame ends
        ready->Host().Destroy();
    }
    _wordReadies.clear();
    wordLetterCells.clear();
}

// One gap fewer than letters: 5 letters of 60 with gaps of 4 take 5 * 60 + 4 * 4 = 316.
float WordListHandler::WidthOf(const std::string& word) const {
    auto letters = static_cast<float>(LengthOf(word));
    return tileSize * letters + _settings->GetWordsGoalSetting().GetSpaceLetters() * (letters - 1);
}

std::vector<std::vector<std::string>>
WordListHandler::SplitIntoRows(const std::vector<std::string>& words) const {
    // Starts with one empty row, so back() is valid for the first word and the row count is at
    // least 1 even without words.
    std::vector<std::vector<std::string>> rows{{}};
    float used = 0;
    for (const std::string& word : words) {
        float width = WidthOf(word) + (used > 0 ? _settings->GetWordsGoalSetting().GetSpaceWords() : 0);
        // Words keep their order and none is split. The check on used lets a word wider than the
        // strip stay in a row of its own instead of leaving an empty row before it.
        if (used > 0 && used + width > Host().Size().x) {
            rows.emplace_back();
            used = 0;
        }
        rows.back().push_back(word);
        used += width;
    }
    return rows;
}

void WordListHandler::CreateRow(const std::vector<std::string>& words) {
    auto row = tileRowPool->GetObject(&Host());
    row->SetSize({Host().Size().x, tileSize});
    // A pooled row may come from anywhere among the children, and the layout follows their order.
    row->SetAsLastSibling();
    for (const std::string& word : words) {
        // Compares addresses, not text: each word but the first in the row gets a spacer before
        // it.
        if (&word != &words.front()) tileSpacerPool->GetObject(row)->SetAsLastSibling();
        CreateWord(word, row);
    }
}

void WordListHandler::CreateWord(const std::string& word, const Ref<Object>& row) {
    auto ready = Object::Copy(_settings->GetWordsGoalSetting().GetWordReadyPrefab(), row);
    ready->Host().SetActive(true);
    ready->Init(word, WidthOf(word), tileSize);
    _wordReadies[word] = ready;
    // Cells are added in letter order, so the place in the vector is the letter index that hints
    // and Show rely on.
    for (int i = 0; i < LengthOf(word); ++i) wordLetterCells[word].push_back(CreateSlot(*ready, word, i));
}

WordListHandler::LetterCell WordListHandler::CreateSlot(WordReady& ready, const std::string& word,
                                                        int letterIndex) {
    auto placement = tilePlacementPool->GetObject(ready.GetContainer());
    placement->SetSize({tileSize, tileSize});
    float step = tileSize + _settings->GetWordsGoalSetting().GetSpaceLetters();
    // Spreads the slots evenly around the middle: with 4 letters and a step of 64 they stand at
    // -96, -32, 32 and 96.
    placement->SetAnchoredPosition(
        {(static_cast<float>(letterIndex) - static_cast<float>(LengthOf(word) - 1) / 2) * step, 0});
    ready.AddTilePlacementObject(placement);

    auto slot = letterTilePool->GetObject<WordLetterTile>(placement);
    // The word is UTF-8, so a byte index would miss letters beyond ASCII.
    char16_t letter = Letters::ToUtf16(word)[static_cast<std::size_t>(letterIndex)];
    slot->Setup(letter, IsHideLetter(*_levelData, word, letter, letterIndex));
    // Setup has just shown the letter; blanking after it empties the slot but keeps the text that
    // LetterShow compares.
    slot->SetBlank();
    auto hint = _levelSaveData->letterHints.find(word);
    // The save holds the last hinted index, so a 2 brings back letters 0, 1 and 2. This follows
    // SetBlank, which would switch them off again.
    if (hint != _levelSaveData->letterHints.end() && hint->second >= letterIndex) slot->ShowAsHint(false);
    Vector2 size = slot->Host().Size();
    slot->Host().SetAnchoredPosition({});
    // The smaller ratio fits the whole tile without distortion: 100 by 120 into a slot of 60 gives
    // 0.5, so 50 by 60.
    slot->Host().SetScale(std::min(tileSize / size.x, tileSize / size.y));
    return {placement, slot};
}

// A word that is not on the list gives an empty vector.
std::vector<Ref<WordLetterTile>> WordListHandler::GetLetterTiles(const std::string& word) const {
    std::vector<Ref<WordLetterTile>> slots;
    if (auto cells = wordLetterCells.find(word); cells != wordLetterCells.end())
        for (const LetterCell& cell : cells->second) slots.push_back(cell.letterTile);
    return slots;
}

void WordListHandler::NotifyWordFound(const std::string& word, bool isNeedParticle) {
    auto slots = GetLetterTiles(word);
    // Each slot gets its own index, so the letters appear one after another.
    for (std::size_t i = 0; i < slots.size(); ++i) slots[i]->Show(static_cast<int>(i));
    SetReadyWord(word);
    if (isNeedParticle) ShowParticle(wordLetterCells[word]);
}

void WordListHandler::SetReadyWord(const std::string& word) {
    if (auto ready = _wordReadies.find(word); ready != _wordReadies.end()) ready->second->Active();
}

// Of letters that a word has twice, the next one that does not show yet.
void WordListHandler::LetterShow(const std::string& word, char16_t currentChar) {
    LetterCells& cells = wordLetterCells[word];
    auto find = [&](bool isShown) {
        return std::ranges::find_if(cells, [&](const LetterCell& cell) {
            return cell.letterTile->LetterText()->text == Letters::ToUtf8({&currentChar, 1}) &&
                   cell.letterTile->IsShown() == isShown;
        });
    };
    // With the first E of LEVEL showing, the next E goes to index 3. When all such letters show
    // already, the first of them is used again, so the landing still has its particle.
    auto cell = find(false);
    if (cell == cells.end()) cell = find(true);
    if (cell == cells.end()) return;
    cell->letterTile->Show(static_cast<int>(cell - cells.begin()));
    ViewParticle(*cell);
}

void WordListHandler::ShowLetterAsHint(const std::string& word, int letterIndex) {
    // Throws for a word that is not listed or an index beyond its letters.
    const LetterCell& cell = wordLetterCells.at(word).at(static_cast<std::size_t>(letterIndex));
    // The cover goes first, or the hinted letter would stay behind it.
    cell.letterTile->SetHideLetter(false);
    ViewParticle(cell);
    cell.letterTile->ShowAsHint(true);
}

bool WordListHandler::IsHideLetter(const Daily::LevelData& levelData, const std::string& word,
                                   char16_t letter, int letterIndex) {
    const auto& board = *levelData.gameBoard;
    if (!board.IsNeedHideSymbolEditor || !letter || word.empty()) return false;
    auto hidden =
        std::ranges::find_if(board.HideSymbolsInWordsList, [&](const auto& one) { return one.word == word; });
    // A list of symbols shorter than the word leaves the remaining letters uncovered.
    if (hidden == board.HideSymbolsInWordsList.end() ||
        letterIndex >= static_cast<int>(hidden->HideSymbolList.size()))
        return false;
    const auto& symbol = hidden->HideSymbolList[static_cast<std::size_t>(letterIndex)];
    // The entry must also begin with the same letter; an empty or different symbol hides nothing.
    return Letters::ToUtf16(symbol.Symbol).starts_with(letter) && symbol.IsHideSymbol;
}

static void SetParticle(const WordListHandler::LetterCell& cell, bool shown) {
    if (cell.letterTile && cell.letterTile->particle) cell.letterTile->particle->SetActive(shown);
}

// Takes the cells by value, since Clear may empty the map while the routine waits.
Task<> WordListHandler::ShowParticle(LetterCells cells) {
    for (const LetterCell& cell : cells) {
        SetParticle(cell, true);
        co_await Seconds(0.05);
    }
    // For 5 letters the particles start 0.05 seconds apart, and all go off together after 0.25 +
    // 0.5 = 0.75 seconds.
    co_await Seconds(0.5);
    for (const LetterCell& cell : cells) SetParticle(cell, false);
}

Task<> WordListHandler::ViewParticle(LetterCell cell) {
    SetParticle(cell, true);
    co_await Seconds(0.5);
    SetParticle(cell, false);
}

} // namespace Quillmere
