/*
 * Sends its symbol to a callback at the press itself, with a tap animation; drag and release are
 * given no action.
 */
#pragma once

#include "engine/animation/Animator.h"
#include "minigames/Pointer.h"

namespace Quillmere {

// A key of a phone.
class TaxiNumButton : public Pointer {
public:
    static void Describe(TypeBuilder& type) { FIELDS(type.Base<Pointer>(), TaxiNumButton, _anim, _symbol); }
    const std::string& Symbol() const { return _symbol; }
    void Init(Callback<std::string> clickAction) {
        PointerAction down(this, [this, clickAction](PointerEvent) {
            _anim->SetTrigger("Tap");
            clickAction(_symbol);
        });
        InitPointer(std::move(down), {}, {});
    }

private:
    Ref<Animator> _anim;
    // Listed in FIELDS and not set by Init, unlike the symbol of a lock's key.
    std::string _symbol;
};

} // namespace Quillmere
