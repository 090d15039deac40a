#pragma once

#include "core/Quillmere.h"
#include "engine/async/Scheduler.h"
#include "engine/async/Task.h"
#include "engine/data/DataError.h"

#include <map>
#include <string>

namespace Quillmere {

// Players' accounts in the cloud, and the database that keeps one document for each. This one is local and
// lasts for a run.
class CloudStore : public Entity {
public:
    std::map<std::string, std::string> accounts; // by the token of the social network
    std::map<std::string, std::string> nodes;    // by account
    std::string signedIn;                        // the account
    bool isReachable = true;

    // The account of whoever holds that token.
    Task<std::string> SignIn(std::string socialToken) {
        co_await Answer();
        auto found = accounts.find(socialToken);
        if (found == accounts.end()) throw DataError("The cloud does not know this player");
        co_return signedIn = found->second;
    }
    void SignOut() { signedIn.clear(); }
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
