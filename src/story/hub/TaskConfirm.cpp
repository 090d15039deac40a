/*
 * Runs the bubble of a paid task: it appears, hints at the way to draw the icon, and leaves when
 * the task is accepted or aborted. Init must come before ShowAsync, which moves the bubble by the
 * place and offset stored there. When the icon reaches its end, the field calls Accept, which
 * hands over to the container. The container in turn calls Abort or FastAbort, and asks IsAccepted
 * first so that a finished task is not taken back.
 */
#include "story/hub/TaskConfirm.h"

#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "story/hub/TaskInteractableField.h"

namespace Quillmere {

namespace {

// What plays for each place of the bubble, in the order of ReversalType.
struct Clips {
    const char *appearance, *arrowHint, *disappearance;
};
// Indexed by the enum's value, so a new ReversalType needs its row at the same position: Up has
// the value 5 and takes the sixth row.
constexpr Clips ClipsOf[] = {
    {"AppearanceToRight", "ArrowHintToLeft", "DisappearanceFromRight"},
    {"AppearanceToLeft", "ArrowHintToRight", "DisappearanceFromLeft"},
    {"AppearanceToDown", "ArrowHintToUp", "DisappearanceFromDown"},
    {"AppearanceToUpRight", "ArrowHintToDownLeft", "DisappearanceFromUpRight"},
    {"AppearanceToUpLeft", "ArrowHintToDownRight", "DisappearanceFromUpLeft"},
    {"AppearanceToUp", "ArrowHintToDown", "DisappearanceFromUp"},
};

} // namespace

void TaskConfirm::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), TaskConfirm, _arrowObj, _cursorObj, _anim, _taskIconImg, _infoText,
           _infoText_2, _costText, _interactableField, _startPosForInteractableField,
           _endPosForInteractableField);
}

void TaskConfirm::OnCreate() {
    // The field measures its distance to the end place on the first touch, so it gets both places
    // before any task is shown.
    _interactableField->Init(_startPosForInteractableField, _endPosForInteractableField,
                             {this, &TaskConfirm::Accept});
}

void TaskConfirm::Init(Ref<TaskConfirmContainer> targetContainer,
                       const TaskConfirmContainer::TaskConfirmData& data) {
    _targetContainer = std::move(targetContainer);
    // Cleared for each task, so the tutorial has to ask for its finger again after every showing.
    _isShowTutorialCursor = false;
    DisableCursors();
    _startPos = data.createPos;
    _currentOffset = data.offset;
    Host().SetWorldPosition(_startPos);
    _taskIconImg->sprite = data.iconSprite;
    _costText->text = std::to_string(data.cost);
    _infoText->text = data.nameText;
    if (_infoText_2) _infoText_2->text = data.nameText;
}

Task<> TaskConfirm::ShowAsync(ReversalType reversalType, bool isTalker, bool isLowTalker) {
    Log::Info("Show taskConfirm {}", isLowTalker ? "True" : "False");
    _reversalType = reversalType;
    _isTalker = isTalker;
    _isLowTalker = isLowTalker;
    DisableCursors();
    Host().SetActive(true);
    _interactableField->ResetField();
    MoveTo(_startPos + _currentOffset);
    const Clips& clips = ClipsOf[static_cast<int>(_reversalType)];
    _anim->Play(clips.appearance);
    co_await Seconds(0.2);
    // During the wait the bubble may have been hidden or its icon already drawn home; a hint would
    // then come too late. The same wait gives StartTutorialCursor time to choose the finger over
    // the arrow.
    if (!Host().IsActiveInScene() || IsAccepted()) co_return;
    ShowCursor(!_isShowTutorialCursor);
    _anim->Play(clips.arrowHint);
    _interactableField->PlayRotateIcon();
}

void TaskConfirm::MoveTo(Vector2 place) {
    // An abort can come while the bubble is still moving out; without this, two moves would pull
    // at it at once.
    _move.Kill();
    _move = Tween::Move(&Host(), place, MOVE_TO_OFFSET_TIME);
}

bool TaskConfirm::IsAccepted() const {
    return _interactableField->CurrentState() == TaskInteractableField::State::Complete;
}

void TaskConfirm::ShowCursor(bool isArrow) {
    Log::Info("Set active arrow - {}", isArrow ? "True" : "False");
    if (!_arrowObj || !_cursorObj) return Log::Info("Not found arrow");
    auto hint = _arrowObj->Parent(); // only the finger may lie over the panel's words
    if (isArrow)
        hint->SetSiblingIndex(0);
    else
        hint->SetAsLastSibling();
    _arrowObj->SetActive(isArrow);
    _cursorObj->SetActive(!isArrow);
}

void TaskConfirm::DisableCursors() {
    if (_arrowObj) _arrowObj->SetActive(false);
    if (_cursorObj) _cursorObj->SetActive(false);
}

void TaskConfirm::Accept() {
    _anim->Play("Invisible");
    _anim->Play("Complete");
    _targetContainer->Accept();
}

void TaskConfirm::Abort() {
    // The clip matches the side on which the bubble appeared. The way back takes 0.25 seconds, as
    // long as the container waits before it hides everything; a shorter wait there would cut the
    // move off.
    _anim->Play(ClipsOf[static_cast<int>(_reversalType)].disappearance);
    _anim->Play("Invisible");
    _anim->Play("ButtonReduction");
    _interactableField->ResetField();
    MoveTo(_startPos);
}

void TaskConfirm::FastAbort() {
    _interactableField->ResetField();
    Host().SetActive(false);
}

} // namespace Quillmere
