/*
 * Checks that a level left midway can be taken up again from its restore file, and that a file
 * that is broken, outdated or of another language does no harm. Most tests lay out a player's
 * files in a PlayerFolder, run a game on them through GameRun and compare the words the session
 * board holds. The last two drive a session object of their own, moving its counters through the
 * stored record with Serialize and Restore.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "engine/platform/Localization.h"
#include "services/restore/RestoreService.h"

#include <fmt/format.h>

#include <limits>

using namespace Quillmere;

namespace {

SessionGameBoardInfo& Session() { return *RepositoryBase::CoreRepository().WordConnectGameBoard; }

// Wraps a board in the containers of a restore file. The board is kept as a string inside the
// JSON, so its quotes must be escaped: "BAT" becomes \"BAT\". Each step moves on by two, past the
// new backslash and the quote; a shorter step would find the same quote again without end.
// Backslashes are not escaped, so the board must not bring any.
std::string FileWithBoard(std::string board) {
    for (std::size_t at = 0; (at = board.find('"', at)) != board.npos; at += 2) board.insert(at, "\\");
    return fmt::format(R"({{"_languageContainer":[{{"_language":"English","_containers":[{{"_key":"None",)"
                       R"("_serializableData":[{{"_key":"LevelSaveData","_json":"{}"}}]}}]}}]}})",
                       board);
}

} // namespace

TEST(RestoreService, ADamagedFileNeverKeepsALevelFromStarting) {
    // The first four are broken as files or in their containers. The last three are sound JSON
    // around a board that does not add up, such as one hint key given twice or a true among the
    // hint indices.
    const std::string files[] = {
        "",
        "{",
        "[]",
        R"({"_globalContainer":[{"_key":"GeneralCoreInfo","_json":"{"}]})",
        FileWithBoard(R"({"_hintIndicesUsed":[{"Key":"BAT"},{"Key":"BAT"}],"Initialized":true})"),
        FileWithBoard(R"({"_characterGrid":[{"Character":[32]}],"_foundWords":["BAT"],"Initialized":true})"),
        FileWithBoard(R"({"_hintIndicesUsed":[{"Key":"BAT","Value":[true]}],"Initialized":true})")};
    for (const std::string& file : files) {
        // A new folder for each file, so that no case starts from what the game before it has
        // saved.
        PlayerFolder folder;
        folder.StandAtLevel(3); // BOAT BAT OAT
        // The stream is a temporary and closes at the end of this statement, so the text is on
        // disk before the game starts.
        std::ofstream(folder.path + "/" + RestoreService::FileName) << file;
        GameRun game(folder);
        game.EnterLevel();
        game.Play("swipe BAT\nwait 1");
        // One of the files already lists BAT as found. A single BAT here shows that the word is
        // neither lost nor counted twice.
        EXPECT_EQ(Session().WordsFound(), std::vector<std::string>{"BAT"}) << file;
    }
}

// The save tells of a won level first: closed before the restore file follows, that still holds its board.
TEST(RestoreService, TheBoardOfAWonLevelIsPassedOver) {
    PlayerFolder folder;
    folder.StandAtLevel(3);
    std::string board;
    {
        GameRun game(folder);
        game.EnterLevel();
        game.Play("swipe BAT\nwait 1\nswipe OAT\nwait 1\nswipe BOAT\nwait 0.1");
        // Copied 0.1 seconds after the last word, while the file still holds the board; the three
        // seconds that follow let the win run its course.
        board = UserFiles::Read(RestoreService::FileName).value();
        game.Play("wait 3");
    }
    // Put back after the first game is gone, so that game can't write over it. The second game
    // then finds a save at level 4 beside a board of level 3.
    std::ofstream(folder.path + "/" + RestoreService::FileName) << board;
    GameRun game(folder);
    game.EnterHub();
    game.PassTutorials();
    game.Play("tap Play\nuntil Wheel 10\nwait 2");
    EXPECT_EQ(DataController::Instance()->GetGameData()->CurrentLevel, 4);
    EXPECT_TRUE(Session().WordsFound().empty());
    EXPECT_TRUE(FindShown("Wheel"));
}

TEST(RestoreService, ABoardWhoseWordsWereLaidOutAnewDoesNotFit) {
    TestRun run;
    // Both levels have the same size and the same word and differ just in its direction. A
    // comparison of sizes and words alone would take one for the other.
    LevelData across(R"({"rowCount":2,"colCount":2,"words":[{"word":"TO"}]})");
    LevelData down(R"({"rowCount":2,"colCount":2,"words":[{"word":"TO","vertical":true}]})");
    LevelSaveData record(across);
    record.Reveal(*across.Words()[0], 1);
    EXPECT_TRUE(record.Fits(across));
    EXPECT_FALSE(record.Fits(down));
}

TEST(RestoreService, EachLanguageKeepsItsBoard) {
    PlayerFolder folder;
    folder.StandAtLevel(3);
    // All three runs share one folder. English finds BAT, Russian must start with nothing, and the
    // second English run must have BAT back, which shows that the Russian board did not replace
    // the English one.
    struct {
        const char* language;
        std::vector<std::string> found;
    } runs[] = {{"English", {}}, {"Russian", {}}, {"English", {"BAT"}}};
    for (const auto& run : runs) {
        GameRun game(folder);
        Localization::SetLanguage(run.language);
        game.EnterLevel();
        EXPECT_EQ(Session().WordsFound(), run.found) << run.language;
        // The right side is a std::string so that the texts are compared and not two pointers.
        if (run.language == std::string("English")) game.Play("swipe BAT\nwait 1");
    }
}

TEST(RestoreService, PlayTimeAndMistakesGoOnWhereALevelWasLeft) {
    PlayerFolder folder;
    GameRun game(folder);
    SessionGameBoardInfo session;
    session.Started();
    game.Run(10);
    session.Aborted();
    game.Run(100);
    // A second Aborted must not add the 100 seconds since the first: the time stays at 10 and
    // becomes 15 after five more seconds of play.
    session.Aborted(); // left already
    // AddMistake takes no key. The mistake ends up under the key that was asked for last, so this
    // call has to come first.
    session.GetMistakesCountByKey("Letter");
    session.AddMistake();
    auto stored = session.Serialize();
    EXPECT_EQ(stored.As<SerializableSessionGameBoardInfo>()->SessionTime, 10);
    session.Restore();
    session.Started();
    game.Run(5);
    session.Completed();
    EXPECT_EQ(session.SessionTime(), 15);
    EXPECT_EQ(session.GetMistakesCountByKey("Letter"), 1);

    // Setup empties the counters. Storing and restoring afterwards shows that the old mistake does
    // not come back out of the record.
    session.Setup();
    session.Serialize();
    session.Restore();
    EXPECT_EQ(session.GetMistakesCountByKey("Letter"), 0);
}

TEST(RestoreService, CountersAtTheEndOfTheirRangeStayThere) {
    PlayerFolder folder;
    GameRun game(folder);
    SessionGameBoardInfo session;
    auto stored = session.SerializableObject().As<SerializableSessionGameBoardInfo>();
    constexpr int Most = std::numeric_limits<int>::max();
    // The limits are written straight into the session's own record, and Restore then takes them
    // over. One more step on a full int would overflow, which is undefined in C++.
    stored->_mistakesDictionary = {{"Letter", Most}};
    stored->WordsInRow = stored->SessionTime = stored->ComboProgress = stored->MistakesCount = Most;
    stored->WordsFoundOfAllTime = stored->RewardExtraWordsFoundCountIndex = Most;
    session.Restore();
    session.Started();
    game.Run(2);
    session.AddFoundWord("BAT");
    session.AddFoundExtraWord("TAB");
    session.AddCombo();
    session.SyncWordInRowWithCombo();
    session.AddMistake();
    session.IncreaseRewardExtraWordCountIndex(5);
    session.Completed();
    EXPECT_EQ(session.SessionTime(), Most);
    EXPECT_EQ(session.GetMistakesCountByKey("Letter"), Most);
    // Unlike the others, the index does not stay at the top: with 5 given, it ends at 5.
    EXPECT_EQ(session.RewardExtraWordsFoundCountIndex(), 5);
}
