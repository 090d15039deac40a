#pragma once

#include "core/data/RewardEnums.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// A chest inside a reward box: it is the player's from the moment it shows.
class ChestRewardPanel : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init(ChestType chestType);
    void SetActive(bool isActive) { Host().SetActive(isActive); }
    void UpdateChestBadge();

private:
    Ref<Image> _chestImage;
    Ref<Text> _chestName;
};

} // namespace Quillmere
