#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Tween.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Slider.h"
#include "renovation/screens/HouseRewardBoxes.h"

namespace Quillmere {

class AdditionalProgressRewardSettings;
class UserData;

// How much of the current house is built, with the rewards on the way. Players of the old balance have none.
class RenovationAdditionalRewardProgressBar : public Component, public InfoPanelCreator {
public:
    static void Describe(TypeBuilder& type);
    void Construct(Shared<UserData> userData) { _userData = std::move(userData); }
    void Setup(Shared<HouseBalance> houseBalance);
    bool IsFeatureEnabled() const;
    void SetupBoxes();
    void SetupProgress();
    float GetFillAmount(int progress) const;

    Task<> FadeAsync(bool show, float duration);
    void Fade(bool show, float duration) { FadeAsync(show, duration); }
    void FadeInstantly(bool show);

    // A star flies there from what was built, and the bar grows; then it pays what is due.
    Task<> FillProgressBarAsync(Vector2 decorationPosition);
    void FillProgressBar(Vector2 decorationPosition) { FillProgressBarAsync(decorationPosition); }
    Task<> StarToProgressBarAnimationAsync(Vector2 position);
    void StarToProgressBarAnimation(Vector2 position) { StarToProgressBarAnimationAsync(position); }
    void ForceStop();

    bool CanGetReward() const;
    void TryGetReward();

protected:
    Ref<InfoPanel> GiftInfoPanelTemplate() const override { return _giftInfoPanelPrefab; }
    void OnGiftInfoPanelCreated(InfoPanel& panel, const Ref<Object>& target, int value) override;

private:
    Task<> GetAdditionalReward(Ref<ProgressbarMiniBox> box, Shared<RewardBox> reward);
    void ShowFill(float amount);

    Ref<InfoPanel> _giftInfoPanelPrefab;
    std::vector<Ref<ProgressbarMiniBox>> _boxButtons;
    Ref<Slider> _slider;
    Ref<Object> _sliderImage;
    Ref<CanvasGroup> _canvasGroup;
    Ref<Object> _leftPosition, _rightPosition, _starFlyObject, _rootContainer, _bubbleContainer;
    float _fillDuration = 0.5f;

    Shared<UserData> _userData;
    Shared<HouseBalance> _houseBalance;
    Shared<AdditionalProgressRewardSettings> _additionalRewardSettings;
    Tween _fadeTween, _sliderTween;
};

} // namespace Quillmere
