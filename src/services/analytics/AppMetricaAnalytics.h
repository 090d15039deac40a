#pragma once

#include "services/analytics/GuardedAnalytics.h"

namespace Quillmere {

// Product analytics with revenue and profiles of users.
class AppMetricaAnalytics : public GuardedAnalytics {
public:
    // Reports a profile with the player's progress and this value.
    void SetUserCardParameter(const std::string& name, const Parameter::Value& value);

protected:
    void Report(const EventData& event) override;
    std::string CrashKey() const override { return "app_metrica_event_content"; }
};

} // namespace Quillmere
