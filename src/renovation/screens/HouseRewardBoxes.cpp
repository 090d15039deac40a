/*
 * Lays out the reward boxes along a house's progress and places their info bubble. It keeps no
 * state, so several views can share it. The fill of the bar and the place of a box both come from
 * GetFillAmount, which keeps the two in step.
 */
#include "renovation/screens/HouseRewardBoxes.h"

#include "core/data/RewardItemInfo.h"
#include "economy/MiniBoxInfo.h"
#include "renovation/HouseBalance.h"
#include "renovation/Renovation.h"
#include "ui/InfoPanelWithDescription.h"

#include <algorithm>
#include <cmath>

namespace Quillmere {

void HouseRewardBoxes::SetupBoxes(const Boxes& boxes, const Ref<Object>& left, const Ref<Object>& right,
                                  const HouseBalance& house, const Ref<IInfoPanelCreator>& creator) {
    const auto& rewards = *house.AdditionalRewardSettings();
    // RewardIndex is the last reward taken, so one more gives the count: at 1, boxes 0 and 1 are
    // marked as taken.
    int taken = Renovation::Instance()->CurrentHome()->RewardIndex + 1;
    float length = std::abs(right->LocalPosition().x - left->LocalPosition().x);
    for (int i = 0; const auto& box : boxes) {
        box->Init(creator);
        bool isUsed = i < rewards.RewardsCount();
        if (isUsed) {
            float part = GetFillAmount(rewards.GetRewardLevelByIndex(i), house);
            // With the ends at x -200 and 200, level 5 of 20 gives 0.25, and the box lands at
            // -100.
            box->Host().SetLocalPosition(left->LocalPosition() + Vector2{length * part, 0});
            box->Init(MakeShared<MiniBoxInfo>(rewards.GetRewardByIndex(i), i < taken), false, false);
        }
        box->Host().SetActive(isUsed);
        ++i;
    }
    // Has to follow the loop, which may have hidden the last box or given it another reward. The
    // list must not be empty.
    boxes.back()->Host().SetActive(true);
    boxes.back()->Init(MakeShared<MiniBoxInfo>(house.NewHouseReward(), taken > rewards.RewardsCount()), false,
                       false);
}

float HouseRewardBoxes::GetFillAmount(int progress, const HouseBalance& house) {
    int count = house.HouseLevelsCount();
    return count == 0 ? 0 : std::clamp(static_cast<float>(progress) / static_cast<float>(count), 0.0f, 1.0f);
}

void HouseRewardBoxes::PlaceGiftInfoPanel(InfoPanel& panel, const Ref<Object>& bubbleContainer,
                                          bool isLastBox, const HouseBalance& house) {
    panel.Host().SetLocalPosition({});
    panel.Host().SetParent(bubbleContainer);
    bool isWide = isLastBox && house.NewHouseReward()->GetRewardList().size() >= 3;
    panel.SetFieldOffset(isWide ? -130 : -13);
    if (auto* described = dynamic_cast<InfoPanelWithDescription*>(&panel))
        described->SetDescriptionState(false);
}

} // namespace Quillmere
