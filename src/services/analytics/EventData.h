#pragma once

#include "core/data/RewardEnums.h"
#include "engine/base/Ref.h"
#include "services/analytics/Parameter.h"

#include <vector>

namespace Quillmere {

class AnalyticsService;

// One event: made by the analytics service, filled in a chain of calls and sent once.
class EventData {
public:
    EventData(Events eventName, Ref<AnalyticsService> service)
        : _eventName(eventName), _service(std::move(service)) {}

    EventData& AddParameter(Parameters parameter, Parameter::Value value, bool track = true);
    EventData& AddCustomParameter(std::string name, Parameter::Value value, bool track = true);
    EventData& EnableWithoutCustomEventHandler();
    EventData& SetStoryProgress();
    EventData& SetRenovationProgress();
    EventData& SetGameProgress();
    EventData& SetPurchase(const std::string& transactionId, const std::string& productId, double price,
                           const std::string& currencyCode);
    EventData& SetChestProgress(ChestType chestType);
    void SendEvent();

    Events EventName() const { return _eventName; }
    const std::vector<Parameter>& SettedParameters() const { return _parameters; }
    bool WithoutCustomEventHandler() const { return _withoutCustomEventHandler; }

    // The first of that kind or name; none gives null, and the getters throw.
    const Parameter* GetParameter(Parameters parameter) const;
    const Parameter* GetParameter(std::string_view customName) const;
    int GetInt(Parameters parameter) const { return Get<int>(parameter); }
    float GetFloat(Parameters parameter) const { return Get<float>(parameter); }
    double GetDouble(Parameters parameter) const { return Get<double>(parameter); }
    std::string GetString(Parameters parameter) const { return Get<std::string>(parameter); }
    // Currencies and boosters: the first, or null, and all of them.
    const Parameter* TryGetVirtualCurrency() const;
    std::vector<Parameter> TryGetVirtualCurrencies() const;

private:
    template <class T> T Get(Parameters parameter) const;

    std::vector<Parameter> _parameters;
    Events _eventName;
    bool _sended = false, _withoutCustomEventHandler = false;
    Ref<AnalyticsService> _service;
};

} // namespace Quillmere
