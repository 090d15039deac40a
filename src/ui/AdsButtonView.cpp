/*
 * Switches a button's face between a reward label and a countdown. StartTimer shows the time left
 * and subscribes to a regular tick, and when the time runs out StopTimer brings back the label and
 * the active picture.
 */
#include "ui/AdsButtonView.h"

#include "core/TimeConverter.h"
#include "engine/async/Scheduler.h"

#include <fmt/format.h>

namespace Quillmere {

void AdsButtonView::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), AdsButtonView, _rewardIcon, _buttonForegroundImage, _rewardLabel,
           _timerLabel, _defaultAdsButtonState, _lockAdsButtonState);
}

AdsButtonView& AdsButtonView::SetActiveStatus(bool isActive) {
    _buttonForegroundImage->sprite = isActive ? _defaultAdsButtonState : _lockAdsButtonState;
    return *this;
}

AdsButtonView& AdsButtonView::SetLabelText(const std::string& text) {
    ShowTimer(false);
    _rewardLabel->text = text;
    return *this;
}

void AdsButtonView::ShowTimer(bool isTimer) {
    _timerLabel->Host().SetActive(isTimer);
    _rewardLabel->Host().SetActive(!isTimer);
    // The icon is optional, unlike the two labels.
    if (_rewardIcon) _rewardIcon->SetActive(!isTimer);
}

void AdsButtonView::StartTimer(double seconds) {
    // Ends an earlier countdown first, or two ticks would take time off the same counter. The
    // button's picture is left alone, so a caller who wants the locked look sets it with
    // SetActiveStatus.
    Dispose();
    _secondsLeft = seconds;
    ShowTimer(true);
    ShowTime();
    _tick = Every(_TIME_TICK, {this, &AdsButtonView::Tick});
}

void AdsButtonView::Tick() {
    // From 2.5 the counter goes to 1.5, 0.5 and -0.5, and the third tick stops the timer.
    _secondsLeft -= _TIME_TICK;
    if (_secondsLeft <= 0)
        StopTimer();
    else
        ShowTime();
}

void AdsButtonView::ShowTime() {
    TimeParts time(std::max(_secondsLeft, 0.0));
    // 90000 seconds show days and hours, 3661 show 01:01:01 and 59 show 00:59. A start at zero or
    // below shows 00:00:00.
    if (time.days > 0)
        _timerLabel->text = TimeConverter::DaysAndHours(time);
    else if (time.hours > 0 || _secondsLeft <= 0)
        _timerLabel->text = fmt::format("{:02}:{:02}:{:02}", time.hours, time.minutes, time.seconds);
    else
        _timerLabel->text = fmt::format("{:02}:{:02}", time.minutes, time.seconds);
}

AdsButtonView& AdsButtonView::StopTimer() {
    Dispose();
    ShowTimer(false);
    return SetActiveStatus(true);
}

} // namespace Quillmere
