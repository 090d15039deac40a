#pragma once

#include "engine/base/Event.h"
#include "engine/data/Enum.h"

#include <array>
#include <functional>
#include <string>

namespace Engine {

ENUM(Haptic, Light, Medium, Success, Warning, Count)

// What a device offers besides screen, sound and files. The hooks have a desktop's answer, which a
// test or a phone replaces.
class Device {
public:
    Device();

    std::function<std::string()> getClipboard;
    std::function<void(const std::string&)> setClipboard;
    std::function<bool(const std::string& address)> openAddress;
    std::function<bool()> isOnline;
    std::string applicationVersion, bundleId;
    std::string openedWith;        // the address that the game was started for
    Event<std::string> linkOpened; // while it runs

    static std::string Language(); // of the system, such as "de"
    static std::string Id();       // made once and kept in the player's folder
    static void Vibrate(Haptic kind);
    static int Vibrations(Haptic kind); // so far, as a desktop can only count them

private:
    std::array<int, static_cast<int>(Haptic::Count)> _vibrations{};
};

} // namespace Engine
