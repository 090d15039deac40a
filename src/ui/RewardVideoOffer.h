#pragma once

#include "core/data/ShopEnums.h"
#include "engine/async/Task.h"
#include "engine/base/Entity.h"

namespace Quillmere {

class AdsButtonView;
class NoInternetPanel;
class RewardVideoPointInfo;
struct RewardVideoPointSettings;

// The rewarded video of one entry point, as screens offer it. The reward is theirs to give.
class RewardVideoOffer : public Entity {
public:
    void Init(RewardVideoEntryPoint entryPoint);
    bool CanShow() const;
    const RewardVideoPointSettings& Settings() const;

    // "x2" or "+5", or how long the point still rests.
    void ShowOn(AdsButtonView& button, int additionalCount) const;
    // True when the video was watched to its end.
    Task<bool> Watch(Ref<NoInternetPanel> noInternetPanel, std::string placement);

private:
    RewardVideoEntryPoint _entryPoint{};
    Ref<RewardVideoPointInfo> _info;
    Shared<RewardVideoPointSettings> _settings;
};

} // namespace Quillmere
