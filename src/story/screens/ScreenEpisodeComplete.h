#pragma once

#include "economy/rewards/BaseRewardScreen.h"

namespace Quillmere {

// An episode of the story is done, and pays its reward. The next one may have to be downloaded first.
class ScreenEpisodeComplete : public BaseRewardScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<BaseRewardScreen>(); }

protected:
    void OnShow() override;
    void OnExitFromRewardContainerDelayEnd() override { GoOn(); }

private:
    Task<> GoOn();
    void OpenNextEpisode();
};

} // namespace Quillmere
