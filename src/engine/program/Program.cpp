/*
 * Takes the game from a command line to an exit status. RunProgram reads the options, and Run then
 * chooses between a window and none, and between a player, one script and the setup's tours. A run
 * gets its own App, is led to the first scene by BeginRun, and steps FrameLoop until its condition
 * fails. QuitProgram only writes RunState, which that condition reads between frames. Failures
 * travel as exceptions out of the run, whose App is gone by the time RunProgram prints them and
 * returns 1.
 */
#include "engine/program/Program.h"

#include "engine/EngineTypes.h"
#include "engine/async/AtExit.h"
#include "engine/async/Background.h"
#include "engine/async/Clock.h"
#include "engine/async/FrameLoop.h"
#include "engine/data/DataError.h"
#include "engine/data/DateTime.h"
#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "engine/objects/Templates.h"
#include "engine/objects/World.h"
#include "engine/platform/AudioDevice.h"
#include "engine/platform/Device.h"
#include "engine/platform/Localization.h"
#include "engine/platform/Preferences.h"
#include "engine/platform/Random.h"
#include "engine/platform/UserFiles.h"
#include "engine/platform/Window.h"
#include "engine/program/CommandLine.h"
#include "engine/program/Driver.h"
#include "engine/render/Renderer.h"
#include "engine/render/Textures.h"
#include "engine/render/View.h"
#include "engine/ui/DrawOrder.h"
#include "engine/ui/Image.h"

#include <malloc.h>
#include <unistd.h>

#include <algorithm>
#include <cerrno>
#include <chrono>
#include <cstdio>
#include <ctime>
#include <filesystem>
#include <fstream>
#include <optional>
#include <sstream>
#include <system_error>
#include <thread>

namespace Engine {

namespace {

struct RunState {
    bool quits = false;
    std::string reason;
};

constexpr double FrameSeconds = 1.0 / 60;

// Without a window the date goes with game time, so that a run repeats exactly.
void SetClock(const CommandLine& line, bool window) {
    if (window && line.now.empty()) return;
    DateTime begin = (line.now.empty() ? DateTime::Now() : DateTime::Parse(line.now)).ToUtc();
    // The start is captured by value, since the clock outlives this call. A run that starts at
    // 12:00:00 reads 12:00:10 once Clock::RealTime has reached 10.
    DateTime::SetClock([begin] { return begin.AddSeconds(Clock::RealTime()).ticks; });
}

void SaveShot(const std::string& file) {
    Window::OpenHidden();
    Renderer::Draw(DrawOrder::Draw);
    std::error_code error;
    auto path = std::filesystem::absolute(file, error);
    std::filesystem::create_directories(path.parent_path(), error);
    Renderer::SaveShot(path.string());
    fmt::print("{}\n", path.string());
    std::fflush(stdout);
}

std::string ReadScript(const std::string& path) {
    std::ifstream file(path);
    // A stream opens a directory on Linux without complaint, so that case needs its own test.
    if (!file || std::filesystem::is_directory(path)) throw DataError(path + ": no such script");
    std::ostringstream content;
    content << file.rdbuf();
    return content.str();
}

void ReadPicturesAhead(Object& root) {
    for (const auto& image : root.GetAllDown<Image>())
        if (image->sprite) Textures::ReadAhead(*image->sprite);
}

void OpenWindow(const CommandLine& line, const ProgramSetup& setup) {
    Window::Open(setup.title, line.width, line.height, setup.icon);
    World::LoadScene(setup.opening);
    Part<FrameLoop>().Step(0);
    Renderer::Show(DrawOrder::Draw);
    Templates::AddCheck(ReadPicturesAhead);
}

// Without what it waits for: the screen, the disk, other programs.
double OwnSeconds() {
    timespec time{};
    ::clock_gettime(CLOCK_THREAD_CPUTIME_ID, &time);
    return static_cast<double>(time.tv_sec) + static_cast<double>(time.tv_nsec) * 1e-9;
}

void RunWindow(const std::function<bool()>& goesOn) {
    using Time = std::chrono::steady_clock;
    auto last = Time::now();
    while (Window::TakeEvents() && goesOn()) {
        auto now = Time::now();
        double begin = OwnSeconds();
        Part<FrameLoop>().Step(std::chrono::duration<double>(now - last).count());
        last = now;
        bool changed = Renderer::Show(DrawOrder::Draw);
        Textures::BringOne();
        if (double own = OwnSeconds() - begin; own > FrameSeconds)
            Log::Info("Late frame: {:.0f} ms", own * 1e3);
        // Where the screen does not keep the pace; a little less than a frame, so as not to miss its next
        // one.
        int rate = Part<FrameLoop>().targetRate;
        // Without a wish of the game, a picture that changed asks for 240 frames a second and a
        // still one for 60. The wait counts from the beginning of the frame: 1000 / 60 - 1 leaves
        // 15 ms in all, 240 leaves 3, and a frame that took longer goes on at once.
        if (rate <= 0) rate = changed ? 240 : 60;
        std::this_thread::sleep_until(now + std::chrono::milliseconds(1000 / rate - 1));
    }
}

void RunHeadless(const std::function<bool()>& goesOn) {
    while (goesOn()) {
        // Background work ends before each step, and each step is 1/60 s whatever the real time,
        // so that results do not hang on how fast the threads are; 60 rounds make one game second.
        Background::WaitUntilIdle();
        Part<FrameLoop>().Step(FrameSeconds);
    }
}

// A tour leaves the player's own files alone.
struct TourFolder {
    std::string path = (std::filesystem::temp_directory_path() / "tour-XXXXXX").string();

