#pragma once

#include "core/services/BaseService.h"
#include "services/analytics/AnalyticsPluginsBase.h"
#include "services/analytics/EventData.h"

namespace Quillmere {

// Makes the game's events and passes each to every back-end, in their order.
class AnalyticsService : public BaseService {
public:
    void Initialize() override;
    void OnSceneLoading() override { _plugins.OnSceneLoading(); }
    void Dispose() override { _plugins.Dispose(); }

    // It carries the player's level from the start.
    EventData CreateEvent(Events eventName);
    void SendEvent(const EventData& event) { _plugins.SendEvent(event); }
    void AddPlugin(std::shared_ptr<IAnalytics> plugin) { _plugins.RegisterAnalytics(std::move(plugin)); }
    template <class T> T* GetAnalyticsPlugin() const { return _plugins.GetAnalyticsPlugin<T>(); }

private:
    AnalyticsPluginsBase _plugins;
};

} // namespace Quillmere
