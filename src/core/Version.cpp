/*
 * Orders two version texts by their first two numbers and, when those tie, by the digits of what
 * follows.
 */
#include "core/Version.h"

#include <algorithm>
#include <charconv>
#include <string>
#include <tuple>

namespace Quillmere {

bool IsVersionBelow(std::string_view previous, std::string_view target) {
    // Two numbers, and the digits of the rest.
    auto split = [](std::string_view version) {
        int parts[2] = {0, 0};
        for (int& part : parts) {
            auto dot = version.find('.');
            // No number at this place leaves the part at 0, so "3" splits into 3, 0 and an empty
            // rest.
            std::from_chars(version.data(), version.data() + std::min(dot, version.size()), part);
            version = dot == version.npos ? "" : version.substr(dot + 1);
        }
        std::string rest;
        std::ranges::copy_if(version, std::back_inserter(rest), [](char c) { return c >= '0' && c <= '9'; });
        return std::tuple(parts[0], parts[1], rest);
    };
    auto [major, minor, rest] = split(previous);
    auto [targetMajor, targetMinor, targetRest] = split(target);
    if (std::pair(major, minor) != std::pair(targetMajor, targetMinor))
        return std::pair(major, minor) < std::pair(targetMajor, targetMinor);
    auto length = std::max(rest.size(), targetRest.size());
    // Zeros on the right bring both to one length: "4" against "41" is compared as "40" against
    // "41", hence below.
    rest.resize(length, '0');
    targetRest.resize(length, '0');
    return rest < targetRest;
}

} // namespace Quillmere
