/*
 * Joins a chest bar and a chest reward view under one host, so that whoever shows the reward
 * handles them as a single panel.
 */
#pragma once

#include "economy/chests/ChestBar.h"
#include "economy/chests/UiChestReward.h"

namespace Quillmere {

// A chest inside a reward box.
class ChestRewardPanel : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init(ChestType chestType);
    void SetActive(bool isActive) { Host().SetActive(isActive); }
    void UpdateChestBadge();

private:
    Ref<ChestBar> _chestBar;
    Ref<UiChestReward> _uiChestReward;
};

} // namespace Quillmere
