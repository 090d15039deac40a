#pragma once

#include "core/Quillmere.h"
#include "engine/data/Fields.h"

namespace Quillmere {

// What the level-completed screen shows besides the reward.
struct ScreensSettingsConfig : Record {
    bool _showTaskView = false;
    static void Describe(TypeBuilder& type) { FIELDS(type, ScreensSettingsConfig, _showTaskView); }
};

} // namespace Quillmere
