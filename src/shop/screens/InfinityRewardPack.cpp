/*
 * Shows one pack of the chain and passes taps on while it is unlocked. Init stores the content
 * first, since the price, the free mark and the choice between chest and open rewards are all read
 * from it. The screen later unlocks the pack or starts its reward flight, whose end runs the
 * stored action.
 */
#include "shop/screens/InfinityRewardPack.h"

#include "core/data/RewardBox.h"
#include "core/data/RewardItemInfo.h"
#include "core/sound/SoundManager.h"
#include "shop/PurchaseInfo.h"
#include "shop/ShopManager.h"

namespace Quillmere {

void InfinityRewardPack::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), InfinityRewardPack, _button, _freeTitle, _chestContainer,
           _rewardGroupContainer, _costTitle, _colorField, _rewardBoxImg, _rewardItemPrefab, anim)
        .Method("EndFlyRewardItems", &InfinityRewardPack::EndFlyRewardItems)
        .Awaits("FlyRewardItems", "EndFlyRewardItems");
}

void InfinityRewardPack::Init(Content content, bool isUnlocked) {
    _content = std::move(content);
    // Without a sprite the image keeps the look of the prefab.
    if (_content.fieldSprite) _colorField->sprite = _content.fieldSprite;
    if (_content.boxSprite) _rewardBoxImg->sprite = _content.boxSprite;
    SetLock(!isUnlocked);
    // Init is meant for a fresh copy: a second call would add another click handler and more
    // reward views.
    _button->clicked.Add(this, &InfinityRewardPack::OnClicked);

    const auto& purchase = Purchase();
    _freeTitle->SetActive(IsFree());
    _costTitle->Host().SetActive(!IsFree());
    if (!IsFree())
        _costTitle->text =
            ShopManager::Instance()->GetPurchasePrice(purchase._purchaseInfo->priceIndentificator);
    _chestContainer->SetActive(purchase._isUseBox);
    _rewardGroupContainer->SetActive(!purchase._isUseBox);
    if (!purchase._isUseBox) ShowRewards();
}

void InfinityRewardPack::ShowRewards() {
    for (const auto& reward : RewardBox(*Purchase()._purchaseInfo->purchaseReward).GetRewardList()) {
        _rewardItems.push_back(Object::Copy(_rewardItemPrefab, _rewardGroupContainer));
        _rewardItems.back()->Init(reward->rewardType, reward->rewardValue, false);
    }
}

void InfinityRewardPack::SetLock(bool isLocked) {
    // The flag that OnClicked tests and the lock in the animator change together, so the pack
    // looks the way it behaves.
    isAvailable = !isLocked;
    anim->SetBool("IsLock", isLocked);
}

void InfinityRewardPack::SetAvailable() {
    SetLock(false);
    anim->Play("SetAvailable");
}

void InfinityRewardPack::OnClicked() {
    SoundManager::PlayEffect(ClipType::Click);
    if (isAvailable) Tapped.Raise(this);
}

void InfinityRewardPack::StartFlyRewardItems(Action endAction) {
    // The action is stored before the clip starts, as EndFlyRewardItems takes it out and calls it.
    _endFlyAction = std::move(endAction);
    anim->Play("FlyRewardItems");
}

} // namespace Quillmere
