/*
 * Names the fields of each settings group to the type builder, and picks a tile size from a table
 * by the nearest count.
 */
#include "daily/GameSettings.h"

#include "daily/grid/GridCoinCell.h"
#include "daily/grid/GridLetterTile.h"
#include "daily/grid/WordLetterTile.h"
#include "daily/grid/WordReady.h"

namespace Quillmere {

void GameSettings::Describe(TypeBuilder& type) {
    FIELDS(type, GameSettings, _wordAnimation, _wordsGoalSetting, _gridSetting);
}

void GameSettings::WordAnimation::Describe(TypeBuilder& type) {
    FIELDS(type, WordAnimation, _firstLetterFlyDuration, _firstLetterFlyDelay, _letterFlyDuration,
           _letterFlyDelay, _letterMoveDuration);
}

void GameSettings::WordsGoalSetting::Describe(TypeBuilder& type) {
    FIELDS(type, WordsGoalSetting, _wordReadyPrefab, _letterTilePrefab, _useWordGoal, _spaceLetters,
           _spaceWords, _spaceRows, _tileSizes, _tileSizesByRows);
}

void GameSettings::WordsGoalSetting::TileSize::Describe(TypeBuilder& type) {
    FIELDS(type, TileSize, _value, _tileSize);
}

void GameSettings::GridSetting::Describe(TypeBuilder& type) {
    FIELDS(type, GridSetting, _gridLetterPrefab, _gridCoinPrefab, _butterflyPrefab);
}

// Walks up the table to the first entry not below the count and compares it with the one before.
// For 6 words, the entries for 5 and 7 are both 1 away, so the tie goes to 7 and the size is 45.
// An empty table gives 40.
float GameSettings::WordsGoalSetting::NearestSize(const Array<TileSize>& sizes, int count) {
    if (sizes.empty()) return 40;
    const TileSize* before = nullptr;
    for (const TileSize& size : sizes) {
        if (size.GetValue() >= count) {
            // With nothing before it, the first entry serves all smaller counts.
            bool isNearer = !before || size.GetValue() - count <= count - before->GetValue();
            return static_cast<float>((isNearer ? size : *before).GetTileSize());
        }
        before = &size;
    }
    // Each entry was below the count, so the last one is nearest; it exists, since the empty table
    // was dealt with above.
    return static_cast<float>(before->GetTileSize());
}

} // namespace Quillmere
