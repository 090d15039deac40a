#pragma once

#include "core/data/RewardEnums.h"
#include "engine/animation/Animator.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// What came out of the box: one kind of reward and how many.
class UiRewardItem : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), UiRewardItem, countText, rewardType, anim);
    }
    void UpdateUI(const std::string& text) { countText->text = text; }
    void Disappearance() {
        if (anim) anim->Play("Disappearance");
    }
    Quillmere::RewardTypeEnum RewardType() const { return rewardType; }
    Ref<Object> StartFlyTran() const { return &Host(); }

private:
    Ref<Text> countText;
    RewardTypeEnum rewardType{};
    Ref<Animator> anim;
};

} // namespace Quillmere
