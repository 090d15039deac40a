#pragma once

#include "core/Quillmere.h"
#include "engine/data/Record.h"

#include <string>
#include <vector>

namespace Quillmere {

// One hidden word of a level and its place on the board.
class WordData : public Record {
public:
    std::string Word;
    std::u16string Letters; // the same, letter by letter
    bool AwardCoins = false, IsVerticalOnBoard = false;
    int BoardRowStartIndex = 0, BoardColStartIndex = 0, BoardRowEndIndex = 0, BoardColEndIndex = 0;
    std::vector<int> CoinIndices; // letters whose cell carries a coin

    int Length() const { return static_cast<int>(Letters.size()); }
    int RowOf(int letter) const { return BoardRowStartIndex + (IsVerticalOnBoard ? letter : 0); }
    int ColOf(int letter) const { return BoardColStartIndex + (IsVerticalOnBoard ? 0 : letter); }
    bool Covers(int row, int col) const;
    void DisableAwardCoins();
};

// A level as its file tells it. The text is read when something of it is first asked for.
class LevelData : public Record {
public:
    enum class Type { Grid, List };

    int GameLevelNumber = 0;

    explicit LevelData(std::string fileContents, std::string language = {})
        : _levelFileContents(std::move(fileContents)), _language(std::move(language)) {}

    const std::string& Id() { return Parsed()._id; }
    Type LevelType() { return Parsed()._levelType; }
    const std::string& Letters() { return Parsed()._letters; }
    int BoardRows() { return Parsed()._boardRows; }
    int BoardCols() { return Parsed()._boardCols; }
    // Short ones first, then in the order of the dictionary. All look-ups follow this order.
    const std::vector<Shared<WordData>>& Words() { return Parsed()._words; }

    Shared<WordData> GetLevelWordData(const std::string& word); // whatever its letter case
    Shared<WordData> GetLevelWordData(bool isVertical, int row, int col);
    Shared<WordData> GetLevelWordData(int row, int col, int& letterIndex);

private:
    LevelData& Parsed();
    void ParseLevelFile();

    std::string _levelFileContents, _language, _id, _letters;
    bool _isLoaded = false;
    Type _levelType = Type::Grid;
    std::vector<Shared<WordData>> _words;
    int _boardRows = 0, _boardCols = 0;
};

} // namespace Quillmere
