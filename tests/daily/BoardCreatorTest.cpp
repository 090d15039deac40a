/*
 * Builds boards from word lists over fixed ranges of seeds, so a failure can be repeated, and
 * checks what a playable board must keep. ExpectStacked looks at the shape of the letters and
 * ExpectWhole at what each cell knows about its word. SelectableWordSearch then tells which words
 * could be swiped at once and in which direction they run.
 */
#include "daily/BoardCreator.h"

#include "daily/GameBoardLogic.h"
#include "daily/SelectableWordSearch.h"
#include "engine/TestRun.h"
#include "engine/data/Letters.h"

#include <gtest/gtest.h>

using namespace Quillmere;

namespace {

using Words = std::vector<std::string>;

// Row 0 is the bottom, so a letter in a higher row needs one right below it. A char of 0 is an
// empty cell.
void ExpectStacked(const BoardData& data) {
    for (std::size_t row = 0; row < data.board.size(); ++row) {
        const auto& letters = data.board[row].boardChars;
        // A failed ASSERT leaves only this helper, before the loops below use col on rows of
        // different width.
        ASSERT_EQ(static_cast<int>(letters.size()), data.cols);
        EXPECT_TRUE(std::ranges::any_of(letters, [](char16_t one) { return one != 0; })) << "an empty row";
        for (std::size_t col = 0; col < letters.size(); ++col) {
            if (row == 0) {
                // As no letter may hang in the air, a gap in the bottom row means that the whole
                // column is empty.
                EXPECT_NE(letters[col], 0) << "an empty column";
            } else if (letters[col]) {
                EXPECT_NE(data.board[row - 1].boardChars[col], 0) << "a letter on air";
            }
        }
    }
}

// Each word has all its letters on the grid, and each cell knows which one it is.
void ExpectWhole(const BoardData& data, const Words& words) {
    std::map<std::string, std::map<int, char16_t>> letters;
    for (int row = 0; row < data.rows; ++row)
        for (int col = 0; col < data.cols; ++col) {
            const auto& line = data.board[static_cast<std::size_t>(row)];
            const auto& cell = *line.boardCells[static_cast<std::size_t>(col)];
            EXPECT_EQ(cell.Symbol, line.boardChars[static_cast<std::size_t>(col)]);
            EXPECT_TRUE(cell.RowIndex == row && cell.ColumnIndex == col);
            if (cell.Symbol) letters[cell.Word][cell.LetterIndexInWord] = cell.Symbol;
        }
    // Has to come before the loop, because letters[word] adds an entry for a word that was not
    // found.
    EXPECT_EQ(letters.size(), words.size());
    for (const auto& word : words) {
        std::u16string found;
        // The inner map is sorted by letter index, so the word is put together from its first
        // letter on, whichever way it runs on the grid.
        for (auto [index, letter] : letters[word]) found += letter;
        EXPECT_EQ(Letters::ToUtf8(found), word);
    }
}

} // namespace

TEST(BoardCreator, StacksAllWordsSoThatOneCanBeSwiped) {
    const Words lists[] = {{"POND"},
                           {"TEA", "KETTLE"},
                           {"HORSE", "SHEEP", "GOAT", "DUCK"},
                           {"LÖFFEL", "MESSER", "TELLER", "GABEL", "HERD"},
                           {"PENCIL", "RULER", "CHALK", "DESK", "BOOK", "MAP", "PEN"}};
    for (const auto& words : lists)
        for (unsigned seed = 1; seed <= 60; ++seed) {
            SCOPED_TRACE(words[0] + " " + std::to_string(seed));
            // Seeds 1, 2, 3 give budgets 1, 2, 0, so each list is built 20 times with each of
            // them.
            int budget = static_cast<int>(seed % 3);
            auto data = BoardCreator::Create(words, 7, 7, seed, budget, budget);
            ASSERT_TRUE(data);
            ExpectStacked(*data);
            ExpectWhole(*data, words);
            EXPECT_FALSE(GameBoardLogic::IsNullBoardData(data, words));
            EXPECT_FALSE(SelectableWordSearch(*data, words).Run().empty());
        }
}

TEST(BoardCreator, RunsWordsBackwardsOnlyWithinTheBudget) {
    const Words words{"STONE", "RIVER", "CLIFF"};
    int reversed = 0;
    for (unsigned seed = 1; seed <= 60; ++seed) {
        auto plain = BoardCreator::Create(words, 6, 6, seed, 2, 0);
        // Rows count upwards but a standing word reads downwards, so for it isReversed is the
        // normal case. A word runs backwards only where the two flags differ.
        for (const auto& word : SelectableWordSearch(*plain, words).Run())
            EXPECT_EQ(word->isReversed, word->isVertical) << word->ToString(); // what stands reads downwards
        auto mixed = BoardCreator::Create(words, 6, 6, seed, 2, 2);
        for (const auto& word : SelectableWordSearch(*mixed, words).Run()) {
            reversed += word->isReversed != word->isVertical;
            if (word->word == "CLIFF") EXPECT_EQ(word->isReversed, word->isVertical);
        }
    }
    // Without this the test would also pass if no word were ever turned round.
    EXPECT_GT(reversed, 0);
}

TEST(BoardCreator, GivesUpOnARoomThatIsTooLowButTheGameStillGetsABoard) {
    const Words words{"ANT", "HORNET"};
    EXPECT_FALSE(BoardCreator::Create(words, 1, 3, 1, 0, 0));
    TestRun run;
    Shared<BoardData> given;
    // The callback has to have run by the time the call returns, as given is read right after it.
    BoardCreator::CreateBoardAsync(words, 1, 3,
                                   Callback<Shared<BoardData>>::Free([&](auto data) { given = data; }), 0, 0);
    ASSERT_TRUE(given);
    ExpectStacked(*given);
    EXPECT_EQ(SelectableWordSearch(*given, words).Run().size(), 2u);
    // An empty list is no failure: it gives a board with no rows instead of null.
    EXPECT_EQ(BoardCreator::Create({}, 3, 3, 1, 0, 0)->rows, 0);
}
