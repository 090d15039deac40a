#include "services/ads/AdsEntryPointService.h"

#include "services/PluginInitializer.h"

namespace Quillmere {

Task<bool> AdsEntryPointService::HandleRewardVideoPoint(RewardVideoEntryPoint, std::string placement) {
    Completion<bool> watched;
    PluginInitializer::Instance().AdsManager().ShowRewarded(
        Action::Free([watched] { watched.Finish(true); }), Action::Free([watched] { watched.Finish(false); }),
        placement);
    co_return co_await watched;
}

} // namespace Quillmere
