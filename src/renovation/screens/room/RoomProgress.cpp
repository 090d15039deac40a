/*
 * Shows the bar of the house's rewards and settles which path pays one that is due.
 * UnlockOrPayReward does it when the bar stands still; while FillFrom runs, _isBarFilling makes it
 * keep the lock and leave the payment to the filling.
 */
#include "renovation/screens/room/RoomProgress.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "renovation/HouseBalance.h"
#include "renovation/screens/RenovationAdditionalRewardProgressBar.h"
#include "renovation/screens/RoomScreen.h"

namespace Quillmere {

void RoomProgress::Describe(TypeBuilder& type) { FIELDS(type.Base<Component>(), RoomProgress, _progressBar); }

void RoomProgress::OnCreate() {
    RoomScreenPart::OnCreate();
    _progressBar->Construct(DataController::Instance()->getUserData());
}

void RoomProgress::Setup(bool isHouseComplete) {
    _progressBar->Host().SetActive(!isHouseComplete);
    // The bar is switched off for a complete house, so UnlockOrPayReward finds nothing due and
    // unlocks the controls.
    if (isHouseComplete) return;
    _progressBar->Setup(_screen->HouseBalance());
    _progressBar->FadeInstantly(true);
}

void RoomProgress::SetupBoxes() { _progressBar->SetupBoxes(); }
void RoomProgress::Fade(bool show, float duration) { _progressBar->Fade(show, duration); }

// A reward that is still due comes first; its screen brings the controls back when it closes.
Task<> RoomProgress::UnlockOrPayReward() {
    bool isRewardDue = _progressBar->Host().IsSwitchedOn() && _progressBar->CanGetReward();
    _screen->SetCanUseButton(!isRewardDue);
    if (!isRewardDue || _isBarFilling) co_return;
    co_await Seconds(_screen->ControlsTime());
    _progressBar->TryGetReward();
}

Task<> RoomProgress::FillFrom(Vector2 builtItem) {
    _isBarFilling = true;
    // Waits one frame even if the controls already show, so the caller's own unlocking comes
    // before the lock below.
    do co_await NextFrame();
    while (!_screen->IsShowedUI());
    if (_progressBar->CanGetReward()) _screen->SetCanUseButton(false);
    co_await Seconds(_screen->ControlsTime()); // or the star would miss the bar
    co_await _progressBar->FillProgressBarAsync(builtItem);
    _isBarFilling = false;
}

} // namespace Quillmere
