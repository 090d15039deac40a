/*
 * Plays the game at random like an impatient person, to be driven by repeated calls of Act. Each
 * turn looks at what can be touched, picks a swipe, tap, drag or mini-game move by chance, lets
 * the hand carry it out and then pauses. A change in what is seen resets a clock; when nothing has
 * changed for longer than Patience, the choices shift towards trying things in turn. The latest
 * deeds are kept as text, to be told afterwards.
 */
#include "walk/HastyPlayer.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "engine/async/Clock.h"
#include "engine/data/Log.h"
#include "engine/render/View.h"
#include "engine/ui/DrawOrder.h"
#include "engine/ui/Graphic.h"
#include "engine/ui/Pointer.h"
#include "minigames/MiniGameController.h"
#include "walk/MiniGameWays.h"
#include "walk/WordsToSwipe.h"

#include <fmt/format.h>

#include <set>

using namespace Engine;

constexpr double Patience = 8; // seconds, after which everything is tried in turn
constexpr std::size_t DeedsToTell = 60;

// Habits, the last tap and the counter for trying in turn are not reset here, so they carry over
// from one game to the next.
void HastyPlayer::SitDown(GameRun& game) {
    _game = &game;
    _hand.Take();
    _surroundings.clear();
    _changedAt = 0;
    Note("-- the game starts");
}

double HastyPlayer::StuckFor() const { return Clock::RealTime() - _changedAt; }

void HastyPlayer::Note(const std::string& deed) {
    Log::Info("Player: {}", deed);     // among what the game tells
    if (StuckFor() > Patience) return; // what led there tells more
    _deeds.push_back(fmt::format("{:8.2f} {}", Clock::RealTime(), deed));
    if (_deeds.size() > DeedsToTell) _deeds.pop_front();
}

std::string HastyPlayer::LastDeeds() const {
    std::string all;
    for (const auto& deed : _deeds) all += deed + "\n";
    return all;
}

static bool TakesFingers(const Object& one) {
    return one.Get<IPointerClick>() || one.Get<IPointerDown>() || one.Get<IPointerDrag>();
}

// Everything that a finger on its middle would reach, the topmost first.
std::vector<HastyPlayer::Thing> HastyPlayer::TouchableThings() {
    std::vector<Thing> things;
    std::set<const Object*> seen;
    for (const Shown& shown : DrawOrder::Collect()) {
        if (!shown.touches || !shown.CanBeSeen()) continue;
        // A graphic often lies inside the thing that reacts, so the search climbs to the nearest
        // parent that takes fingers.
        const Object* one = &shown.graphic->Host();
        while (one && !TakesFingers(*one)) one = one->Parent().Find();
        // Several graphics may belong to one button, which is listed once.
        if (!one || !seen.insert(one).second) continue;
        Vector2 middle = View::ToScreen(one->ToWorld(one->LocalRect().Centre()));
        // What lies under something else at its middle is left out, since a tap there would reach
        // the other thing.
        auto hit = Pointer::Hit(middle);
        if (hit && hit->IsWithin(*one)) things.push_back({one->Path(), middle});
    }
    std::ranges::reverse(things);
    return things;
}

void HastyPlayer::LookAround() {
    _things = TouchableThings();
    std::vector<Vector2> places;
    for (const auto& thing : _things) places.push_back(thing.screen);
    _hand.Reach(std::move(places));
    // This text stands for the whole view: screen, number of words left and names of things. If it
    // equals the last one, nothing has happened and the clock runs on.
    std::string seen = fmt::format("{}, {} words left:", Screen(), WordsToSwipe().size());
    for (const auto& thing : _things) seen += " " + thing.path.substr(thing.path.rfind('/') + 1);
    if (seen == _surroundings) return;
    _surroundings = seen;
    // Set before the note, because Note keeps no deeds while the player counts as stuck.
    _changedAt = Clock::RealTime();
    Note("-- " + seen.substr(0, 300));
}

