/*
 * Checks that members keep their given order, that Cyrillic letters stay readable, and that
 * quotes, backslashes and line breaks are escaped.
 */
#include "constructor/JsonText.h"

#include <gtest/gtest.h>

using namespace Quillmere;

TEST(JsonText, KeepsTheOrderAndEscapesOnlyWhatMustBe) {
    JsonValue value{JsonValue::Members{
        {"word", {std::string("РЫБА")}},
        {"count", {-3}},
        {"half", {0.5}},
        {"award", {true}},
        {"list", {JsonValue::List{{1}, {std::string("a\"b\\c\n")}, {JsonValue::List{}}}}}}};
    EXPECT_EQ(ConvertToJsonString(value),
              R"({"word":"РЫБА","count":-3,"half":0.5,"award":true,"list":[1,"a\"b\\c\n",[]]})");
    // With true the finished text is escaped once more, so the inner quote ends up behind three
    // backslashes.
    EXPECT_EQ(ConvertToJsonString({JsonValue::Members{{"key", {std::string("a\"b")}}}}, true),
              R"({\"key\":\"a\\\"b\"})");
}
