/*
 * Exercises how mounted folders and archives are searched, and how typed records and templates are
 * loaded through them. Tests write files below a player folder, mount all or part of it and then
 * read by paths relative to the mount. The order of mounting matters, because a later mount hides
 * files of the same path in an earlier one. Captured log lines show how often a problem is
 * reported.
 */
#include "engine/data/Files.h"
#include "PlayerFolder.h"
#include "engine/LogLines.h"
#include "engine/TestRun.h"
#include "engine/data/DataError.h"
#include "engine/data/Resources.h"
#include "engine/objects/Templates.h"

using namespace Engine;

namespace {

struct Prices : Record {
    int hint = 0;
    static void Describe(TypeBuilder& type) { type.Field("hint", &Prices::hint); }
};

struct FilesTest : testing::Test {
    PlayerFolder folder;
    TestRun run;

    // Parent folders are created first, because an output stream does not create them and would
    // fail without a word.
    void Write(const std::string& path, const std::string& text) const {
        auto file = std::filesystem::path(folder.path) / path;
        std::filesystem::create_directories(file.parent_path());
        std::ofstream(file) << text;
    }
};

} // namespace

TEST_F(FilesTest, LaterContentHidesEarlierAndNothingOutsideIsRead) {
    Write("secret.txt", "secret");
    Write("game/Texts/Hello.txt", "game");
    Write("game/Texts/Bye.txt", "bye");
    Write("bundle/Texts/Hello.txt", "bundle");
    EXPECT_TRUE(Files::Mount(folder.path + "/game"));
    EXPECT_TRUE(Files::Mount(folder.path + "/bundle"));
    // Letter case in the path is ignored, and the bundle wins because it was mounted last.
    EXPECT_EQ(Files::Read("texts/HELLO.txt"), "bundle");
    EXPECT_EQ(Files::Read("texts/hello.txt", 3), "bun");
    // The endings are tried on a path without one, and the answer has the spelling used on disk.
    EXPECT_EQ(Files::Find("texts/bye", {".json", ".txt"}), "Texts/Bye.txt");
    // Hello.txt lies in both mounts but counts once, so with Bye.txt there are two.
    EXPECT_EQ(Files::List("texts").size(), 2u);
    Files::Unmount(folder.path + "/bundle");
    EXPECT_EQ(Files::Read("Texts/Hello.txt"), "game");

    for (const auto& path :
         {std::string("../secret.txt"), std::string("Texts/../../secret.txt"), folder.path + "/secret.txt"})
        EXPECT_THROW(Files::Read(path), DataError) << path;
    LogLines log;
    EXPECT_FALSE(Files::Mount(folder.path + "/none"));
    EXPECT_EQ(log.lines.size(), 1u);
}

TEST_F(FilesTest, AResourceIsLoadedOnceAndWhatIsWrongIsSaidOnce) {
    TypeRegistry::Instance().Add<Prices>();
    Write("configs/Shop.json", R"({ "Prices": { "hint": 25 } })");
    Write("configs/Torn.json", R"({ "Prices": { "hint": )");
    Write("configs/Typo.json", R"({ "Prices": { "hnit": 25 } })");
    Write("configs/Other.json", R"({ "Price": {} })");
    Files::Mount(folder);
    LogLines log;
    auto shop = Resources::Load<Prices>("configs/Shop");
    EXPECT_EQ(shop->hint, 25);
    EXPECT_EQ(Resources::Load<Prices>("Configs/shop"), shop);
    EXPECT_EQ(log.All(), "");

    // Each path is loaded twice, yet the four broken or absent files give four log lines, not
    // eight.
    for (const char* path : {"configs/Torn", "configs/Typo", "configs/Other", "configs/None"})
        for (int i = 0; i < 2; ++i) EXPECT_FALSE(Resources::Load<Prices>(path)) << path;
    ASSERT_EQ(log.lines.size(), 4u) << log.All();
    EXPECT_EQ(log.lines[1], "Prices \"configs/Typo\" cannot be loaded: configs/Typo.json: "
                            "Prices has no field \"hnit\"");
}

TEST_F(FilesTest, WhatWasMissingIsFoundInContentThatComesLater) {
    TypeRegistry::Instance().Add<Prices>();
    Write("bundle/configs/Late.json", R"({ "Prices": { "hint": 7 } })");
    Write("bundle/widgets/Late.json", "{}");
    LogLines log;
    // Both misses come before the mount, so a remembered failure must not outlast it.
    EXPECT_FALSE(Resources::Load<Prices>("configs/Late"));
    EXPECT_FALSE(Templates::Load("widgets/Late"));
    Files::Mount(folder.path + "/bundle");
    EXPECT_TRUE(Resources::Load<Prices>("configs/Late"));
    EXPECT_TRUE(Templates::Load("widgets/Late"));
}

TEST_F(FilesTest, ABundleMayHoldAnyPath) {
    EXPECT_TRUE(Files::Mount(TEST_FILES "/engine/data/odd-paths.zip")); // a//b.txt, and one of 100 folders
    EXPECT_EQ(Files::List("a"), std::vector<std::string>{"a/c.txt"});
}
