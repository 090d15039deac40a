/*
 * Keeps track of which locations the player has been introduced to, in a list of name keys within
 * the story data. Marking adds a key to that list and asking searches it, so two locations with
 * the same key count as one.
 */
#include "story/configs/LocationInfo.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"

#include <algorithm>

namespace Quillmere {

void LocationInfo::Describe(TypeBuilder& type) {
    FIELDS(type, LocationInfo, LocationNameEditor, locationNameKeyLocalization, LocationType, mapPointIndex,
           fileNameResource);
}

// Returned by reference, so that a key added here lands in the story data itself.
static std::vector<std::string>& Found() {
    return DataController::Instance()->GetStoryData()->LocationFoundedArray;
}

static bool IsFound(const std::string& name) { return std::ranges::find(Found(), name) != Found().end(); }

bool LocationInfo::IsShowingLocationNewScreen() const {
    return LocationType == LocationTypeEnum::Location && !locationNameKeyLocalization.empty() &&
           IsFound(locationNameKeyLocalization);
}

void LocationInfo::SetShowingLocationNewScreen() {
    if (!IsFound(locationNameKeyLocalization)) Found().push_back(locationNameKeyLocalization);
}

} // namespace Quillmere
