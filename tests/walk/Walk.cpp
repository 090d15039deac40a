/*
 * Plays the game in sessions, with a new GameRun for each, and collects whatever goes wrong. Play
 * picks the length of a session and the time away after it; PlayUntil sets the clock, starts the
 * game and lets the player act, with the senses, the error log and the ledger asked after his
 * deeds. _latest and _beforeStep carry his possessions over to the next start, where they are
 * compared.
 */
#include "walk/Walk.h"

#include "core/data/Data.h"
#include "core/services/GlobalServiceBase.h"
#include "engine/async/AtExit.h"
#include "engine/data/DateTime.h"
#include "engine/data/Log.h"
#include "engine/platform/Device.h"
#include "engine/platform/Preferences.h"
#include "engine/platform/Random.h"
#include "services/analytics/AnalyticsService.h"
#include "walk/Senses.h"

#include <fmt/format.h>

#include <mutex>

using namespace Engine;

namespace {

// The errors that the game writes, from whatever thread.
struct ErrorLines {
    std::mutex lock;
    std::vector<std::string> lines;

    ErrorLines() {
        Log::Listen([this](Log::Level level, const std::string& line) {
            std::scoped_lock guard(lock);
            if (level == Log::Level::Error) lines.push_back(line);
        });
    }
    // The listener holds a pointer to this object and must be gone before it is.
    ~ErrorLines() { Log::Listen({}); }
    std::vector<std::string> Take() {
        std::scoped_lock guard(lock);
        return std::exchange(lines, {});
    }
};

} // namespace

void Walk::Play(double seconds) {
    // However Play is left, the clock is set back for whatever runs next.
    AtExit<void (*)()> clock{[] { DateTime::SetClock({}); }};
    for (double end = _played + seconds; _played < end;) {
        // A session is meant to last 40 to 330 seconds, cut short where the whole time ends.
        PlayUntil(std::min(end, _played + 40 + 10 * _player.Pick(30)));
        // After about half of the sessions he stays away, for 0 to 59 hours.
        if (_player.Pick(2)) _away += 3600.0 * _player.Pick(60);
    }
}

// Now and then it is wrong, for one start or some more.
void Walk::LookAtClock() {
    // The count begins at 0, so the first start draws at once. A draw of 3 holds for this start
    // and the two after it.
    if (--_startsWithThatClock > 0) return;
    constexpr double hour = 3600, day = 24 * hour;
    constexpr double errors[] = {-400 * day, -day, -2 * hour, 2 * hour, day, 400 * day};
    // A wrong clock is always followed by a right one, and a right one turns wrong once in twelve
    // draws.
    bool isWrong = _clockAhead == 0 && _player.Pick(12) == 0;
    _clockAhead = isWrong ? errors[_player.Pick(std::size(errors))] : 0;
    _startsWithThatClock = 1 + _player.Pick(3);
}

void Walk::PlayUntil(double end) {
    LookAtClock();
    // Time played and time away both count on from session to session: after 100 seconds of play
    // and two hours away, the game starts 2:01:40 later than at first.
    DateTime begin = DateTime::Parse("2026-12-22T10:00").ToUtc().AddSeconds(_played + _away + _clockAhead);
    DateTime::SetClock([begin] { return begin.AddSeconds(Clock::RealTime()).ticks; });
    // Made before the game, so that it also hears the errors of the start; they are taken after
    // the first deed.
    ErrorLines errors;
    auto prepare = [this](auto&) {
        Random::Seed(_seed);
        Part<Device>().applicationVersion = "2.0"; // whose newcomers begin with a room
        Preferences::KeepLanguage(SystemLanguage());
    };
    GameRun game(_folder, prepare, GameRun::Videos::AsShipped);
    Quillmere::Service<Quillmere::AnalyticsService>()->AddPlugin(_ledger);
    _ledger->Begin();
    CompareAtStart();
    _player.SitDown(game);
    while (_played + Clock::RealTime() < end && _player.StuckFor() < LongestStop) {
        // The senses are asked only when all could come to rest; in the middle of a movement much
        // looks wrong.
        if (_player.Act())
            for (const auto& fault : WhatStaysWrong(game)) Complain(fault);
        for (const auto& line : errors.Take()) Complain("An error: " + line);
        _ledger->Close();
        for (const auto& fault : _ledger->TakeFaults()) Complain(fault);
        Remember();
    }
    if (_player.StuckFor() >= LongestStop) Complain("Stuck on " + _player.Surroundings());
    _played += Clock::RealTime();
}

void Walk::Remember() {
    Possessions now = Possessions::Now();
    if (now.story < _latest->story || now.built < _latest->built)
        Complain(fmt::format("Undone: {}; before: {}", now.Tell(), _latest->Tell()));
    // Kept for CompareAtStart: a restart may bring back the state before this step, if it was not
    // yet saved as a whole.
    if (now.story != _latest->story || now.level < _latest->level) _beforeStep = _latest;
    _latest = now;
}

void Walk::CompareAtStart() {
    Possessions now = Possessions::Now();
    // At the very first start there is nothing to compare with.
    if (_latest && now != *_latest && now != _beforeStep)
        Complain(fmt::format("After a restart: {}; before: {}", now.Tell(), _latest->Tell()));
    _latest = now;
}

const char* Walk::SystemLanguage() const {
    constexpr const char* tags[] = {"en", "ru", "tr", "de", "fr", "es", "pt"};
    // Seeds 1 to 7 go through the list in order, and 8 begins again with "en". Seed 0 wraps round
    // but still lands inside the list.
    return tags[(_seed - 1) % std::size(tags)];
}
