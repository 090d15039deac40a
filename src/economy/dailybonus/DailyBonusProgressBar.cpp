/*
 * Draws the bar of the daily bonus and animates its next step. UpdateUI places the boxes and sets
 * the fill and the marker; StartAnimateProgressbarToNextDay later moves the fill and reports its
 * end. The boxes hold a reference back to the bar, which keeps the one open info panel for all of
 * them.
 */
#include "economy/dailybonus/DailyBonusProgressBar.h"

#include "core/VectorExtension.h"
#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "engine/animation/Tween.h"
#include "engine/data/Log.h"

namespace Quillmere {

// Step 15 gives 0.5. Both numbers become floats first, as whole-number division would give 0 for
// each step below 30.
static float PartOf(int step) {
    return static_cast<float>(step) / static_cast<float>(DailyBonusProgressBar::_MAX_DAYS_COUNT);
}

void DailyBonusProgressBar::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), DailyBonusProgressBar, _slider, leftDot, rightDot, currentProgressPos,
           _boxPrefab, _giftInfoPanelPrefab);
}

void DailyBonusProgressBar::UpdateUI(
    const std::vector<Shared<DailyRewardConfig::ProgressBarBoxData>>& progressbarBoxes,
    int currentDayNumber) {
    _currentDayNumber = currentDayNumber;
    Vector2 left = leftDot->WorldPosition(), right = rightDot->WorldPosition();
    for (const auto& data : progressbarBoxes) {
        auto box = Object::Copy(_boxPrefab, &Host());
        box->Host().SetActive(true);
        // World positions are used for the boxes, local ones for the marker below. The height
        // comes from the left dot, so all boxes stand in one row.
        box->Host().SetWorldPosition({Lerp(left.x, right.x, PartOf(data->dayNumber)), left.y});
        // The comparison is strict: a box on the present step starts closed and is marked done
        // when the fill ends.
        box->Init(this, data->dayNumber, data->dayNumber < currentDayNumber, data->RewardBox(),
                  data == progressbarBoxes.back());
        _createdBoxes.push_back(box);
    }
    _slider->SetValue(PartOf(currentDayNumber));
    float x = Lerp(leftDot->LocalPosition().x, rightDot->LocalPosition().x, PartOf(currentDayNumber));
    currentProgressPos->SetLocalPosition(VectorExtension::SetX(currentProgressPos->LocalPosition(), x));
}

void DailyBonusProgressBar::StartAnimateProgressbarToNextDay(Action endFillAction) {
    Log::Info("Animate progress: {} -> {}", _currentDayNumber, _currentDayNumber + 1);
    // While this is set, DailyBonusScreen ignores taps on its claim button.
    _inProcess = true;
    Tween::Value(this, _slider->value, PartOf(_currentDayNumber + 1), 1, [this](float value) {
        _slider->SetValue(value);
    }).OnEnd({this, [this, endFillAction] {
                  // The box is marked and the flag cleared before the caller's action runs, so
                  // that action already finds the step finished.
                  OnStepFilled();
                  endFillAction();
              }});
}

void DailyBonusProgressBar::OnStepFilled() {
    if (auto box = BoxAt(DataController::Instance()->GetDailyBonusData()->ProgressbarDayIndex))
        box->SetIsDone(true);
    _inProcess = false;
}

Ref<DailyBonusProgressbarBox> DailyBonusProgressBar::BoxAt(int dayNumber) const {
    for (const auto& box : _createdBoxes)
        if (box->DayNumber() == dayNumber) return box;
    // Most steps may have no box, so callers have to test the result.
    return {};
}

void DailyBonusProgressBar::HideGiftInfoPanel() {
    if (CurrentGiftInfoPanel) CurrentGiftInfoPanel->Hide(true);
}

} // namespace Quillmere
