/*
 * Declares the service that starts the cloud services and keeps the state of the remote
 * configuration, which other code can query through two flags.
 */
#pragma once

#include "core/services/BaseService.h"
#include "engine/async/Task.h"
#include "engine/base/Event.h"
#include "services/remote/RemoteConfigDataHandler.h"

#include <memory>

namespace Quillmere {

class FirebaseAnalytics;

// Starts the services in the cloud, and fetches the remote configuration once a run.
class FirebaseService : public BaseService {
public:
    Event<> OnInitialized;

    FirebaseService();
    void Initialize() override;
    // Needs Initialize to have run, as the handler is created there.
    void OnSceneLoading() override { _remoteConfigSetupHandler->SendAnalyticsEvents(); }
    bool Initialized() const { return _initialized; }
    // Stays false when the fetch fails or comes too late, so waiting for it needs a limit.
    bool RemoteDataReady() const { return _remoteDataReady; }
    const std::shared_ptr<FirebaseAnalytics>& Analytics() const { return _firebaseAnalytics; }

private:
    Task<> Start();
    Task<> FetchRemoteData();

    std::shared_ptr<FirebaseAnalytics> _firebaseAnalytics;
    std::unique_ptr<RemoteConfigDataHandler> _remoteConfigSetupHandler;
    bool _initialized = false, _remoteDataReady = false;
};

} // namespace Quillmere
