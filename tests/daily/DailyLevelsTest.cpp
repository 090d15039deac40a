/*
 * Checks the daily puzzles as data, without entering a level. One test walks through the puzzles
 * of seven languages and gives each board to CheckBoard, which uses Holds to compare its words;
 * another feeds a few lines of puzzle text to the reader; the last looks at where a board gets its
 * limits and what a level answers for an odd index. The tests that ask the ConfigRepository need a
 * running GameRun first.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "daily/BoardCreator.h"
#include "daily/DailyLevelsConfig.h"
#include "daily/GameBoardLogic.h"
#include "daily/GameLevelConfig.h"
#include "daily/PuzzleList.h"
#include "daily/SelectableWordSearch.h"
#include "engine/LogLines.h"
#include "engine/data/Letters.h"
#include "level/ExtraWordSet.h"
#include "level/MainConfig.h"

#include <set>

using namespace Quillmere;

namespace {

// A run of letters that holds another word would count as that one.
bool Holds(const std::string& word, const std::string& other) {
    // UTF-16 makes the reversal move letters, not the bytes of one. GOD is held by DOGMA, since it
    // reads DOG backwards. The test goes one way only, from word to other, so callers have to ask
    // for both orders.
    auto letters = Letters::ToUtf16(word), in = Letters::ToUtf16(other);
    std::u16string back(letters.rbegin(), letters.rend());
    return in.find(letters) != in.npos || in.find(back) != in.npos;
}

void CheckBoard(const GameBoardSettings::GameBoardEnglish& board) {
    const auto& words = board.CurrentWords;
    EXPECT_TRUE(words.size() >= 4 && words.size() <= 9);
    for (const auto& word : words) {
        // Counted in UTF-16 units: in UTF-8 a Cyrillic letter takes two bytes and would count
        // twice.
        auto length = Letters::ToUtf16(word).size();
        EXPECT_TRUE(length >= 3 && length <= 10) << word;
        // A word is told from itself by its address, not its text, so a word listed twice still
        // fails.
        for (const auto& other : words) EXPECT_TRUE(&word == &other || !Holds(word, other)) << word << other;
    }
    // A board that was drawn must show its words: if one could not be found, Run would return
    // fewer than there are. A board without a drawing must at least be one that can be created
    // from its words.
    if (board.SaveBoardData) {
        EXPECT_FALSE(GameBoardLogic::IsNullBoardData(board.SaveBoardData, words));
        EXPECT_EQ(SelectableWordSearch(*board.SaveBoardData, words).Run().size(), words.size());
    } else {
        EXPECT_TRUE(BoardCreator::Create(words, 10, 12, 1, 2, 2));
    }
}

} // namespace

TEST(DailyLevels, FillAYearInEachLanguage) {
    PlayerFolder folder;
    GameRun game(folder);
    for (int i = 0; i < 7; ++i) {
        auto language = static_cast<LanguageTypeEnum>(i);
        int day = 0;
        auto levels = RepositoryBase::ConfigRepository().DailyLevels()->GetGameLevels(language, day);
        // One for each day of a leap year.
        EXPECT_EQ(levels.size(), 366u);
        // Made anew for each language, so a hint may come back in another language but not within
        // one.
        std::set<std::string> hints;
        for (const auto& level : levels) {
            const auto& info = *level->gameLevelInfo;
            // CheckBoard fails with only the words in its message, or with nothing; this adds the
            // language and the level to it.
            SCOPED_TRACE(NameOf(language) + " " + std::to_string(info.GameLevelId));
            const auto& board = *info.GetCurrentGameBoard(0)->EnglishGameBoard;
            CheckBoard(board);
            EXPECT_TRUE(hints.insert(board.CurrentHint).second);
        }
    }
}

TEST(DailyLevels, AreWrittenOneALine) {
    TestRun run;
    LogLines lines;
    // A lower-case letter marks one to be covered, and the text comes out in capitals by Turkish
    // rules: ı becomes I, not İ. Indented lines after a puzzle draw its board.
    auto levels =
        PuzzleList::Read({"", "Evler: ıLICA KULE", "KISA", "Yazın: GÜn SU", "  ...U", "  GÜNS"}, "tr");
    // The empty line and KISA, which has no colon, give no level, and only one line is logged for
    // the two.
    EXPECT_EQ(lines.lines.size(), 1u) << lines.All();
    ASSERT_EQ(levels.size(), 2u);
    const auto& houses = *levels[0]->gameLevelInfo->GetCurrentGameBoard(0)->EnglishGameBoard;
    EXPECT_EQ(houses.CurrentHint, "Evler");
    EXPECT_EQ(houses.CurrentWords, (std::vector<std::string>{"ILICA", "KULE"}));
    EXPECT_TRUE(houses.IsNeedHideSymbolEditor);
    // Only ILICA has a covered letter; KULE is all capitals and gets no entry.
    ASSERT_EQ(houses.HideSymbolsInWordsList.size(), 1u);
    std::string covered;
    for (const auto& one : houses.HideSymbolsInWordsList[0].HideSymbolList)
        covered += one.IsHideSymbol ? "*" : one.Symbol;
    EXPECT_EQ(covered, "*LICA");

    const auto& summer = *levels[1]->gameLevelInfo->GetCurrentGameBoard(0)->EnglishGameBoard;
    EXPECT_TRUE(summer.IsNeedHideSymbolEditor);
    // Four letters, not the five bytes of GÜNS in UTF-8, and the indent is not part of the row.
    EXPECT_EQ(summer.SaveBoardData->cols, 4);
    std::string drawn;
    // Rows are kept from the bottom up, so GÜNS comes first. SU starts at its right end and goes
    // on in the row above, after three empty cells, which have no word and index 0.
    for (const auto& row : summer.SaveBoardData->board) {
        for (std::size_t i = 0; i < row.boardChars.size(); ++i) {
            EXPECT_EQ(row.boardCells.at(i)->Symbol, row.boardChars[i]);
            drawn += row.boardCells[i]->Word + std::to_string(row.boardCells[i]->LetterIndexInWord) + " ";
        }
    }
    EXPECT_EQ(drawn, "GÜN0 GÜN1 GÜN2 SU0 0 0 0 SU1 ");
}

TEST(DailyLevels, BringLimitsForTheirBoard) {
    PlayerFolder folder;
    GameRun game(folder);
    GameBoardSettings::GameBoardEnglish board;
    EXPECT_EQ(board.GetBoardData()->rows, 0);
    EXPECT_FALSE(board.GetBoardData()->boardSaveSettings);
    board.SaveBoardData = MakeShared<BoardData>();
    // Set to 5 to be told from the 2 that new settings start with.
    RepositoryBase::ConfigRepository().MainLevels()->DefaultBoardSettings->DefaultMaxVerticalWordsCount = 5;
    // This board has no settings of its own, so it takes the defaults of the config.
    EXPECT_EQ(board.GetBoardData()->boardSaveSettings->MaxVerticalWordsCount, 5);
    board.SaveBoardData->boardSaveSettings = MakeShared<BoardData::BoardSaveSettings>();
    // With this flag the board keeps its own settings: the 2 stays although the default is 5.
    board.SaveBoardData->boardSaveSettings->IsSetBoardSettings = true;
    EXPECT_TRUE(board.GetBoardData()->boardSaveSettings->IsSetBoardSettings);
    EXPECT_EQ(board.GetBoardData()->boardSaveSettings->MaxVerticalWordsCount, 2);

    GameLevelInformation level(7);
    EXPECT_FALSE(level.GetCurrentGameBoard(0));
    level.Clear(8);
    // An index outside the list, below or above, falls back to the first board; before Clear there
    // was none, and the answer was null.
    for (int index : {-1, 0, 5}) EXPECT_EQ(level.GetCurrentGameBoard(index), level.GameBoardSettings[0]);
}
