#pragma once

#include "engine/base/Event.h"
#include "engine/data/Enum.h"

#include <functional>
#include <string>

namespace Engine {

ENUM(Haptic, Light, Medium, Success, Warning)

// What a device offers besides screen, sound and files.
class Device {
public:
    static bool IsOnline();
    static bool OpenAddress(const std::string& address);
    static void SetClipboard(const std::string& text);
    static const std::string& Version(); // of the game
    static const std::string& BundleId();
    static std::string Language(); // of the system, such as "de"
    static std::string Id();       // made once and kept in the player's folder
    static void Vibrate(Haptic kind);

    Device();
    // A desktop's answers, which a test or a phone replaces.
    std::function<void(const std::string&)> setClipboard;
    std::function<bool(const std::string& address)> openAddress;
    std::function<bool()> isOnline;
    std::function<void(Haptic kind)> vibrate;
    std::string applicationVersion, bundleId;
    std::string openedWith;        // the address that the game was started for
    Event<std::string> linkOpened; // while it runs
};

} // namespace Engine
