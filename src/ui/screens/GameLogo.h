#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Animator.h"

namespace Quillmere {

// The logo of the start screen: it appears on black, then moves to its place while the black fades. Who knows
// the game finds it there at once.
class GameLogo : public Component {
public:
    static void Describe(TypeBuilder& type);
    Task<> StartAnimation(bool isKnown);
    void EndAnimation() { TransferLogoToNewContainer(1.3f, 0.9f, 0.7f); }
    void PlayAppearanceSound();

private:
    void TransferLogoToNewContainer(float darkness, float fade, float move); // times in seconds

    Ref<Animator> _anim;
    Ref<Object> _logoObject, _startLogoContainer, _lastLogoContainer;
    float _lastScale = 0.7f;
    bool _isAnimateCompleted = false;
};

} // namespace Quillmere
