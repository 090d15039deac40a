#pragma once

#include "story/configs/LocationInfo.h"
#include "story/configs/LocationItemConfig.h"

namespace Quillmere {

// Where a group of tasks takes place.
struct LocationInformation : Record {
    std::string LocationFileName; // its name among all locations
    LocationTypeEnum locationType{};
    Shared<LocationItemConfig> locationBack;
    bool IsNeedBlackout = false; // while a task is played

    static void Describe(TypeBuilder& type) {
        FIELDS(type, LocationInformation, LocationFileName, locationType, locationBack, IsNeedBlackout);
    }
};

} // namespace Quillmere
