/*
 * Sweeps a shine from a start mark to an end mark, one sweep at a time, and puts it back at the
 * start on enabling.
 */
#include "ui/BlickEffect.h"

namespace Quillmere {

void BlickEffect::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), BlickEffect, _start, _end, _blickTransform);
}

void BlickEffect::OnEnable() {
    _move.Kill();
    _blickTransform->SetLocalPosition(_start->LocalPosition());
}

Task<> BlickEffect::BlickAsync(float duration) {
    if (_move.IsActive()) co_return;
    Vector2 start = _start->LocalPosition();
    _blickTransform->SetLocalPosition(start);
    // Takes just x from the end mark, so the sweep stays level even if the marks differ in height.
    _move = Tween::MoveLocal(_blickTransform, {_end->LocalPosition().x, start.y}, duration);
    co_await _move;
}

} // namespace Quillmere