    TourFolder() {
        if (!::mkdtemp(path.data())) throw DataError(path + ": " + std::generic_category().message(errno));
    }
    ~TourFolder() {
        std::error_code error;
        std::filesystem::remove_all(path, error);
    }
};

// Whoever plays on shall know it, and may mend it meanwhile.
void TellTrouble() {
    if (std::string trouble = UserFiles::TakeTrouble(); !trouble.empty())
        Window::Tell("Your progress cannot be saved at present. You can play on, but it may be lost.\n\n" +
                     trouble);
}

// Whether a script has come to its end.
bool Run(CommandLine line, const ProgramSetup& setup, bool window, const Tour* tour = nullptr) {
    // Locals go in reverse order: the App ends first, then the clock is reset, and the folder is
    // deleted last, after the App that used it.
    std::optional<TourFolder> folder;
    // A tour that brings player files gets a fresh folder even if the command line names one; line
    // is a copy, so the next tour does not see this path.
    if (tour && (line.data.empty() || !tour->playerFiles.empty())) line.data = folder.emplace().path;
    AtExit clock([] { DateTime::SetClock({}); }); // the one of SetClock belongs to the run
    App app;
    Part<RunState>();
    SetClock(line, window);
    BeginRun(line, setup, window);
    // Only after BeginRun is the user folder set and the content mounted, which these copies need.
    if (tour)
        for (const auto& [name, file] : tour->playerFiles) UserFiles::Replace(name, Files::Read(file));

    auto driver = MakeOwned<Driver>();
    Task<> script;
    if (!line.drive.empty())
        script = driver->Play(ReadScript(line.drive), line.drive);
    else if (tour)
        script = driver->Play(Files::Read(tour->script), tour->script);
    bool driven = tour || !line.drive.empty();

    auto goesOn = [&] {
        if (window && !driven) TellTrouble();
        return !Part<RunState>().quits && !(driven && script.Finished());
    };
    if (window)
        RunWindow(goesOn);
    else
        RunHeadless(goesOn);
    // Quitting is told and preferences are written before the two checks below can throw, so a run
    // that fails by them has done both. A reason given to QuitProgram goes before a failure of the
    // script.
    World::TellQuit();
    Preferences::Flush();
    if (!Part<RunState>().reason.empty()) throw DataError(Part<RunState>().reason);
    if (script.Finished() && script.Result()) script.Result()->RethrowFailure();
    return driven && script.Finished();
}

void Run(const CommandLine& line, const ProgramSetup& setup) {
    bool window = !line.headless && Window::HasDisplay();
    // A script named on the command line goes before the tours. With neither option, a run without
    // a window plays the tours, since nobody could play by hand.
    bool isTour = line.drive.empty() && (line.tour || !window);
    if (!window && !line.headless)
        fmt::print("There is no display: {}\n", isTour ? "the tour is played, and its pictures are listed."
                                                       : "the script is played without one.");
    if (!isTour) Run(line, setup, window);
    // isTour now says whether to go on: with three tours, closing the window before the second
    // script ends leaves the third unplayed.
    for (std::size_t i = 0; isTour && i < setup.tours.size(); ++i)
        isTour = Run(line, setup, window, &setup.tours[i]);
}

} // namespace

void BeginRun(const CommandLine& line, const ProgramSetup& setup, bool window) {
    UserFiles::SetFolder(line.data.empty() ? UserFiles::UsualFolder(setup.name) : line.data);
    UserFiles::Claim();
    for (const auto& folder : setup.contentFolders)
        if (!Files::Mount(folder)) throw DataError("The game's files are missing: " + folder);
    const std::string& scene = line.scene.empty() ? setup.scene : line.scene;
    if (Files::Find("scenes/" + scene, {".json"}).empty()) throw DataError("The game has no scene " + scene);
    if (line.seed) Random::Seed(*line.seed);
    Part<Device>().applicationVersion = setup.version;
    Part<Device>().bundleId = setup.bundleId;
    Part<Device>().openedWith = line.open;
    Driver::GameHooks().shot = SaveShot;
    if (line.width) View::SetPixels(line.width, line.height);
    RegisterEngineTypes();
    if (window) OpenWindow(line, setup);
    setup.prepare();
    // A script spells words of the first language, wherever it runs.
    Preferences::KeepLanguage(window && line.IsByHand() ? Device::Language() : "");
    // Comes after setup.prepare, which brings the languages; asked earlier, a right name could be
    // refused.
    if (!line.language.empty()) {
        const auto& known = Localization::Languages();
        if (!std::ranges::count(known, line.language))
            throw DataError(fmt::format("The game knows {}, not {}", fmt::join(known, ", "), line.language));
        Localization::SetLanguage(line.language);
    }
    if (window) AudioDevice::Open();
    World::LoadScene(scene);
}

// The current frame still runs to its end. A later call overwrites the reason of an earlier one,
// even with an empty one, and then the run no longer fails by it.
void QuitProgram(std::string reason) {
    Part<RunState>().quits = true;
    Part<RunState>().reason = std::move(reason);
}

int RunProgram(int argc, char** argv, const ProgramSetup& setup) {
    // What a picture took goes back to the system at once, and leaves no hole; a small ebb of the heap stays.
    mallopt(M_MMAP_THRESHOLD, 1 << 20);
    // Blocks of 1 MiB and more get a mapping of their own; the heap's top is handed back only from
    // 16 MiB of free room. Setting these also stops glibc from moving the thresholds by itself.
    mallopt(M_TRIM_THRESHOLD, 16 << 20);

    bool isWatched = false; // whoever writes options has a terminal
    try {
        CommandLine line = CommandLine::Read(argc, argv);
        isWatched = line.IsByHand();
        if (line.help)
            fmt::print("{}", CommandLine::Help());
        else
            Run(line, setup);
        return 0;
    } catch (const std::exception& error) {
        fmt::print(stderr, "{}\n", error.what());
        if (isWatched) Window::ShowMessage(setup.title, error.what()); // nobody may have seen a terminal
        return 1;
    }
}

} // namespace Engine
