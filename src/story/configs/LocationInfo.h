#pragma once

#include "core/Quillmere.h"
#include "engine/data/Enum.h"

namespace Quillmere {

ENUM(LocationTypeEnum, Location, SubLocation)

// A location that the story may lead to.
struct LocationInfo : Record {
    std::string LocationNameEditor, locationNameKeyLocalization;
    LocationTypeEnum LocationType{};
    int mapPointIndex = -1;
    std::string fileNameResource; // as groups of tasks name it

    static void Describe(TypeBuilder& type);
    const std::string& LocationName() const { return locationNameKeyLocalization; }
    LocationTypeEnum GetLocationType() const { return LocationType; }
    int MapPointIndex() const { return mapPointIndex; }
    const std::string& GetFileName() const { return fileNameResource; }
    // Whether the player has been introduced to it; never to a place inside another one.
    bool IsShowingLocationNewScreen() const;
    void SetShowingLocationNewScreen();
};

} // namespace Quillmere
