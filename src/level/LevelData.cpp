/*
 * Turns the JSON text of a level into its sorted words, letters and board size. Nothing is read
 * until an accessor calls Parsed, which runs ParseLevelFile and leaves the results in the members.
 * ReadWord builds each word with its cells, and the three look-ups walk the same sorted list and
 * give an empty pointer when nothing matches.
 */
#include "level/LevelData.h"

#include "engine/data/JsonReader.h"
#include "engine/data/Letters.h"

#include <nlohmann/json.hpp>

#include <algorithm>

namespace Quillmere {

namespace {

// A key that is missing, or of another type, reads as its default.
std::string TextOf(const Json& json, const char* key) {
    auto found = json.find(key);
    return found != json.end() && found->is_string() ? found->get<std::string>() : "";
}
int ToNumber(const Json& json) {
    constexpr double largest = 100; // cells of a board in one direction
    // Clamping comes before the cast, as turning a double beyond the range of int into an int is
    // undefined. A value of 12.7 reads as 12, and 5000 as 100.
    return json.is_number() ? static_cast<int>(std::clamp(json.get<double>(), -largest, largest)) : 0;
}
int NumberOf(const Json& json, const char* key) {
    auto found = json.find(key);
    return found != json.end() ? ToNumber(*found) : 0;
}
bool FlagOf(const Json& json, const char* key) {
    auto found = json.find(key);
    return found != json.end() && found->is_boolean() && found->get<bool>();
}

Shared<WordData> ReadWord(const Json& json, LevelData::Type type) {
    auto word = MakeShared<WordData>();
    word->Word = TextOf(json, "word");
    word->Letters = Letters::ToUtf16(word->Word);
    word->AwardCoins = FlagOf(json, "awardCoins");
    if (type == LevelData::Type::List) return word;
    word->IsVerticalOnBoard = FlagOf(json, "vertical");
    word->BoardRowStartIndex = NumberOf(json, "rowIndex");
    word->BoardColStartIndex = NumberOf(json, "colIndex");
    // The end is the cell of the last letter: a horizontal word of 5 letters from column 2 ends at
    // 6. An empty word ends before it starts, so Covers finds it nowhere.
    word->BoardRowEndIndex = word->RowOf(word->Length() - 1);
    word->BoardColEndIndex = word->ColOf(word->Length() - 1);
    auto coins = json.find("coinIndices");
    if (coins != json.end() && coins->is_array())
        for (const auto& coin : *coins)
            if (coin.is_number()) word->CoinIndices.push_back(ToNumber(coin));
    return word;
}

} // namespace

bool WordData::Covers(int row, int col) const {
    return BoardRowStartIndex <= row && row <= BoardRowEndIndex && BoardColStartIndex <= col &&
           col <= BoardColEndIndex;
}

// The board shows coins by their cells, so these go too.
void WordData::DisableAwardCoins() {
    AwardCoins = false;
    CoinIndices.clear();
}

LevelData& LevelData::Parsed() {
    // The parse appends to _words, so a second run would double them.
    if (!std::exchange(_isLoaded, true)) ParseLevelFile();
    return *this;
}

void LevelData::ParseLevelFile() {
    Json json = ParseJson(_levelFileContents, "level");
    if (!json.is_object()) throw DataError("level: expected an object");
    _id = TextOf(json, "id");
    _levelType = NumberOf(json, "type") == 1 ? Type::List : Type::Grid;
    _letters = TextOf(json, "letters");
    if (auto words = json.find("words"); words != json.end() && words->is_array())
        for (const auto& word : *words) _words.push_back(ReadWord(word, _levelType));
    std::ranges::sort(_words, [this](const auto& a, const auto& b) {
        return a->Length() != b->Length() ? a->Length() < b->Length()
                                          : Letters::Compare(a->Letters, b->Letters, _language) < 0;
    });
    // A list keeps a board of 0 by 0, which LevelSaveData::Fits compares with its empty grid.
    if (_levelType == Type::List) return;
    _boardRows = NumberOf(json, "rowCount");
    _boardCols = NumberOf(json, "colCount");
}

Shared<WordData> LevelData::GetLevelWordData(const std::string& word) {
    std::u16string letters = Engine::Letters::ToUtf16(word);
    for (const auto& one : Words())
        if (Engine::Letters::EqualIgnoringCase(one->Letters, letters)) return one;
    return {};
}

Shared<WordData> LevelData::GetLevelWordData(bool isVertical, int row, int col) {
    // Where two words cross, the direction tells which of them is meant.
    for (const auto& one : Words())
        if (one->IsVerticalOnBoard == isVertical && one->Covers(row, col)) return one;
    return {};
}

Shared<WordData> LevelData::GetLevelWordData(int row, int col, int& letterIndex) {
    letterIndex = 0;
    for (const auto& one : Words()) {
        if (!one->Covers(row, col)) continue;
        // At a crossing the first word in the order of Words() wins. A horizontal word from column
        // 3 gives index 2 for column 5. An index of 0 also comes with an empty result, so test the
        // pointer.
        letterIndex = one->IsVerticalOnBoard ? row - one->BoardRowStartIndex : col - one->BoardColStartIndex;
        return one;
    }
    return {};
}

} // namespace Quillmere
