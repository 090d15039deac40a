/*
 * Keeps the progress on one level: a grid of revealed letters, flags of used hints by word, and
 * the found words. Initialize builds it from a LevelData, Reveal and PlaceWord write letters into
 * it, and IsFilled looks for cells still hidden. For storage Serialize copies the members into the
 * mirror and Restore copies them out; Fits can then tell whether the restored state still matches
 * a given level.
 */
#include "level/LevelSaveData.h"

#include "engine/data/DataError.h"
#include "engine/data/Fields.h"

#include <algorithm>

namespace Quillmere {

void SerializableLevelSaveData::GridCharacter::Describe(TypeBuilder& type) {
    FIELDS(type, GridCharacter, Character);
}
void SerializableLevelSaveData::KeyValuePair::Describe(TypeBuilder& type) {
    FIELDS(type, KeyValuePair, Key, Value);
}
void SerializableLevelSaveData::Describe(TypeBuilder& type) {
    FIELDS(type, SerializableLevelSaveData, _characterGrid, _hintIndicesUsed, _foundWords, Initialized);
}

void LevelSaveData::Initialize(LevelData& levelData) {
    Reset();
    _initialized = true;
    // Each word gets one false flag per letter. The map is keyed by the text, so two equal words
    // would share their flags; emplace reports this and it counts as an error.
    for (const auto& word : levelData.Words())
        if (!hintIndicesUsed.emplace(word->Word, std::vector<bool>(word->Letters.size())).second)
            throw DataError("The level holds the word " + word->Word + " twice");
    if (levelData.LevelType() != LevelData::Type::Grid) return;

    // A negative size becomes 0 before the cast, or it would wrap to a huge count.
    auto rows = static_cast<std::size_t>(std::max(levelData.BoardRows(), 0));
    auto cols = static_cast<std::size_t>(std::max(levelData.BoardCols(), 0));
    characterGrid.assign(rows, std::vector<char16_t>(cols, NoCell));
    // Cells start as NoCell and turn Hidden where a word lies. Crossing words mark their common
    // cell twice, and at() throws std::out_of_range for a word that leaves the board.
    for (const auto& word : levelData.Words())
        for (int i = 0; i < word->Length(); ++i)
            characterGrid.at(static_cast<std::size_t>(word->RowOf(i)))
                .at(static_cast<std::size_t>(word->ColOf(i))) = Hidden;
}

bool LevelSaveData::IsFound(const std::string& word) const {
    return std::ranges::find(foundWords, word) != foundWords.end();
}

char16_t LevelSaveData::LetterAt(const WordData& word, int letter) const {
    return characterGrid.at(static_cast<std::size_t>(word.RowOf(letter)))
        .at(static_cast<std::size_t>(word.ColOf(letter)));
}

void LevelSaveData::Reveal(const WordData& word, int letter) {
    characterGrid.at(static_cast<std::size_t>(word.RowOf(letter)))
        .at(static_cast<std::size_t>(word.ColOf(letter))) = word.Letters.at(static_cast<std::size_t>(letter));
}

void LevelSaveData::PlaceWord(const WordData& word) {
    for (int i = 0; i < word.Length(); ++i) Reveal(word, i);
}

bool LevelSaveData::IsFilled(const WordData& word) const {
    for (int i = 0; i < word.Length(); ++i)
        if (LetterAt(word, i) == Hidden) return false;
    return true;
}

// The words of a level may have been laid out anew since.
bool LevelSaveData::IsLaidOutFor(const WordData& word) const {
    // A hidden cell agrees with any letter; a revealed one must hold the word's own, and a NoCell
    // under a word fails.
    for (int i = 0; i < word.Length(); ++i)
        if (char16_t letter = LetterAt(word, i);
            letter != Hidden && letter != word.Letters[static_cast<std::size_t>(i)])
            return false;
    return true;
}

bool LevelSaveData::Fits(LevelData& levelData) const {
    // A match for every stored word here and equal counts below together mean the same set of
    // words, as the keys of a map are unique.
    for (const auto& [word, hints] : hintIndicesUsed) {
        auto same =
            std::ranges::find_if(levelData.Words(), [&](const auto& one) { return one->Word == word; });
        if (same == levelData.Words().end() || (*same)->Letters.size() != hints.size()) return false;
    }
    // The shape is checked before the letters, since LetterAt throws outside the grid.
    return hintIndicesUsed.size() == levelData.Words().size() &&
           static_cast<int>(characterGrid.size()) == levelData.BoardRows() &&
           std::ranges::all_of(
               characterGrid,
               [&](const auto& row) { return static_cast<int>(row.size()) == levelData.BoardCols(); }) &&
           (levelData.LevelType() == LevelData::Type::List ||
            std::ranges::all_of(levelData.Words(), [&](const auto& word) { return IsLaidOutFor(*word); }));
}

void LevelSaveData::Reset() {
    _mirror = MakeShared<SerializableLevelSaveData>();
    foundWords.clear();
    characterGrid.clear();
    hintIndicesUsed.clear();
    _initialized = false;
}

void LevelSaveData::Restore() {
    _initialized = _mirror->Initialized;
    foundWords = _mirror->_foundWords;
    // Rows are appended, so Restore expects the members to be empty, as Reset leaves them.
    for (const auto& row : _mirror->_characterGrid) characterGrid.push_back(row.Character);
    for (const auto& pair : _mirror->_hintIndicesUsed)
        if (!hintIndicesUsed.emplace(pair.Key, std::vector<bool>(pair.Value.begin(), pair.Value.end()))
                 .second)
            throw DataError("the word " + pair.Key + " stands in it twice");
}

Shared<Record> LevelSaveData::Serialize() {
    _mirror->Initialized = _initialized;
    _mirror->_foundWords = foundWords;
    _mirror->_characterGrid.clear();
    for (const auto& row : characterGrid) _mirror->_characterGrid.push_back({row});
    _mirror->_hintIndicesUsed.clear();
    for (const auto& [word, hints] : hintIndicesUsed)
        _mirror->_hintIndicesUsed.push_back({word, std::vector<Flag>(hints.begin(), hints.end())});
    return _mirror;
}

} // namespace Quillmere
