/*
 * Turns a tap on an item into a find and lets the item glimmer as a hint. A tap counts only if the
 * item is not found yet and the logic accepts taps; then the hint ends, the item reports itself,
 * and clickItem starts the pause before the next one.
 */
#include "minigames/hidden/VisualHiddenItem.h"

#include "minigames/hidden/HiddenObjectLogic.h"

namespace Quillmere {

void VisualHiddenItem::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Pointer>(), VisualHiddenItem, _nameKey, _fullVariant, _img, _hintColor);
}

void VisualHiddenItem::Init(int index, Action clickItem, Ref<HiddenObjectLogic> target) {
    _index = index;
    _target = std::move(target);
    PointerAction down(this, [this, clickItem](PointerEvent) {
        if (_isFound || !_target->IsCanTapItem()) return;
        StopHint();
        Find();
        clickItem();
    });
    InitPointer(std::move(down), {}, {});
}

void VisualHiddenItem::Find() {
    if (_fullVariant) _img->sprite = _fullVariant;
    _target->FindItem(this);
    _isFound = true;
}

void VisualHiddenItem::PlayHint() {
    // The exchange gives back the old flag, so a second call during a hint starts no second
    // routine.
    if (_img && !std::exchange(_isHintActive, true)) _glimmering = Glimmer();
}

Routine VisualHiddenItem::Glimmer() {
    constexpr float half = 0.5f;
    while (true) {
        co_await Tween::Tint(_img, _hintColor, half);
        co_await Tween::Tint(_img, {}, half);
    }
}

void VisualHiddenItem::StopHint() {
    _isHintActive = false;
    _glimmering.Stop();
    if (!_img) return;
    // A tint still under way would overwrite the plain colour set below.
    Tween::KillAll(&Host());
    _img->color = {};
}

} // namespace Quillmere
