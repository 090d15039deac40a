#pragma once

#include "story/configs/LocationInfo.h"

namespace Quillmere {

struct LocationItemConfig;

// Where a group of tasks takes place.
struct LocationInformation : Record {
    std::string LocationFileName; // its name among all locations
    LocationTypeEnum locationType{};
    Shared<LocationItemConfig> locationBack;
    bool IsNeedBlackout = false; // while a task is played

    static void Describe(TypeBuilder& type);
};

} // namespace Quillmere
