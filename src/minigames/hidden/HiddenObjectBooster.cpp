/*
 * Passes clicks on to an action except during a timed lock, which swaps the icon and fills the
 * progress image. The end of the lock's tween calls Unlock, which lets clicks through again.
 */
#include "minigames/hidden/HiddenObjectBooster.h"

namespace Quillmere {

void HiddenObjectBooster::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), HiddenObjectBooster, _button, _progressImg, _iconImg, _activeSprite,
           _deactiveSprite, _anim);
}

void HiddenObjectBooster::Init(Action clickAction) {
    // Cleared first, so that a second Init replaces the action instead of adding to it.
    _button->clicked.RemoveAll();
    _button->clicked.Add(this, [this, clickAction] {
        if (!_isLock) clickAction();
    });
}

void HiddenObjectBooster::LockForTime(float timeSeconds) {
    _isLock = true;
    _iconImg->sprite = _deactiveSprite;
    // Kept in _lock so that Stop can reach it. The progress image is optional, and the lock works
    // without one.
    _lock = Tween::Value(this, 0, 1, timeSeconds, [this](float part) {
                if (_progressImg) _progressImg->amount = part;
            }).OnEnd({this, &HiddenObjectBooster::Unlock});
}

void HiddenObjectBooster::Unlock() {
    _iconImg->sprite = _activeSprite;
    _isLock = false;
    _anim->SetTrigger("Jump");
}

} // namespace Quillmere
