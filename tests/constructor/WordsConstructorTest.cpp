/*
 * Tries the constructor of word levels from its screen down to its files. Two tests play the
 * scene: they choose a level, have a new layout searched, and compare the exported file or the
 * cells on the board. The search runs beside the game in real time, so these tests wait by the
 * real clock and then run the game a little, which lets the result arrive. The other two call the
 * word finder and the level files directly.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "constructor/ConstructorLevelFiles.h"
#include "constructor/ConstructorWordFinder.h"
#include "constructor/words/WCConstructorService.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "engine/data/Letters.h"
#include "engine/ui/Text.h"
#include "level/MainConfig.h"

#include <thread>

using namespace Quillmere;
using LevelFiles = ConstructorLevelFiles;
using Finder = ConstructorWordFinder;

// A file that cannot be opened gives an empty text, which LoadLevelFile refuses.
static std::string ReadFile(const std::string& path) {
    std::ifstream file(path);
    return {std::istreambuf_iterator(file), {}};
}

TEST(WordsConstructor, LaysALevelOutAnewAndExportsIt) {
    PlayerFolder folder;
    GameRun game(folder,
                 [](StartSettings& first) { first._loadSceneName = SceneName::FindWordsConstructor; });
    std::string file =
        folder.path + "/AssetFiles/WordConnectLevels/LevelsFromConstructor/English/Level_000007.json";
    game.Play("until Number 5\ntap Number\nwrite 0x7\ntap Go\ntap EditorTab\nwait 0.2\ntap Save\nwait 0.2");
    // Save without a new layout writes nothing. The loop below relies on this when it presses Save
    // again and again.
    EXPECT_FALSE(std::filesystem::exists(file)) << "nothing new to export yet";

    game.Play("tap Bonus\ntap Coins\ntap Generate");
    auto board = World::Find<WordsBoardConstructor>();
    auto before = std::filesystem::file_time_type::clock::now();
    // Presses Save until the search has brought a layout to write, for a minute at most. If none
    // comes, the file is missing and loading it fails below.
    while (!std::filesystem::exists(file) &&
           std::filesystem::file_time_type::clock::now() - before < std::chrono::seconds(60))
        game.Play("tap Save\nwait 0.1");

    LevelFiles::LevelFile level;
    ASSERT_TRUE(LevelFiles::LoadLevelFile(ReadFile(file), level));
    EXPECT_EQ(level.letters, "NEST");
    ASSERT_EQ(level.wordsInLevel.size(), 5u);
    EXPECT_EQ(level.wordsInLevel[0], u"NET") << "the marked word comes first";
    EXPECT_EQ(std::ranges::count(level.wordIsStarred, true), 1);
    EXPECT_FALSE(level.board->boardWords[0].isVertical);
    auto cells = board->Host().GetAllDown<WordBoardCell>(false);
    // The word that stands apart has 3 letters and the other four have 14, of which three
    // crossings are shared: 3 + 14 - 3 = 14 cells.
    EXPECT_EQ(cells.size(), 3u + 14 - 3) << "four words cross, one stands apart";

    // The language chosen next is left with five levels, so that level 7 does not exist in it.
    RepositoryBase::ConfigRepository().MainLevels()->_levelContainerList[2]->_levelsNames.resize(5);
    game.Play(
        "tap Reset\nwait 0.1\ntap NavigationTab\nwait 0.1\ntap Language\nwait 0.1\ntap Turkish\nwait 0.1");
    EXPECT_EQ(FindShown("Level")->Get<Text>()->text, "7/5") << "that language has no such level";
    game.Play("tap Previous\nwait 0.1");
    // From a level that does not exist, a step back must not change the number or fail.
    EXPECT_EQ(FindShown("Level")->Get<Text>()->text, "7/5");
}

TEST(WordsConstructor, KeepsTheLevelThatIsShown) {
    PlayerFolder folder;
    GameRun game(folder,
                 [](StartSettings& first) { first._loadSceneName = SceneName::FindWordsConstructor; });
    // The first two characters are enough to tell a level of one digit, as in 6/.
    auto level = [] { return FindShown("Level")->Get<Text>()->text.substr(0, 2); };
    auto cells = [] {
        return World::Find<WordsBoardConstructor>()->Host().GetAllDown<WordBoardCell>(false).size();
    };
    // Starts a search for level 7 and goes on to level 6 at once, while the search is still
    // running.
    game.Play(
        "until Number 5\ntap Number\nwrite 7\ntap Go\ntap EditorTab\nwait 0.2\ntap Bonus\ntap Generate\n"
        "tap NavigationTab\ntap Previous\nwait 0.1");
    std::size_t shipped = cells();
    // Real time for the search to finish; the wait after it gives the game a chance to take the
    // result, which must not land on level 6.
    std::this_thread::sleep_for(std::chrono::seconds(1));
    game.Play("wait 0.1");
    EXPECT_EQ(level(), "6/") << "another one was chosen during the search";
    EXPECT_EQ(cells(), shipped);

    game.Play("tap EditorTab\nwait 0.1\ntap Bonus\ntap Generate");
    // A changed number of cells is the sign that the new layout has arrived. The wait ends after
    // about a minute.
    for (int i = 0; i < 600 && cells() == shipped; ++i) {
        std::this_thread::sleep_for(std::chrono::milliseconds(100));
        game.Play("wait 0.1");
    }
    ASSERT_NE(cells(), shipped);
    // The tabs are changed once before the reset, so that the reset has to work after the editor
    // was left and opened again.
    game.Play("tap NavigationTab\nwait 0.1\ntap EditorTab\nwait 0.1\ntap Reset\nwait 0.1");
    EXPECT_EQ(cells(), shipped) << "back to the level as it is shipped";

    auto info = MakeOwned<WCConstructorInfo>();
    // Declared after the info whose pointer it gets, so it is destroyed first.
    auto service = MakeOwned<WCConstructorService>();
    service->Initialize(info.get(), World::Find<WordsBoardConstructor>());
    service->SetupLevel(6);
    auto kept = info->ActiveLevel();
    // Words that cannot cross have no layout, so the search ends with nothing and the active level
    // has to stay the same object.
    WordStatus one("SUN", false, false), other("BAY", false, false); // without a common letter
    service->RegenerateCurrentLevel({&one, &other}, 0, 0);
    std::this_thread::sleep_for(std::chrono::seconds(1));
    game.Play("wait 0.1");
    service->ExportLevelAsync();
    game.Play("wait 0.1");
    EXPECT_EQ(info->ActiveLevel(), kept);
    EXPECT_FALSE(std::filesystem::exists(folder.path + "/AssetFiles")) << "there is no layout to export";
}

TEST(ConstructorLevelBuilder, FindsWordsForLettersAndLettersForWords) {
    // Each combination appears once, with its letters sorted and at least two of them, so a and b
    // alone are missing.
    EXPECT_EQ(Finder::GetLetterCombinations(u"aab"), (std::set<std::u16string>{u"aa", u"aab", u"ab"}));
    // Each letter is taken as often as the word that needs it most: both words have two e, and so
    // the result has two and not four.
    EXPECT_EQ(Finder::GetLetters({u"see", u"tease"}), u"aeest");
    // The keys are the words' letters in sorted order, the same form that GetLetterCombinations
    // gives.
    std::map<std::u16string, Finder::Words> byLetters{{u"aet", {{u"tea", 1}, {u"eat", 2}}},
                                                      {u"at", {{u"at", 3}}}};
    std::map<int, Finder::Words> byLength{{4, {{u"team", 4}, {u"moon", 5}, {u"tent", 6}}}};
    auto fit = [&](int length) {
        std::u16string all;
        for (const auto& one : Finder::GetWordsThatFit(u"tea", length, byLetters, byLength))
            all += one.word + u' ';
        return Letters::ToUtf8(all);
    };
    EXPECT_EQ(fit(3), "tea eat at ");
    // To the letters of tea, team adds m alone. The others need more: tent a second t and an n,
    // moon all four of its letters.
    EXPECT_EQ(fit(4), "tea eat at team ") << "a fourth letter may be new, but only one";
}

TEST(ConstructorLevelBuilder, ReadsWhatItWroteAndKeepsFilesThatAreThere) {
    PlayerFolder folder;
    TestRun run;
    LevelFiles::ExportTarget single, batch;
    single.folderPath = batch.folderPath = folder.path + "/levels";
    batch.filename = "Level_";
    batch.batchMode = true;
    auto write = [](const LevelFiles::ExportTarget& target) {
        return LevelFiles::ExportLevelFile("tace", BoardType::List, nullptr, {u"cat"}, {true}, target);
    };
    // A single export does not overwrite: the second call finds the file and refuses. In batch
    // mode each call takes a number of its own, so both succeed.
    EXPECT_TRUE(write(single));
    EXPECT_FALSE(write(single));
    EXPECT_TRUE(write(batch));
    EXPECT_TRUE(write(batch));
    LevelFiles::LevelFile level;
    EXPECT_TRUE(LevelFiles::LoadLevelFile(ReadFile(batch.folderPath + "/Level_1.json"), level));
    EXPECT_EQ(level.wordsInLevel, std::vector<std::u16string>{u"cat"});
    // In turn: no text, a list in place of an object, a level without words, and an object that
    // lacks letters and words.
    for (const char* broken : {"", "[]", R"({"type":1,"letters":"a","words":[]})", R"({"type":0})"})
        EXPECT_FALSE(LevelFiles::LoadLevelFile(broken, level)) << broken;
}
