/*
 * Stores the list of locations as a record and looks one up by file name, scanning from the front.
 */
#pragma once

#include "story/LocationInfo.h"

namespace Quillmere {

// All locations of the story.
struct LocationInfoConfig : Record {
    std::vector<Shared<LocationInfo>> locationInfo;

    static void Describe(TypeBuilder& type) { FIELDS(type, LocationInfoConfig, locationInfo); }
    const std::vector<Shared<LocationInfo>>& GetLocations() const { return locationInfo; }
    Shared<LocationInfo> GetLocationInfo(const std::string& locationFileName) const {
        // The match is exact, and the first of equal names wins; no match gives a null pointer.
        auto named = std::ranges::find_if(
            locationInfo, [&](auto& one) { return one->fileNameResource == locationFileName; });
        return named == locationInfo.end() ? Shared<LocationInfo>() : *named;
    }
};

} // namespace Quillmere
