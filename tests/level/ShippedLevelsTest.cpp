/*
 * Checks the levels and extra words of the game's languages as the running game loads them.
 * CheckLevel judges one level by itself; the tests around it compare levels with each other and
 * with the set of extra words. The last test needs no shipped level: it parses a small one written
 * in place, to pin down word order and look-up by text and by cell.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "engine/LogLines.h"
#include "engine/data/Letters.h"
#include "level/ExtraWordSet.h"
#include "level/LevelData.h"
#include "level/MainConfig.h"

#include <algorithm>
#include <set>

using namespace Quillmere;

namespace {

// Takes copies because it sorts them, which includes needs. Repeated letters count: a wheel of
// "tea" becomes "aet" and cannot spell "tee", as it has one e only.
bool CanSpell(std::u16string wheel, std::u16string word) {
    std::ranges::sort(wheel);
    std::ranges::sort(word);
    return std::ranges::includes(wheel, word);
}

void CheckLevel(LevelData& level, const std::string& place) {
    // A failed ASSERT leaves CheckLevel only; the calling test goes on with its next checks.
    ASSERT_GE(level.Words().size(), 2u) << place;
    EXPECT_FALSE(level.Id().empty()) << place;
    // The letter lying on each cell, by row and column, for finding words that disagree where they
    // cross.
    std::map<std::pair<int, int>, char16_t> cells;
    std::set<std::string> words;
    for (const auto& word : level.Words()) {
        EXPECT_TRUE(words.insert(word->Word).second) << place << " twice " << word->Word;
        EXPECT_TRUE(CanSpell(Letters::ToUtf16(level.Letters()), word->Letters)) << place << " " << word->Word;
        EXPECT_GE(word->Length(), 2) << place;
        if (word->AwardCoins) EXPECT_EQ(word->CoinIndices.size(), word->Letters.size()) << place;
        EXPECT_TRUE(word->BoardRowStartIndex >= 0 && word->BoardColStartIndex >= 0) << place;
        // The end indices belong to the word itself, so they must stay below the size: three
        // letters down from row 0 end at row 2 and fit 3 rows.
        EXPECT_TRUE(word->BoardRowEndIndex < level.BoardRows() && word->BoardColEndIndex < level.BoardCols())
            << place;
        for (int i = 0; i < word->Length(); ++i) {
            char16_t letter = word->Letters[static_cast<std::size_t>(i)];
            // try_emplace keeps a letter that is already there. A new cell is therefore compared
            // with its own letter, a crossing with that of the earlier word.
            auto [cell, isNew] = cells.try_emplace({word->RowOf(i), word->ColOf(i)}, letter);
            EXPECT_EQ(cell->second, letter) << place << " " << word->Word;
        }
    }
}

} // namespace

TEST(ShippedLevels, KeepWhatTheirFormatPromises) {
    PlayerFolder folder;
    GameRun game(folder);
    auto levels = RepositoryBase::ConfigRepository().MainLevels();
    int openCombo = RepositoryBase::ConfigRepository().Balance->gameFeatureInfo->openCombo;
    // The bound is written out, so a language whose value is 7 or more would not be visited.
    for (int language = 0; language < 7; ++language) {
        auto type = static_cast<LanguageTypeEnum>(language);
        auto extra = levels->GetExtraWordsCollection(type);
        ASSERT_TRUE(extra);
        EXPECT_GT(extra->Count(), 10'000u) << NameOf(type);
        int count = levels->GetWordConnectLevelsCount(type);
        EXPECT_GE(count, 300) << NameOf(type);
        std::map<std::string, int> seen; // the last level of each word
        for (int number = 0; number < count; ++number) {
            std::string place = NameOf(type) + " " + std::to_string(number + 1);
            auto level = levels->GetWordConnectLevelFile(type, number);
            ASSERT_TRUE(level) << place;
            CheckLevel(*level, place);
            // Level files are numbered from 0 and openCombo counts from 1, hence the + 1. From
            // that level on, two words are too few.
            if (number + 1 >= openCombo) EXPECT_GT(level->Words().size(), 2u) << place << " has no combo";
            for (const auto& word : level->Words()) {
                auto [last, isNew] = seen.try_emplace(word->Word, number);
                // A word of index 5 may return at 16, a distance of 11, but not at 15.
                EXPECT_TRUE(isNew || number - last->second > 10) << place << " again " << word->Word;
                // Moves on with each use, so the distance is measured from the latest one.
                last->second = number;
                EXPECT_TRUE(extra->Contains(Letters::Lower(word->Word, LanguageTag(type))))
                    << place << " knows nowhere else " << word->Word;
            }
        }
    }
}

// Ten levels together have no fewer letters, and no fewer words, than the ten before them.
TEST(ShippedLevels, GetHarderFromTenToTen) {
    PlayerFolder folder;
    GameRun game(folder);
    auto levels = RepositoryBase::ConfigRepository().MainLevels();
    for (int language = 0; language < 7; ++language) {
        auto type = static_cast<LanguageTypeEnum>(language);
        std::size_t lettersBefore = 0, wordsBefore = 0;
        // Whole division leaves out an unfinished ten at the end: 305 levels give 30 rounds.
        for (int ten = 0; ten < levels->GetWordConnectLevelsCount(type) / 10; ++ten) {
            std::size_t letters = 0, words = 0;
            for (int number = 10 * ten; number < 10 * ten + 10; ++number) {
                auto level = levels->GetWordConnectLevelFile(type, number);
                // Counted in UTF-16, since a Cyrillic letter takes two bytes in UTF-8 and would
                // count twice.
                letters += Letters::ToUtf16(level->Letters()).size();
                words += level->Words().size();
            }
            std::string place = fmt::format("{} from level {} on", NameOf(type), 10 * ten + 1);
            EXPECT_GE(letters, lettersBefore) << place;
            EXPECT_GE(words, wordsBefore) << place;
            lettersBefore = letters;
            wordsBefore = words;
        }
    }
}

TEST(ExtraWords, LeaveOutRudeWordsAndAbbreviationsOnly) {
    struct Case {
        LanguageTypeEnum language;
        std::vector<std::string> kept, refused;
    };
    // Many kept words begin like a refused one, as "farther" does with "fart", so refusing by
    // beginnings would fail here.
    const Case cases[] = {
        {LanguageTypeEnum::English, {"farther", "crape", "mix"}, {"fart", "crap", "natl", "xxiv"}},
        {LanguageTypeEnum::Russian, {"мудрость", "мед"}, {"блядь", "секс"}},
        {LanguageTypeEnum::Turkish, {"amca", "götür", "nazik", "seksen"}, {"amcık", "göt", "seks"}},
        {LanguageTypeEnum::French, {"chien", "encore", "encre", "violet"}, {"chier", "encule", "viol"}},
        {LanguageTypeEnum::Portuguese, {"bichano", "mata"}, {"merda", "bicha"}},
        {LanguageTypeEnum::German, {"schwanz", "schwulst"}, {"ficken", "schwul", "mörder"}},
        {LanguageTypeEnum::Spanish, {"pijama", "follaje"}, {"puta", "follar"}},
    };
    PlayerFolder folder;
    GameRun game(folder);
    auto levels = RepositoryBase::ConfigRepository().MainLevels();
    for (const Case& one : cases) {
        auto words = levels->GetExtraWordsCollection(one.language);
        for (const auto& word : one.kept) EXPECT_TRUE(words->Contains(word)) << word;
        for (const auto& word : one.refused) EXPECT_FALSE(words->Contains(word)) << word;
    }
}

TEST(LevelData, ReadsWordsInTheOrderOfTheDictionary) {
    TestRun run;
    LevelData level(R"({"letters":"tea","rowCount":3,"colCount":3,"words":[{"word":"tea"},{"word":"at"},
        {"word":"eat","vertical":true,"rowIndex":0,"colIndex":1},{"word":"ate"}]})");
    std::vector<std::string> words;
    for (const auto& word : level.Words()) words.push_back(word->Word);
    EXPECT_EQ(words, (std::vector<std::string>{"at", "ate", "eat", "tea"}));
    // Asked for in capitals though the file has "eat". It runs down from row 0, so its three
    // letters end at row 2.
    EXPECT_EQ(level.GetLevelWordData("EAT")->BoardRowEndIndex, 2);
    int letter = -1;
    // Row 2 of column 1 is the third letter of "eat", index 2; the -1 before shows that the call
    // has set it.
    EXPECT_EQ(level.GetLevelWordData(2, 1, letter)->Word, "eat");
    EXPECT_EQ(letter, 2);
}
