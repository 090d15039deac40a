#pragma once

#include "core/Quillmere.h"
#include "engine/async/Scheduler.h"
#include "engine/async/Task.h"
#include "engine/data/DataError.h"

#include <map>
#include <string>

namespace Quillmere {

// The database in the cloud that keeps one document a player. This one is local and lasts for a run.
class CloudStore : public Entity {
public:
    std::map<std::string, std::string> nodes;
    bool isReachable = true;

    Task<bool> Exists(std::string id) {
        co_await Answer();
        co_return nodes.contains(id);
    }
    Task<std::string> Load(std::string id) {
        co_await Answer();
        co_return nodes.contains(id) ? nodes.at(id) : "";
    }
    void Save(const std::string& id, std::string document) { nodes[id] = std::move(document); }

private:
    Task<> Answer() {
        co_await NextFrame();
        if (!isReachable) throw DataError("The cloud does not answer");
    }
};

} // namespace Quillmere
