/*
 * Declares the shop item that shows several rewards at once, splitting them between two lines and
 * a booster panel that is hidden when empty.
 */
#pragma once

#include "core/data/RewardEnums.h"
#include "shop/PurchaseInfo.h"
#include "shop/screens/ShopItem.h"
#include "shop/screens/ShopRewardElement.h"

namespace Quillmere {

// Several things for one price: currencies in two lines, and boosters.
class ShopItemPack : public ShopItem {
public:
    static void Describe(TypeBuilder& type);
    void Init(const Shared<PurchaseInfo>& purchaseInfo, const Shared<View>& view, bool isSwap,
              BuyAction buyAction) override;
    void UpdateTextLocalizations() override;

    static bool IsGameRewardBooster(GameRewardTypeEnum type);

private:
    static constexpr std::size_t _ELEMENTS_IN_FIRST_LINE = 2;

    void ShowRewards(const PurchaseRewardInfo& rewards);
    Ref<ShopRewardElement> CreateElement(const Ref<ShopRewardElement>& prefab, const Ref<Object>& parent,
                                         const PurchaseReward& reward);

    Ref<Image> _packBackImage;
    Ref<Text> _titleText;
    // Must hold a second line as soon as a pack has three rewards that are no boosters, or showing
    // them throws.
    std::vector<Ref<Object>> _rewardLines;
    Ref<Object> _boosterPanel, _boosterContent;
    Ref<ShopRewardElement> _rewardElementPrefab, _boosterElementPrefab;
    // Made by ShowRewards and destroyed by its next call, so keep no element beyond that.
    std::vector<Ref<ShopRewardElement>> _rewardElements, _boostersElements;
};

} // namespace Quillmere
