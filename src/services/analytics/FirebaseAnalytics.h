#pragma once

#include "services/analytics/GuardedAnalytics.h"
#include "services/cloud/FirebaseService.h"

namespace Quillmere {

// Analytics of the services in the cloud. Levels and currencies go in its standard reports alone.
class FirebaseAnalytics : public GuardedAnalytics {
public:
    explicit FirebaseAnalytics(Ref<FirebaseService> firebaseService)
        : _firebaseService(std::move(firebaseService)) {}
    void SetUserCardParameter(const std::string& name, const std::string& value);

protected:
    bool IsReady() const override { return _firebaseService->Initialized(); }
    void Report(const EventData& event) override;
    std::string CrashKey() const override { return "firebase_event_content"; }

private:
    bool ReportSpecial(const EventData& event); // false when there is no standard report
    void ReportLevelEnd(const EventData& event);
    void ReportChange(const EventData& event);

    Ref<FirebaseService> _firebaseService;
    std::string _currentAreaName; // of the level started last
};

} // namespace Quillmere
