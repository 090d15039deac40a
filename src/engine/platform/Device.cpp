/*
 * Answers questions about the device through functions held in the app's Device part, which the
 * constructor fills with desktop versions built on SDL and the system's network list. The static
 * methods only forward to them, so replacing a function changes the answer for all callers of its
 * static method. Language and Id are worked out here directly.
 */
#include "engine/platform/Device.h"

#include "engine/base/App.h"
#include "engine/platform/UserFiles.h"

#include <SDL.h>
#include <fmt/format.h>
#include <ifaddrs.h>
#include <net/if.h>

#include <random>

namespace Engine {

namespace {

// A network is up that leads beyond this machine.
bool HasNetwork() {
    // Looks for a running interface with an IPv4 or IPv6 address that is not loopback. This tells
    // of a connection, not that a server can be reached. An entry may come without an address,
    // hence the null check before its family is read.
    ifaddrs* all = nullptr;
    if (getifaddrs(&all)) return false;
    bool found = false;
    for (ifaddrs* one = all; one; one = one->ifa_next)
        found |= one->ifa_addr && (one->ifa_flags & IFF_RUNNING) && !(one->ifa_flags & IFF_LOOPBACK) &&
                 (one->ifa_addr->sa_family == AF_INET || one->ifa_addr->sa_family == AF_INET6);
    freeifaddrs(all);
    return found;
}

} // namespace

Device::Device()
    : setClipboard([](const std::string& text) { SDL_SetClipboardText(text.c_str()); }),
      openAddress([](const std::string& address) { return SDL_OpenURL(address.c_str()) == 0; }),
      isOnline(HasNetwork),
      vibrate([](Haptic) {}) {}

bool Device::IsOnline() { return Part<Device>().isOnline(); }
bool Device::OpenAddress(const std::string& address) { return Part<Device>().openAddress(address); }
void Device::SetClipboard(const std::string& text) { Part<Device>().setClipboard(text); }
void Device::Vibrate(Haptic kind) { Part<Device>().vibrate(kind); }
const std::string& Device::Version() { return Part<Device>().applicationVersion; }
const std::string& Device::BundleId() { return Part<Device>().bundleId; }

std::string Device::Language() {
    // SDL allocates the list in one block with the preferred language first, and the pointer frees
    // it on return. Only the language is used, so German as spoken in Austria gives "de" as well.
    std::unique_ptr<SDL_Locale, void (*)(void*)> locales(SDL_GetPreferredLocales(), SDL_free);
    return locales && locales->language ? locales->language : "en";
}

std::string Device::Id() {
    constexpr const char* file = "device.id";
    // An empty file counts as no id. A new one consists of four random numbers of eight hex digits
    // each, 32 in all.
    if (auto known = UserFiles::Read(file); known && !known->empty()) return *known;
    std::random_device random;
    std::string id = fmt::format("{:08x}{:08x}{:08x}{:08x}", random(), random(), random(), random());
    UserFiles::ReplaceSoon(file, id); // a full disk keeps nobody from playing
    return id;
}

} // namespace Engine
