#pragma once

#include "core/data/RewardEnums.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// The sizes carry the numbers of the chest types.
ENUM(BadgeChestType, all, small, middle, big)

// How many chests of one size are held, or of all together.
class BadgeChest : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init(ChestType type, bool isShowZeroValue);
    void Init();

    void OnChestCountChanged(ChestType type, int count);
    void UpdateChestAllInfo();
    void UpdateCounter(int count);
    void UpdateActivity(int count);

private:
    BadgeChestType chestType{};
    Ref<Text> info;
    bool _isSubscribeForUpdateEvent = false, _isShowZeroValue = false;
};

} // namespace Quillmere
