#pragma once

#include "core/Quillmere.h"
#include "core/data/RewardEnums.h"
#include "engine/animation/Animator.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// A part of what a finished house brings, in a glow.
class RenovationRewardView : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Setup(RewardTypeEnum rewardType, int rewardCount);
    void Show();
    void Hide();

private:
    Task<> ShowAsync();
    Task<> HideAsync();

    Ref<Image> _imageIcon;
    Ref<Object> _imageRect;
    Ref<Text> _rewardLabel;
    Ref<Animator> _glowView;
    Ref<Object> _defaultSize, _energySize; // as wide as the icon
    Task<> _running;
};

} // namespace Quillmere
