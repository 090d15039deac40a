/*
 * Covers the services around the game: preferences and user files, background work, web requests,
 * languages, scripted input and the watchdog. Work done in the background reaches its caller in a
 * later frame, so tests wait until the background is idle and then run a frame before they look.
 * Tests that need stored data share one folder per test process, and ending a run and starting
 * another on that folder imitates a restart of the program.
 */
#include "engine/LogLines.h"
#include "engine/TestRun.h"
#include "engine/async/Background.h"
#include "engine/data/DataError.h"
#include "engine/data/Files.h"
#include "engine/objects/World.h"
#include "engine/platform/Localization.h"
#include "engine/platform/Preferences.h"
#include "engine/platform/UserFiles.h"
#include "engine/platform/Watchdog.h"
#include "engine/platform/Web.h"
#include "engine/program/Driver.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "engine/ui/LocalizedText.h"
#include "engine/ui/Pointer.h"
#include "engine/ui/Text.h"

#include <gtest/gtest.h>
#include <unistd.h>

#include <algorithm>
#include <filesystem>
#include <fstream>

using namespace Engine;

namespace {

// The process id keeps parallel test processes apart. The folder is removed before as well as
// after a test, because an interrupted process may have left one behind.
struct PlatformTest : testing::Test {
    std::string folder = testing::TempDir() + "platform-test-" + std::to_string(getpid());
    PlatformTest() { std::filesystem::remove_all(folder); }
    ~PlatformTest() override { std::filesystem::remove_all(folder); }
};

// The base class starts the run first; only then is the folder for user files set.
struct DataRun : TestRun {
    explicit DataRun(const std::string& folder) { UserFiles::SetFolder(folder); }
};

} // namespace

TEST_F(PlatformTest, PreferencesOutliveTheRunAndDamagedOnesAreKept) {
    {
        // The braces end this run before the next one starts, so the values below must come from
        // the disk.
        DataRun run(folder);
        Preferences::Set("music_used", 1);
        Preferences::Set("name", "\"Ğ\n");
        run.Frame();
    }
    {
        DataRun run(folder);
        EXPECT_EQ(Preferences::Int("music_used"), 1);
        EXPECT_EQ(Preferences::Text("name"), "\"Ğ\n");
        // The stored value is a text, so asking for a number gives the fallback.
        EXPECT_EQ(Preferences::Int("name", 5), 5);
    }
    std::ofstream(folder + "/preferences.json") << "{\"music_used\": 1, ";
    // Listens before the run starts, so that a complaint made while the damaged file is loaded is
    // caught too.
    LogLines log;
    DataRun run(folder);
    EXPECT_EQ(Preferences::Int("music_used", 7), 7);
    // The unreadable file is put aside under a new name, not overwritten or dropped.
    EXPECT_TRUE(UserFiles::Exists("preferences.json.damaged-1"));
    EXPECT_EQ(log.lines.size(), 1u);
}

TEST_F(PlatformTest, FilesAreReplacedInOrder) {
    DataRun run(folder);
    for (int i = 0; i < 20; ++i) UserFiles::ReplaceSoon("save", std::to_string(i));
    // Twenty writes may still be queued here. This direct one must come after them, or an older
    // number would be left in the file.
    UserFiles::Replace("save", "last");
    EXPECT_EQ(UserFiles::Read("save"), "last");
    EXPECT_FALSE(UserFiles::Exists("save.new"));
    EXPECT_FALSE(UserFiles::Read("none"));
    UserFiles::ReplaceSoon("save", "newest");
    // Reading straight after a queued write already gives the new content, without a frame in
    // between.
    EXPECT_EQ(UserFiles::Read("save"), "newest");
}

TEST_F(PlatformTest, WhatAFrameWritesComesTogether) {
    DataRun run(folder);
    auto areThere = [&] {
        // Adds two truth values, so the result is the number of files that exist.
        return std::filesystem::exists(folder + "/coins") + std::filesystem::exists(folder + "/word");
    };
    UserFiles::ReplaceSoon("coins", "2");
    Background::WaitUntilIdle();
    // Even an idle background has written nothing: the files of a frame are held back until it
    // ends, so that neither appears without the other.
    EXPECT_EQ(areThere(), 0);
    UserFiles::ReplaceSoon("word", "ART");
    run.Frame();
    Background::WaitUntilIdle();
    EXPECT_EQ(areThere(), 2);
}

TEST_F(PlatformTest, TellsOnceThatNothingCanBeKept) {
    std::ofstream(folder) << "a file stands where the folder should be";
    LogLines log;
    DataRun run(folder);
    UserFiles::Claim();
    EXPECT_NE(UserFiles::TakeTrouble(), "");
    // The first frame sends the write off and the second lets its failure come back. Doing this
    // twice shows whether the trouble is announced again.
    for (int i = 0; i < 2; ++i) {
        UserFiles::ReplaceSoon("save", "1");
        run.Frame();
        Background::WaitUntilIdle();
        run.Frame();
    }
    // The trouble was taken once above, and the later failed writes do not raise it anew.
    EXPECT_EQ(UserFiles::TakeTrouble(), "");
    EXPECT_EQ(log.lines.size(), 3u);
}

