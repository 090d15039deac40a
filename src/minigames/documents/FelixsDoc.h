#pragma once

#include "engine/animation/Animator.h"
#include "engine/animation/Tween.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Image.h"
#include "minigames/Pointer.h"

namespace Quillmere {

// A folded document that a tap opens, once.
class FelixsDoc : public Pointer {
public:
    static void Describe(TypeBuilder& type);
    void Init(Callback<Ref<FelixsDoc>> clickAction);
    void Jump(Shared<Sprite> openSprite);
    void SetJumpSprite() { _img->sprite = _openSprite; } // at the height of the jump
    void Hide(float time) { Tween::Fade(_canvasGroup, 0, time); }

private:
    Ref<Animator> _anim;
    Ref<Image> _img;
    Ref<CanvasGroup> _canvasGroup;
    Shared<Sprite> _openSprite;
    bool _isCanClick = true;
};

} // namespace Quillmere
