#pragma once

#include "core/data/RewardEnums.h"
#include "services/analytics/EventData.h"
#include "services/analytics/IAnalytics.h"
#include "services/outside/AnalyticsFacility.h"

namespace Quillmere {

// Base of the back-ends that turn events into reports of one provider. What fails there is logged and told to
// the reports of crashes, and nobody else notices.
class GuardedAnalytics : public IAnalytics {
public:
    AnalyticsFacility facility;

    void SendEvent(const EventData& event) final;

protected:
    using Fields = AnalyticsFacility::Fields;
    // What a change of a currency or of boosters says.
    struct Change {
        EconomicOperation operation;
        std::string currency;
        int value;
    };

    virtual bool IsReady() const { return facility.isReady; }
    virtual void Report(const EventData& event) = 0;
    virtual std::string CrashKey() const = 0; // under which reports of crashes keep the event

    static std::string WireName(const EventData& event);
    static Fields GenericPayload(const EventData& event); // without what is not tracked, and empty texts
    static Change ChangeOf(const EventData& event);
    static std::string ItemOf(const EventData& event); // what was paid for
    static std::string AreaOf(const EventData& event); // the level, as providers know it
};

} // namespace Quillmere
