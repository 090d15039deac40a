#include "story/TaskPrice.h"

#include "core/save/HeldPrice.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "story/TaskController.h"
#include "story/configs/StoryLevelInfo.h"

namespace Quillmere {

bool TaskPrice::CanPay(const StoryLevelInfo& task) {
    return task.currencyType == RewardTypeEnum::None ||
           (CurrencyService::IsCurrency(task.currencyType) &&
            Service<CurrencyService>()->CanSpentCurrency(task.currencyType, task.Cost));
}

bool TaskPrice::Pay(const StoryLevelInfo& task, SpentSource source) {
    if (!CanPay(task)) return false;
    if (task.currencyType == RewardTypeEnum::None) return true;
    Part<HeldPrice>().Hold(task.currencyType, task.Cost);
    return Service<CurrencyService>()->WithoutSave().SpentCurrency(task.currencyType, task.Cost, source);
}

void TaskPrice::GiveBack(RewardTypeEnum currency, int cost) {
    TaskController::Instance()->SetIsStartingTask(false);
    Part<HeldPrice>().Release();
    if (currency != RewardTypeEnum::None)
        Service<CurrencyService>()->EarnCurrency(currency, cost, EarnedSource::StoryLevelAborting);
}

} // namespace Quillmere
