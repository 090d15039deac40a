/*
 * Tests, takes and returns the price of a story task, while HeldPrice does the paying. A task
 * whose currency is None is free and passes without a look at the balance.
 */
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
    return task.currencyType == RewardTypeEnum::None ||
           Part<HeldPrice>().Pay(task.currencyType, task.Cost, source);
}

// The flag is lowered for a free task too, or IsStartingTask would stay true after its start was
// dropped.
void TaskPrice::GiveBack(RewardTypeEnum currency, int cost) {
    TaskController::Instance()->SetIsStartingTask(false);
    if (currency != RewardTypeEnum::None)
        Part<HeldPrice>().GiveBack(currency, cost, EarnedSource::StoryLevelAborting);
}

} // namespace Quillmere
