/*
 * Checks the small functions that turn names, times, level lists and comparisons from or into
 * text.
 */
#include "core/CustomOperator.h"
#include "core/StringParser.h"
#include "core/TimeConverter.h"
#include "core/configs/LevelList.h"

#include "engine/TestRun.h"

#include <gtest/gtest.h>

using namespace Quillmere;

TEST(Texts, NamesAreFormedForTheWire) {
    EXPECT_EQ(StringParser::NameFormation("LevelStarted"), "level_started");
    // The ending (Clone) and the word Popup fall away, then each capital starts a part of its own.
    EXPECT_EQ(StringParser::ScreenNameFormation("GDPRPopup(Clone)"), "g_d_p_r");
    EXPECT_EQ(StringParser::ScreenNameFormation(" GameScreen "), "game");
}

TEST(Texts, TimesAreWrittenAndRead) {
    TestRun run; // it knows the language
    // 3725 is 3600 + 2 * 60 + 5.
    EXPECT_EQ(StringParser::GetTimeString(3725, true, false, true), "1h:02m:05s");
    EXPECT_EQ(StringParser::GetTimeString(65, true, false, false), "01:05");
    EXPECT_EQ(TimeConverter::GetTimeString(90'000, true), "1d 01h");
    EXPECT_EQ(TimeConverter::GetTimeLocalize(3600, false, LanguageTypeEnum::Russian), "1ч");
    // -1 answers what cannot be read, a number without its unit and a time too long for an int:
    // 999999 hours are 3,599,996,400 seconds, more than 2,147,483,647.
    struct {
        const char* text;
        int seconds;
    } cases[] = {{"24h", 86'400}, {"1h:30m", 5400}, {"45s", 45},          {"", -1},       {"h", -1},
                 {"12", -1},      {"1h:x", -1},     {"99999999999h", -1}, {"999999h", -1}};
    for (const auto& one : cases) EXPECT_EQ(StringParser::GetSeconds(one.text), one.seconds) << one.text;
}

TEST(Texts, ConfigurationsNameLevelsAndComparisons) {
    TestRun run; // what cannot be read is logged
    struct {
        const char* list;
        int level;
        bool inside;
    } cases[] = {
        {"1-5,8", 5, true}, {"1-5,8", 6, false}, {"1-5,8", 8, true}, {"x,8", 8, true}, {"", 1, false}};
    // An entry that cannot be read is passed over: x,8 still holds 8.
    for (const auto& one : cases) EXPECT_EQ(IsInLevelList(one.list, one.level), one.inside) << one.list;
    EXPECT_TRUE(CustomOperator::ResultCompare(">=", 5, 5));
    EXPECT_FALSE(CustomOperator::ResultCompare("", 5, 5));
}