static bool IsMiniGame() {
    auto manager = Quillmere::GameManager::Instance();
    return manager && manager->GetMiniGameController()->IsActiveGame;
}

bool HastyPlayer::Act() {
    LookAround();
    if (IsMiniGame() && StuckFor() < Patience && Pick(20)) // he tries before he gives up
        std::erase_if(_things, [](const Thing& thing) { return thing.path.ends_with("/Skip"); });
    try {
        // When stuck, two turns in three go to TryNext and the rest to the ordinary choice. There,
        // 7 in 10 try a swipe or a task, and a touch follows if neither was possible.
        if (StuckFor() > Patience && Pick(3))
            TryNext();
        else if (!(Pick(10) < 7 && (SwipeAny() || ConfirmTask())))
            TouchSomething();
    } catch (const std::exception& error) { // what was meant went away meanwhile
        Note(error.what());
    }
    bool rests = Pick(StuckFor() > Patience ? 20 : 5) == 0;
    if (rests)
        _hand.Pause(2, 4);
    else
        _hand.Pause(0.05, 1.5);
    return rests;
}

// WhatLeadsOn ends in a pick from _things, so it must not be called while that list is empty; the
// condition before the tap sees to it.
void HastyPlayer::TouchSomething() {
    if (IsMiniGame() && Pick(4))
        PlayMiniGame();
    else if (!_things.empty() && Pick(10))
        Tap(Pick(2) ? OneOf(_things) : WhatLeadsOn());
    else
        Drag();
}

// Now and then someone in a hurry wants more than the next level.
const HastyPlayer::Thing* HastyPlayer::Wish() {
    // The entries are compared with the ends of paths, so "/Play" needs the whole name while
    // "Open" fits longer names too. Face fills two of the four places for RoomScreen.
    static const std::map<std::string, std::vector<const char*>> wishes{
        {"MainScreen", {"Face", "Chests", "Calendar", "Journal", "OpenMap", "Diamonds"}},
        {"RoomScreen", {"Face", "Face", "Chests", "Leave"}},
        {"ChestsScreen", {"OpenFree", "Open", "Unpack", "Skip", "GetMore"}},
        {"ChestsShopScreen", {"Buy1", "Buy2"}},
        {"CalendarScreen", {"/Play"}},
        {"ScreenLevelCompleted", {"TaskButton", "Hub"}},
        {"JournalScreen", {"/Start", "Tab"}},
    };
    auto known = wishes.find(Screen());
    if (known == wishes.end()) return nullptr;
    const char* wish = OneOf(known->second);
    std::vector<const Thing*> found;
    for (const auto& thing : _things)
        if (thing.path.ends_with(wish)) found.push_back(&thing);
    // The result points into _things and is good until the next look around. Null means no wish
    // for this screen or none of its things present.
    return found.empty() ? nullptr : OneOf(found);
}

const HastyPlayer::Thing& HastyPlayer::WhatLeadsOn() {
    // The order of the names decides before the order of the things: with /Next and /Close both
    // there, /Next is taken.
    auto find = [this](std::initializer_list<const char*> names) -> const Thing* {
        for (const char* name : names)
            for (const auto& thing : _things)
                if (thing.path.ends_with(name)) return &thing;
        return nullptr;
    };
    if (Pick(3) == 0)
        if (auto thing = Wish()) return *thing;
    if (auto thing =
            find({"/TakeLook", "/Next", "/Play", "/Claim", "/Continue", "/Go", "/Dark", "/Tap", "/Close"}))
        return *thing;
    return OneOf(_things);
}

void HastyPlayer::Tap(const Thing& thing) {
    Note("tap " + thing.path);
    _hand.Tap(thing.screen);
    // Remembers where the tap after the last one went. After tapping A and then B, the place of B
    // is stored under A.
    if (!_lastTap.empty()) _habits[_lastTap] = thing.screen;
    _lastTap = thing.path;
    if (Pick(6) == 0) TapFromHabit(thing.path);
}

