#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// A kind of reward that a chest can hold, and how much of it.
class ChestItemRewardInfo : public Component {
public:
    static void Describe(TypeBuilder& type);
    void SetInfo(const Shared<Sprite>& icon, int minCount, int maxCount);
    static std::string AmountText(int minCount, int maxCount);

private:
    static constexpr const char *ONE_REWARD_TEMPLATE = "{0}", *MANY_REWARDS_TEMPLATE = "{0}-{1}";

    Ref<Image> _rewardIconImage;
    Ref<Text> _countText;
};

} // namespace Quillmere
