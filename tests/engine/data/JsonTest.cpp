/*
 * Checks that described types can be written as JSON and read back, what partial or faulty
 * documents do to an existing object, how short type names are resolved and how local times are
 * stored. The sample types list their fields in Describe, which the reader and writer follow. Some
 * are registered before the tests start, some inside a test, and some not at all, to show what
 * works without registration.
 */
#include "engine/data/DateTime.h"
#include "engine/data/JsonReader.h"
#include "engine/data/JsonWriter.h"

#include <fmt/format.h>
#include <gtest/gtest.h>
#include <nlohmann/json.hpp>

using namespace Engine;

namespace Sample {

// Pear continues from Apple = 3 and is therefore 4, the number that the written text must contain.
ENUM(Fruit, None, Apple = 3, Pear)

struct Spot {
    int x = 0, y = 0;
    static void Describe(TypeBuilder& type) { type.Field("x", &Spot::x).Field("y", &Spot::y); }
};

struct Leaf : Record {
    std::string text;
    // Both names differ from the C++ ones: the type is found by the last part of "Old.Leaf", and
    // the JSON key is "_text".
    static void Describe(TypeBuilder& type) { type.Name("Old.Leaf").Field("_text", &Leaf::text); }
};

struct SmallLeaf : Leaf {
    float size = 1;
    static void Describe(TypeBuilder& type) { type.Base<Leaf>().Field("size", &SmallLeaf::size); }
};

struct Tree : Record {
    int count = 1;
    std::int64_t big = 0;
    Fruit fruit = Fruit::Pear;
    Spot spot;
    Shared<Leaf> leaf;
    std::vector<Shared<Leaf>> leaves;
    std::vector<Fruit> basket;
    char16_t letter = u'a';
    Color color;

    static void Describe(TypeBuilder& type) {
        type.Field("count", &Tree::count)
            .Field("big", &Tree::big)
            .Field("fruit", &Tree::fruit)
            .Field("spot", &Tree::spot)
            .Field("leaf", &Tree::leaf)
            .Field("leaves", &Tree::leaves)
            .Field("basket", &Tree::basket)
            .Field("letter", &Tree::letter)
            .Field("color", &Tree::color);
    }
};

struct Seed : Record {
    int size = 1;
    static void Describe(TypeBuilder& type) { type.Field("size", &Seed::size); }
};

// This name and the next one end in the same part, which makes the short name "Dye" ambiguous.
struct RedDye : Record {
    static void Describe(TypeBuilder& type) { type.Name("Red.Dye"); }
};
struct BlueDye : Record {
    static void Describe(TypeBuilder& type) { type.Name("Blue.Dye"); }
};

struct Fruits : Record {
    Shared<Seed> seed = MakeShared<Seed>();
    static void Describe(TypeBuilder& type) { type.Field("seed", &Fruits::seed); }
};

} // namespace Sample

using namespace Sample;

// The comma expression registers the types during static initialization and then yields true, so
// they are known before a test reads a document that names them.
static const bool registered = (TypeRegistry::Instance().Add<SmallLeaf>().Add<Tree>(), true);

// Gives the message of a DataError, or an empty text when reading succeeds. Other exceptions pass
// through and fail the test. The caller owns the tree and can inspect it after a failure.
static std::string ErrorOf(const std::string& text, Tree& tree) {
    try {
        ReadJson(text, tree, "tree.json");
        return "";
    } catch (const DataError& error) {
        return error.what();
    }
}

