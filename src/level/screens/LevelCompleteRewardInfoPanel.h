#pragma once

#include "core/data/RewardItemInfo.h"
#include "engine/animation/Animator.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

class CurrencyService;
class TopBar;

// The combo reward of a won level. Its "Hide" clip lets it fly to the currency bar.
class LevelCompleteRewardInfoPanel : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init(Ref<TopBar> topBar, const Shared<RewardItemInfo>& comboReward);
    void Show();
    void Hide();
    void StartFlyComboReward();
    void EndHide();

private:
    void OnRewardCountChanged();

    Ref<Animator> _anim;
    Ref<Object> _comboRewardContainer;
    Ref<Image> _comboRewardIcon;
    Ref<Text> _rewardForComboText;
    Ref<TopBar> _currentTopBar;
    Shared<RewardItemInfo> _comboReward;
    Ref<CurrencyService> _currencyService;
};

} // namespace Quillmere
