/*
 * Holds what was paid for story tasks and room work against the price of what was done. Begin
 * empties the sums and notes the price of the village as it stands, Enter gathers payments, Hear
 * gathers finished story tasks, and Close compares the two sides. No event tells of room work
 * here: it shows as the growth of the village's price since Begin. Spending is negative on both
 * sides.
 */
#include "walk/ledger/TaskAccount.h"

#include "core/data/Data.h"
#include "core/data/GameData.h"
#include "core/data/RenovationData.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/save/HeldPrice.h"
#include "engine/base/App.h"
#include "renovation/HouseBalance.h"
#include "renovation/RenovationBalanceConfig.h"
#include "services/analytics/EventData.h"
#include "story/MainStory.h"
#include "story/configs/StoryLevel.h"
#include "story/configs/StoryLevelInfo.h"

#include <set>

using namespace Quillmere;

void TaskAccount::Begin() {
    _paid = _costs = {};
    _village = CostOfVillage();
}

void TaskAccount::Enter(const Entry& entry) {
    static const std::set<std::string> sources{"story_level", "start_story_level", "story_level_aborting",
                                               "renovation_level", "renovation_level_aborting"};
    if (sources.contains(entry.source)) _paid.Add(entry.things);
}

void TaskAccount::Hear(const EventData& event) {
    if (event.EventName() != Events::StoryTaskCompleted) return;
    auto story = MainStory::Instance();
    bool isOpening = story->currentEpisode == 0 && story->currentLevelGroup == 0;
    // The payment must be entered before the event is heard: then _paid is ahead of Costs by the
    // price, and the task is counted. When both are equal, no payment is open that this task could
    // explain.
    if (isOpening && _paid == Costs()) return; // after a level it is told for nothing
    auto task = story->CurrentStoryLevel()->GetCurrentLevel();
    if (task->currencyType != RewardTypeEnum::None) _costs.Add({{{task->currencyType, -task->Cost}}});
}

Things TaskAccount::Costs() const {
    Things costs = _costs;
    costs.Add(CostOfVillage());
    costs.Add(_village, -1);
    costs.Add(Held());
    return costs;
}

void TaskAccount::Close() {
    Things costs = Costs();
    Expect("Tasks", _paid, costs);
    // Starts anew after a difference, which would otherwise come back at the next Close.
    if (_paid != costs) Begin();
}

Things TaskAccount::Held() {
    auto game = DataController::Instance()->GetGameData();
    auto balances = [&] {
        return Things{
            {{RewardTypeEnum::Money, game->CurrentMoney}, {RewardTypeEnum::Tickets, game->CurrentTickets}}};
    };
    Things held = balances();
    // The lambda reads the live balance, so the second reading includes the price given back: with
    // 120 held out of 620, 500 - 620 leaves -120.
    HeldPrice::Returned whole(Engine::Part<HeldPrice>(), *game);
    held.Add(balances(), -1);
    return held;
}

Things TaskAccount::CostOfVillage() {
    Things all;
    auto balances = RepositoryBase::ConfigRepository().RenovationBalance;
    int number = 0;
    for (const auto& home : DataController::Instance()->GetRenovationData()->HomesData) {
        // Balances are found by the position of the home, so the number must rise for each home,
        // even one with nothing built.
        auto house = balances->GetHouseBalance(number++);
        for (const auto& room : home->Rooms) {
            if (room->RoomWasClean) all.Add(Things::Price(house->CleanCost()));
            for (const auto& item : room->RoomItems) {
                if (!item->IsBuilded) continue;
                auto balance = house->GetBuildItemBalance(item->Index);
                all.Add(Things::Price(balance->CostInfo()));
                all.Add(Things::Price(balance->GetDecorationCostInfo(item->VariantIndex)));
            }
        }
    }
    return all;
}
