#include "services/ads/RewardVideoInfo.h"

#include "core/repositories/RepositoryBase.h"

namespace Quillmere {

Ref<RewardVideoPointInfo> RewardVideoInfo::GetPointInfo(RewardVideoEntryPoint entryPoint) {
    for (const auto& point : _points)
        if (point->EntryPoint() == entryPoint) return point.get();
    const auto& ads = RepositoryBase::ConfigRepository().AdsReward;
    auto settings = ads->_rewardVideoSettings->GetPointSettings(entryPoint);
    if (!settings) return {};
    return _points.emplace_back(MakeOwned<RewardVideoPointInfo>(entryPoint, settings)).get();
}

} // namespace Quillmere
