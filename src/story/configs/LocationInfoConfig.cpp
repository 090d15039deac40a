/*
 * Finds locations by file name or by place in the list, and builds the editors' list of name keys
 * from the translations. Both lookups give an empty pointer when nothing fits.
 */
#include "story/configs/LocationInfoConfig.h"

#include "engine/platform/Localization.h"

#include <algorithm>

namespace Quillmere {

Shared<LocationInfo> LocationInfoConfig::GetLocationInfo(const std::string& locationFileName) const {
    auto named = std::ranges::find(locationInfo, locationFileName,
                                   [](const auto& one) { return one->fileNameResource; });
    return named == locationInfo.end() ? Shared<LocationInfo>() : *named;
}

Shared<LocationInfo> LocationInfoConfig::GetLocationInfo(int locationIndex) const {
    // A negative index turns into a huge unsigned number, so the one comparison below rejects it
    // too.
    auto index = static_cast<std::size_t>(locationIndex);
    return index < locationInfo.size() ? locationInfo[index] : Shared<LocationInfo>();
}

void LocationInfoConfig::SetLocationKeys() {
    constexpr int most = 100;
    _locationNameKeyLocations.clear();
    for (int number = 1; number <= most; ++number) {
        std::string key = "location.name." + std::to_string(number);
        // Numbers must run without a gap: with keys 1, 2 and 4, only 1 and 2 are listed.
        if (!Localization::Has(key)) break;
        _locationNameKeyLocations.push_back({key, ""});
    }
    ParseLocationName();
}

void LocationInfoConfig::ParseLocationName() {
    for (auto& name : _locationNameKeyLocations)
        name.englishLocationName = Localization::TranslateTo("Russian", name.locationKeyLocation);
}

} // namespace Quillmere
