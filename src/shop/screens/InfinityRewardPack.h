#pragma once

#include "engine/animation/Animator.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "shop/offers/InfinityOffer.h"
#include "ui/RewardItemView.h"

namespace Quillmere {

// A pack of the infinity offer. What it shows is what it gives, also when the player becomes a payer.
class InfinityRewardPack : public Component {
public:
    struct Content {
        int packIndex = 0; // in the chain
        Shared<InfinityOfferPackData> data;
        bool isPayer = false; // for whom it is made
        Shared<Sprite> boxSprite, fieldSprite;
    };
    Event<Ref<InfinityRewardPack>> Tapped; // while it is not locked

    static void Describe(TypeBuilder& type);
    void Init(Content content, bool isAvailable);

    int PackIndex() const { return _content.packIndex; }
    bool InitAsPayer() const { return _content.isPayer; }
    const CustomPurchase& Purchase() const { return _content.data->GetPurchaseInfo(_content.isPayer); }
    bool IsFree() const { return Purchase()._costType == CostType::Free; }
    Ref<Object> ChestContainer() const { return _chestContainer; }
    const std::vector<Ref<RewardItemView>>& RewardItems() const { return _rewardItems; }

    void SetAvailable();
    void Appearance() { anim->Play("Appearance"); }
    void Disappearance() { anim->Play("Disappearance"); }
    void StartFlyRewardItems(Action endAction);
    void EndFlyRewardItems() { std::exchange(_endFlyAction, {})(); }

private:
    void OnClicked();
    void SetLock(bool isLocked);
    void ShowRewards();

    Ref<Button> _button;
    Ref<Object> _freeTitle, _chestContainer, _rewardGroupContainer;
    Ref<Text> _costTitle;
    Ref<Image> _colorField, _rewardBoxImg;
    Ref<RewardItemView> _rewardItemPrefab;
    Ref<Animator> anim;

    Content _content;
    std::vector<Ref<RewardItemView>> _rewardItems;
    Action _endFlyAction;
    bool isAvailable = false;
};

} // namespace Quillmere
