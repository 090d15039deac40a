#pragma once

#include "daily/GameLevelConfig.h"
#include "engine/data/ValueType.h"

#include <string>

namespace Quillmere {

// The daily puzzles of a language as they are written, one a line:
//     Fruit: GRAPE LeMON PEAR PLUM
// A small letter is covered. Indented lines below draw the puzzle's board, with a dot for an empty cell; a
// puzzle without them gets a new board each time.
class PuzzleList {
public:
    // A line that is none of these is logged and left out.
    static Array<Shared<GameLevelConfig>> Read(const Array<std::string>& lines, const std::string& language);

private:
    static Shared<GameLevelConfig> ReadPuzzle(const std::string& line, const std::string& language);
    static void AddRow(GameLevelInformation& puzzle, const std::string& line);
};

} // namespace Quillmere
