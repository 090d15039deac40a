#include "level/screens/ScreenExtraWordReward.h"

#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "economy/CurrencyService.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/GUIController.h"
#include "ui/TopBar.h"

#include <fmt/format.h>

namespace Quillmere {

void ScreenExtraWordReward::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), ScreenExtraWordReward, _anim, _openButton, _rewardIcon, _rewardCount)
        .Awaits("Dialog_Hiding", "EndAnimationHide");
}

void ScreenExtraWordReward::OnScreenCreated() {
    _openButton->clicked.Add(this, &ScreenExtraWordReward::Open);
}

void ScreenExtraWordReward::OnShow() {
    _opened = false;
    InitTopBar();
    topBar->ShowAnimation();
    SoundManager::PlayEffect(ClipType::Prize);
    auto item = _reward->GetRewardList().front();
    _rewardIcon->sprite =
        RepositoryBase::ConfigRepository().RewardSprites()->GetRewardSprite(item->rewardType);
    _rewardCount->text = fmt::format("+{}", item->rewardValue);
}

// Granted at once; the bar counts it when it arrives.
void ScreenExtraWordReward::Open() {
    if (std::exchange(_opened, true)) return;
    auto item = _reward->GetRewardList().front();
    auto currency = Service<CurrencyService>();
    currency->WithoutNotifications().EarnCurrency(item->rewardType, item->rewardValue, ScreenName);
    Action landed(this, [this, currency] {
        currency->NotifyCachedChanges();
        DataController::Instance()->Save();
        GUIController::Instance()->ExitToPreviousScreen(this, false);
    });
    FlyCurrencyAfterCollect::Instance()->FlyReward(item->rewardType, &_rewardIcon->Host(),
                                                   topBar->GetCurrencyTransform(item->rewardType), landed);
}

void ScreenExtraWordReward::AnimateHide() { _anim->Play("Dialog_Hiding"); }

} // namespace Quillmere
