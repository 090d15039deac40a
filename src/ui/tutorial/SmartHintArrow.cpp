/*
 * Fades the arrow in and out through the alpha of its group. Both ways share one tween, and
 * _changes goes up with each call to show or hide, so a waiting PointFor can tell that it has been
 * overtaken.
 */
#include "ui/tutorial/SmartHintArrow.h"

#include "engine/async/Scheduler.h"
#include "engine/data/Fields.h"

namespace Quillmere {

using State = AnimationState;

void SmartHintArrow::Describe(TypeBuilder& type) { FIELDS(type.Base<Component>(), SmartHintArrow, _group); }

void SmartHintArrow::Appearance() {
    ++_changes;
    Host().SetActive(true);
    _fade.Kill();
    AnimationState = State::Showing;
    _group->alpha = 0;
    _fade = Tween::Fade(_group, 1, ShowDuration).OnEnd({this, [this] { AnimationState = State::Shown; }});
}

Task<> SmartHintArrow::DisappearanceAsync() {
    ++_changes;
    // An inactive arrow has nothing to fade, but the count has already gone up, so a waiting
    // PointFor still gives way.
    if (!Host().IsActiveInScene()) co_return;
    _fade.Kill();
    AnimationState = State::Hiding;
    Action gone(this, [this] {
        AnimationState = State::Hide;
        FastDisappearance();
    });
    _fade = Tween::Fade(_group, 0, ShowDuration).OnEnd(gone);
    co_await _fade;
}

Task<> SmartHintArrow::PointFor(float seconds) {
    Appearance();
    // Read after Appearance, which raises the count itself.
    int change = _changes;
    co_await Seconds(seconds);
    if (change != _changes) co_return; // somebody else shows or hides it now
    Disappearance();
    co_await Seconds(seconds);
}

} // namespace Quillmere
