#pragma once

#include <compare>
#include <cstdint>
#include <functional>
#include <string>
#include <string_view>

namespace Engine {

// A date with a time of day, as clocks show it: ticks of 100 ns since 0001-01-01 00:00.
struct DateTime {
    enum class Kind {
        Unspecified,
        Utc,
        Local,
        LocalSummer, // the first pass of the hour that autumn repeats
    };
    static constexpr std::int64_t TicksPerSecond = 10'000'000;
    static constexpr std::int64_t TicksPerDay = 86'400 * TicksPerSecond;

    std::int64_t ticks = 0;
    Kind kind = Kind::Unspecified;

    static DateTime Now();
    static DateTime Today(); // midnight
    static DateTime Of(int year, int month, int day, int hour = 0, int minute = 0, int second = 0);
    static DateTime Parse(std::string_view text); // "2026-12-22" or "2026-12-22T10:00[:00]"; throws

    // Stored form of the game's date numbers and texts: UTC ticks for a local time. 0 is no date.
    std::int64_t ToBinary() const;
    static DateTime FromBinary(std::int64_t stored);

    DateTime ToLocal() const; // of a UTC time
    DateTime ToUtc() const;

    int Year() const;
    int Month() const;
    int Day() const;
    int Hour() const { return static_cast<int>(ticks / (3600 * TicksPerSecond) % 24); }
    int Minute() const { return static_cast<int>(ticks / (60 * TicksPerSecond) % 60); }
    int Second() const { return static_cast<int>(ticks / TicksPerSecond % 60); }
    int DayOfWeek() const { return static_cast<int>((ticks / TicksPerDay + 1) % 7); } // Sunday is 0
    DateTime Date() const { return {ticks - ticks % TicksPerDay, kind}; }

    DateTime AddSeconds(double seconds) const;
    DateTime AddDays(double days) const { return AddSeconds(days * 86'400); }
    DateTime AddMonths(int months) const;
    std::string ToText() const; // "2026-12-22T10:00:00"

    // By what the clock shows; the kind does not count.
    friend auto operator<=>(const DateTime& a, const DateTime& b) { return a.ticks <=> b.ticks; }
    friend bool operator==(const DateTime& a, const DateTime& b) { return a.ticks == b.ticks; }
    friend double SecondsBetween(const DateTime& from, const DateTime& to) {
        return static_cast<double>(to.ticks - from.ticks) / TicksPerSecond;
    }

    // Where "now" comes from, in UTC ticks; without one the system's clock.
    static void SetClock(std::function<std::int64_t()> utcTicks);
    // "Europe/Berlin"; empty for the system's.
    static void SetZone(const std::string& name);
};

int DaysInMonth(int year, int month);

} // namespace Engine
