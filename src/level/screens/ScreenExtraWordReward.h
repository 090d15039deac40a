#pragma once

#include "economy/rewards/BaseRewardScreen.h"

namespace Quillmere {

// The gift of a full jar.
class ScreenExtraWordReward : public BaseRewardScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<BaseRewardScreen>(); }
    void Init(const Shared<RewardBox>& reward);

protected:
    void OnShow() override;
    void OnHide() override;
    void OnExitFromRewardContainerDelayEnd() override;
};

} // namespace Quillmere
