#pragma once

#include "core/data/Data.h"
#include "core/data/GameData.h"
#include "core/save/DataController.h"

namespace Quillmere {

// What was paid for and is not granted yet. It is part of the save, so that the hub can show it again when
// the game was closed in between; whoever grants it clears it first, and one save holds both.
struct PendingPurchase {
    static void Keep(std::string productId, std::vector<Shared<RewardItemInfo>> rewards) {
        Clear();
        Record()->SetReward(std::move(productId), std::move(rewards));
    }
    static void Clear() { Record() = MakeShared<PurchaseResultData>(); }
    static bool Exists() { return Record() && Record()->NeedGivePurchaseReward; }

    static Shared<PurchaseResultData>& Record() {
        return DataController::Instance()->GetGameData()->PurchaseResultData;
    }
};

} // namespace Quillmere
