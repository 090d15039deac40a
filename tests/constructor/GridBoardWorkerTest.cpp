/*
 * Checks how words are laid out on a board, how a worker comes to its end and how a level is
 * written as text. The layout tests run the search on their own thread and then measure the board
 * it found: crossings, neighbours and the place of the bonus word. The worker tests use real
 * threads, because there the question is what happens when the owner goes away or the job throws.
 */
#include "constructor/ConstructorLevelBuilderUtilities.h"
#include "constructor/WorkerThread.h"

#include "engine/TestRun.h"

#include <gtest/gtest.h>

#include <thread>

using namespace Quillmere;
using Utilities = ConstructorLevelBuilderUtilities;

namespace {

// Runs to the end on the calling thread, so the best board can be read right after it. The limit
// on boards keeps the search finite, and an empty result means that no layout was found.
std::optional<GridBoardWorker::Board> Search(std::vector<std::u16string> words, std::u16string bonus = u"",
                                             float ratio = 1) {
    TestRun run;
    GridBoardWorker worker;
    worker.Words = std::move(words);
    worker.BonusWord = std::move(bonus);
    worker.PreferredRatio = ratio;
    worker.MaxBoards = 500;
    worker.Run();
    EXPECT_TRUE(worker.Stopping() && worker.Stopped());
    return worker.BestBoard;
}

} // namespace

TEST(GridBoardWorker, FindsLayoutsOrNone) {
    auto one = Search({u"water"});
    ASSERT_TRUE(one);
    EXPECT_FALSE(one->boardWords[0].isVertical); // 9 against 25
    EXPECT_EQ(one->numCols, 5);
    // The two words share no letter, so they cannot cross. No words at all give no board either,
    // even when there is a bonus word.
    EXPECT_FALSE(Search({u"cat", u"dog"}));
    EXPECT_FALSE(Search({}));
    EXPECT_FALSE(Search({}, u"cat"));
}

// The rules have to hold for whichever layout the search finds, so it is repeated twenty times.
TEST(GridBoardWorker, CrossesEachWordOnce) {
    for (int i = 0; i < 20; ++i) {
        auto board = Search({u"heart", u"earth", u"heat", u"tear", u"hat"});
        ASSERT_TRUE(board);
        // Maps a row and column to the number of words that cover the cell and to its letter. A
        // new entry begins with the number 0, which marks a cell not met before.
        std::map<std::pair<int, int>, std::pair<int, char16_t>> cells;
        int letters = 0;
        for (const auto& word : board->boardWords)
            for (std::size_t k = 0; k < word.word.size(); ++k, ++letters) {
                int step = static_cast<int>(k);
                auto& cell = cells[{word.rowIndex + (word.isVertical ? step : 0),
                                    word.colIndex + (word.isVertical ? 0 : step)}];
                EXPECT_TRUE(cell.first == 0 || cell.second == word.word[k]);
                cell = {cell.first + 1, word.word[k]};
            }
        // The words have 5 + 5 + 4 + 4 + 3 = 21 letters, and four crossings leave 17 cells.
        EXPECT_EQ(static_cast<int>(cells.size()), letters - 4); // one crossing for each word after the first
        int sides = 0;
        // Looks down and to the right, so each pair of neighbours is counted once.
        for (const auto& [place, cell] : cells)
            sides += static_cast<int>(cells.count({place.first + 1, place.second}) +
                                      cells.count({place.first, place.second + 1}));
        // A word of n letters has n - 1 pairs, so five words make 21 - 5 = 16. More would mean
        // that two words touch without crossing.
        EXPECT_EQ(sides, letters - 5); // letters side by side belong to one word
    }
}

TEST(GridBoardWorker, KeepsTheBonusWordApart) {
    auto board = Search({u"tea", u"eat"}, u"ate");
    ASSERT_TRUE(board);
    EXPECT_EQ(board->boardWords[0].word, u"ate");
    // A sum of 0 puts the bonus word into the top left corner.
    EXPECT_EQ(board->boardWords[0].rowIndex + board->boardWords[0].colIndex, 0);
    for (std::size_t i = 1; i < board->boardWords.size(); ++i)
        EXPECT_TRUE(board->boardWords[i].rowIndex > 1 || board->boardWords[i].colIndex > 3);
}

TEST(GridBoardWorker, EndsWithItsOwner) {
    TestRun run;
    GridBoardWorker worker;
    worker.Words = {u"planet", u"plane", u"plate", u"petal",
                    u"panel",  u"leapt", u"pleat", u"zzz"}; // never fits
    {
        // The thread's destructor has to stop the search and wait for it. The worker is declared
        // outside the block so that it outlives the thread and can still be asked.
        WorkerThread thread(worker);
        std::this_thread::sleep_for(std::chrono::milliseconds(20));
        EXPECT_FALSE(worker.Stopped());
    }
    EXPECT_TRUE(worker.Stopped());
    EXPECT_FALSE(worker.BestBoard);
}

TEST(Worker, EndsWhenItsJobOrItsOwnerFails) {
    struct Failing : Worker {
        void Begin() override {}
        void DoWork() override { throw std::runtime_error("no room"); }
    };
    TestRun run;
    Failing worker;
    worker.OnStopped = [] { throw std::runtime_error("nobody waits"); };
    // Neither exception may leave Run, since one that escapes a thread's function ends the whole
    // program.
    std::jthread([&] { worker.Run(); }).join();
    EXPECT_TRUE(worker.Stopping() && worker.Stopped());
}

TEST(ConstructorLevelBuilder, WritesLevelsWithCoinsAndDigest) {
    // The words share the t in row 0, column 2. The coins of the marked cat lie on all its
    // letters, so tea gets index 0 for that shared cell though it is not marked itself.
    Utilities::Board board{3, 3, {{u"cat", false, 0, 0}, {u"tea", true, 0, 2}}};
    // The id is declared before the text, so it already exists when the call writes into it.
    std::string id, text = Utilities::CreateLevelFileJson("tace", BoardType::Grid, &board, {u"cat", u"tea"},
                                                          {true, false}, &id);
    std::string content =
        R"({"rowCount":3,"colCount":3,"type":0,"letters":"tace","words":[)"
        R"({"word":"cat","vertical":false,"rowIndex":0,"colIndex":0,"coinIndices":[0,1,2],"awardCoins":true},)"
        R"({"word":"tea","vertical":true,"rowIndex":0,"colIndex":2,"coinIndices":[0],"awardCoins":false}])";
    EXPECT_EQ(text, content + ",\"id\":\"" + id + "\"}");
    // The digest is taken over the closed text without the id, which is then added as the last
    // member.
    EXPECT_EQ(id, Utilities::GetLevelId(content + "}"));
    EXPECT_EQ(Utilities::GetLevelId(""), "d41d8cd98f00b204e9800998ecf8427e");
}
