/*
 * Declares the component with its tween settings and handles; callers use Init to bring it in,
 * Disable to hide it for reuse and Remove to destroy it for good.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Tween.h"
#include "engine/ui/Image.h"

namespace Quillmere {

// The item that a live event puts on the board.
class ButterflyObject : public Component {
public:
    static void Describe(TypeBuilder& type);

    Task<> Init(Shared<Sprite> sprite); // until it has shown up
    Task<> ShowAnimateAsync();
    void PlayIdle();
    void PlayIdleAnimation();
    void StopAnimate();
    void Reset();
    void Disable();
    void Remove();

    Ref<Object> GetRectTransform() const { return _rectTransform; }
    const Curve& GetMoveCollectedAnimationCurveX() const { return _moveCollectedAnimationCurveX; }

private:
    Ref<Object> _rectTransform;
    Ref<Image> _icon;
    float _idleDuration = 1, _idleRotateDuration = 2, _idleOffsetScale = 1.2f, _idleOffsetRotate = 15;
    float _showMoveDuration = 0.5f, _showAlphaDuration = 0.25f, _showOffsetY = 30, _showOffsetX = 20;
    // In seconds; by default the next item waits longer than the 0.5 s flight of the collected
    // one.
    float _showingAwit = 1;
    Curve _showingAnimationCurveY, _showingAnimationCurveX, _moveCollectedAnimationCurveX;
    Tween _fadeTween, _scaleTween, _rotatetionTween, _localMoveXTween, _localMoveYTween;
    // Raised by Init and Disable, so a wait can tell whether its call still counts.
    int _showings = 0;
};

} // namespace Quillmere
