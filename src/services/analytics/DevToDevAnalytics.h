#pragma once

#include "core/services/ServiceInterfaces.h"
#include "engine/base/Ref.h"
#include "services/analytics/GuardedAnalytics.h"

namespace Quillmere {

class CurrencyService;

// Product analytics: progress through levels, currencies, purchases, tutorials, and a card of each player.
class DevToDevAnalytics : public GuardedAnalytics, public IInitializable {
public:
    void Initialize() override;
    void SetUserCardParameter(const std::string& name, const std::string& value) {
        facility.userCard[name] = value;
    }
    void SetUserCardParameter(const std::string& name, int value) {
        SetUserCardParameter(name, std::to_string(value));
    }
    std::string GetUserCardParameter(const std::string& name) const { // as the provider has it
        auto known = facility.userCard.find(name);
        return known == facility.userCard.end() ? "" : known->second;
    }

protected:
    void Report(const EventData& event) override;
    std::string CrashKey() const override { return "dev_to_dev_event_content"; }

private:
    void ReportSpecial(const EventData& event);
    void ReportLevelEnd(const EventData& event);
    void ReportTutorial(const std::string& name);
    void ReportChange(const EventData& event);

    Ref<CurrencyService> _currencyService;
    std::string _currentAreaName; // of the level started last
};

} // namespace Quillmere
