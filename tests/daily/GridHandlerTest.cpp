/*
 * Lays small grids on the daily board of a running game and checks how tiles fall, close gaps, are
 * selected, reused and sent away, then how the word list fills its slots. Lay puts up a grid,
 * TakeOut removes a word and sets the rest moving, Settle runs frames until all stand, and Shown
 * reads tiles and board back. Shown compares positions, so tiles must be at rest before it is
 * called. Grids are written from the top, but cells count from the bottom: {0, 0} is the lowest
 * left one.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "daily/GameBoardLogic.h"
#include "daily/grid/DailyGameBoardAnimations.h"
#include "daily/grid/GridHandler.h"
#include "daily/grid/WordListHandler.h"
#include "engine/data/Letters.h"
#include "ui/PoolObject.h"

using namespace Quillmere;

namespace {

using Rows = std::vector<std::string>; // from the top, "." where there is no letter

Shared<BoardData> BoardOf(const Rows& rows) {
    auto board = MakeShared<BoardData>();
    board->rows = static_cast<int>(rows.size());
    // The first row sets the width, so there must be one and all must be as long. A char is a
    // letter here, which holds for plain ASCII only.
    board->cols = static_cast<int>(rows[0].size());
    // Backwards, as the board starts with its lowest row: {"AB", "CD"} gives CD as row 0.
    for (auto row = rows.rbegin(); row != rows.rend(); ++row) {
        auto& line = board->board.emplace_back();
        for (char letter : *row)
            line.boardChars.push_back(letter == '.' ? u'\0' : static_cast<char16_t>(letter));
    }
    return board;
}

struct GridHandlerTest : testing::Test {
    PlayerFolder folder;
    GameRun game{AtLevelFive()};
    // Shared with the grid, which writes its moves into the board held here; that is how Shown can
    // compare the two.
    Shared<Daily::LevelSaveData> save = MakeShared<Daily::LevelSaveData>();
    Ref<GameBoardLogic> logic;
    Ref<GridHandler> grid;

    GridHandlerTest() {
        game.EnterHub();
        logic = World::Find<GameBoardLogic>();
        // No level is entered in these tests, so the board and its grid are switched on by hand.
        logic->Host().SetActive(true);
        grid = logic->GridHandler();
        grid->Host().SetActive(true);
    }
    // Runs while the members are being set up, to write the save before the game starts on it. It
    // may use only folder, which is declared before game.
    const std::string& AtLevelFive() const {
        folder.StandAtLevel(5);
        return folder;
    }
    void Lay(const Rows& rows) {
        save->boardData = BoardOf(rows);
        grid->Setup(save, false);
        grid->ActiveAllCells();
    }
    // Ninety frames have to be enough; a tile still moving then is a failure.
    void Settle() {
        for (int i = 0; i < 90; ++i) game.Frame();
        EXPECT_EQ(grid->GetMovingTiles(), 0);
    }
    // What the tiles show; each must stand in its cell, and the board must say the same.
    Rows Shown() const {
        Rows rows;
        for (int row = save->boardData->rows - 1; row >= 0; --row) {
            std::string& line = rows.emplace_back();
            for (int col = 0; col < save->boardData->cols; ++col) {
                auto tile = grid->GetLetterCell(row, col);
                line += tile ? tile->LetterText()->text : ".";
                char16_t letter = save->boardData->board[static_cast<std::size_t>(row)]
                                      .boardChars[static_cast<std::size_t>(col)];
                EXPECT_EQ(line.back(), letter ? static_cast<char>(letter) : '.');
                if (tile)
                    EXPECT_LT(Distance(tile->Host().AnchoredPosition(), grid->GetCellPosition(row, col)),
                              0.1f);
            }
        }
        return rows;
    }
    // The four bounds are filled by GetFlyingGridCells and needed by RepositionTiles, and the
    // cells must be blank before the others can move into them.
    void TakeOut(const GridPositions& word) {
        int minCol, maxCol, minRow, maxRow;
        grid->SetBlank(grid->GetFlyingGridCells(word, minCol, maxCol, minRow, maxRow));
        grid->RepositionTiles(minCol, maxCol, minRow, maxRow);
    }
    PointerEvent At(float row, float col) const {
        // One step to the right and up, taken from two diagonal neighbours. Fractions are allowed,
        // so At(1.9f, 2.2f) points a little beside the middle of row 2, column 2.
        Vector2 origin = grid->GetCellPosition(0, 0), step = grid->GetCellPosition(1, 1) - origin;
        PointerEvent event;
        event.world = grid->GridContainer()->ToWorld(origin + step * Vector2{col, row});
        return event;
    }
};

} // namespace

TEST_F(GridHandlerTest, ClosesUpWhenAWordHasLeft) {
    // Word cells are {row, column}. In the second case C and H leave column 3; one column is free
    // on the left and two on the right, so AB and FG move right by one. In the third neither side
    // has room, and the right one moves left.
    struct Case {
        Rows before;
        GridPositions word;
        Rows after;
    };
    for (const Case& one : std::vector<Case>{
             // what lies on a row falls by one
             {{"K..", "XYZ", "CAT", "SUN"}, {{1, 0}, {1, 1}, {1, 2}}, {"...", "K..", "XYZ", "SUN"}},
             // an upright word lets fall by its length, and the side with less room beside it closes the gap
             {{".ABCDE..", ".FGHIJ.."}, {{1, 3}, {0, 3}}, {"..ABDE..", "..FGIJ.."}},
             {{"ABCDE", "FGHIJ"}, {{0, 2}, {1, 2}}, {"ABDE.", "FGIJ."}},
             {{"ABCDEF"}, {{0, 1}, {0, 2}}, {"ADEF.."}},
             {{"ABC"}, {{0, 0}, {0, 1}}, {"..C"}},
         }) {
        Lay(one.before);
        TakeOut(one.word);
        Settle();
        EXPECT_EQ(Shown(), one.after);
    }
}

TEST_F(GridHandlerTest, SelectsStraightRunsOfLetters) {
    Lay({"ABCD", "EFGH", "IJKL"});
    std::string text, word;
    grid->OnSelectedWordChanged.Add(Callback<std::string>::Free([&](std::string now) { text = now; }));
    // Whoever listened before is removed, so the words picked here are not played as moves in the
    // game.
    grid->OnWordSelected.RemoveAll();
    grid->OnWordSelected.Add(Callback<std::string, GridPositions, GridHandler::Cells>::Free(
        [&](std::string now, GridPositions, GridHandler::Cells) { word = now; }));

    grid->OnPointerDown(At(2, 0));
    EXPECT_EQ(text, "A");
    // The drags all start from A at row 2, column 0. The run follows the longer way: two rows down
    // and one column over gives AEI. With two of each, the row wins and gives ABC.
    for (auto [row, col, expected] :
         {std::tuple{1.9f, 2.2f, "ABC"}, {0.f, 1.f, "AEI"}, {0.f, 2.f, "ABC"}, {2.f, 1.f, "AB"}}) {
        grid->OnDrag(At(row, col));
        EXPECT_EQ(text, expected);
    }
    // With C locked, a drag to D finds no open run, and the last good one, AB, stays.
    grid->GetLetterCell(2, 2)->SetCanSelect(false);
    grid->OnDrag(At(2, 3)); // beyond a locked letter
    EXPECT_EQ(text, "AB");
    grid->OnPointerUp(At(2, 1));
    EXPECT_EQ(word, "AB");

    grid->GetLetterCell(2, 2)->SetCanSelect(true);
    // Without IJKL the upper rows fall by one, so EFGH becomes row 0. The press at its right end
    // is kept until it stands, and letting go at column 1 reads H, G, F.
    TakeOut({{0, 0}, {0, 1}, {0, 2}, {0, 3}});
    grid->OnPointerDown(At(0, 3)); // still falling: the run begins once it stands
    EXPECT_EQ(text, "AB");
    Settle();
    grid->OnPointerUp(At(0, 1));
    EXPECT_EQ(word, "HGF");
}

TEST_F(GridHandlerTest, LaysOutANewBoardWithTheTilesThatAreThere) {
    Lay({".E.", "TEA"});
    // The T, which has the same place in both boards; it must stay the same tile and keep its
    // hint.
    auto tile = grid->GetLetterCell(0, 0);
    tile->ShowHint(true);
    grid->OnPointerDown(At(0, 0));
    grid->OnDrag(At(0, 1)); // a cell that will be empty
    // NotifyNewBoardData is not given the board, so it must be in the save before. Both boards
    // have the letters T, E, E and A, so no tile has to be added or taken away.
    save->boardData = BoardOf({"E", "A", "E", "T"});
    int done = 0;
    grid->NotifyNewBoardData(Action::Free([&] { ++done; }));
    EXPECT_GT(grid->GetMovingTiles(), 0);
    EXPECT_EQ(done, 0);
    Settle();
    EXPECT_EQ(done, 1);
    // The finger went down on the old board and lifts on the new one, which must not change what
    // is laid out.
    grid->OnPointerUp(At(0, 0));
    EXPECT_EQ(Shown(), (Rows{"E", "A", "E", "T"}));
    EXPECT_EQ(grid->GetLetterCell(0, 0), tile);
    EXPECT_TRUE(tile->IsHintDisplayed());
}

TEST_F(GridHandlerTest, ForgetsWhatMovedWhenItIsCleared) {
    Lay({"ABC", "DEF"});
    // The two rows are still on the move when the next grid is laid. A move left over would push a
    // new tile from its cell or keep Settle from reaching 0.
    TakeOut({{0, 0}, {0, 1}, {0, 2}});
    Lay({"GHI"});
    Settle();
    EXPECT_EQ(Shown(), Rows{"GHI"});
}

TEST_F(GridHandlerTest, LettersFallInAndFlyAway) {
    Lay({"AB", "CD"});
    auto animations = logic->GameBoardAnimations().As<DailyGameBoardAnimations>();
    bool isOver = false;
    animations->StartAppearanceCells(Action::Free([&] { isOver = true; }));
    // Letters cannot be picked while they fall in.
    EXPECT_FALSE(grid->GetLetterCell(0, 0)->CanSelect());
    game.Run(3);
    EXPECT_TRUE(isOver);
    EXPECT_EQ(Shown(), (Rows{"AB", "CD"}));

    // Fetched before TakeOut, which blanks the cell it is found by.
    auto leaving = grid->GetLetterCell(1, 0);
    animations->PlayLetterAnimation(leaving, {}, 0, 0.3f, 0);
    TakeOut({{1, 0}});
    Settle();
    EXPECT_TRUE(leaving->Get<PoolObject>()->isInPool);
}

TEST_F(GridHandlerTest, ListsWordsAndFillsTheirSlots) {
    auto board = MakeShared<GameBoardSettings::GameBoardEnglish>();
    board->CurrentWords = {"OTTER", "SEAL"};
    save->letterHints["SEAL"] = 1;
    auto list = logic->WordListHandler();
    list->Setup(MakeShared<Daily::LevelData>(board, 1), save);
    auto shown = [&](const std::string& word) {
        std::string letters;
        for (const auto& slot : list->GetLetterTiles(word))
            letters += slot->IsShown() ? slot->LetterText()->text : ".";
        return letters;
    };
    // The hint counts from 0: a 1 shows two letters.
    EXPECT_EQ(shown("SEAL"), "SE..");
    // OTTER has two Ts, and each call uncovers the next one that is still covered.
    for (const char* expected : {".T...", ".TT.."}) {
        list->LetterShow("OTTER", u'T');
        EXPECT_EQ(shown("OTTER"), expected);
    }
    list->NotifyWordFound("OTTER", false);
    EXPECT_EQ(shown("OTTER"), "OTTER");
    game.Frame();
    // The word was filled in the list only and not in the save, so setting up again covers it.
    list->Setup(MakeShared<Daily::LevelData>(board, 1), save);
    EXPECT_EQ(shown("OTTER"), ".....");
}

TEST(GameSettings, SizesSlotsByTheNearestCount) {
    GameSettings::WordsGoalSetting goal;
    // Counts outside the known ones take the size at that end: no rows are sized like 1, and 9
    // like 4.
    for (auto [rows, size] : {std::pair{0, 60.f}, {1, 60.f}, {2, 50.f}, {3, 40.f}, {4, 30.f}, {9, 30.f}})
        EXPECT_EQ(goal.GetTileSizeByRows(rows), size);
    for (auto [words, size] : {std::pair{3, 60.f}, {5, 55.f}, {6, 45.f}, {12, 30.f}})
        EXPECT_EQ(goal.GetTileSize(words), size);
}
