/*
 * Holds the story's locations, and beside them a separate list of name keys with their
 * translations. The game looks locations up in the first; the second is rebuilt from the
 * translations on demand.
 */
#pragma once

#include "story/configs/LocationInfo.h"

namespace Quillmere {

// All locations of the story.
struct LocationInfoConfig : Record {
    struct LocationName {
        std::string locationKeyLocation, englishLocationName;
        static void Describe(TypeBuilder& type) {
            FIELDS(type, LocationName, locationKeyLocation, englishLocationName);
        }
    };
    std::vector<Shared<LocationInfo>> locationInfo;
    // Its order follows the numbers in the keys, not the order of locationInfo.
    std::vector<LocationName> _locationNameKeyLocations; // for editors

    static void Describe(TypeBuilder& type) {
        FIELDS(type, LocationInfoConfig, locationInfo, _locationNameKeyLocations);
    }
    const std::vector<Shared<LocationInfo>>& GetLocations() const { return locationInfo; }
    const std::vector<LocationName>& GetLocationNames() const { return _locationNameKeyLocations; }
    Shared<LocationInfo> GetLocationInfo(const std::string& locationFileName) const;
    // The index counts from 0 in locationInfo and isn't mapPointIndex.
    Shared<LocationInfo> GetLocationInfo(int locationIndex) const;

    // For editors.
    void SetLocationKeys();
    void ParseLocationName();
};

} // namespace Quillmere
