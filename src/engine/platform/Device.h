#pragma once

#include "engine/base/Event.h"
#include "engine/data/Enum.h"

#include <array>
#include <functional>
#include <string>

namespace Engine {

ENUM(Haptic, Light, Medium, Success, Warning, Count)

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
    static int Vibrations(Haptic kind); // so far, as a desktop can only count them

    Device();
    // A desktop's answers, which a test or a phone replaces.
    std::function<void(const std::string&)> setClipboard;
    std::function<bool(const std::string& address)> openAddress;
    std::function<bool()> isOnline;
    std::string applicationVersion, bundleId;
    std::string openedWith;        // the address that the game was started for
    Event<std::string> linkOpened; // while it runs

private:
    std::array<int, static_cast<int>(Haptic::Count)> _vibrations{};
};

} // namespace Engine
