#pragma once

#include "core/data/Data.h"
#include "core/data/GameData.h"
#include "core/data/RewardItemInfo.h"
#include "core/save/DataController.h"

#include <algorithm>

namespace Quillmere {

// What was paid for and is not granted yet. It is part of the save, so that the hub can show it again when
// the game was closed in between; whoever grants it clears it first, and one save holds both.
struct PendingPurchase {
    // Together with what is owed already.
    static void Keep(const std::string& productId, const std::vector<Shared<RewardItemInfo>>& rewards) {
        auto owed = Exists() ? Record()->PurchaseRewards : std::vector<Shared<RewardItemInfo>>();
        for (const auto& reward : rewards) {
            auto same = std::ranges::find(owed, reward->rewardType, &RewardItemInfo::GetRewardType);
            if (same == owed.end())
                owed.push_back(reward->Clone());
            else
                (*same)->AddRewardValue(reward->rewardValue);
        }
        Clear();
        Record()->SetReward(productId, std::move(owed));
    }
    static void Clear() { Record() = MakeShared<PurchaseResultData>(); }
    static bool Exists() { return Record() && Record()->NeedGivePurchaseReward; }

    static Shared<PurchaseResultData>& Record() {
        return DataController::Instance()->GetGameData()->PurchaseResultData;
    }
};

} // namespace Quillmere
