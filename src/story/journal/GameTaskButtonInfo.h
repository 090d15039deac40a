#pragma once

#include "engine/base/Callback.h"
#include "story/configs/StoryLevelInfo.h"

namespace Quillmere {

// A task as its button shows it.
struct GameTaskButtonInfo {
    Shared<StoryLevelInfo> _taskStoryInfo;
    int indexInGroup = 0;
    std::string titleText; // translated
    RewardTypeEnum _currencyType{};
    Shared<Sprite> currencyIcon;
    int cost = 0;
    Shared<Sprite> icon;
    Action _clickAction;
};

} // namespace Quillmere
