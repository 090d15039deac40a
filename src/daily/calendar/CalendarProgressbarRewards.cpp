/*
 * Draws the selected month on the bar: the share of played days, the mini boxes and the final box.
 * Init must come first, because it fills _month, which the other methods read without a check.
 * After a change of the selected month it has to run again. UpdateProgress ends by raising
 * ProgressChanged, which lets a listener hand out a reward.
 */
#include "daily/calendar/CalendarProgressbarRewards.h"

#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "daily/DailyLevelInfo.h"

namespace Quillmere {

void CalendarProgressbarRewards::Describe(TypeBuilder& type) {
    FIELDS(type.Base<ProgressbarWithMiniBoxes>(), CalendarProgressbarRewards, _finalCompleteMark,
           _finalDaysText);
}

void CalendarProgressbarRewards::Init(Ref<IInfoPanelCreator> newGiftCreator,
                                      const Shared<RewardBox>& finalReward) {
    ProgressbarWithMiniBoxes::Init(std::move(newGiftCreator), finalReward);
    _month.emplace(RepositoryBase::CoreRepository().DailyLevelInfo().CalendarDate());
    _progressbarTween.Kill();
}

void CalendarProgressbarRewards::UpdateMiniBoxes(bool) {
    UpdateUIforMiniBoxes(_month->MiniBoxes());
    // A month without rewards has index -1: the final box is hidden and its text is 0.
    finalBoxButton->Host().SetActive(_month->FinalIndex() >= 0);
    _finalDaysText->text = std::to_string(_month->DaysNeeded(_month->FinalIndex()));
    _finalCompleteMark->SetActive(_month->IsClaimed(_month->FinalIndex()));
}

void CalendarProgressbarRewards::UpdateProgress(bool isNeedAnimate, Action endUpdateAction, bool) {
    // Stops a running animation, so that two of them don't set the bar at once.
    _progressbarTween.Kill();
    Action shown(this, [=, this] {
        endUpdateAction();
        ProgressChanged.Raise();
    });
    if (isNeedAnimate && _month->PassedCount() > 0) {
        _progressbarTween = Tween::Value(this, Value(), _month->Progress(), 0.2f, [this](float value) {
                                SetValue(value);
                            }).OnEnd(shown);
    } else {
        // Without animation the callback and the event run before this method returns, so
        // listeners must be ready by then.
        SetValue(_month->Progress());
        shown();
    }
}

void CalendarProgressbarRewards::HoldBackLastDay() {
    // With 12 of 30 days played the bar shows 11/30. ProgressChanged is not raised, so no reward
    // is handed out yet.
    SetValue(_month->Progress() - 1 / static_cast<float>(_month->DayCount()));
}

Vector2 CalendarProgressbarRewards::FilledEnd() const {
    return Lerp(leftPos->WorldPosition(), rightPos->WorldPosition(), Value());
}

void CalendarProgressbarRewards::ShowInfoPanel() {
    giftCreator->CreateGiftInfoPanel(FinalBoxTran(), _month->DaysNeeded(_month->FinalIndex()));
}

} // namespace Quillmere
