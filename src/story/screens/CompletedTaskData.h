#pragma once

#include "core/Quillmere.h"
#include "engine/data/Log.h"
#include "engine/render/Sprite.h"

namespace Quillmere {

// How a finished task looks. Nothing reads it yet.
struct CompletedTaskData {
    Shared<Sprite> TaskIcon;
    std::string Description;

    CompletedTaskData(Shared<Sprite> icon, std::string description)
        : TaskIcon(std::move(icon)), Description(std::move(description)) {
        Log::Info("Create CompletedTaskData");
    }
};

} // namespace Quillmere
