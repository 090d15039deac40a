#pragma once

#include "core/data/RewardEnums.h"
#include "engine/async/Task.h"
#include "ui/TopBar.h"

namespace Quillmere {

// The coins of a found word, which are the player's already, fly to the display, which then learns of them.
Task<> FlyWordCoins(TopBar& topBar, Ref<Object> word, Ref<Object> counterEnd, int count, int icons);

} // namespace Quillmere
