#pragma once

#include "daily/calendar/CalendarMonth.h"
#include "engine/animation/Tween.h"
#include "ui/ProgressbarWithMiniBoxes.h"

#include <optional>

namespace Quillmere {

// The played days of the selected month, with its rewards along the way.
class CalendarProgressbarRewards : public ProgressbarWithMiniBoxes {
public:
    Event<> ProgressChanged; // the bar shows the new value

    static void Describe(TypeBuilder& type);
    void Init(Ref<IInfoPanelCreator> newGiftCreator, const Shared<RewardBox>& finalReward) override;
    void UpdateMiniBoxes(bool isShowForCompleteTask = false) override;
    void UpdateProgress(bool isNeedAnimate, Action endUpdateAction = {}, bool = false) override;
    void ShowInfoPanel() override;
    void HoldBackLastDay();    // it joins the bar when its star lands
    Vector2 FilledEnd() const; // in the world

private:
    Ref<Object> _finalCompleteMark;
    Ref<Text> _finalDaysText;
    std::optional<CalendarMonth> _month;
    Tween _progressbarTween;
};

} // namespace Quillmere
