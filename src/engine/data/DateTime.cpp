/*
 * Converts between ticks, calendar dates, texts and the stored 64-bit form, with ICU giving the
 * zone's offset from UTC. Ticks count from year 1, while ICU and chrono count from 1970, so the
 * helpers shift by EpochTicks. Local times are made from UTC by ToLocal, which also notes which
 * pass of a repeated hour is meant, and ToUtc needs that note to get back. The clock and the zone
 * are shared by all dates and are not locked.
 */
#include "engine/data/DateTime.h"

#include <fmt/format.h>
#include <unicode/basictz.h>

#include <chrono>
#include <cmath>
#include <memory>
#include <stdexcept>

namespace Engine {

namespace {

using namespace std::chrono;

constexpr std::int64_t TicksPerMillisecond = 10'000;
constexpr std::int64_t EpochTicks = 719'162 * DateTime::TicksPerDay; // 1970-01-01
// The low 62 bits hold the ticks, the two above them the kind.
constexpr std::uint64_t TickBits = (std::uint64_t{1} << 62) - 1;

std::function<std::int64_t()> utcClock;
std::unique_ptr<icu::BasicTimeZone> zone;

const icu::BasicTimeZone& Zone() {
    if (!zone) DateTime::SetZone("");
    return *zone;
}

double Milliseconds(std::int64_t ticks) {
    // Rounds down before 1970 too: one tick before the epoch is millisecond -1, not 0.
    return std::floor(static_cast<double>(ticks - EpochTicks) / TicksPerMillisecond);
}

year_month_day Calendar(std::int64_t ticks) {
    // Division cuts towards zero, so a negative remainder takes off one more day: tick -1 from the
    // epoch gives 0 - 1, which is 1969-12-31.
    return sys_days(days((ticks - EpochTicks) / DateTime::TicksPerDay -
                         ((ticks - EpochTicks) % DateTime::TicksPerDay < 0)));
}

std::int64_t OffsetOfUtc(std::int64_t ticks) {
    UErrorCode status = U_ZERO_ERROR;
    std::int32_t raw = 0, summer = 0;
    Zone().getOffset(Milliseconds(ticks), false, raw, summer, status);
    return (raw + summer) * TicksPerMillisecond;
}

std::int64_t OffsetOfLocal(std::int64_t ticks, bool summerPass) {
    UErrorCode status = U_ZERO_ERROR;
    std::int32_t raw = 0, summer = 0;
    // The first choice is for an hour that spring skips, which always takes the offset before the
    // change: 02:30 in Berlin counts as +1 h, so 01:30 UTC. The second is for an hour that autumn
    // repeats, where summerPass picks the offset before the change and otherwise the one after it.
    Zone().getOffsetFromLocal(Milliseconds(ticks), UCAL_TZ_LOCAL_FORMER,
                              summerPass ? UCAL_TZ_LOCAL_FORMER : UCAL_TZ_LOCAL_LATTER, raw, summer, status);
    return (raw + summer) * TicksPerMillisecond;
}

} // namespace

void DateTime::SetClock(std::function<std::int64_t()> utcTicks) { utcClock = std::move(utcTicks); }

void DateTime::SetZone(const std::string& name) {
    auto* made = name.empty() ? icu::TimeZone::detectHostTimeZone()
                              : icu::TimeZone::createTimeZone(icu::UnicodeString::fromUTF8(name));
    std::unique_ptr<icu::BasicTimeZone> found(dynamic_cast<icu::BasicTimeZone*>(made));
    // ICU answers an unknown name with its "unknown" zone instead of null, hence the comparison.
    // The zone in use is replaced only after this check, so a bad name leaves it as it was.
    if (!found || (!name.empty() && *found == icu::TimeZone::getUnknown()))
        throw std::invalid_argument("Unknown time zone " + name);
    zone = std::move(found);
}

DateTime DateTime::Now() {
    if (utcClock) return DateTime{utcClock(), Kind::Utc}.ToLocal();
    auto since = system_clock::now().time_since_epoch();
    return DateTime{EpochTicks + duration_cast<nanoseconds>(since).count() / 100, Kind::Utc}.ToLocal();
}

DateTime DateTime::Today() { return Now().Date(); }

DateTime DateTime::Of(int year, int month, int day, int hour, int minute, int second) {
    year_month_day date{std::chrono::year(year), std::chrono::month(static_cast<unsigned>(month)),
                        std::chrono::day(static_cast<unsigned>(day))};
    if (!date.ok() || year < 1 || year > 9999) throw std::invalid_argument("Not a date");
    return {EpochTicks + sys_days(date).time_since_epoch().count() * TicksPerDay +
                (hour * 3600LL + minute * 60 + second) * TicksPerSecond,
            Kind::Local};
}

DateTime DateTime::Parse(std::string_view text) {
    int part[6] = {};
    int count = std::sscanf(std::string(text).c_str(), "%4d-%2d-%2d%*1[T ]%2d:%2d:%2d", &part[0], &part[1],
                            &part[2], &part[3], &part[4], &part[5]);
    // The separator is read but not counted: a date alone gives 3, one with hour and minute 5.
    // Parts that were not read stay 0, which makes a bare date midnight.
    if (count < 3 || part[3] > 23 || part[4] > 59 || part[5] > 59)
        throw std::invalid_argument(fmt::format("Not a date: {}", text));
    return Of(part[0], part[1], part[2], part[3], part[4], part[5]);
}

DateTime DateTime::ToLocal() const {
    if (kind != Kind::Utc) return *this;
    std::int64_t local = ticks + OffsetOfUtc(ticks);
    // If the offset of the later pass does not lead back to the same UTC time, this is the first
    // pass. In Berlin in autumn, 00:30 UTC shows as 02:30; the later offset of 1 h would give
    // 01:30 UTC, so it is LocalSummer.
    bool firstPass = local - OffsetOfLocal(local, false) != ticks;
    return {local, firstPass ? Kind::LocalSummer : Kind::Local};
}

DateTime DateTime::ToUtc() const {
    if (kind == Kind::Utc) return *this;
    return {ticks - OffsetOfLocal(ticks, kind == Kind::LocalSummer), Kind::Utc};
}

std::int64_t DateTime::ToBinary() const {
    if (kind == Kind::Unspecified || kind == Kind::Utc)
        return static_cast<std::int64_t>(static_cast<std::uint64_t>(ticks) |
                                         (static_cast<std::uint64_t>(kind) << 62));
    // LocalSummer needs no bit of its own, as ToLocal finds the pass again from the UTC ticks.
    // These can be negative early in year 1, and the mask then wraps them by 2^62.
    return static_cast<std::int64_t>((static_cast<std::uint64_t>(ToUtc().ticks) & TickBits) |
                                     (std::uint64_t{1} << 63));
}

DateTime DateTime::FromBinary(std::int64_t stored) {
    auto bits = static_cast<std::uint64_t>(stored);
    auto ticks = static_cast<std::int64_t>(bits & TickBits);
    constexpr std::int64_t end = 3'652'059 * TicksPerDay; // 10000-01-01
    if (bits >> 63) {
        if (ticks > end) ticks -= std::int64_t{1} << 62; // the first hours of the calendar, east of Greenwich
        DateTime local = DateTime{ticks, Kind::Utc}.ToLocal();
        // Near either end of the calendar the zone's offset can push the time out of range; it
        // then reads as no date.
        return local.ticks < 0 || local.ticks >= end ? DateTime{} : local;
    }
    return ticks >= end ? DateTime{} : DateTime{ticks, (bits >> 62) ? Kind::Utc : Kind::Unspecified};
}

int DateTime::Year() const { return static_cast<int>(Calendar(ticks).year()); }
int DateTime::Month() const { return static_cast<int>(static_cast<unsigned>(Calendar(ticks).month())); }
int DateTime::Day() const { return static_cast<int>(static_cast<unsigned>(Calendar(ticks).day())); }

DateTime DateTime::AddSeconds(double seconds) const {
    return {ticks + std::llround(seconds * TicksPerSecond), kind};
}

DateTime DateTime::AddMonths(int months) const {
    // Months are counted from year 0 with January as 0: December 2026 plus 1 is 2026 * 12 + 11 + 1
    // = 24324, which splits into year 2027 and month 0. The day is cut to the new month's length,
    // so January 31 plus 1 month is the last of February.
    int month = Year() * 12 + Month() - 1 + months;
    DateTime moved = Of(month / 12, month % 12 + 1, std::min(Day(), DaysInMonth(month / 12, month % 12 + 1)));
    return {moved.ticks + ticks % TicksPerDay, kind};
}

std::string DateTime::ToText() const {
    return fmt::format("{:04}-{:02}-{:02}T{:02}:{:02}:{:02}", Year(), Month(), Day(), Hour(), Minute(),
                       Second());
}

int DaysInMonth(int year, int month) {
    auto last =
        std::chrono::year(year) / std::chrono::month(static_cast<unsigned>(month)) / std::chrono::last;
    return static_cast<int>(static_cast<unsigned>(last.day()));
}

} // namespace Engine
