/*
 * Shows and sells the first product of the timed offer, counting just the first of its rewards.
 * The texts, the buy button and RewardsOf all read that same entry, so what is shown and what is
 * sold agree.
 */
#include "shop/screens/EnergyOfferPopup.h"

#include "engine/platform/Localization.h"
#include "shop/PurchaseInfo.h"

#include <fmt/format.h>

namespace Quillmere {

void EnergyOfferPopup::OnScreenCreated() {
    TimedOfferPopup::OnScreenCreated();
    _buyButton->clicked.Add(this, [this] { Buy(Products().at(0)._purchaseInfo); });
}

void EnergyOfferPopup::UpdateUI() {
    // An empty product list makes at() throw here, so the popup needs at least one product.
    const auto& sold = Products().at(0);
    const auto& reward = sold._purchaseInfo->purchaseReward->PurchaseRewardList.at(0);
    bool isInfinity = reward.RewardType == GameRewardTypeEnum::EnergyInfinity;
    // An infinity reward has its count divided by 60 in whole numbers, so 1800 is shown as 30;
    // other counts are shown unchanged.
    _reward->text = fmt::format("{} {}", isInfinity ? reward.RewardCount / 60 : reward.RewardCount,
                                Localization::Translate(_REWARD_KEY_LOCALIZATION));
    _price->text = PriceOf(*sold._purchaseInfo);
    _salePercent->text = Localization::Format("offer.energy.off", sold.percentProfitability);
}

ScreenPurchaseResult::Rewards EnergyOfferPopup::RewardsOf(const PurchaseInfo& product) const {
    return {MakeShared<RewardItemInfo>(product.purchaseReward->PurchaseRewardList.at(0))};
}

} // namespace Quillmere
