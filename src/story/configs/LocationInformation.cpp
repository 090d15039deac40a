/*
 * Lists the fields of a group's place; locationBack's type is only forward-declared in the header.
 */
#include "story/configs/LocationInformation.h"

#include "engine/data/Fields.h"
#include "story/configs/LocationItemConfig.h"

namespace Quillmere {

void LocationInformation::Describe(TypeBuilder& type) {
    FIELDS(type, LocationInformation, LocationFileName, locationType, locationBack, IsNeedBlackout);
}

} // namespace Quillmere
