#pragma once

#include "economy/rewards/BaseRewardScreen.h"

namespace Quillmere {

// A chapter of the story is done, and pays its reward. The story stands in the next one already.
class ScreenChapterComplete : public BaseRewardScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<BaseRewardScreen>(); }

protected:
    void OnShow() override;
    void OnHide() override;
    void OnExitFromRewardContainerDelayEnd() override { GoOn(); }

private:
    Task<> GoOn();
};

} // namespace Quillmere
