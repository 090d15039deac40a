#pragma once

#include "core/timers/TimeProperty.h"

namespace Quillmere {

// Small tests from which the settings of ads and offers are made. One that is not in use never stands in the
// way: what opens is open, and what blocks or caps does not.

struct OpenLevelCondition {
    bool _use = false;
    int _openLevel = 0;
    static void Describe(TypeBuilder& type);
    bool IsOpenLevelAchieved(int level) const { return !_use || level >= _openLevel; }
};

struct SessionCompletedLevelCountCondition {
    bool _use = false;
    int _sessionCompletedLevelCount = 1;
    static void Describe(TypeBuilder& type);
    bool IsCompletedLevelCountAchieved(int count) const {
        return !_use || count >= _sessionCompletedLevelCount;
    }
};

struct MistakesCondition {
    bool _use = false;
    int _mistakesCount = 0;
    static void Describe(TypeBuilder& type);
    bool IsMistakesCountAchieved(int mistakes) const { return !_use || mistakes >= _mistakesCount; }
};

struct BlockLevelCondition {
    bool _use = false;
    int _blockLevel = 0;
    static void Describe(TypeBuilder& type);
    bool IsBlockLevelAchieved(int level) const { return _use && level >= _blockLevel; }
};

struct DimondsCondition {
    bool _use = false;
    int _dimondsCount = 0;
    static void Describe(TypeBuilder& type);
    bool IsDimondsBlockAchieved(int diamonds) const { return _use && diamonds >= _dimondsCount; }
};

// So many in a calendar day.
struct DailyCapCondition {
    bool _use = false;
    int _cap = 0;
    static void Describe(TypeBuilder& type);
    bool IsCapAchieved(int count) const { return _use && count >= _cap; }
    bool IsCapTimePassed(const DateTime& lastUsedTime) const {
        return !_use || lastUsedTime.Date() < DateTime::Today();
    }
};

// So many in a length of time.
struct CustomTimeCapCondition {
    bool _use = false;
    int _cap = 0;
    TimeProperty _capTime;
    static void Describe(TypeBuilder& type);
    bool IsCapAchieved(int count) const { return _use && count >= _cap; }
    bool IsCapTimePassed(double secondsPassed) const {
        return !_use || secondsPassed >= _capTime.TotalSeconds();
    }
    bool IsCapTimePassed(const DateTime& since) const {
        return IsCapTimePassed(SecondsBetween(since, DateTime::Now()));
    }
};

struct CoolDownCondition {
    bool _use = false;
    TimeProperty _coolDownTime;
    static void Describe(TypeBuilder& type);
    bool IsCoolDownPassed(double secondsPassed) const {
        return !_use || secondsPassed >= _coolDownTime.TotalSeconds();
    }
    bool IsCoolDownPassed(const DateTime& since) const {
        return IsCoolDownPassed(SecondsBetween(since, DateTime::Now()));
    }
};

// For a while after the player bought something.
struct PurchaseTimeBlockCondition {
    bool _use = false;
    TimeProperty _purchaseBlockTime;
    static void Describe(TypeBuilder& type);
    bool IsPurchaseBlockActive() const;
};

} // namespace Quillmere
