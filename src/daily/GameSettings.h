/*
 * Holds the settings for letter flight, for the list of words and for the grid, each in a nested
 * class of its own. Fields are private with getters and no setters, and each class lists its
 * fields in a Describe method. Timings, spaces and sizes have defaults, whereas the prefabs are
 * given none. Tile sizes are not read directly but looked up by the number of words or rows.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/data/ValueType.h"

namespace Quillmere {

// Declarations suffice, as the header holds these types only through Ref; the source file includes
// their full headers.
class GridCoinCell;
class GridLetterTile;
class WordLetterTile;
class WordReady;

// How letters fly, and the pieces of the daily puzzle.
class GameSettings : public Record {
public:
    // In seconds.
    class WordAnimation {
    public:
        static void Describe(TypeBuilder& type);
        float GetFirstLetterFlyDuration() const { return _firstLetterFlyDuration; }
        float GetFirstLetterFlyDelay() const { return _firstLetterFlyDelay; }
        float GetLetterFlyDuration() const { return _letterFlyDuration; }
        float GetLetterFlyDelay() const { return _letterFlyDelay; }
        float GetLetterMoveDuration() const { return _letterMoveDuration; }

    private:
        // The first letter has its own pair of values: 0.4 with no delay by default, against 0.41
        // and 0.05 for the letters in general.
        float _firstLetterFlyDuration = 0.4f, _firstLetterFlyDelay = 0;
        float _letterFlyDuration = 0.41f, _letterFlyDelay = 0.05f, _letterMoveDuration = 0.2f;
    };

    // The list of words to find.
    class WordsGoalSetting {
    public:
        // Pairs a count with a tile size. The count is of words in one table and of rows in the
        // other, whatever the constructor's parameter is called.
        class TileSize {
        public:
            TileSize() = default;
            TileSize(int wordsCount, int tileSize) : _value(wordsCount), _tileSize(tileSize) {}
            static void Describe(TypeBuilder& type);
            int GetValue() const { return _value; }
            int GetTileSize() const { return _tileSize; }

        private:
            int _value = 0, _tileSize = 0;
        };

        static void Describe(TypeBuilder& type);
        Ref<WordReady> GetWordReadyPrefab() const { return _wordReadyPrefab; }
        Ref<WordLetterTile> GetLetterTilePrefab() const { return _letterTilePrefab; }
        bool UseWordGoal() const { return _useWordGoal; }
        float GetSpaceLetters() const { return _spaceLetters; }
        float GetSpaceWords() const { return _spaceWords; }
        float GetSpaceRows() const { return _spaceRows; }
        // The size for that count, else for the nearest one; the greater of two that are as near.
        float GetTileSizeByRows(int rowsCount) const { return NearestSize(_tileSizesByRows, rowsCount); }
        // With the default table, 1 word takes the first size, 60, and 20 words take the last, 30.
        float GetTileSize(int wordCount) const { return NearestSize(_tileSizes, wordCount); }

    private:
        // The table must ascend by count, since the search stops at the first entry that is not
        // below the one asked for.
        static float NearestSize(const Array<TileSize>& sizes, int count);

        Ref<WordReady> _wordReadyPrefab;
        Ref<WordLetterTile> _letterTilePrefab;
        bool _useWordGoal = true;
        float _spaceLetters = 2, _spaceWords = 5, _spaceRows = 5;
        Array<TileSize> _tileSizes{{4, 60}, {5, 55}, {5, 50}, {7, 45}, {8, 40}, {9, 35}, {10, 30}};
        // Five rows or more take the last size, 30.
        Array<TileSize> _tileSizesByRows{{1, 60}, {2, 50}, {3, 40}, {4, 30}};
    };

    class GridSetting {
    public:
        static void Describe(TypeBuilder& type);
        Ref<GridLetterTile> GetGridLetterPrefab() const { return _gridLetterPrefab; }
        Ref<GridCoinCell> GetGridCoinPrefab() const { return _gridCoinPrefab; }
        Ref<Object> GetButterflyPrefab() const { return _butterflyPrefab; }

    private:
        Ref<GridLetterTile> _gridLetterPrefab;
        Ref<GridCoinCell> _gridCoinPrefab;
        Ref<Object> _butterflyPrefab; // an item of live events
    };

    static void Describe(TypeBuilder& type);
    // These getters return references into this object, so they must not be kept longer than the
    // settings themselves.
    const WordAnimation& GetWordAnimation() const { return _wordAnimation; }
    const WordsGoalSetting& GetWordsGoalSetting() const { return _wordsGoalSetting; }
    const GridSetting& GetGridSetting() const { return _gridSetting; }

private:
    // Held by value, so the three groups exist as long as the settings do and need no null check.
    WordAnimation _wordAnimation;
    WordsGoalSetting _wordsGoalSetting;
    GridSetting _gridSetting;
};

} // namespace Quillmere
