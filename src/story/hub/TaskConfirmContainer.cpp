/*
 * Leads a paid task to one of two ends: accepted, which runs its complete action, or aborted,
 * which runs its abort action. Show stores both actions and starts the bubble; the bubble reports
 * back through Accept, the back button through Abort. _isShow guards both ways, and every end goes
 * through Close.
 */
#include "story/hub/TaskConfirmContainer.h"

#include "engine/async/Scheduler.h"
#include "story/hub/TaskConfirm.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

void TaskConfirmContainer::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), TaskConfirmContainer, _taskConfirm, _anim, _abortButton,
           MIN_Y_POS_FOR_DOWN_REVERSAL);
}

void TaskConfirmContainer::OnStart() {
    if (_abortButton) _abortButton->clicked.Add(this, &TaskConfirmContainer::Abort);
}

void TaskConfirmContainer::Show(Ref<IScreenWithTaskConfirm> targetScreen, TaskConfirmData data) {
    _targetScreen = std::move(targetScreen);
    _completeAction = data.completeAction;
    _abortAction = data.abortAction;
    _isCanShowBackButton = data.canShowBackButton;
    if (_abortButton) _abortButton->Host().SetActive(_isCanShowBackButton);
    Host().SetActive(true);
    _taskConfirm->Init(this, data);
    _currentReversalType = ReversalOf(data);
    _taskConfirm->Show(_currentReversalType, data.isTalker, data.isLowTalker);
    _isShow = true;
    ShowButtonLater();
}

ReversalType TaskConfirmContainer::ReversalOf(const TaskConfirmData& data) const {
    if (data.isTalker) return data.isLowTalker ? ReversalType::UpLeft : ReversalType::Down;
    // Outside the talker cases the final place decides. With the default limit of -1.5, a bubble
    // at (1, -2) is low and right of 0.5, so it gets UpLeft; one at (-1, 0) lies between -1.35 and
    // 0.5 and gets Down.
    Vector2 place = data.createPos + data.offset;
    bool up = place.y < MIN_Y_POS_FOR_DOWN_REVERSAL;
    if (place.x < -_REVERSAL_STEP_LEFT) return up ? ReversalType::UpRight : ReversalType::DownRight;
    if (place.x < _REVERSAL_STEP_RIGHT) return up ? ReversalType::Up : ReversalType::Down;
    return up ? ReversalType::UpLeft : ReversalType::DownLeft;
}

void TaskConfirmContainer::Play(const char* state) const {
    if (_anim) _anim->Play(state);
}

Task<> TaskConfirmContainer::ShowButtonLater() {
    co_await Seconds(_BUTTON_DELAY);
    // An abort within the delay has cleared the flag, and the button then stays away.
    if (_isShow) Play("AppearanceButton");
}

void TaskConfirmContainer::Accept() {
    if (!_isShow) return; // its price is on its way back
    Play("DisappearanceButton");
    EndAccept();
}

Task<> TaskConfirmContainer::EndAccept() {
    co_await Seconds(_ACCEPT_TIME);
    TutorialManager::CompleteShownStep();
    // Copied first, so the right action still runs if AcceptTask leads to another Show that
    // replaces the member.
    auto complete = _completeAction;
    _targetScreen->AcceptTask();
    Close();
    complete();
}

void TaskConfirmContainer::Abort() {
    if (!_isShow || _taskConfirm->IsAccepted()) return;
    _taskConfirm->Abort();
    Play("DisappearanceButton");
    EndAbort(_ABORT_TIME);
}

void TaskConfirmContainer::FastAbort() {
    if (!_isShow || _taskConfirm->IsAccepted()) return;
    _taskConfirm->FastAbort();
    Play("DisappearanceButton");
    EndAbort(0);
}

Task<> TaskConfirmContainer::EndAbort(double wait) {
    auto abort = std::exchange(_abortAction, {}); // a second tap must not pay it back twice
    // Cleared before the wait, so that neither Accept nor another abort gets through while the
    // bubble moves back.
    _isShow = false;
    if (wait > 0) co_await Seconds(wait);
    Close();
    _targetScreen->AbortTask();
    abort();
}

void TaskConfirmContainer::Close() {
    _isShow = false;
    Host().SetActive(false);
}

} // namespace Quillmere
