/*
 * Holds the list of back-ends and walks it for each call. Events go to all of them, while
 * Initialize, OnSceneLoading and Dispose reach just those that also implement the matching
 * interface, which dynamic_cast finds out. A back-end registered after Initialize has run is not
 * initialized by it.
 */
#pragma once

#include "core/services/ServiceInterfaces.h"
#include "services/analytics/IAnalytics.h"

#include <algorithm>
#include <memory>
#include <stdexcept>
#include <vector>

namespace Quillmere {

// The back-ends of analytics, in the order in which they hear of events.
class AnalyticsPluginsBase {
public:
    void RegisterAnalytics(std::shared_ptr<IAnalytics> analytics) {
        // Refuses the same object twice, since it would hear each event twice; two objects of one
        // class pass.
        if (std::ranges::find(_analytics, analytics) != _analytics.end())
            throw std::invalid_argument("Analytics already registered");
        _analytics.push_back(std::move(analytics));
    }
    template <class T> T* GetAnalyticsPlugin() const {
        for (const auto& one : _analytics)
            if (auto* found = dynamic_cast<T*>(one.get())) return found;
        return nullptr;
    }
    void SendEvent(const EventData& event) const;

    // For those that take part in it.
    void Initialize() {
        ForEach<IInitializable>([](auto& one) { one.Initialize(); });
    }
    void OnSceneLoading() {
        ForEach<IMainSceneLoadingHandler>([](auto& one) { one.OnSceneLoading(); });
    }
    void Dispose() {
        ForEach<IDisposable>([](auto& one) { one.Dispose(); });
    }

private:
    // The call must not register a back-end: push_back may move the vector under this loop.
    template <class T, class Call> void ForEach(Call call) {
        for (const auto& one : _analytics)
            if (auto* found = dynamic_cast<T*>(one.get())) call(*found);
    }

    std::vector<std::shared_ptr<IAnalytics>> _analytics;
};

} // namespace Quillmere