// He knows where to tap next, whether it is there already or not.
void HastyPlayer::TapFromHabit(const std::string& after) {
    // The place may be out of date, which is intended: the tap goes there unchecked and does not
    // alter the habits.
    auto place = _habits.find(after);
    if (place == _habits.end()) return;
    _hand.Pause(0.05, 1.5);
    Note(fmt::format("tap at {:.0f} {:.0f}, as always", place->second.x, place->second.y));
    _hand.Tap(place->second);
}

void HastyPlayer::Drag() {
    Vector2 size = View::Pixels();
    auto somewhere = [&] {
        if (!_things.empty() && Pick(2)) return OneOf(_things).screen;
        return Vector2{size.x * static_cast<float>(Pick(100)) / 100,
                       size.y * static_cast<float>(Pick(100)) / 100};
    };
    Vector2 from = somewhere(), to = somewhere();
    // Ways are given in world points, and the hand turns them back into pixels.
    Stroke("drag", {View::ToWorld(from), View::ToWorld(to)});
}

void HastyPlayer::Stroke(const std::string& deed, const std::vector<Vector2>& way) {
    Vector2 from = View::ToScreen(way.front()), to = View::ToScreen(way.back());
    Note(fmt::format("{} from {:.0f} {:.0f} to {:.0f} {:.0f}", deed, from.x, from.y, to.x, to.y));
    _hand.Draw(way);
}

// Each thing and each word in turn.
void HastyPlayer::TryNext() {
    auto words = WordsToSwipe();
    // Also keeps the remainder below from dividing by zero.
    if (words.empty() && _things.empty()) return;
    // The counter goes on from call to call. With 3 words and 5 things, 9 gives 1, the second
    // word, and 4 gives the second thing.
    std::size_t next = _next++ % (words.size() + _things.size());
    if (next < words.size())
        Swipe(words[next]);
    else
        Tap(_things[next - words.size()]);
}

bool HastyPlayer::SwipeAny() {
    // Without a wheel or grid within reach, something probably lies above it, so 7 tries in 8 are
    // given up.
    bool isCovered = std::ranges::none_of(_things, [](const Thing& thing) {
        return thing.path.ends_with("/Wheel") || thing.path.ends_with("/LetterGrid");
    });
    if (isCovered && Pick(8)) return false;
    auto words = WordsToSwipe(true);
    if (!words.empty()) Swipe(OneOf(words));
    return !words.empty();
}

void HastyPlayer::Swipe(const std::string& word) {
    auto way = Driver::GameHooks().swipe(word);
    // An empty way has no first point to press, so nothing is drawn.
    if (!way.empty()) Stroke("swipe " + word, way);
}

// The icon of a task goes into its ring.
bool HastyPlayer::ConfirmTask() {
    auto ring = FindShown("Mark"), icon = FindShown("Panel/Icon");
    // Returning false lets Act fall back to touching something.
    if (!ring || !icon) return false;
    Stroke("confirm the task", {icon->WorldPosition(), ring->WorldPosition()});
    return true;
}

// What asks for no way of its own is put into a frame, raised, dragged or tapped.
void HastyPlayer::PlayMiniGame() {
    // Each way is taken with a chance of one half, so the first gets 1/2, the second 1/4, and
    // sometimes none is taken and the general moves below follow.
    for (const auto& way : MiniGameWays())
        if (Pick(2)) return Stroke(way.deed, way.points);
    if (_things.empty()) return;
    const Thing& thing = OneOf(_things);
    if (auto frame = FindShown("Frame"); frame && Pick(4))
        return Stroke("place " + thing.path, {View::ToWorld(thing.screen), frame->WorldPosition()});
    Vector2 place = View::ToWorld(thing.screen);
    if (Pick(3) == 0) return Stroke("raise " + thing.path, {place, place + Vector2{0.3f, 1.2f}});
    if (Pick(4) == 0) return Drag();
    Tap(thing);
}
