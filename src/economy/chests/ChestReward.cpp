/*
 * Works out the contents of a chest. GetReward first looks for a reward fixed for this kind of
 * chest and the number opened so far; failing that, Roll draws one main reward and some additional
 * ones from the balance. Either list goes through Merged, which adds up repeated kinds into new
 * items. Nothing is stored here, so the caller has to keep the result if it must survive.
 */
#include "economy/chests/ChestReward.h"

#include "core/Numbers.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "economy/chests/ChestDataHandler.h"
#include "economy/chests/ChestsBalance.h"
#include "economy/chests/ChestsConfig.h"
#include "economy/chests/ChestsCustomReward.h"
#include "engine/platform/Random.h"

#include <algorithm>

namespace Quillmere {

using Items = CustomChestReward::Items;

// Not a stable order: of entries with equal chances, only the one that comes first here is ever drawn.
template <class Entry> static Array<Entry> SortedByChance(Array<Entry> entries) {
    for (std::size_t i = 0; i < entries.size(); ++i)
        for (std::size_t later = i + 1; later < entries.size(); ++later)
            if (entries[i].Chance() > entries[later].Chance()) std::swap(entries[i], entries[later]);
    return entries;
}

// Null when there is nothing to draw from.
template <class Entry> static const Entry* Draw(const Array<Entry>& sorted) {
    if (sorted.empty()) return nullptr;
    // Chances are thresholds on a common scale, not weights. With 20, 50 and 100, a draw of 35
    // picks the second entry, so the shares are 20, 30 and 50 percent. The last entry is the upper
    // bound, so the search finds a match.
    float drawn = Random::Float(0, static_cast<float>(sorted.back().Chance()));
    return &*std::ranges::find_if(
        sorted, [drawn](auto& entry) { return static_cast<float>(entry.Chance()) >= drawn; });
}

static Items Roll(const ChestsBalance::ChestItemBalance& balance) {
    auto main = SortedByChance(balance.MainRewards().RewardItems());
    auto additional = SortedByChance(balance.AdditionalRewards().RewardItems());
    auto counts = SortedByChance(balance.RewardCountSettings());
    auto* drawn = Draw(counts);
    // The count includes the main reward: 3 means one main and two additional. Without counts only
    // the main one is drawn.
    int count = drawn ? drawn->RewardsCount() : 1;
    Items items;
    if (auto* first = Draw(main)) items.push_back(*first);
    // Entries are not removed once drawn, so the same one can come up again; Merged folds such
    // repeats together.
    for (int i = 1; i < count; ++i)
        if (auto* next = Draw(additional)) items.push_back(*next);
    return items;
}

static Shared<ChestRewardItem> RolledItem(const ChestsBalance::ChestRewardItem& line) {
    // A new object, so that adding to its value later leaves the configured line as it was.
    auto item = MakeShared<ChestRewardItem>();
    item->Type = line.RewardType();
    item->RewardValue = line.RewardValue();
    return item;
}

static Array<Shared<ChestRewardItem>> Merged(const Items& items) {
    Array<Shared<ChestRewardItem>> merged;
    for (const auto& item : items) {
        // Coins 50, energy 1 and coins 30 become coins 80 and energy 1, in order of first
        // appearance.
        auto known = std::ranges::find_if(merged, [&](auto& one) { return one->Type == item.RewardType(); });
        if (known != merged.end())
            Increase((*known)->RewardValue, item.RewardValue());
        else
            merged.push_back(RolledItem(item));
    }
    return merged;
}

Array<Shared<ChestRewardItem>> ChestReward::GetReward(ChestType chestType) const {
    const auto& chests = RepositoryBase::ConfigRepository().Chests;
    const auto& custom = chests->GetChestsCustomReward()->CustomChestSettings();
    int opened = DataController::Instance()->ChestDataHandler().GetOpenChestCount(chestType);
    if (custom.IsCustomRewardSettingsContains(chestType, opened))
        return Merged(custom.GetCustomChestReward(chestType, opened).RewardItems());
    auto balance = chests->GetChestsBalance()->GetItemBalance(chestType);
    // A chest without a balance yields an empty list.
    return balance ? Merged(Roll(*balance)) : Array<Shared<ChestRewardItem>>();
}

} // namespace Quillmere
