/*
 * Plays a script against the running game by feeding Pointer and Keys as a player would. Play
 * takes the script line by line and waits for Run to finish each command; most commands let frames
 * pass, so that the game can react before the next one. Objects are found by name or by the end of
 * their path, and only while they show. The finger's last place is kept between commands, so that
 * release can follow hold. A command that fails ends the script with an error naming its line.
 */
#include "engine/program/Driver.h"

#include "engine/async/Clock.h"
#include "engine/async/Scheduler.h"
#include "engine/data/DataError.h"
#include "engine/objects/World.h"
#include "engine/render/View.h"
#include "engine/ui/DrawOrder.h"
#include "engine/ui/Graphic.h"
#include "engine/ui/Keys.h"
#include "engine/ui/Pointer.h"
#include "engine/ui/Text.h"

#include <fmt/format.h>

#include <algorithm>
#include <cstdio>
#include <sstream>

namespace Engine {

namespace {

bool IsNamed(const Object& object, std::string_view nameOrPath) {
    if (object.Name() == nameOrPath) return true;
    // The slashes make only whole names match: Menu/Play is found by Play and by Menu/Play, but
    // not by lay.
    std::string path = "/" + object.Path();
    return path.ends_with("/" + std::string(nameOrPath));
}

void CollectNamed(const Object& object, std::string_view name, std::vector<Ref<Object>>& found) {
    // An inactive object is left out together with everything below it.
    if (!object.IsActiveInScene()) return;
    // Added before its children are searched, so an outer object comes ahead of an inner one of
    // the same name.
    if (IsNamed(object, name)) found.push_back(const_cast<Object*>(&object));
    for (int i = 0; i < object.ChildCount(); ++i) CollectNamed(object.ChildAt(i), name, found);
}

// An object counts as shown when a graphic on it or anywhere below it can be seen, so a bare
// parent counts through its children.
bool Shows(const Object& object) {
    for (const Shown& shown : DrawOrder::Collect())
        if (shown.graphic->Host().IsWithin(object) && shown.CanBeSeen()) return true;
    return false;
}

Vector2 CentreOf(const Object& object) { return object.ToWorld(object.LocalRect().Centre()); }

float ReadNumber(std::istringstream& words, const char* what) {
    float number;
    if (!(words >> number)) throw DataError(std::string("expected ") + what);
    return number;
}

} // namespace

Driver::Hooks& Driver::GameHooks() { return Part<Hooks>(); }

// Takes the first in tree order that shows, passing over hidden ones of the same name. The result
// is empty when none does.
Ref<Object> FindShown(std::string_view nameOrPath) {
    std::vector<Ref<Object>> found;
    for (const auto& root : World::Roots()) CollectNamed(*root, nameOrPath, found);
    for (const auto& one : found)
        if (Shows(*one)) return one;
    return {};
}

// The texts are taken by value because the task outlives the call that starts it, and a reference
// might not.
Task<> Driver::Play(std::string script, std::string name) {
    std::istringstream lines(script);
    std::string line;
    for (int number = 1; std::getline(lines, line); ++number) {
        std::istringstream words(line);
        std::string command, rest;
        // Empty lines and remarks are skipped but still counted, so the numbers in errors fit the
        // script.
        if (!(words >> command) || command[0] == '#') continue;
        // The rest keeps its inner spaces; those at both ends go, and with them the carriage
        // return of a Windows line.
        std::getline(words >> std::ws, rest);
        while (!rest.empty() && std::isspace(static_cast<unsigned char>(rest.back()))) rest.pop_back();
        if (command == "quit") co_return;
        std::string failure;
        try {
            co_await Run(command, rest);
        } catch (const std::exception& error) {
            failure = error.what();
        }
        // Gives, for instance, "tour:3: tap Play: it does not show".
        if (!failure.empty()) throw DataError(fmt::format("{}:{}: {}: {}", name, number, line, failure));
    }
}

Task<> Driver::Run(std::string command, std::string rest) {
    std::istringstream words(rest);
    std::string object;
    if (command == "wait")
        co_await RealSeconds(ReadNumber(words, "seconds"));
    else if (command == "tap")
        co_await Tap(rest);
    else if (command == "swipe")
        co_await Swipe(rest);
    else if (command == "hold") {
        if (!GameHooks().swipe) throw DataError("there is nothing to swipe on");
        // The finger stays down at the end of the way, until a release command or another gesture
        // lifts it.
        co_await Pass(GameHooks().swipe(rest), false);
    } else if (command == "release") {
        Pointer::Release(_finger);
        co_await NextFrame();
    } else if (command == "write") {
        Keys::FeedText(rest);
        co_await NextFrame();
    } else if (command == "key") {
        // Down and up come within one frame.
        Keys::Feed(rest, true);
        Keys::Feed(rest, false);
        co_await NextFrame();
    } else if (command == "drag") {
        words >> object;
        float x = ReadNumber(words, "x"), y = ReadNumber(words, "y");
        co_await Drag(object, {x, y});
    } else if (command == "until") {
        words >> object;
        co_await UntilShown(object, ReadNumber(words, "seconds"));
    } else if (command == "shot") {
        // Waits until the frame has ended, so that the hook finds it complete.
        co_await EndOfFrame();
        if (GameHooks().shot) GameHooks().shot(rest);
    } else if (command == "print") {
        auto shown = FindShown(rest);
        auto text = shown ? shown->GetDown<Text>() : Ref<Text>();
        if (!text) throw DataError("there is no text that shows");
        std::string line = text->text;
        // One print gives one line, also for a text of several lines.
        std::ranges::replace(line, '\n', ' ');
        fmt::print("{}\n", line);
        // Whoever reads through a pipe gets the line now and not when a buffer is full.
        std::fflush(stdout);
    } else if (command == "screen") {
        fmt::print("{}\n", GameHooks().screen ? GameHooks().screen() : "");
        std::fflush(stdout);
    } else
        throw DataError("there is no such command");
}

Task<> Driver::Tap(std::string name) {
    auto object = FindShown(name);
    if (!object) throw DataError("it does not show");
    Vector2 screen = View::ToScreen(CentreOf(*object));
    auto hit = Pointer::Hit(screen);
    if (!hit) throw DataError("nothing there takes touches");
    // The touch may land on a part inside the named object or on something around it, as with a
    // label in a button. Anything else lies in front of it.
    if (!hit->IsWithin(*object) && !object->IsWithin(*hit))
        throw DataError(fmt::format("it is covered by {}", hit->Path()));
    co_await Rest(screen);
    Pointer::Release(_finger);
    co_await NextFrame();
}

// A finger stays a moment where it comes down, and is never quite still.
Task<> Driver::Rest(Vector2 screen) {
    Pointer::Press(screen);
    for (float tremble : {1.0f, -1.0f, 1.0f}) {
        co_await NextFrame();
        // The last tremble leaves the finger at (1, -1) from the point, and Tap lets go there.
        Pointer::Move(_finger = screen + Vector2{tremble, -tremble});
    }
    co_await NextFrame();
}

Task<> Driver::Drag(std::string name, Vector2 way) {
    auto object = FindShown(name);
    if (!object) throw DataError("it does not show");
    Vector2 from = CentreOf(*object);
    // The way is given in interface units, while Pass takes world points.
    co_await Pass({from, from + way / Transform::UnitsPerWorldUnit});
}

Task<> Driver::Swipe(std::string letters) {
    if (!GameHooks().swipe) throw DataError("there is nothing to swipe on");
    co_await Pass(GameHooks().swipe(letters));
}

// Some steps on each stretch, as a finger makes them.
Task<> Driver::Pass(std::vector<Vector2> world, bool release) {
    // The first and last points are used below, so there must be at least one. With just one the
    // finger only rests there.
    if (world.empty()) throw DataError("there is no way to pass");
    constexpr int steps = 6;
    co_await Rest(View::ToScreen(world.front()));
    for (std::size_t i = 1; i < world.size(); ++i)
        for (int step = 1; step <= steps; ++step) {
            // One step a frame: step 3 of 6 is halfway and step 6 is the point itself, so three
            // points take 12 frames of moving. Each point is turned into screen units only when
            // its turn comes.
            Pointer::Move(View::ToScreen(Lerp(world[i - 1], world[i], static_cast<float>(step) / steps)));
            co_await NextFrame();
        }
    // Kept even when the finger stays down, since the release command needs it.
    _finger = View::ToScreen(world.back());
    if (!release) co_return;
    Pointer::Release(_finger);
    co_await NextFrame();
}

Task<> Driver::UntilShown(std::string name, float seconds) {
    double end = Clock::RealTime() + seconds;
    // Looks before it tests the time, so even 0 seconds succeed for what already shows.
    while (!FindShown(name)) {
        if (Clock::RealTime() >= end) throw DataError("it did not show");
        co_await NextFrame();
    }
}

} // namespace Engine
