#pragma once

#include "story/configs/StoryLevelInfo.h"

namespace Quillmere {

// Icons and rules of task buttons.
class TaskConfig : public Record {
public:
    Shared<Sprite> _takeIcon, _talkIcon, _lookIcon;
    Shared<Sprite> _moneyIcon, _energyIcon, _energyInfinityIcon, _gemsIcon, _starsIcon, _ticketIcon;
    Shared<Sprite> _clearSprite, _repairsSprite, _clothSprite, _furnitureSprite, _decorationSprite,
        _lampSprite; // of renovation
    bool _useTaskCounters = false, _hideZeroCounters = false;
    bool _autoShowConfirmByOpenFromTaskScreen = false; // a task of the journal is confirmed on the hub

    static void Describe(TypeBuilder& type);
    Shared<Sprite> GetSpriteByRewardType(RewardTypeEnum type) const;
    Shared<Sprite> GetIconByLevelType(LevelTypeEnum type) const;
};

} // namespace Quillmere
