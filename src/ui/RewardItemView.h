#pragma once

#include "core/data/RewardEnums.h"
#include "engine/animation/Animator.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// One reward: its icon and amount.
class RewardItemView : public Component {
public:
    static void Describe(TypeBuilder& type);

    void Init(RewardTypeEnum rewardType, int value, bool isNeedShowX);
    void Init(ChestType chestType);
    void SetMultiReward(int multiValue, bool isNeedShowX);
    void Disappearance();
    void EnableText() { _countText->Host().SetActive(true); }
    void DisableText() { _countText->Host().SetActive(false); }

    Ref<Object> IconTransform() const { return &_icon->Host(); }
    RewardTypeEnum RewardType() const { return _rewardType; }
    int Value() const { return _value; }

    // An amount as every reward shows it: infinite energy as a length of time.
    static std::string TextOf(RewardTypeEnum rewardType, int value);

protected:
    Ref<Image> _icon;
    Ref<Text> _countText;
    Ref<Animator> _anim;

private:
    RewardTypeEnum _rewardType{};
    int _value = 0;
};

} // namespace Quillmere
