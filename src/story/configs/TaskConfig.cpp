/*
 * Chooses the icon for a reward or for a kind of level, out of fields that Describe registers by
 * name. A kind without a case of its own gives an empty sprite, so callers must be ready to get
 * none.
 */
#include "story/configs/TaskConfig.h"

namespace Quillmere {

void TaskConfig::Describe(TypeBuilder& type) {
    FIELDS(type, TaskConfig, _takeIcon, _talkIcon, _lookIcon, _moneyIcon, _energyIcon, _energyInfinityIcon,
           _gemsIcon, _starsIcon, _ticketIcon, _clearSprite, _repairsSprite, _clothSprite, _furnitureSprite,
           _decorationSprite, _lampSprite, _useTaskCounters, _hideZeroCounters,
           _autoShowConfirmByOpenFromTaskScreen);
}

Shared<Sprite> TaskConfig::GetSpriteByRewardType(RewardTypeEnum type) const {
    switch (type) {
    case RewardTypeEnum::Money: return _moneyIcon;
    case RewardTypeEnum::Diamond: return _gemsIcon;
    // The infinity icon is not chosen here; energy as a reward gets the plain one.
    case RewardTypeEnum::Energy: return _energyIcon;
    case RewardTypeEnum::Stars: return _starsIcon;
    case RewardTypeEnum::Tickets: return _ticketIcon;
    default: return {};
    }
}

Shared<Sprite> TaskConfig::GetIconByLevelType(LevelTypeEnum type) const {
    switch (type) {
    case LevelTypeEnum::Talk: return _talkIcon;
    case LevelTypeEnum::Examine: return _lookIcon;
    // These four share one picture, so a CrackCode level looks the same as Take.
    case LevelTypeEnum::Take:
    case LevelTypeEnum::GiveItem:
    case LevelTypeEnum::CrackCode:
    case LevelTypeEnum::UseItem: return _takeIcon;
    }
    return {};
}

} // namespace Quillmere
