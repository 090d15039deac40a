/*
 * Fills a pack's view with its picture, title, background and one element for each reward. Init
 * leaves the price, button and texts to the base class, then sorts the rewards of the product
 * really sold into boosters and the rest. The elements are made anew at each Init, since a swap
 * can bring other rewards.
 */
#include "shop/screens/ShopItemPack.h"

#include "core/configs/SharedConfigs.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "economy/QMEnumConvertor.h"
#include "shop/PurchaseInfo.h"

namespace Quillmere {

void ShopItemPack::Describe(TypeBuilder& type) {
    FIELDS(type.Base<ShopItem>(), ShopItemPack, _packBackImage, _titleText, _rewardLines, _boosterPanel,
           _boosterContent, _rewardElementPrefab, _boosterElementPrefab);
}

// There is no direct way from a game reward to a booster, so it goes through the reward type; None
// means it is something else.
bool ShopItemPack::IsGameRewardBooster(GameRewardTypeEnum type) {
    auto reward = QMEnumConvertor::GameRewardTypeToRewardType(type);
    return QMEnumConvertor::RewardTypeToBoosterType(reward) != BoosterType::None;
}

void ShopItemPack::Init(const Shared<PurchaseInfo>& purchaseInfo, const Shared<View>& view, bool isSwap,
                        BuyAction buyAction) {
    auto sprites = RepositoryBase::ConfigRepository().RewardSprites();
    _icon->sprite =
        sprites->GetRewardSprite(purchaseInfo->purchaseReward->PurchaseRewardList.at(0).RewardType);
    ShopItem::Init(purchaseInfo, view, isSwap, std::move(buyAction));
    // Needs both the flag and a sprite; otherwise the background stays as it was.
    if (view->isChangeBackground && view->backgroundSprite) _packBackImage->sprite = view->backgroundSprite;
    ShowRewards(*purchaseInfo->purchaseReward);
}

// Called from the base Init, once itemView and isSwapProduct are set. A swapped pack without its
// own title keeps the ordinary one.
void ShopItemPack::UpdateTextLocalizations() {
    ShopItem::UpdateTextLocalizations();
    bool hasOwn = isSwapProduct && !itemView->swapTitleKeyLocalization.empty();
    ShowText(_titleText, hasOwn ? itemView->swapTitleKeyLocalization : itemView->titleKeyLocalization);
}

void ShopItemPack::ShowRewards(const PurchaseRewardInfo& rewards) {
    // Removes the elements of the last call, or a refilled pack would show its rewards twice. The
    // lists are emptied as they are read, which also starts the count below at zero.
    for (auto* elements : {&_rewardElements, &_boostersElements})
        for (const auto& one : std::exchange(*elements, {})) one->Host().Destroy();
    for (const auto& line : _rewardLines) line->SetActive(false);
    for (const auto& reward : rewards.PurchaseRewardList) {
        if (IsGameRewardBooster(reward.RewardType)) {
            _boostersElements.push_back(CreateElement(_boosterElementPrefab, _boosterContent, reward));
            continue;
        }
        // Counts only what is no booster. With coins, a booster, diamonds and energy, coins and
        // diamonds find sizes 0 and 1 and go to the first line; energy finds 2 and goes to the
        // second.
        const auto& line = _rewardLines.at(_rewardElements.size() < _ELEMENTS_IN_FIRST_LINE ? 0 : 1);
        line->SetActive(true);
        _rewardElements.push_back(CreateElement(_rewardElementPrefab, line, reward));
    }
    _boosterPanel->SetActive(!_boostersElements.empty());
}

Ref<ShopRewardElement> ShopItemPack::CreateElement(const Ref<ShopRewardElement>& prefab,
                                                   const Ref<Object>& parent, const PurchaseReward& reward) {
    auto element = Object::Copy(prefab, parent);
    auto sprites = RepositoryBase::ConfigRepository().RewardSprites();
    element->Init(sprites->GetRewardSprite(reward.RewardType), ValueText(reward));
    return element;
}

} // namespace Quillmere