TEST_F(PlatformTest, AFileThatCannotBeReadIsNotReplaced) {
    DataRun run(folder);
    UserFiles::Replace("save", "long");
    LogLines log;
    // The content has 4 bytes and the limit is 3, so the read is refused although the file exists.
    EXPECT_FALSE(UserFiles::Read("save", 3));
    UserFiles::Replace("save", "new");
    // The old content survives under another name instead of being lost to the new save.
    EXPECT_EQ(UserFiles::Read("save.damaged-1"), "long");
    EXPECT_EQ(log.lines.size(), 1u);
}

TEST_F(PlatformTest, BackgroundWorkAnswersInALaterFrame) {
    TestRun run;
    std::string log;
    // The lambda captures nothing and gets a pointer instead, because the coroutine outlives the
    // lambda object.
    [](std::string* out) -> Task<> {
        int value = co_await Background::Do(Lane::Other, [] { return 6 * 7; });
        *out += std::to_string(value);
        try {
            co_await Background::Do(Lane::Other, []() -> int { throw DataError("broken"); });
        } catch (const DataError& error) {
            *out += error.what();
        }
    }(&log);
    Background::WaitUntilIdle();
    // The work is done, but its answer is delivered only within a frame, so the waiting code runs
    // at a known point.
    EXPECT_EQ(log, "");
    run.Frame();
    // The first frame resumed the task, which then started its second piece of work, so another
    // wait and another frame are needed.
    Background::WaitUntilIdle();
    run.Frame();
    EXPECT_EQ(log, "42broken");
}

TEST_F(PlatformTest, WebAnswersOrSaysWhyNot) {
    TestRun run;
    WebAnswer answer;
    auto get = [](std::string address, WebAnswer* out) -> Task<> { *out = co_await Web::Get(address); };
    get("file:///etc/passwd", &answer); // only the web
    Background::WaitUntilIdle();
    run.Frame();
    // No request was made, so there is no HTTP status, only an error text.
    EXPECT_EQ(answer.status, 0);
    EXPECT_NE(answer.error, "");
    // From here on answers come from this function, which returns the address as the body, so the
    // test needs no network.
    Part<Web>().answer = [](const std::string& address, Web::Progress&) {
        return WebAnswer{200, address, ""};
    };
    get("http://here/file", &answer);
    Background::WaitUntilIdle();
    run.Frame();
    EXPECT_TRUE(answer.Ok());
    EXPECT_EQ(answer.body, "http://here/file");
}

TEST_F(PlatformTest, DownloadsAppearWhole) {
    std::filesystem::create_directories(folder);
    std::string path = folder + "/bundle";
    WebAnswer answer;
    auto get = [](std::string address, std::string to, WebAnswer* out) -> Task<> {
        *out = co_await Web::Download(address, to);
    };
    TestRun run;
    Part<Web>().answer = [](const std::string& address, Web::Progress&) {
        // The refused answer has a body as well, which must not end up as the downloaded file.
        return WebAnswer{address == "there" ? 200 : 404, "content", ""};
    };
    for (std::string address : {"nowhere", "there"}) {
        get(address, path, &answer);
        Background::WaitUntilIdle();
        run.Frame();
        EXPECT_EQ(std::filesystem::exists(path), address == "there");
        // The temporary file must be gone after a failure as well as after a success.
        EXPECT_FALSE(std::filesystem::exists(path + ".part"));
    }
    get("there", folder + "/no/such/folder", &answer);
    Background::WaitUntilIdle();
    run.Frame();
    // The answer itself was a 200; the download still fails because the target folder does not
    // exist.
    EXPECT_FALSE(answer.Ok());
}

TEST_F(PlatformTest, LeavingDoesNotWaitForTheWebNorDoFiles) {
    DataRun run(folder);
    // Returns only once it is cancelled, so the test would hang if ending the run waited for the
    // request without cancelling it.
    Part<Web>().answer = [](const std::string&, Web::Progress& progress) {
        while (!progress.cancelled) std::this_thread::yield();
        return WebAnswer();
    };
    Web::Get("slow");
    UserFiles::Replace("save", "written meanwhile");
    EXPECT_EQ(UserFiles::Read("save"), "written meanwhile");
}

TEST_F(PlatformTest, TextsFollowTheLanguage) {
    TestRun run;
    Files::Mount(TEST_FILES "/content");
    Localization::SetLanguages({"English", "German"});
    auto label = Object::New("label");
    auto text = label->Add<Text>();
    label->Add<LocalizedText>()->SetKey("greeting");
    EXPECT_EQ(text->text, "Hello, {0}");
    Localization::SetLanguage("German");
    EXPECT_EQ(text->text, "Hallo, {0}");
    EXPECT_EQ(Localization::Format("greeting", 3), "Hallo, 3");
    LogLines log;
    EXPECT_EQ(Localization::Translate("none"), "none");
    EXPECT_EQ(Localization::Translate("none"), "none");
    // A key without a translation is returned as it is, and asking twice logs it once.
    EXPECT_EQ(log.lines.size(), 1u);
}

