/*
 * Fades a cover out while it grows to 1.2, and bars further clicks through CanClick.
 */
#pragma once

#include "engine/animation/Tween.h"
#include "engine/ui/CanvasGroup.h"
#include "minigames/NumberedPointer.h"

namespace Quillmere {

// A cover that a tap takes away.
class MaskPointer : public NumberedPointer {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<NumberedPointer>(), MaskPointer, _canvasGroup);
    }
    void Hide() {
        Tween::Fade(_canvasGroup, 0, HIDE_MASK_TIME);
        Tween::Scale(&Host(), {1.2f, 1.2f}, HIDE_MASK_TIME);
        // The flag does not wait for the tweens, so CanClick is false from the moment Hide
        // returns, while the cover is still partly visible.
        _isHide = true;
    }

protected:
    bool CanClick() const override { return !_isHide; }

private:
    static constexpr float HIDE_MASK_TIME = 0.2f;

    Ref<CanvasGroup> _canvasGroup;
    bool _isHide = false;
};

} // namespace Quillmere
