#pragma once

#include "core/Quillmere.h"
#include "engine/async/Scheduler.h"
#include "engine/async/Task.h"

#include <map>
#include <string>

namespace Quillmere {

// The services in the cloud as a whole, and the values that the game's operators set there. This one is
// local: there are none, unless they are put in.
class CloudSuite : public Entity {
public:
    std::map<std::string, std::string> remoteValues;
    std::string crashUserId; // whom reports of crashes name
    bool isAvailable = true, isFetched = true;
    bool collectsAnalytics = false;

    Task<bool> CheckDependencies() {
        co_await NextFrame();
        co_return isAvailable;
    }
    Task<bool> Fetch() {
        co_await NextFrame();
        co_return isFetched;
    }
    Task<std::map<std::string, std::string>> Activate() {
        co_await NextFrame();
        co_return remoteValues;
    }
};

} // namespace Quillmere
