#pragma once

#include "core/data/RewardEnums.h"

#include <string>

namespace Quillmere {

// Chests of one size join the player's: one save, one event. Who lets them fly there first updates their
// badge later.
void ReceiveChests(ChestType type, int count, const std::string& source, bool isBadgeUpdated = false);

} // namespace Quillmere
