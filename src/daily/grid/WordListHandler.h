/*
 * Holds the list of words to find and the pools its pieces come from. Setup builds everything for
 * one level; afterwards callers name a word, and mostly a letter, to reveal its slots. Rows,
 * placements, spacers and letter tiles are reused between levels, while the WordReady objects are
 * made anew and destroyed by Clear.
 */
#pragma once

#include "daily/GameSettings.h"
#include "daily/LevelData.h"
#include "daily/LevelSaveData.h"
#include "daily/grid/WordLetterTile.h"
#include "daily/grid/WordReady.h"
#include "ui/ObjectsPool.h"

#include <map>

namespace Quillmere {

// The words of the daily puzzle that are still to find: a slot for each letter, in as few rows as fit.
class WordListHandler : public UIMonoBehaviour {
public:
    // The placement fixes position and size within the word; the letter tile is its child, scaled
    // to fit.
    struct LetterCell {
        Ref<Object> placementTile;
        Ref<WordLetterTile> letterTile;
    };

    static void Describe(TypeBuilder& type) { type.Base<UIMonoBehaviour>(); }
    void Initialize(); // once
    void Setup(Shared<Daily::LevelData> levelData, Shared<Daily::LevelSaveData> levelSaveData);
    void Clear();
    virtual void SetupTileContainer();

    std::vector<Ref<WordLetterTile>> GetLetterTiles(const std::string& word) const;
    void NotifyWordFound(const std::string& word, bool isNeedParticle);
    void SetReadyWord(const std::string& word);
    void LetterShow(const std::string& word, char16_t currentChar); // one has landed
    void ShowLetterAsHint(const std::string& word, int letterIndex);
    // Static, as the answer depends on the level data alone.
    static bool IsHideLetter(const Daily::LevelData& levelData, const std::string& word, char16_t letter,
                             int letterIndex);

private:
    using LetterCells = std::vector<LetterCell>;

    Owned<ObjectsPool> CreatePool(const Ref<Object>& original, const std::string& container);
    float WidthOf(const std::string& word) const;
    std::vector<std::vector<std::string>> SplitIntoRows(const std::vector<std::string>& words) const;
    void CreateRow(const std::vector<std::string>& words);
    void CreateWord(const std::string& word, const Ref<Object>& row);
    LetterCell CreateSlot(WordReady& ready, const std::string& word, int letterIndex);
    // Both particle routines copy their cells, so they do not depend on the map during their
    // waits.
    Task<> ShowParticle(LetterCells cells);
    Task<> ViewParticle(LetterCell cell);

    Owned<ObjectsPool> letterTilePool, tilePlacementPool, tileRowPool, tileSpacerPool;
    // Keyed by word, with the cells in letter order.
    std::map<std::string, LetterCells> wordLetterCells;
    std::map<std::string, Ref<WordReady>> _wordReadies;
    // Set by Setup before rows are measured; widths, rows and slots all derive from it.
    float tileSize = 0;
    Shared<GameSettings> _settings;
    Shared<Daily::LevelData> _levelData;
    // Read for letter hints while slots are created.
    Shared<Daily::LevelSaveData> _levelSaveData;
};

} // namespace Quillmere
