#pragma once

#include "core/Quillmere.h"
#include "engine/async/Scheduler.h"
#include "engine/async/Task.h"
#include "engine/base/Event.h"

#include <optional>
#include <string>
#include <vector>

namespace Quillmere {

// The social network that players log in with. This one is local: nobody can, unless he is put in.
class SocialNetwork : public Entity {
public:
    struct AccessToken {
        std::string text, userId;
    };
    Event<bool> GameShown;                // false while the network's own pages cover the game
    std::optional<AccessToken> player;    // who answers the login; none refuses
    std::optional<AccessToken> token;     // of who is logged in, also from an earlier run
    std::vector<std::string> permissions; // that were granted with it
    bool isInitialized = true, isReachable = true;

    void Initialize(Action whenDone) {
        isInitialized = isReachable;
        whenDone();
    }
    void ActivateApp() {} // it would count the start of the game

    Task<bool> LogIn(std::vector<std::string> asked) {
        co_await NextFrame();
        token = player;
        if (token) permissions = std::move(asked);
        co_return token.has_value();
    }
    void LogOut() { token.reset(); }
    bool IsLoggedIn() const { return token.has_value(); }
};

} // namespace Quillmere
