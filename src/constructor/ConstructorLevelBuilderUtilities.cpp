/*
 * Turns a set of chosen words, with or without a grid, into the JSON text of a level and derives
 * the level's id from that text. CreateLevelFileJson is the way in: for a grid it asks
 * GetCoinIndicies which letters of each word carry coins, and that in turn looks for crossing
 * words and their stars. The id is taken from the text as it stands before the id itself is added.
 * No state is kept between calls.
 */
#include "constructor/ConstructorLevelBuilderUtilities.h"

#include "constructor/JsonText.h"
#include "engine/data/Letters.h"

#include <fmt/format.h>
#include <openssl/evp.h>

#include <algorithm>

namespace Quillmere {

// The two vectors run in parallel, so there must be a flag for every chosen word. A word that is
// not among them counts as not starred, and of duplicates the first one decides.
bool ConstructorLevelBuilderUtilities::IsWordStarred(const std::u16string& word,
                                                     const std::vector<std::u16string>& choosenWords,
                                                     const std::vector<bool>& starredChoosenWords) {
    auto found = std::ranges::find(choosenWords, word);
    return found != choosenWords.end() &&
           starredChoosenWords[static_cast<std::size_t>(found - choosenWords.begin())];
}

// Finds the first word in the given direction that covers the cell, or null. The pointer leads
// into board.boardWords and holds only as long as that vector is unchanged.
const GridBoardWorker::BoardWord* ConstructorLevelBuilderUtilities::GetCrossingWord(const Board& board,
                                                                                    int rowIndex,
                                                                                    int colIndex,
                                                                                    bool vertical) {
    for (const BoardWord& word : board.boardWords) {
        if (word.isVertical != vertical) continue;
        // The offset of the cell within the word: a vertical word from row 2 asked about row 5
        // gives 3, which lies inside if the word has at least 4 letters.
        int along = vertical ? rowIndex - word.rowIndex : colIndex - word.colIndex;
        bool sameLine = vertical ? colIndex == word.colIndex : rowIndex == word.rowIndex;
        if (sameLine && along >= 0 && along < static_cast<int>(word.word.size())) return &word;
    }
    return nullptr;
}

std::vector<int>
ConstructorLevelBuilderUtilities::GetCoinIndicies(const Board& board, const BoardWord& boardWord,
                                                  const std::vector<std::u16string>& choosenWords,
                                                  const std::vector<bool>& starredChoosenWords) {
    bool starred = IsWordStarred(boardWord.word, choosenWords, starredChoosenWords);
    std::vector<int> coins;
    for (int i = 0; i < static_cast<int>(boardWord.word.size()); ++i) {
        int row = boardWord.rowIndex + (boardWord.isVertical ? i : 0),
            col = boardWord.colIndex + (boardWord.isVertical ? 0 : i);
        auto* crossing = GetCrossingWord(board, row, col, !boardWord.isVertical);
        // A starred word has coins on all its letters, another one only where a starred word
        // crosses it. A plain horizontal word from column 2, crossed by a starred vertical one at
        // column 4, gets the single index 2.
        if (starred || (crossing && IsWordStarred(crossing->word, choosenWords, starredChoosenWords)))
            coins.push_back(i);
    }
    return coins;
}

std::string ConstructorLevelBuilderUtilities::CreateLevelFileJson(
    const std::string& letters, BoardType boardType, const Board* board,
    const std::vector<std::u16string>& choosenWords, const std::vector<bool>& starredChoosenWords,
    std::string* levelId) {
    JsonValue::Members level; // their order is part of the digest
    JsonValue::List words;
    // A grid type without a board also takes the list branch, yet keeps its type; ReadLevel tells
    // the two apart by rowCount.
    if (boardType == BoardType::Grid && board) {
        level = {{"rowCount", {board->numRows}}, {"colCount", {board->numCols}}};
        for (const BoardWord& word : board->boardWords) {
            JsonValue::List coins;
            for (int index : GetCoinIndicies(*board, word, choosenWords, starredChoosenWords))
                coins.push_back({index});
            words.push_back({JsonValue::Members{
                {"word", {Engine::Letters::ToUtf8(word.word)}},
                {"vertical", {word.isVertical}},
                {"rowIndex", {word.rowIndex}},
                {"colIndex", {word.colIndex}},
                {"coinIndices", {std::move(coins)}},
                {"awardCoins", {IsWordStarred(word.word, choosenWords, starredChoosenWords)}}}});
        }
    } else {
        for (std::size_t i = 0; i < choosenWords.size(); ++i)
            words.push_back({JsonValue::Members{{"word", {Engine::Letters::ToUtf8(choosenWords[i])}},
                                                {"awardCoins", {bool(starredChoosenWords[i])}}}});
    }
    level.push_back({"type", {static_cast<int>(boardType)}});
    level.push_back({"letters", {letters}});
    level.push_back({"words", {std::move(words)}});
    // The digest covers everything but the id, so equal content gives an equal id. The members are
    // copied here because they are needed once more below.
    std::string id = GetLevelId(ConvertToJsonString({level}));
    level.push_back({"id", {id}});
    if (levelId) *levelId = id;
    return ConvertToJsonString({std::move(level)});
}

std::string ConstructorLevelBuilderUtilities::GetLevelId(const std::string& json) {
    unsigned char digest[EVP_MAX_MD_SIZE];
    unsigned length = 0;
    EVP_Digest(json.data(), json.size(), digest, &length, EVP_md5(), nullptr);
    std::string id;
    // Two digits for each byte, with a leading zero: 10 becomes 0a, and the 16 bytes of an MD5
    // make 32 characters.
    for (unsigned i = 0; i < length; ++i) id += fmt::format("{:02x}", digest[i]);
    return id;
}

} // namespace Quillmere
