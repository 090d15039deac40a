/*
 * Finds the config of a home by its position in the list, leaving the bounds to ElementAt.
 */
#include "renovation/HomesConfig.h"

#include "core/ElementAt.h"
#include "renovation/HomeConfig.h"

namespace Quillmere {

void HomesConfig::Describe(TypeBuilder& type) { FIELDS(type, HomesConfig, _homeConfigs); }

Shared<HomeConfig> HomesConfig::GetHomeConfig(int homeIndex) const {
    return ElementAt(_homeConfigs, homeIndex);
}

} // namespace Quillmere
