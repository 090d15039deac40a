#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Tween.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "story/hub/TaskConfirmContainer.h"

namespace Quillmere {

class TaskInteractableField;

// The bubble that names a task; its icon is drawn to where the task is done.
class TaskConfirm : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init(Ref<TaskConfirmContainer> targetContainer, const TaskConfirmContainer::TaskConfirmData& data);
    void Show(ReversalType reversalType, bool isTalker, bool isLowTalker) {
        ShowAsync(reversalType, isTalker, isLowTalker);
    }
    void Accept();
    void Abort();
    void FastAbort();
    void StartTutorialCursor() { _isShowTutorialCursor = true; } // right after it was shown
    void ShowCursor(bool isArrow);
    void DisableCursors();
    bool IsAccepted() const;
    Vector2 StartPos() const { return _startPos; }
    Vector2 CurrentOffset() const { return _currentOffset; }

protected:
    void OnCreate() override; // a finger may be there in the first frame

private:
    static constexpr float MOVE_TO_OFFSET_TIME = 0.25f;

    Task<> ShowAsync(ReversalType reversalType, bool isTalker, bool isLowTalker);
    void MoveTo(Vector2 place);

    Ref<Object> _arrowObj, _cursorObj;
    Ref<Animator> _anim;
    Ref<Image> _taskIconImg;
    Ref<Text> _infoText, _infoText_2, _costText;
    Ref<TaskInteractableField> _interactableField;
    Ref<Object> _startPosForInteractableField, _endPosForInteractableField;
    Ref<TaskConfirmContainer> _targetContainer;
    Vector2 _startPos, _currentOffset;
    ReversalType _reversalType{};
    Tween _move;
    bool _isTalker = false, _isLowTalker = false, _isShowTutorialCursor = false;
};

} // namespace Quillmere
