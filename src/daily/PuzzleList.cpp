/*
 * Turns lines of text into daily puzzles. A heading line holds the theme, a colon and the words;
 * indented lines below it draw the board, one row each. Cells are matched with their words only
 * after all lines are read, because the search for words needs the complete board. Lower-case
 * letters in the list of words mark those to be covered at the start.
 */
#include "daily/PuzzleList.h"

#include "daily/BoardData.h"
#include "daily/GameBoardSettings.h"
#include "daily/SelectableWordSearch.h"
#include "engine/data/Letters.h"
#include "engine/data/Log.h"

#include <sstream>

namespace Quillmere {

using Board = GameBoardSettings::GameBoardEnglish;

// Splits at any run of white space, so no empty words arise. UTF-16 lets letters be compared by
// index.
static std::vector<std::u16string> SplitWords(const std::string& text) {
    std::vector<std::u16string> words;
    std::istringstream stream(text);
    for (std::string word; stream >> word;) words.push_back(Letters::ToUtf16(word));
    return words;
}

// Letters that differ from their capital are marked as hidden: OwL against OWL hides only index 1.
// A word written in capitals needs no entry. If capitals change the length, as ß becoming SS does,
// letters cannot be paired and nothing is covered.
static void CoverLetters(Board& board, const std::u16string& word, const std::u16string& written) {
    if (word == written || word.size() != written.size()) return;
    Board::HideSymbolsInWord covered{Letters::ToUtf8(word), {}};
    // Open letters get an entry too, so that the list's index is the letter's index.
    for (std::size_t i = 0; i < word.size(); ++i)
        covered.HideSymbolList.emplace_back(word[i] != written[i], Letters::ToUtf8({&word[i], 1}));
    board.HideSymbolsInWordsList.push_back(std::move(covered));
    board.IsNeedHideSymbolEditor = true;
}

// Each cell of a drawn board knows its word, as where the game lays the letters out itself.
static void NameCells(BoardData& data, const std::vector<std::string>& words) {
    // The column is the number of cells already in the row, so boardCells must be empty at the
    // start.
    for (int row = 0; row < data.rows; ++row) {
        auto& [letters, cells] = data.board[static_cast<std::size_t>(row)];
        for (char16_t letter : letters)
            cells.push_back(
                MakeShared<BoardData::BoardSave::BoardCellInfo>(letter, static_cast<int>(cells.size()), row));
    }
    for (const auto& word : SelectableWordSearch(data, words).Run())
        for (int i = 0; i < word->Length(); ++i) {
            GridPosition at = word->PositionOf(i);
            auto& cell =
                data.board[static_cast<std::size_t>(at.row)].boardCells[static_cast<std::size_t>(at.col)];
            // Written into the cell itself, so if two words shared a cell the later one would
            // stay.
            cell->Word = word->word;
            cell->LetterIndexInWord = i;
        }
}

Array<Shared<GameLevelConfig>> PuzzleList::Read(const Array<std::string>& lines,
                                                const std::string& language) {
    Array<Shared<GameLevelConfig>> puzzles;
    for (const auto& line : lines) {
        // Skipping blank lines also ensures that line[0] exists and that AddRow finds something
        // other than a space.
        if (line.find_first_not_of(' ') == line.npos) continue;
        // Before the first puzzle there is nothing to add a row to, so even an indented line is
        // tried as a heading.
        if (line[0] == ' ' && !puzzles.empty()) {
            AddRow(*puzzles.back()->gameLevelInfo, line);
        } else if (auto puzzle = ReadPuzzle(line, language)) {
            // Numbered from 1 by the puzzles accepted so far, so a rejected line uses up no
            // number.
            puzzle->gameLevelInfo->GameLevelId = static_cast<int>(puzzles.size()) + 1;
            puzzles.push_back(std::move(puzzle));
        } else {
            Log::Error("This is no daily puzzle: {}", line);
        }
    }
    // Only a puzzle with drawn rows has SaveBoardData; the others are left without letters.
    for (const auto& puzzle : puzzles)
        if (Board& board = *puzzle->gameLevelInfo->GameBoardSettings[0]->EnglishGameBoard;
            board.SaveBoardData)
            NameCells(*board.SaveBoardData, board.CurrentWords);
    return puzzles;
}

// Splits at the last colon followed by a space, so the theme may contain one: "Birds: small: OWL
// CROW" has the theme "Birds: small" and two words. Returns null without a separator, with an
// empty theme or with no words.
Shared<GameLevelConfig> PuzzleList::ReadPuzzle(const std::string& line, const std::string& language) {
    auto colon = line.rfind(": ");
    if (colon == line.npos || colon == 0) return {};
    std::string list = line.substr(colon + 1);
    // Both lists come from the same text, so a word and its capitals share an index.
    auto written = SplitWords(list), words = SplitWords(Letters::Upper(list, language));
    if (words.empty()) return {};

    auto settings = MakeShared<GameBoardSettings>();
    Board& board = *settings->EnglishGameBoard;
    board.CurrentHint = line.substr(0, colon);
    for (std::size_t i = 0; i < words.size(); ++i) {
        board.CurrentWords.push_back(Letters::ToUtf8(words[i]));
        CoverLetters(board, words[i], written[i]);
    }
    auto puzzle = MakeShared<GameLevelConfig>();
    puzzle->gameLevelInfo->GameBoardSettings.push_back(std::move(settings));
    return puzzle;
}

// Rows are drawn from the top, and kept from the bottom.
void PuzzleList::AddRow(GameLevelInformation& puzzle, const std::string& line) {
    // A reference to the pointer itself, so the board made for the first row stays with the
    // puzzle.
    auto& data = puzzle.GameBoardSettings[0]->EnglishGameBoard->SaveBoardData;
    if (!data) data = MakeShared<BoardData>();
    BoardData::BoardSave row;
    // A dot becomes a zero unit, so "OW.L" gives four columns with the third one empty.
    for (char16_t letter : Letters::ToUtf16(line.substr(line.find_first_not_of(' '))))
        row.boardChars.push_back(letter == u'.' ? u'\0' : letter);
    data->rows++;
    // Taken from the row read last, so the rows of a board must be equally wide.
    data->cols = static_cast<int>(row.boardChars.size());
    // Putting each row in front reverses them: rows drawn as A, B, C are kept as C, B, A, with C
    // as row 0.
    data->board.insert(data->board.begin(), std::move(row));
}

} // namespace Quillmere
