#pragma once

#include "core/data/RewardEnums.h"
#include "engine/async/Task.h"
#include "ui/TopBar.h"

namespace Quillmere {

// Pays the coins of a found word. They are the player's at once; the display learns of them when they land.
Task<> PayWordCoins(TopBar& topBar, Ref<Object> word, Ref<Object> counterEnd, int count, EarnedSource source,
                    int icons);

} // namespace Quillmere
