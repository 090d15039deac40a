/*
 * Runs the chests screen around a ChestViewer, which works the slots, while the code here handles
 * showing, hiding, the info panel and the hint after idle time. OnShow frees the buttons and puts
 * the panel away before the viewer starts. _chestInfoShowed decides whether Close leaves the panel
 * or the screen, and a pointer press starts the idle wait anew.
 */
#include "economy/chests/ChestsScreen.h"

#include "core/repositories/AdsRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "services/ads/InterstitialInfo.h"
#include "story/locations/LocationSpawner.h"
#include "ui/CanvasLift.h"
#include "ui/GUIController.h"
#include "ui/TopBar.h"
#include "ui/tutorial/GameTutorialStep.h"

namespace Quillmere {

static constexpr int TopBarOrder = 4;

// The clip names must match those that OnShow and AnimateHide play.
void ChestsScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), ChestsScreen, _grayback, closeButton, chestViewer, _chestInfo, _anim,
           _tutorialContainer)
        .Awaits("Show", "EndAnimateShow")
        .Awaits("Hide", "EndAnimationHide");
}

void ChestsScreen::OnScreenCreated() {
    chestViewer->Init();
    closeButton->clicked.Add(this, [this] { Close(); });
}

void ChestsScreen::OnShow() {
    SetCanUseButton(true);
    InitTopBar();
    LocationSpawner::Instance()->ShowChestsBackground();
    _anim->Play("Show");
    DisableChestInfo();
    chestViewer->OnShow();
    StartCheckInactivity();
    topBar->ShowAnimation();
    RepositoryBase::AdsRepository().InterstitialInfo->Reset();
}

void ChestsScreen::AnimateHide() {
    _anim->Play("Hide");
    LocationSpawner::Instance()->HideChestsBackground(); // what follows comes up meanwhile
}

void ChestsScreen::OnHide() {
    chestViewer->OnHide();
    DisableChestInfo();
}

void ChestsScreen::OnPause(bool isPaused) {
    if (!isPaused) chestViewer->UpdateViewer();
}

void ChestsScreen::HideUI(bool isHideTopBar) {
    SetCanUseButton(false);
    _anim->Play("HideButtons");
    DisableChestInfo();
    chestViewer->DisableUnpackingReadyEffect();
    if (isHideTopBar) topBar->HideAnimation();
}

void ChestsScreen::ShowUI(bool isShowTopBar, Action) {
    SetCanUseButton(true);
    _anim->Play("ShowButtons");
    if (isShowTopBar) topBar->ShowAnimation();
    chestViewer->UpdateViewer();
    DisableChestInfo();
}

Task<> ChestsScreen::ShowChestInfo(ChestType type) {
    _chestInfoShowed = true;
    chestViewer->SetChestsIdle();
    chestViewer->DisableUnpackingReadyEffect();
    _anim->Play(_HIDE_CHESTS);
    _grayback->SetActive(true);
    // The panel waits until the slots have left. The length is read from the clip, so a changed
    // animation needs no change here.
    co_await Seconds(_anim->ClipLength(_HIDE_CHESTS));
    _chestInfo->Show();
    _chestInfo->SetAllChestsInfo(type);
}

Task<> ChestsScreen::HideChestInfo() {
    _chestInfoShowed = false;
    _anim->Play(_SHOW_CHESTS);
    co_await _chestInfo->Hide();
    co_await Seconds(_anim->ClipLength(_SHOW_CHESTS));
    _grayback->SetActive(false);
}

void ChestsScreen::DisableChestInfo() {
    _grayback->SetActive(false);
    _chestInfo->Host().SetActive(false);
    _chestInfoShowed = false;
}

// With the info panel open, a press closes just the panel and refreshes the slots. That case is
// settled before the button check, so it works even while the buttons are locked.
Task<> ChestsScreen::Close() {
    if (_chestInfoShowed) {
        co_await HideChestInfo();
        co_return chestViewer->UpdateViewer();
    }
    if (!CanUseButton()) co_return;
    // Locked before leaving, so a second press ends at the check above.
    SetCanUseButton(false);
    GUIController::Instance()->ExitToPreviousScreen(this);
    // The exit may have begun the hiding already, and it must not start twice.
    if (!InHidingProcess()) Hide();
    topBar->HideAnimation();
}

void ChestsScreen::AddCanvasInTopBar() { CreateCanvas(&topBar->Host(), TopBarOrder); }
void ChestsScreen::RemoveCanvasFromTopBar() { DestroyCanvas(&topBar->Host()); }

void ChestsScreen::OnPointerDown(const PointerEvent&) { StartCheckInactivity(); }

// The old wait is stopped before a new one starts, so that just one runs. A press 4 seconds into
// the wait moves the hint to 9 seconds after the first start.
void ChestsScreen::StartCheckInactivity() {
    chestViewer->StopSmartHint();
    _inactivity.Stop();
    _inactivity = WaitForInactivity();
}

Routine ChestsScreen::WaitForInactivity() {
    co_await Seconds(5);
    chestViewer->StartSmartHint();
}

} // namespace Quillmere
