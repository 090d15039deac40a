/*
 * Declares a bar that shows progress against a maximum and holds the box of the reward. Initialize
 * hands the box this object, through which it gets its info panels. Setup has to come before a
 * fill, which reads the numbers stored there.
 */
#pragma once

#include "engine/animation/Tween.h"
#include "engine/ui/Slider.h"
#include "engine/ui/Text.h"
#include "ui/InfoPanelCreator.h"
#include "ui/ProgressbarMiniBox.h"

namespace Quillmere {

// How full a stage of a live event is, with its reward at the end.
class CoreEventProgressbar : public Component, public InfoPanelCreator {
public:
    static void Describe(TypeBuilder& type);

    virtual void Initialize() { _rewardBoxButton->Init(this); }
    void Setup(int max, int progress, const Shared<RewardBox>& rewardBox);
    Task<> FillProgressbarAsync(float duration);
    // Starts the fill without waiting for it; a caller that has to know when it ends uses
    // FillProgressbarAsync.
    void FillProgressbar(float duration) { FillProgressbarAsync(duration); }
    Ref<ProgressbarMiniBox> RewardBoxButton() const { return _rewardBoxButton; }

protected:
    Ref<InfoPanel> GiftInfoPanelTemplate() const override { return _giftInfoPanelPrefab; }
    void OnGiftInfoPanelCreated(InfoPanel& panel, const Ref<Object>& target, int value) override;

private:
    static constexpr const char* _MAX_SCORE_TEMPLATE = "/{0}";
    static constexpr float _START_PROGRESS = 0;

    Ref<InfoPanel> _giftInfoPanelPrefab;
    Ref<Text> _currentLabel, _maxLabel;
    Ref<Slider> _slider;
    Ref<ProgressbarMiniBox> _rewardBoxButton;
    Ref<Object> _fillImage, _bubbleContainer;
    // Kept so that the next Setup can stop a fill that is still under way.
    Tween _sliderTween;
    int _max = 0, _progress = 0;
};

} // namespace Quillmere