TEST(Json, WhatIsWrittenReadsBackTheSame) {
    EXPECT_TRUE(registered);
    Tree tree;
    // Too large for a double to hold exactly: the final 1 would be lost if the number passed
    // through floating point.
    tree.big = 9'000'000'000'000'000'001;
    tree.leaf = MakeShared<Leaf>();
    // A quote, a letter outside ASCII, a backslash, a line break and a control character: the
    // letter is written as it is, the others are escaped.
    tree.leaf->text = "\"Ğ\\\n\x01";
    tree.leaves = {MakeShared<Leaf>(), nullptr};
    tree.basket = {Fruit::Apple, Fruit::None};
    tree.letter = u'\0';
    tree.spot = {4, -5};
    std::string text = WriteJson(tree);
    EXPECT_EQ(text,
              R"({"count":1,"big":9000000000000000001,"fruit":4,"spot":{"x":4,"y":-5},)"
              R"("leaf":{"_text":"\"Ğ\\\n\u0001"},"leaves":[{"_text":""},null],"basket":[3,0],"letter":0,)"
              R"("color":"#FFFFFFFF"})");
    Tree read;
    ReadJson(text, read, "tree.json");
    EXPECT_EQ(WriteJson(read), text);
    EXPECT_EQ(WriteJson(Fruits()), R"({"seed":{"size":1}})"); // types that no list names
}

TEST(Json, PartialDocumentsChangeRecordsInPlaceAndReplaceLists) {
    Tree tree;
    // This second handle shares the record with the tree, so it shows whether reading changes that
    // record or puts a new one in its place.
    auto leaf = tree.leaf = MakeShared<Leaf>();
    leaf->text = "old";
    tree.leaves = {leaf, leaf, leaf};
    // The list element is wrapped in a type name, which selects the derived SmallLeaf for a list
    // of Leaf. The three old entries give way to this single one.
    ReadJson(R"({"leaf": {"_text": "new"}, "fruit": "Apple", // a name will do
                 "leaves": [{"SmallLeaf": {"size": 0.5}}]})",
             tree, "tree.json");
    EXPECT_EQ(leaf->text, "new");
    EXPECT_EQ(tree.fruit, Fruit::Apple);
    ASSERT_EQ(tree.leaves.size(), 1u);
    EXPECT_EQ(tree.leaves[0].As<SmallLeaf>()->size, 0.5f);
    EXPECT_EQ(tree.count, 1);
}

