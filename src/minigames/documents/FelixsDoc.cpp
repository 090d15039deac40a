/*
 * Makes a document answer one press per Init, and keeps the open sprite from Jump until
 * SetJumpSprite, registered here by name, shows it.
 */
#include "minigames/documents/FelixsDoc.h"

namespace Quillmere {

void FelixsDoc::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Pointer>(), FelixsDoc, _anim, _img, _canvasGroup)
        .Method("SetJumpSprite", &FelixsDoc::SetJumpSprite)
        .Awaits("Jump", "SetJumpSprite");
}

void FelixsDoc::Init(Callback<Ref<FelixsDoc>> clickAction) {
    _isCanClick = true;
    PointerAction down(this, [this, clickAction](PointerEvent) {
        // The flag is cleared before the callback runs, so a second press finds false and does
        // nothing.
        if (std::exchange(_isCanClick, false)) clickAction(this);
    });
    InitPointer(std::move(down), {}, {});
}

void FelixsDoc::Jump(Shared<Sprite> openSprite) {
    _openSprite = std::move(openSprite);
    _anim->Play("Jump");
}

} // namespace Quillmere
