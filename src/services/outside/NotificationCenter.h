#pragma once

#include "core/Quillmere.h"
#include "engine/data/DateTime.h"

#include <string>
#include <vector>

namespace Quillmere {

// On a locked screen: all of it, that there is one, or nothing.
enum class LockScreenVisibility { Public, Private, Secret };

struct LocalNotification {
    std::string title, body;
    int identifier = 0;
    std::string channel;
    DateTime when;
    bool repeats = false;

    // Those of one channel are shown together. Some devices know them by a number, others by a thread.
    struct Group {
        int id = 0;
        std::string channelGroup, title, message, thread, category;
    };
    Group group{};
    LockScreenVisibility visibility = LockScreenVisibility::Private;
};

// What the device shows while the game is closed. This one is local: it keeps the plan and shows nothing.
class NotificationCenter : public Entity {
public:
    std::vector<LocalNotification> pending;
    bool isEnabled = false;

    void RemoveAll() { pending.clear(); }
    void Add(LocalNotification notification) { pending.push_back(std::move(notification)); }
};

} // namespace Quillmere