TEST(Json, NothingIsWrittenWhenAnythingIsWrongAndTheMessageSaysWhere) {
    struct Case {
        const char *text, *message;
    };
    for (auto [text, message] : {
             Case{R"({"count": 7, "leaves": [{"_text": 3}]})",
                  "tree.json: leaves[0]._text: expected a text, found 3"},
             {R"({"count": 7, "cuont": 7})", "tree.json: Tree has no field \"cuont\""},
             {R"({"count": 7, "big": 1e30})", "tree.json: big: expected a whole number, found 1e+30"},
             {R"({"count": 70000000000})", "tree.json: count: expected a whole number, found 70000000000"},
             {R"({"count": 7, "fruit": "Plum"})",
              "tree.json: fruit: expected a name of Fruit, found \"Plum\""},
             {R"({"count": 7, "color": "#12345G"})",
              "tree.json: color: expected a colour such as \"#1F2A44\", found \"#12345G\""},
             {"[1]", "tree.json: expected the fields of Tree, found [1]"},
         }) {
        // A fresh tree for each case, with count at its default of 1. Most documents set count to
        // 7 before the faulty part, so a count that is still 1 proves that nothing was stored
        // before the whole document was checked.
        Tree tree;
        EXPECT_EQ(ErrorOf(text, tree), message);
        EXPECT_EQ(tree.count, 1) << text;
    }
    Tree tree;
    // The prefixes put a quote inside a comment. A depth check that took it for the start of a
    // text would overlook the 100,000 brackets that follow.
    for (const char* hidden : {"", "/*\"*/", "//\"\n"})
        EXPECT_EQ(ErrorOf(hidden + std::string(100'000, '['), tree), "tree.json: nested too deep");
    EXPECT_NE(ErrorOf("{\"count\": ", tree), "");
}

TEST(TypeRegistry, AShortNameWillDoWhileOneTypeHasIt) {
    auto& types = TypeRegistry::Instance().Add<Leaf>().Add<RedDye>().Add<BlueDye>();
    EXPECT_EQ(types.Find("Leaf"), &TypeOf<Leaf>());
    EXPECT_EQ(types.Find("Blue.Dye"), &TypeOf<BlueDye>());
    EXPECT_THROW(types.Find("Dye"), DataError);
    EXPECT_EQ(types.Find("Varnish"), nullptr);
}

TEST(DateTime, StoredFormKeepsTheInstantOfALocalTime) {
    DateTime::SetZone("Europe/Berlin");
    DateTime summer = DateTime::Of(2026, 7, 1, 12), winter = DateTime::Of(2026, 12, 22, 10);
    // Berlin is two hours ahead of UTC in July, so 12:00 there is 10:00 UTC.
    EXPECT_EQ(summer.ToUtc(), DateTime::Of(2026, 7, 1, 10));
    for (auto date : {summer, winter}) EXPECT_EQ(DateTime::FromBinary(date.ToBinary()), date);
    EXPECT_LT(winter.ToBinary(), 0); // the highest bit marks a local time
    EXPECT_EQ(DateTime::FromBinary(0), DateTime());

    // The hour that autumn repeats: 2026-10-25 02:30 comes twice.
    DateTime first = DateTime{DateTime::Of(2026, 10, 25, 0, 30).ticks, DateTime::Kind::Utc}.ToLocal();
    DateTime second = DateTime{DateTime::Of(2026, 10, 25, 1, 30).ticks, DateTime::Kind::Utc}.ToLocal();
    // 00:30 UTC is 02:30 in summer time and 01:30 UTC is 02:30 in winter time. The two compare
    // equal as clock readings; only the kind tells them apart, and it brings back the 3600 seconds
    // between them in UTC.
    EXPECT_EQ(first, second);
    EXPECT_EQ(first.kind, DateTime::Kind::LocalSummer);
    EXPECT_EQ(SecondsBetween(first.ToUtc(), second.ToUtc()), 3600);

    EXPECT_EQ(winter.AddMonths(2).ToText(), "2027-02-22T10:00:00");
    // February 2024 has no 31st, so the day is cut to the last one of the month, the 29th.
    EXPECT_EQ(DateTime::Of(2024, 1, 31).AddMonths(1).Day(), 29);
    EXPECT_EQ(winter.DayOfWeek(), 2);
    EXPECT_EQ(DateTime::Parse("2026-12-22T10:00"), winter);
    EXPECT_THROW(DateTime::Parse("soon"), std::invalid_argument);
    // The zone is set through a static call and would otherwise carry over into later tests.
    DateTime::SetZone("");
}

TEST(Json, ObjectsOfTooManyKeysAreRefusedAtOnce) {
    // Every numbered key is followed by a comma, and a last empty key closes the object without a
    // trailing one. The object therefore has one key more than asked for.
    auto object = [](int keys) {
        std::string text = "{";
        for (int i = 0; i < keys; ++i) text += fmt::format("\"{}\":0,", i);
        return text + "\"\":0}";
    };
    // Two objects of 6,001 keys each are accepted in one document, while 200,001 keys in a single
    // object are refused.
    EXPECT_NO_THROW(ParseJson("[" + object(6'000) + "," + object(6'000) + "]", "list"));
    EXPECT_THROW(ParseJson(object(200'000), "object"), DataError);
}

TEST(Json, ATextCutInsideALetterKeepsItsDocumentReadable) {
    Leaf leaf, read;
    // The letter takes two bytes in UTF-8 and only the first is kept. The writer must replace that
    // byte alone: the "a" and the quote after it have to survive, with the quote still escaped.
    leaf.text = std::string("Ğ").substr(0, 1) + "a\"";
    ReadJson(WriteJson(leaf), read, "leaf.json");
    EXPECT_EQ(read.text, "\uFFFDa\"");
}
