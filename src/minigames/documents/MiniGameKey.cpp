/*
 * Fades a key out once: the first Hide raises _isHide at once, and later calls start no second
 * fade.
 */
#include "minigames/documents/MiniGameKey.h"

#include "engine/animation/Tween.h"

namespace Quillmere {

void MiniGameKey::Describe(TypeBuilder& type) {
    FIELDS(type.Base<NumberedPointer>(), MiniGameKey, _canvasGroup, _fullSprite, _enterSprite, _img);
}

void MiniGameKey::Hide() {
    if (!std::exchange(_isHide, true)) Tween::Fade(_canvasGroup, 0, HIDE_KEY_TIME);
}

} // namespace Quillmere
