#pragma once

#include "core/Quillmere.h"
#include "engine/data/DateTime.h"

#include <string>
#include <vector>

namespace Quillmere {

struct LocalNotification {
    std::string title, body;
    int identifier = 0;
    std::string channel; // those of one channel are shown as a group
    DateTime when;
    bool repeats = false;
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
