#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// The face of a button that offers a rewarded video: what it gives, or how long it rests.
class AdsButtonView : public Component {
public:
    static void Describe(TypeBuilder& type);

    AdsButtonView& SetActiveStatus(bool isActive);
    AdsButtonView& SetLabelText(const std::string& text);
    void StartTimer(double seconds);
    AdsButtonView& StopTimer();
    void Dispose() { _tick.Dispose(); }

protected:
    void OnDestroy() override { Dispose(); }

private:
    static constexpr double _TIME_TICK = 1;

    void Tick();
    void ShowTime();
    void ShowTimer(bool isTimer);

    Ref<Object> _rewardIcon;
    Ref<Image> _buttonForegroundImage;
    Ref<Text> _rewardLabel, _timerLabel;
    Shared<Sprite> _defaultAdsButtonState, _lockAdsButtonState;
    Subscription _tick;
    double _secondsLeft = 0;
};

} // namespace Quillmere
