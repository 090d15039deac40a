#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Tween.h"
#include "engine/ui/CanvasGroup.h"
#include "ui/AnimationState.h"

namespace Quillmere {

// Points at a useful button while the player rests.
class SmartHintArrow : public Component {
public:
    static constexpr float ShowDuration = 0.25f;
    Quillmere::AnimationState AnimationState = Quillmere::AnimationState::Hide;

    static void Describe(TypeBuilder& type);
    void Appearance();
    void Disappearance() { DisappearanceAsync(); } // also of one that still points
    Task<> DisappearanceAsync();
    void FastDisappearance() { Host().SetActive(false); }
    void StopTweens() { _fade.Kill(); }
    Task<> PointFor(float seconds); // and rests as long

private:
    Ref<CanvasGroup> _group;
    Tween _fade;
    int _changes = 0;
};

} // namespace Quillmere
