#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Animator.h"

namespace Quillmere {

// The logo of the start screen: it appears on black, then moves to its place while the black fades.
class GameLogo : public Component {
public:
    static void Describe(TypeBuilder& type);
    Task<> StartAnimation();
    void EndAnimation() { TransferLogoToNewContainer(); }
    void PlayAppearanceSound();

private:
    void TransferLogoToNewContainer();

    Ref<Animator> _anim;
    Ref<Object> _logoObject, _startLogoContainer, _lastLogoContainer;
    float _lastScale = 0.7f;
    bool _isAnimateCompleted = false;
};

} // namespace Quillmere
