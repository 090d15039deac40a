/*
 * Puts a stage's numbers, fill and reward box on screen in two steps. Setup stores the values and
 * empties the slider; a fill started afterwards moves the slider to the share those values give. A
 * gift panel, once created, is placed in this bar's own container.
 */
#include "events/screens/CoreEventProgressbar.h"

#include "engine/platform/Localization.h"
#include "ui/InfoPanelWithDescription.h"

#include <algorithm>

namespace Quillmere {

void CoreEventProgressbar::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), CoreEventProgressbar, _giftInfoPanelPrefab, _currentLabel, _maxLabel,
           _slider, _rewardBoxButton, _fillImage, _bubbleContainer);
}

void CoreEventProgressbar::Setup(int max, int progress, const Shared<RewardBox>& rewardBox) {
    _max = max;
    _progress = progress;
    // A fill still running would go on writing to the slider after the reset below.
    _sliderTween.Kill();
    _slider->SetValue(_START_PROGRESS);
    _currentLabel->text = std::to_string(progress);
    _maxLabel->text = FillIn(_MAX_SCORE_TEMPLATE, {std::to_string(max)});
    _fillImage->SetActive(false);
    _rewardBoxButton->Host().SetActive(true);
    _rewardBoxButton->SetRewardBox(rewardBox);
}

Task<> CoreEventProgressbar::FillProgressbarAsync(float duration) {
    _fillImage->SetActive(true);
    // Progress beyond the maximum stops at a full bar, and a maximum of 0 gives an empty one
    // instead of a division by zero: 30 of 40 gives 0.75, 50 of 40 gives 1.
    float part =
        _max > 0 ? std::clamp(static_cast<float>(_progress) / static_cast<float>(_max), 0.0f, 1.0f) : 0;
    _sliderTween =
        Tween::Value(this, _slider->value, part, duration, [this](float value) { _slider->SetValue(value); });
    co_await _sliderTween;
}

void CoreEventProgressbar::OnGiftInfoPanelCreated(InfoPanel& panel, const Ref<Object>&, int) {
    panel.Host().SetLocalPosition({});
    panel.Host().SetParent(_bubbleContainer);
    panel.SetFieldOffset(-13);
    if (auto* described = dynamic_cast<InfoPanelWithDescription*>(&panel))
        described->SetDescriptionState(false);
}

} // namespace Quillmere
