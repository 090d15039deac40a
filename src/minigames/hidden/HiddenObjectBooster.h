#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Animator.h"
#include "engine/animation/Tween.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"

namespace Quillmere {

// The button that shows a hidden thing, and then needs a rest.
class HiddenObjectBooster : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init(Action clickAction);
    void LockForTime(float timeSeconds);
    void Stop() { _lock.Kill(); } // a locked one stays so

private:
    void Unlock();

    Ref<Button> _button;
    Ref<Image> _progressImg, _iconImg;
    Shared<Sprite> _activeSprite, _deactiveSprite;
    Ref<Animator> _anim;
    Tween _lock;
    bool _isLock = false;
};

} // namespace Quillmere