TEST_F(PlatformTest, TheChosenLanguageIsKept) {
    struct {
        // The starts share one folder. The first takes German from the system but chooses nothing,
        // so the second, with a language that is not offered, begins in English. There German is
        // chosen, and the third start keeps it against the system's English.
        const char *system, *begins, *chosen;
    } starts[] = {{"de", "German", ""}, {"ja", "English", "German"}, {"en", "German", ""}};
    for (const auto& start : starts) {
        DataRun run(folder);
        Files::Mount(TEST_FILES "/content");
        Localization::SetLanguages({"English", "German"});
        Preferences::KeepLanguage(start.system);
        EXPECT_EQ(Localization::Language(), start.begins);
        if (*start.chosen) Localization::SetLanguage(start.chosen);
        run.Frame();
    }
}

TEST_F(PlatformTest, ScriptsTapWhatShowsAndSayWhatFails) {
    TestRun run;
    Part<Pointer>();
    auto canvas = Object::New("canvas");
    canvas->Add<Canvas>()->fitsScreen = true;
    auto play = Object::New("Play", canvas);
    play->Add<Image>();
    int taps = 0;
    play->Add<Button>()->clicked.Add(play.Find(), [&] { ++taps; });
    run.Frame();

    Driver driver;
    // Plays a script and gives its error message, or an empty text when it ran to its end. The
    // inner coroutine catches the error, and two seconds are run for it. A script that takes
    // longer leaves "unfinished" behind.
    auto outcome = [&](std::string script) {
        auto playing = driver.Play(script, "test");
        std::string message = "unfinished";
        [](Task<> inner, std::string* out) -> Task<> {
            try {
                co_await inner;
                *out = "";
            } catch (const DataError& error) {
                *out = error.what();
            }
        }(playing, &message);
        run.Run(2);
        return message;
    };
    // The line after quit is no valid command, so an empty outcome also proves that quit ends the
    // script.
    EXPECT_EQ(outcome("# a tap\ntap canvas/Play\nuntil Play 1\nquit\nnonsense"), "");
    EXPECT_EQ(taps, 1);
    EXPECT_EQ(outcome("\ntap Stop"), "test:2: tap Stop: it does not show");
    EXPECT_EQ(outcome("until Stop 0.5"), "test:1: until Stop 0.5: it did not show");
    EXPECT_EQ(outcome("jump"), "test:1: jump: there is no such command");
    // The hook throws a plain runtime_error, yet the script reports it like its own failures, with
    // line and command.
    Driver::GameHooks().shot = [](const std::string&) { throw std::runtime_error("the disk is full"); };
    EXPECT_EQ(outcome("shot a.png"), "test:1: shot a.png: the disk is full");
    Clock::SetScale(0); // the game stands still, the script goes on
    EXPECT_EQ(outcome("wait 0.5\ntap Play\nuntil Stop 0.5"), "test:3: until Stop 0.5: it did not show");
    // At scale 0 the button has no area and counts as not showing.
    play->SetScale(0);
    EXPECT_EQ(outcome("tap Play"), "test:1: tap Play: it does not show");
    play->SetScale(1);
    play->SetAnchoredPosition({5000, 0});
    EXPECT_EQ(outcome("until Play 0"), "test:1: until Play 0: it did not show");
    play->SetAnchoredPosition({});
    // Added after the button on the same canvas, the cover is drawn over it and would take the
    // tap.
    auto cover = Object::New("cover", canvas);
    cover->Add<Image>();
    EXPECT_EQ(outcome("tap Play"), "test:1: tap Play: it is covered by canvas/cover");
}

TEST_F(PlatformTest, WatchdogReportsAMainThreadThatStandsStill) {
    DataRun run(folder);
    Watchdog::Start(0.2);
    // The loop sleeps for 300 milliseconds in all, longer than the limit of 0.2 seconds, but a
    // frame comes about every 10, so no report is due.
    for (int i = 0; i < 30; ++i) {
        run.Frame();
        std::this_thread::sleep_for(std::chrono::milliseconds(10));
    }
    Watchdog::Pause(true);
    // Twice the limit without a frame, but paused, so it does not count as standing still.
    std::this_thread::sleep_for(std::chrono::milliseconds(400));
    Watchdog::Pause(false);
    run.Frame();
    EXPECT_EQ(Watchdog::TakeReport(), "");
    // The same stretch without a pause must produce a report.
    std::this_thread::sleep_for(std::chrono::milliseconds(400));
    Watchdog::Stop();
    std::string report = Watchdog::TakeReport();
    EXPECT_NE(report.find("stood still"), report.npos);
    EXPECT_GT(std::ranges::count(report, '\n'), 3); // where it stood
    // Taking the report removes it, so the same standstill is not told twice.
    EXPECT_EQ(Watchdog::TakeReport(), "");
}
