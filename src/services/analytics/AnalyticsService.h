#pragma once

#include "core/services/BaseService.h"
#include "services/analytics/EventData.h"
#include "services/analytics/IAnalytics.h"

#include <memory>

namespace Quillmere {

// Makes the game's events and passes each to every back-end, in their order.
class AnalyticsService : public BaseService {
public:
    void Initialize() override;

    // It carries the player's level from the start.
    EventData CreateEvent(Events eventName);
    void SendEvent(const EventData& event);
    void AddPlugin(std::unique_ptr<IAnalytics> plugin) { _plugins.push_back(std::move(plugin)); }

    template <class T> T* GetAnalyticsPlugin() const {
        for (const auto& plugin : _plugins)
            if (auto* found = dynamic_cast<T*>(plugin.get())) return found;
        return nullptr;
    }

private:
    std::vector<std::unique_ptr<IAnalytics>> _plugins;
};

} // namespace Quillmere
