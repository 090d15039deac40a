#pragma once

#include "daily/BoardData.h"

#include <map>
#include <set>

namespace Quillmere::Daily {

// The daily board in play. It is never stored: each start begins anew.
struct LevelSaveData : Record {
    std::set<std::string> foundLevelWords;
    std::map<std::string, int> letterHints, tileHints; // by word, the last letter revealed
    Shared<BoardData> boardData;

    void Reset(); // but for the letters on the board
};

} // namespace Quillmere::Daily
