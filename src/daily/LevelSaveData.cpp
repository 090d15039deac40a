/*
 * Empties the found words and both hint maps, leaving boardData in place.
 */
#include "daily/LevelSaveData.h"

namespace Quillmere::Daily {

void LevelSaveData::Reset() {
    foundLevelWords.clear();
    letterHints.clear();
    tileHints.clear();
}

} // namespace Quillmere::Daily
