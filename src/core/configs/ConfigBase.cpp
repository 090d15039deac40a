/*
 * Describes the shipped list alone; the private set gathered at run time isn't named.
 */
#include "core/configs/ConfigBase.h"

#include "engine/data/Fields.h"

namespace Quillmere {

void ConfigBase::Describe(TypeBuilder& type) { FIELDS(type, ConfigBase, _listConfigs); }

} // namespace Quillmere
