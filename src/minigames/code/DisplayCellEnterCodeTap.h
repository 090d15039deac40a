/*
 * Shows one cell: its symbol, its light picture and two animations. It holds no rules of its own;
 * the screen that owns the row decides when each changes.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Animator.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// One place of what was entered.
class DisplayCellEnterCodeTap : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), DisplayCellEnterCodeTap, _symbol, _anim, _lightImg);
    }
    void SetLight(Shared<Sprite> light) { _lightImg->sprite = std::move(light); }
    void SetSymbol(const std::string& symbol) { _symbol->text = symbol; }
    // Fired on one cell for a wrong symbol, or on the whole row when it is cleared.
    void AnimateWrond() { _anim->SetTrigger("Wrong"); }
    void AnimateComplete() { _anim->SetTrigger("Complete"); }

private:
    Ref<Text> _symbol;
    Ref<Animator> _anim;
    Ref<Image> _lightImg;
};

} // namespace Quillmere
