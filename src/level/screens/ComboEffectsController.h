/*
 * Declares a combo listener that turns progress into a banner and uses the letter wheel to know
 * when to stay out of the way.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Animator.h"
#include "engine/ui/Text.h"
#include "level/IComboListener.h"
#include "level/LetterWheel.h"

namespace Quillmere {

// The big banner of a growing combo.
class ComboEffectsController : public Component, public IComboListener {
public:
    static void Describe(TypeBuilder& type);
    // A failed combo and the bonus text leave the banner as it is.
    void OnFailCombo() override {}
    void OnComboProgress(int comboValue, int comboMax, int comboReward, Vector2 wordPosition) override;
    void SetComboBonusText(int) override {}
    void AnimationEnd(); // called by the clip

protected:
    void OnStart() override;

private:
    Ref<LetterWheel> _letterWheel;
    Ref<Animator> _animator;
    Ref<Text> _comboText;
};

} // namespace Quillmere
