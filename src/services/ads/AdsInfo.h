/*
 * Records when and how often ads of one kind were shown, and answers whether a daily cap holds. A
 * show is recorded by SetShowTime and IncreaseShowCount together. A default DateTime stands for no
 * show yet.
 */
#pragma once

#include "core/Numbers.h"
#include "services/ads/Conditions.h"

namespace Quillmere {

// When ads of one kind were shown. The first time and the count belong to the current span of a cap.
class AdsInfo : public Entity {
public:
    const DateTime& LastShowTime() const { return _lastShowTime; }
    const DateTime& FirstShowTime() const { return _firstShowTime; }
    const DateTime& SessionLastShowTime() const { return _sessionLastShowTime; }
    int ShowCount() const { return _showCount; }
    double LastShownTimeInTotalSeconds() const { return SecondsBetween({}, _lastShowTime); }
    double FirstShownTimeInTotalSeconds() const { return SecondsBetween({}, _firstShowTime); }
    double SecondsPassedAfterPreviousShow() const { return SecondsBetween(_lastShowTime, DateTime::Now()); }

    void SetShowTime() {
        _lastShowTime = _sessionLastShowTime = DateTime::Now();
        // Only the first show of a span sets this, so later ones do not move the start of the
        // span.
        if (_firstShowTime == DateTime()) _firstShowTime = _lastShowTime;
    }
    void IncreaseShowCount() { Increase(_showCount); }
    void EndDay() { // the next one counts anew
        // A span that began today goes on; one from an earlier date is cleared.
        if (_firstShowTime.Date() == DateTime::Today()) return;
        ResetFirstShownTime();
        ResetShowCount();
    }
    // Below the cap nothing is cleared, whatever the date.
    void EndCappedDay(const DailyCapCondition& cap) {
        if (cap.IsCapAchieved(_showCount)) EndDay();
    }
    // With a cap of 3 and a count of 3, this is true if the first show was today and false if it
    // was yesterday. A cap not in use never holds.
    bool IsCapped(const DailyCapCondition& cap) const {
        return cap.IsCapAchieved(_showCount) && !cap.IsCapTimePassed(_firstShowTime);
    }
    void ResetFirstShownTime() { _firstShowTime = {}; }
    // Leaves the last show time of the session as it is.
    void ResetLastShowTime() { _lastShowTime = {}; }
    void ResetShowCount() { _showCount = 0; }

protected:
    DateTime _lastShowTime, _firstShowTime, _sessionLastShowTime;
    int _showCount = 0;
};

} // namespace Quillmere
