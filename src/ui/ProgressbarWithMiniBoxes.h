#pragma once

#include "engine/ui/Image.h"
#include "engine/ui/Slider.h"
#include "ui/ProgressbarMiniBox.h"

namespace Quillmere {

// Progress towards a goal, with reward boxes along the way and a big one at the end. The progress is that of
// the current chapter unless a subclass says otherwise.
class ProgressbarWithMiniBoxes : public Component {
public:
    static void Describe(TypeBuilder& type);

    virtual void Init(Ref<IInfoPanelCreator> giftCreator, const Shared<RewardBox>& finalReward);
    virtual void UpdateMiniBoxes(bool /*isShowForCompleteTask*/) {}
    virtual void UpdateProgress(bool isNeedAnimate, Action endUpdateAction, bool isTaskCompeltePopup);
    virtual void ShowInfoPanel();

    void UpdateUIforMiniBoxes(const std::vector<Shared<MiniBoxInfo>>& datas);
    void OnBigBoxClick();

    const std::vector<Ref<ProgressbarMiniBox>>& MiniBoxes() const { return miniBoxes; }
    Shared<RewardBox> FinalReward() const { return _finalReward; }
    Ref<Object> FinalBoxTran() const { return &finalBoxButton->Host(); }

protected:
    float Value() const;
    void SetValue(float value);

    Ref<Image> progressImg;
    Ref<Slider> _progressBarSlider; // in place of the image
    std::vector<Ref<ProgressbarMiniBox>> miniBoxes;
    Ref<Button> finalBoxButton;
    Ref<Object> leftPos, rightPos;
    Ref<IInfoPanelCreator> giftCreator;
    Shared<RewardBox> _finalReward;
};

} // namespace Quillmere
