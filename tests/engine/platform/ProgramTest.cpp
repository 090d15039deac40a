#include "engine/program/Program.h"
#include "engine/async/Background.h"
#include "engine/async/Clock.h"
#include "engine/async/Scheduler.h"
#include "engine/data/DateTime.h"
#include "engine/platform/Random.h"

#include <fmt/format.h>
#include <gtest/gtest.h>
#include <unistd.h>

#include <algorithm>
#include <filesystem>
#include <fstream>

using namespace Engine;

namespace {

std::string* story; // of the run

// Chance, dates and background work of any length, as a game mixes them.
Task<> Live() {
    for (;;) {
        *story += fmt::format("{} {} {}\n", Clock::Frame(), DateTime::Now().ToText(), Random::Int(1, 1000));
        co_await Background::Do(Lane::Other, [] {
            static unsigned call = 0;
            ::usleep(++call % 7 * 1000);
            return call;
        });
        co_await Seconds(0.1);
    }
}

struct ProgramTest : testing::Test {
    std::string folder = testing::TempDir() + "program-test-" + std::to_string(getpid());
    ProgramTest() { std::filesystem::create_directories(folder); }
    ~ProgramTest() override { std::filesystem::remove_all(folder); }

    int Run(const std::string& script, std::vector<std::string> options = {},
            const std::string& content = TEST_FILES "/content") {
        std::string file = folder + "/script.txt";
        std::ofstream(file) << script;
        options.insert(options.begin(), {"game", "--headless", "--data", folder, "--drive", file});
        std::vector<char*> words;
        for (auto& option : options) words.push_back(option.data());
        return RunProgram(static_cast<int>(words.size()), words.data(),
                          {.name = "test",
                           .title = "",
                           .version = "1",
                           .bundleId = "test",
                           .icon = "",
                           .opening = "",
                           .scene = "Attic",
                           .contentFolders = {content},
                           .tours = {},
                           .prepare = [] { Live(); }});
    }
};

} // namespace

TEST_F(ProgramTest, ARunWithoutAWindowRepeatsExactly) {
    std::string stories[2];
    for (auto& one : stories) {
        story = &one;
        EXPECT_EQ(Run("wait 2", {"--seed", "7", "--now", "2026-12-31T23:59:59"}), 0);
    }
    EXPECT_EQ(stories[0], stories[1]);
    EXPECT_NE(stories[0].find("2027"), std::string::npos);
    EXPECT_GT(std::ranges::count(stories[0], '\n'), 10);
}

TEST_F(ProgramTest, FailuresGiveTheirStatus) {
    std::string ignored;
    story = &ignored;
    EXPECT_EQ(Run("tap Nothing"), 1);
    for (std::vector<std::string> options : {std::vector<std::string>{"--seed", "12x"},
                                             {"--now", "soon"},
                                             {"--size", "0x9"},
                                             {"--size", "540x1080abc"},
                                             {"--language", "Elvish"},
                                             {"--drive", folder},
                                             {"--data"},
                                             {"--scene", "Cellar"},
                                             {"--jump"}})
        EXPECT_EQ(Run("quit", options), 1) << options[0];
    EXPECT_EQ(Run("quit", {}, folder + "/moved"), 1);
}
