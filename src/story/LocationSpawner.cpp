/*
 * Switches between two backgrounds and loads the location config that GetLocationInfo reads, so
 * OnCreate must run before lookups.
 */
#include "story/LocationSpawner.h"

#include "engine/data/Resources.h"

namespace Quillmere {

void LocationSpawner::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), LocationSpawner, _backgroundHomeSpawner, _hubLocation, _levelLocation);
}

void LocationSpawner::OnCreate() {
    Part<Known>().instance = this;
    _locationInfoConfig = Resources::Load<LocationInfoConfig>("configs/LocationInfoConfig");
}

void LocationSpawner::Show(bool hub) {
    // Opposite values keep one of the two places active, not both.
    _hubLocation->SetActive(hub);
    _levelLocation->SetActive(!hub);
}

} // namespace Quillmere
