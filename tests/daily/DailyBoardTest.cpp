/*
 * Plays daily boards whose letters are laid out by hand, so that the outcome of each swipe is
 * known. LevelOf turns rows of text into a level, and DailyRun starts it in a running game and
 * raises the grid's selection event in place of a finger. The tests then read the board, the tiles
 * and the session's count of mistakes. A call to Run has to follow a swipe or a shuffle before the
 * next one, as the board takes no selection until it has settled.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/GameManager.h"
#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "daily/BoardCreator.h"
#include "daily/DailyLevelInfo.h"
#include "daily/GameBoardLogic.h"
#include "daily/SelectableWordSearch.h"
#include "engine/data/Letters.h"
#include "engine/ui/Image.h"
#include "level/BoosterService.h"
#include "level/GameController.h"
#include "level/SessionGameBoardInfo.h"

using namespace Quillmere;

namespace {

// Rows from the top; a dot is an empty cell.
Shared<GameLevelInformation> LevelOf(std::vector<std::string> words, const std::vector<std::string>& rows) {
    auto level = MakeShared<GameLevelInformation>();
    // Has to come first, since the next line reads entry 0.
    level->Clear(1);
    auto& board = *level->GameBoardSettings[0]->EnglishGameBoard;
    board.CurrentWords = std::move(words);
    // The board stores its rows from the bottom, so the text is read in reverse: {"PEAR.",
    // "GRAPE"} puts GRAPE into row 0.
    for (auto row = rows.rbegin(); row != rows.rend(); ++row) {
        std::vector<char16_t> letters;
        for (char letter : *row) letters.push_back(letter == '.' ? u'\0' : static_cast<char16_t>(letter));
        board.SaveBoardData->board.push_back({letters, {}});
    }
    board.SaveBoardData->rows = static_cast<int>(rows.size());
    // The first row sets the width for all, so there must be at least one row and all must be
    // equally long.
    board.SaveBoardData->cols = static_cast<int>(rows[0].size());
    return level;
}

// The constructor goes as far as the hub. Start has to be called before anything else here,
// because logic is empty until then.
struct DailyRun : GameRun {
    Ref<GameBoardLogic> logic;

    explicit DailyRun(const PlayerFolder& folder) : GameRun(folder) { EnterHub(); }
    void Start(const Shared<GameLevelInformation>& level) {
        auto manager = GameManager::Instance();
        manager->ChangeGameType(GameTypeEnum::DailyLevel);
        DataController::Instance()->GetCalendarData()->CurrentDailyLevel = 9; // nothing is explained any more
        manager->StartDailyLevelEditor(level, 0);
        Run(2);
        // Fetched only after two seconds of play, when the level has come up.
        logic = manager->GameController()->CurrentGameLogic();
    }
    // Looks the board up on each call, since a new layout replaces the whole object and a
    // reference kept from before would show the old one.
    BoardData& Board() const { return *logic->ActiveLevelSaveData()->boardData; }
    // As a finger does from there to the right.
    void Swipe(int row, int col, int length) {
        // Row 0 is the bottom. Swipe(0, 2, 3) on GRAPE collects columns 2 to 4 and sends "APE".
        // All the cells must lie on the grid and hold a tile, as the tile is read without a check.
        GridPositions run;
        GridHandler::Cells covered;
        std::u16string text;
        for (int i = col; i < col + length; ++i) {
            run.push_back({row, i});
            text += Board().board[static_cast<std::size_t>(row)].boardChars[static_cast<std::size_t>(i)];
            const auto& cell =
                logic->GridHandler()->Grid()[static_cast<std::size_t>(row)][static_cast<std::size_t>(i)];
            if (cell->Tile()->IsHideLetter) covered.push_back(cell);
        }
        logic->GridHandler()->OnWordSelected.Raise(Letters::ToUtf8(text), run, covered);
    }
    // Empty cells have no tile and are left out before the test is asked; each match adds one.
    template <class Test> int Count(Test test) const {
        int count = 0;
        for (const auto& row : logic->GridHandler()->Grid())
            for (const auto& cell : row) count += cell->Tile() && test(*cell->Tile());
        return count;
    }
    int HintsShown() const {
        return Count([](auto& tile) { return tile.IsHintDisplayed(); });
    }
    int Covered() const {
        return Count([](auto& tile) { return tile.IsHideLetter; });
    }
};

DailyLevelInfo& Session() { return RepositoryBase::CoreRepository().DailyLevelInfo(); }

} // namespace

TEST(DailyBoard, IsLaidOutAnewWhenNoWordCanBeSwiped) {
    struct Case {
        const char* what;
        std::vector<std::string> rows;
        bool isNew;
    };
    // The swipe takes CAT out. DCATOG closes to DOG, but from DO.. over GCAT the O falls beside
    // the G with the D above it, which makes no straight line. In the last case DOG is left
    // standing and reads downwards, yet the board is still laid out anew.
    const Case cases[] = {
        {"the next word falls into place", {"DOG", "CAT"}, false},
        {"gaps close", {"DCATOG"}, false},
        {"scattered letters", {"DO..", "GCAT"}, true},
        {"the last word stands", {"...D", "...O", "CATG"}, true},
    };
    for (const Case& one : cases) {
        SCOPED_TRACE(one.what);
        PlayerFolder folder;
        folder.StandAtLevel(25);
        DailyRun game(folder);
        game.Start(LevelOf({"CAT", "DOG"}, one.rows));
        // Keeping the old board alive makes the comparison of pointers below reliable, as its
        // address cannot be used again.
        auto before = game.logic->ActiveLevelSaveData()->boardData;
        // The last line of text is row 0, so the column of the C is looked up there.
        game.Swipe(0, static_cast<int>(one.rows.back().find('C')), 3);
        EXPECT_FALSE(game.logic->IsCanSelected);
        game.Run(3);
        EXPECT_TRUE(game.logic->IsCanSelected);
        EXPECT_EQ(before != game.logic->ActiveLevelSaveData()->boardData, one.isNew);
        EXPECT_EQ(SelectableWordSearch(game.Board(), {"DOG"}).Run().size(), 1u);
        EXPECT_FALSE(game.Board().boardSaveSettings->IsSetBoardSettings);
    }
}

TEST(DailyBoard, TellsWordsExtraWordsAndMistakesApart) {
    PlayerFolder folder;
    folder.StandAtLevel(25);
    DailyRun game(folder);
    // Added before the level starts: the ring has to begin at 0 all the same.
    RepositoryBase::CoreRepository().WordConnectGameBoard->AddFoundExtraWord("ORE"); // of another level
    game.Start(LevelOf({"GRAPE", "PEAR"}, {"PEAR.", "GRAPE"}));
    EXPECT_EQ(FindShown("JarRing")->Get<Image>()->amount, 0);
    auto data = DataController::Instance()->GetGameData();
    int expected = 0;
    // Adds to a running total, so each call names only what the last swipe cost.
    auto mistakes = [&](int more) { EXPECT_EQ(Session().MistakesCount(), expected += more); };
    game.Swipe(0, 0, 3); // GRA
    mistakes(1);
    game.Swipe(0, 3, 2); // PE
    mistakes(1);
    // APE is refused at level 1 and counts as a mistake; from level 2 on the same swipe is an
    // extra word.
    data->CurrentLevel = 1;
    game.Swipe(0, 2, 3); // APE, too early in the game
    mistakes(1);
    data->CurrentLevel = 2;
    // The second round swipes APE again: it is neither counted twice nor taken as a mistake, and
    // the three hints stay as they are.
    for (int i = 0; i < 2; ++i) {
        game.Swipe(0, 2, 3);
        EXPECT_FALSE(game.logic->IsCanSelected);
        game.Run(8);
        EXPECT_TRUE(game.logic->IsCanSelected);
        EXPECT_EQ(Session().FoundsExtraWordCount(), 1);
        EXPECT_EQ(game.HintsShown(), 3); // of GRAPE
    }
    // With extra words switched off, a real word such as EAR is not counted as a mistake either.
    RepositoryBase::ConfigRepository().DailyLevels()->_enableExtraWords = false;
    game.Swipe(1, 1, 3); // EAR
    mistakes(0);
}

TEST(DailyBoard, BoostersRevealLettersAndShakeThem) {
    PlayerFolder folder;
    folder.StandAtLevel(25);
    DailyRun game(folder);
    game.Start(LevelOf({"PLUM", "FIG"}, {"FIG.", "PLUM"}));
    auto controller = GameManager::Instance()->GameController();
    auto boosters = Service<BoosterService>();
    // Adds the difference to 9, so the counts below do not depend on what the player started with.
    for (auto type : {BoosterType::Flashlight, BoosterType::Rocket, BoosterType::Shake})
        boosters->CheckAndAddCount(type, 9 - boosters->GetBoosterCount(type));

    // One Flashlight shows one letter. Two of them leave two of PLUM for the Rocket, which makes
    // 4; one more letter and the rest of FIG bring it to all 7.
    for (int shown = 1; shown <= 2; ++shown) {
        EXPECT_TRUE(controller->BoosterUse(BoosterType::Flashlight));
        EXPECT_EQ(game.HintsShown(), shown);
    }
    EXPECT_TRUE(controller->BoosterUse(BoosterType::Rocket)); // the rest of PLUM
    EXPECT_EQ(game.HintsShown(), 4);
    EXPECT_TRUE(controller->BoosterUse(BoosterType::Flashlight)); // not on what shows already
    EXPECT_EQ(game.HintsShown(), 5);
    EXPECT_TRUE(controller->BoosterUse(BoosterType::Rocket));
    EXPECT_EQ(game.HintsShown(), 7);
    EXPECT_FALSE(controller->BoosterUse(BoosterType::Rocket)); // there is no more
    // Two of the three Rockets worked, so 9 became 7: the refused one costs nothing.
    EXPECT_EQ(boosters->GetBoosterCount(BoosterType::Rocket), 7);

    EXPECT_TRUE(controller->BoosterUse(BoosterType::Shake));
    EXPECT_FALSE(controller->BoosterUse(BoosterType::Shake)); // while letters change places
    game.Run(3);
    // Only the first Shake is paid for; the one refused during the movement leaves the count at 8.
    EXPECT_EQ(boosters->GetBoosterCount(BoosterType::Shake), 8);
    EXPECT_EQ(game.HintsShown(), 7); // what was paid for stays
}

TEST(DailyBoard, KeepsLettersUncovered) {
    PlayerFolder folder;
    folder.StandAtLevel(25);
    DailyRun game(folder);
    // Switched on before Start, as the tiles are made with the level.
    RepositoryBase::ConfigRepository().Balance->gameFeatureInfo->useHideSymbols = true;
    auto level = LevelOf({"PEAR", "FIG"}, {"."});
    auto& board = *level->GameBoardSettings[0]->EnglishGameBoard;
    // Takes the place of the single empty cell given to LevelOf, which only served to create the
    // level.
    board.SaveBoardData = BoardCreator::Stack(board.CurrentWords);
    board.IsNeedHideSymbolEditor = true;
    // True marks a covered letter, here P, R and I, so the count starts at 3.
    board.HideSymbolsInWordsList = {{"PEAR", {{true, "P"}, {false, "E"}, {false, "A"}, {true, "R"}}},
                                    {"FIG", {{false, "F"}, {true, "I"}, {false, "G"}}}};
    game.Start(level);
    // Shuffles, waits until the letters have settled and counts again, so a letter covered anew by
    // the move would show up.
    auto coveredAfterShuffle = [&] {
        EXPECT_TRUE(game.logic->ShuffleBoard());
        game.Run(3);
        return game.Covered();
    };
    EXPECT_EQ(game.Covered(), 3);
    game.Swipe(0, 0, 3); // PEA
    game.Run(8);
    EXPECT_EQ(game.Covered(), 2);
    EXPECT_EQ(coveredAfterShuffle(), 2);
    EXPECT_TRUE(game.logic->BoosterUse(BoosterType::Rocket)); // FIG
    EXPECT_EQ(game.Covered(), 1);
    EXPECT_EQ(coveredAfterShuffle(), 1);
}
