/*
 * Passes the ends of the "Show" and "Hide" clips on to two actions given by the owning screen.
 * PlayHideAnim starts the second clip, whose end comes back through CompleteHide.
 */
#pragma once

#include "engine/animation/Animator.h"
#include "engine/data/Log.h"
#include "ui/AnimatorScreen.h"

namespace Quillmere {

// Tells the task-complete screen when its clips have ended.
class TaskCompleteAnimator : public AnimatorScreen {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<AnimatorScreen>(), TaskCompleteAnimator, _anim)
            .Method("CompleteShow", &TaskCompleteAnimator::CompleteShow)
            .Method("CompleteHide", &TaskCompleteAnimator::CompleteHide)
            .Awaits("Show", "CompleteShow")
            .Awaits("Hide", "CompleteHide");
    }
    // Has to run before a clip ends, because CompleteShow and CompleteHide call the actions
    // without asking whether they were set. A second call replaces both.
    void Init(Action onCompleteShowAction, Action onCompleteHideAction) {
        _onCompleteShowAction = std::move(onCompleteShowAction);
        _onCompleteHideAction = std::move(onCompleteHideAction);
    }
    void PlayHideAnim() { _anim->Play("Hide"); }

    // For clips.
    void CompleteShow() {
        Log::Info("Complete Show");
        _onCompleteShowAction();
    }
    void CompleteHide() { _onCompleteHideAction(); }

private:
    Ref<Animator> _anim;
    Action _onCompleteShowAction, _onCompleteHideAction;
};

} // namespace Quillmere
